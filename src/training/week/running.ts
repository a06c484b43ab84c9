/*
 * Draws the page for an easy run: a short list of steps, a form to note the run, and the build-up
 * over the year with the present stretch marked. Everything is put together inside draw, so the
 * week number, the running time and the language are looked up again at each drawing. Saving isn't
 * done here: the form only carries fields and an id, and saveRun in the training log reads those
 * fields by name and uses the id to decide where to go next.
 */
import { TavoIcons } from '../../kit/icons';
import { html } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say } from '../../language';
import { TrainingCore } from '../../logbook';
import { app } from '../../modules/app';
import type { Screen } from '../../modules/feature';
import { runningTime, runningYear } from './running-year';
import { runFields } from './training-log';

/**
 * The order is fixed, because a pair is spread straight into say, which takes the Dutch text
 * first.
 */
type Pair = readonly [dutch: string, english: string];
/**
 * A step without a time takes it from runningTime when the page is drawn, since that depends on
 * the week in the logbook and can't be fixed when the module loads. In week 10 the first stretch
 * whose last week is not below 10 ends at 17, so this step shows "15–20 minuten".
 */
const steps: readonly (readonly [icon: string, time: Pair | undefined, text: Pair])[] = [
  [
    'walk',
    ['5 minuten', '5 minutes'],
    ['Wandel stevig door om warm te worden.', 'Walk briskly to warm up.'],
  ],
  [
    'run',
    undefined,
    [
      'Dribbel ontspannen. Je kunt nog praten, en wandelpauzes mogen altijd.',
      'Jog at a relaxed pace. You can still talk, and walking breaks are always fine.',
    ],
  ],
  [
    'walk',
    ['3–5 minuten', '3–5 minutes'],
    ['Wandel uit tot je adem weer rustig is.', 'Walk until your breathing is calm again.'],
  ],
];

/** An easy run: how to do it, and where to note it. */
export const running: Screen = {
  title: 'Hardlopen',
  back: ['home', 'Terug naar mijn week', 'Back to my week'],
  // Can run again on the same section: adding a class that is already there changes nothing. The
  // prefix run-session gives the fields ids such as run-session-date, apart from the run-date of
  // the form in the log, so labels and dayOf find the right field when both forms are in the
  // document.
  draw(section) {
    section.classList.add('columns');
    redraw(
      section,
      html`
        <section class="card is-deep stack">
          <div>
            <p class="kicker">${say('ÉÉN KEER PER WEEK · TWEEDE KEER OPTIONEEL', 'ONCE A WEEK · A SECOND TIME IS OPTIONAL')}</p>
            <h2>${say('Rustig lopen. Fijn thuiskomen.', 'Run easy. Come home happy.')}</h2>
          </div>
          <ol class="running-steps">
            ${steps.map(
              ([icon, time, text]) => html`
                <li>${TavoIcons.tile(icon, 'glass', { className: 'is-round' })}<span><strong>${time ? say(...time) : runningTime()}</strong><br><span class="muted">${say(...text)}</span></span></li>`,
            )}
          </ol>
          <p class="small"><strong>Week <span>${TrainingCore.week(app.logbook())}</span></strong> · <span>${say('Houd de duur aan die de vorige keer goed voelde. Twee weken zonder klachten? Dan mag er 2 tot 3 minuten bij.', 'Stick to the time that felt good last time. Two weeks without symptoms? Then add 2 to 3 minutes.')}</span></p>
        </section>
        <section class="card stack" aria-labelledby="run-session-title">
          <div>
            <h2 id="run-session-title">${say('Loopmoment afronden', 'Finish your run')}</h2>
            <p class="muted">${say('Weer binnen? Noteer hoe het ging, dan staat het in je week.', 'Back home? Note how it went and it counts for your week.')}</p>
          </div>
          <form class="stack" id="run-session-form">
            ${runFields(
              'run-session',
              html`<span>${say('Vul tijd en afstand in van hetzelfde loopmoment, met je wandelpauzes erbij.', 'Enter the time and distance of the same run, with your walking breaks included.')}</span> <span>${say('Je kunt minuten met decimalen invoeren: 20,5 is 20 minuten en 30 seconden.', 'You can enter minutes with decimals: 20.5 is 20 minutes and 30 seconds.')}</span>`,
              say('Totale minuten', 'Total minutes'),
              say('Hoe ging het?', 'How did it go?'),
            )}
            <button type="submit" class="button is-primary is-wide">${say('Loopmoment opslaan', 'Save run')}</button>
          </form>
        </section>
        <section class="card stack" aria-labelledby="running-year-title">
          <h2 id="running-year-title">${say('Opbouwen over het jaar', 'Building up over the year')}</h2>
          ${runningYear()}
          <p class="small muted">${say('Sla gerust een stap over of blijf er langer bij. Rustig opgebouwde minuten houd je het langst vol.', 'Feel free to skip a step or stay with one for longer. Minutes that were built up slowly last the longest.')}</p>
        </section>`,
    );
  },
};
