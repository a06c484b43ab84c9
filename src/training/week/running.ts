import { TavoIcons } from '../../kit/icons';
import { html } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { TrainingCore } from '../../logbook';
import { app } from '../../modules/app';
import type { Screen } from '../../modules/feature';
import { runningTime, runningYear } from './running-year';
import { runFields } from './training-log';

const steps = [
  ['walk', '5 minuten', 'Wandel stevig door om warm te worden.'],
  ['run', undefined, 'Dribbel ontspannen. Je kunt nog praten, en wandelpauzes mogen altijd.'],
  ['walk', '3–5 minuten', 'Wandel uit tot je adem weer rustig is.'],
] as const;

/** An easy run: how to do it, and where to note it. */
export const running: Screen = {
  title: 'Hardlopen',
  back: ['home', 'Terug naar mijn week', 'Back to my week'],
  draw(section) {
    section.classList.add('columns');
    redraw(
      section,
      html`
        <section class="card is-deep stack">
          <div>
            <p class="kicker">ÉÉN KEER PER WEEK · TWEEDE KEER OPTIONEEL</p>
            <h2>Rustig lopen. Fijn thuiskomen.</h2>
          </div>
          <ol class="running-steps">
            ${steps.map(
              ([icon, time, text]) => html`
                <li>${TavoIcons.tile(icon, 'glass', { className: 'is-round' })}<span><strong>${time ?? runningTime()}</strong><br><span class="muted">${text}</span></span></li>`,
            )}
          </ol>
          <p class="small"><strong>Week <span>${TrainingCore.week(app.logbook())}</span></strong> · <span>Houd de duur aan die de vorige keer goed voelde. Twee weken zonder klachten? Dan mag er 2 tot 3 minuten bij.</span></p>
        </section>
        <section class="card stack" aria-labelledby="run-session-title">
          <div>
            <h2 id="run-session-title">Loopmoment afronden</h2>
            <p class="muted">Weer binnen? Noteer hoe het ging, dan staat het in je week.</p>
          </div>
          <form class="stack" id="run-session-form">
            ${runFields(
              'run-session',
              html`<span>Vul tijd en afstand in van hetzelfde loopmoment, met je wandelpauzes erbij.</span> <span>Je kunt minuten met decimalen invoeren: 20,5 is 20 minuten en 30 seconden.</span>`,
              'Totale minuten',
              'Hoe ging het?',
            )}
            <button type="submit" class="button is-primary is-wide">Loopmoment opslaan</button>
          </form>
        </section>
        <section class="card stack" aria-labelledby="running-year-title">
          <h2 id="running-year-title">Opbouwen over het jaar</h2>
          ${runningYear()}
          <p class="small muted">Sla gerust een stap over of blijf er langer bij. Rustig opgebouwde minuten houd je het langst vol.</p>
        </section>`,
    );
  },
};
