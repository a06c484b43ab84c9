import { shortDay } from '../../../kit/dates';
import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
import { route } from '../../../kit/route';
import { TavoLifeCore } from '../../../life/life-core';
import { TrainingCore } from '../../../logbook';
import { app } from '../../../modules/app';
import type { Rotation } from '../../preparation-core/fixed-plan';
import { runningYear } from '../../week/running-year';
import { exercisePicture } from './exercise-picture';
import { sessionCard } from './session-card';

const WEEKS = 52;

const sources = [
  [
    'Voedingscentrum · eten tijdens borstvoeding ↗',
    'https://www.voedingscentrum.nl/encyclopedie/borstvoeding.aspx',
  ],
  [
    'NHS · bewegen na de bevalling ↗',
    'https://www.nhs.uk/conditions/baby/support-and-services/keeping-fit-and-healthy-with-a-baby/',
  ],
  ['NHS · krachttraining ↗', 'https://www.nhs.uk/live-well/exercise/strength-exercises/'],
] as const;

/** The year climbs; every rotation is a stop on the way. */
const climb = (at: number): number => 96 - 74 * at ** 1.15 + 6 * Math.sin(at * 15);

function yearRoute(week: number): Markup {
  // The first and the last week stand clear of the edge.
  const here = Math.min(0.96, Math.max(0.05, (week - 0.5) / WEEKS));
  const stops = TrainingCore.rotations
    .map(
      ({ end }) =>
        ({ at: Math.min(end / WEEKS, 0.97), state: end < week ? 'done' : 'ahead' }) as const,
    )
    .filter(({ at }) => Math.abs(at - here) > 0.03);
  return route(116, climb, [...stops, { at: here, state: 'here' }]);
}

function intro(): Markup {
  const { week, block } = TrainingCore.stage(app.logbook());
  const [, , title, advice] = block;
  return html`
    <section class="card is-deep plan-intro">
      <p class="kicker"><span>AUTOMATISCH</span> · <span>WEEK ${week} VAN ${WEEKS}</span></p>
      <h2>${title}</h2>
      <p>${advice}</p>
      ${yearRoute(week)}
      <details class="fold" id="plan-moves">
        <summary>Zo schuift je plan mee</summary>
        <ul class="plan-rules small">
          <li><span>Elke zeven dagen begint een nieuwe week, geteld vanaf</span> <span translate="no">${shortDay(app.logbook().profile.startDate)}</span>. <span>Na week 52 blijft het laatste blok staan.</span></li>
          <li>De trekoefening en de rompoefening van beide trainingen wisselen elke acht weken.</li>
          <li>Een training waarin je nog niets hebt ingevuld schuift vanzelf mee. Een begonnen training blijft staan tot je hem afrondt of vervangt.</li>
          <li>Je gewichten gaan nooit vanzelf omhoog. Dat beslis jij.</li>
        </ul>
      </details>
    </section>`;
}

const rotationText = ({ start, end, title }: Rotation): Markup => html`
  <div class="stack is-tight">
    <div><span class="badge is-accent"><span>OEFENBLOK WEEK</span> ${start}–${end}</span></div>
    <h3>${title}</h3>
    <p>De squat, de verhoogde push-up en de leg curl of leg extension blijven het hele jaar. Juist door ze te herhalen merk je dat je sterker wordt. Alleen de trekoefening en de rompoefening wisselen elke acht weken.</p>
    <p>Begin een nieuwe variatie licht: de eerste keer leer je de beweging, daarna komt het gewicht. Past een oefening niet bij je, kijk dan in de uitleg voor een lichtere manier.</p>
  </div>`;

const sets = (): Markup => html`
  <div class="stack">
    <ol class="set-line" aria-hidden="true">
      ${[1, 2, 3].map((set) => html`${set > 1 && html`<li class="set-rest">1 min</li>`}<li class="set-work">Set ${set}</li>`)}
    </ol>
    <p>Een set is een rij herhalingen achter elkaar. Daarna rust je één minuut en begin je aan de volgende.</p>
    ${app.shows('training') && html`<p>Vink je een set af, dan gaat je rustminuut vanzelf lopen. Alleen na de laatste set van de training niet.</p>`}
    <p>Beweeg rustig: ongeveer twee tellen omhoog en drie tellen terug. Stop een set als je nog 2 tot 3 herhalingen had gekund. Zo blijft elke herhaling netjes en herstel je op tijd.</p>
    ${app.shows('training') && html`<p>Haal je twee trainingen na elkaar in alle sets het hoogste aantal, zonder klachten? Dan stelt de app een kleine stap omhoog voor.</p>`}
  </div>`;

function rotationStop(rotation: Rotation, index: number, week: number): Markup {
  const { start, end, title } = rotation;
  const isNow = week >= start && week <= end;
  const names = (letter: 'A' | 'B') =>
    rotation[letter].map((id) => {
      const { name } = TrainingCore.exercises.get(id)!;
      return html`<span class="year-exercise">${exercisePicture(id, 60)}<span>${name}</span></span>`;
    });
  return html`
    <li class="year-stop${isNow && ' current-block'}${end < week && ' is-past'}"${isNow && html` aria-current="step"`}>
      <details class="fold" data-fold="year-${start}"${isNow && html` open`}>
        <summary><span><span class="row is-wrap"><span class="kicker"><span>WEEK</span> ${start}–${end}</span>${isNow && html`<span class="badge is-accent">Hier ben je nu</span>`}</span><strong class="year-title">${title}</strong></span></summary>
        <dl>
          <dt>${TrainingCore.plans.A.title}</dt><dd>${names('A')}</dd>
          <dt>${TrainingCore.plans.B.title}</dt><dd>${names('B')}</dd>
        </dl>
        <p class="small muted"><span>${index === 0 ? 'De twee startoefeningen naast de vaste basis.' : 'Deze twee plekken wisselen; drie oefeningen blijven behouden.'}</span>${end === WEEKS && html` <span>Laatste blok: vier weken tot het einde van dit jaarplan.</span>`}</p>
      </details>
    </li>`;
}

const year = (rotation: Rotation, week: number): Markup => html`
  <div class="stack">
    <p class="muted">Elke 8 weken 2 wissels per training</p>
    ${rotationText(rotation)}
    <ol class="year">${TrainingCore.rotations.map((rotation, index) => rotationStop(rotation, index, week))}</ol>
    <div class="notice">${TavoIcons.icon('sleep')}<p class="small"><span>Week 8, 16, 24, 32, 40 en 48 zijn rustige herstelweken: drie sets met het laagste aantal herhalingen en, als dat fijn is, 10 tot 20 procent minder gewicht.</span> <span>Een lichtere week nemen mag altijd eerder. Ben je er langer dan twee weken uit geweest, begin dan weer licht.</span></p></div>
  </div>`;

const runningCard = (): Markup => html`
  <div class="stack">
    <p>Loop één keer per week rustig, met wandelpauzes wanneer je wilt. Kun je onderweg nog praten, dan is het tempo goed. Wandelen telt altijd mee als beweging en kost weinig herstel.</p>
    ${runningYear()}
    ${app.shows('running') && html`<button type="button" class="button" data-view="running">Naar je loopmoment ${TavoIcons.icon('arrow-right')}</button>`}
  </div>`;

const afterPregnancy = (isFeeding: boolean): Markup => html`
  <section class="card stack" aria-labelledby="plan-birth-title">
    <div class="row">${TavoIcons.tile('heart', 'calm')}<h2 id="plan-birth-title">${isFeeding ? 'Borstvoeding & bekken' : 'Je bekken'}</h2></div>
    ${isFeeding && html`<p>Geef je borstvoeding? Rustig opbouwen met training past daar goed bij. Voed of kolf vlak voor je gaat, draag een bh die goed steunt en drink als je dorst hebt. Eet genoeg: dit is geen tijd om streng af te vallen.</p>`}
    <p>Let na een zwangerschap op je bekken. Een zwaar of drukkend gevoel, urineverlies of pijn is een teken om lichter te trainen en die oefening even te laten staan. Blijft het terugkomen, ga dan naar je huisarts of een bekkenfysiotherapeut.</p>
    <p>Begin pas met hardlopen als wandelen en krachttraining zonder klachten gaan, en niet eerder dan drie maanden na je zwangerschap.</p>
  </section>`;

const feedsBaby = (): boolean =>
  ['mixed', 'exclusive'].includes(TavoLifeCore.health(app.logbook()).breastfeeding);
const recovers = (): boolean => TavoLifeCore.health(app.logbook()).situation === 'recovery';

/** Not every pregnancy brings a baby: who recovers from one and feeds none reads of none. */
const shownSources = () => (recovers() && !feedsBaby() ? sources.slice(2) : sources);

const weightGoals = (): Markup => html`
  <div class="stack">
    <p><span>Ze zijn optioneel. Een mijlpaal geeft richting, maar je lichaam kent geen kalender: later aankomen is ook aankomen.</span>${app.asks('training') && html` <span>Je stelt ze in bij de start of later bij Instellingen.</span>`}</p>
    <ul class="plan-sources">${shownSources().map(([name, address]) => html`<li><a href="${address}" target="_blank" rel="noopener noreferrer">${name}</a></li>`)}</ul>
  </div>`;

/** Theory that is read once: it waits folded away. */
const folded = (id: string, title: string, content: Markup): Markup => html`
  <details class="fold card plan-more" id="${id}"><summary>${title}</summary>${content}</details>`;

/** The plan of 52 weeks for whoever has no personal one: the way, this week, and then the theory. */
export function fixedPlan(invitation: Markup): Markup {
  const { week } = TrainingCore.stage(app.logbook());
  const note = 'Eén sessie per week · circa 35–40 minuten';
  return html`
    ${intro()}
    <div class="stack columns">${(['A', 'B'] as const).map((letter) => sessionCard(letter, TrainingCore.planFor(app.logbook(), letter), note))}</div>
    <div class="stack columns">
      <div class="stack">${invitation}${(recovers() || feedsBaby()) && afterPregnancy(feedsBaby())}</div>
      <div class="stack">
        ${folded('plan-set', 'Wat betekent één set?', sets())}
        ${folded('plan-running', 'Hardlopen & wandelen', runningCard())}
        ${folded('plan-year', 'Het hele jaar in beeld', year(TrainingCore.rotationForWeek(week), week))}
        ${folded('plan-goals', 'Gewichtsdoelen zijn gewenste mijlpalen', weightGoals())}
      </div>
    </div>`;
}
