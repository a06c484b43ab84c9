import { shortDay } from '../../../kit/dates';
import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
import { route } from '../../../kit/route';
import { say } from '../../../language';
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
      <p class="kicker"><span>${say('AUTOMATISCH', 'AUTOMATIC')}</span> · <span>WEEK ${week} ${say('VAN', 'OF')} ${WEEKS}</span></p>
      <h2>${title}</h2>
      <p>${advice}</p>
      ${yearRoute(week)}
      <details class="fold" id="plan-moves">
        <summary>${say('Zo schuift je plan mee', 'How your plan moves along')}</summary>
        <ul class="plan-rules small">
          <li><span>${say('Elke zeven dagen begint een nieuwe week, geteld vanaf', 'Every seven days a new week begins, counted from')}</span> <span translate="no">${shortDay(app.logbook().profile.startDate)}</span>. <span>${say('Na week 52 blijft het laatste blok staan.', 'After week 52 the last block stays.')}</span></li>
          <li>${say('De trekoefening en de rompoefening van beide trainingen wisselen elke acht weken.', 'The pulling exercise and the core exercise of both workouts change every eight weeks.')}</li>
          <li>${say('Een training waarin je nog niets hebt ingevuld schuift vanzelf mee. Een begonnen training blijft staan tot je hem afrondt of vervangt.', 'A workout you have not filled in yet moves along by itself. One you have started stays until you finish or replace it.')}</li>
          <li>${say('Je gewichten gaan nooit vanzelf omhoog. Dat beslis jij.', 'Your weights never go up by themselves. You decide that.')}</li>
        </ul>
      </details>
    </section>`;
}

const rotationText = ({ start, end, title }: Rotation): Markup => html`
  <div class="stack is-tight">
    <div><span class="badge is-accent"><span>${say('OEFENBLOK WEEK', 'EXERCISE BLOCK WEEK')}</span> ${start}–${end}</span></div>
    <h3>${title}</h3>
    <p>${say('De squat, de verhoogde push-up en de leg curl of leg extension blijven het hele jaar. Juist door ze te herhalen merk je dat je sterker wordt. Alleen de trekoefening en de rompoefening wisselen elke acht weken.', 'The squat, the incline push-up and the leg curl or leg extension stay all year. Repeating them is exactly how you notice that you are getting stronger. Only the pulling exercise and the core exercise change every eight weeks.')}</p>
    <p>${say('Begin een nieuwe variatie licht: de eerste keer leer je de beweging, daarna komt het gewicht. Past een oefening niet bij je, kijk dan in de uitleg voor een lichtere manier.', 'Start a new variation light: first you learn the movement, then comes the weight. If an exercise does not suit you, look in its instructions for an easier way.')}</p>
  </div>`;

const sets = (): Markup => html`
  <div class="stack">
    <ol class="set-line" aria-hidden="true">
      ${[1, 2, 3].map((set) => html`${set > 1 && html`<li class="set-rest">1 min</li>`}<li class="set-work">Set ${set}</li>`)}
    </ol>
    <p>${say('Een set is een rij herhalingen achter elkaar. Daarna rust je één minuut en begin je aan de volgende.', 'A set is a number of repetitions without a break. Then you rest for one minute and start the next set.')}</p>
    ${app.shows('training') && html`<p>${say('Vink je een set af, dan gaat je rustminuut vanzelf lopen. Alleen na de laatste set van de training niet.', 'Tick off a set and your minute of rest starts by itself, except after the last set of the workout.')}</p>`}
    <p>${say('Beweeg rustig: ongeveer twee tellen omhoog en drie tellen terug. Stop een set als je nog 2 tot 3 herhalingen had gekund. Zo blijft elke herhaling netjes en herstel je op tijd.', 'Move steadily: about two counts up and three counts back. End a set when you could have done 2 to 3 more repetitions. That keeps every repetition tidy and lets you recover in time.')}</p>
    ${app.shows('training') && html`<p>${say('Haal je twee trainingen na elkaar in alle sets het hoogste aantal, zonder klachten? Dan stelt de app een kleine stap omhoog voor.', 'If you reach the highest number in every set, two workouts in a row and without symptoms, the app suggests a small step up.')}</p>`}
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
        <summary><span><span class="row is-wrap"><span class="kicker"><span>WEEK</span> ${start}–${end}</span>${isNow && html`<span class="badge is-accent">${say('Hier ben je nu', 'You are here')}</span>`}</span><strong class="year-title">${title}</strong></span></summary>
        <dl>
          <dt>${TrainingCore.plans.A.title}</dt><dd>${names('A')}</dd>
          <dt>${TrainingCore.plans.B.title}</dt><dd>${names('B')}</dd>
        </dl>
        <p class="small muted"><span>${index === 0 ? say('De twee startoefeningen naast de vaste basis.', 'The two starting exercises alongside the fixed ones.') : say('Deze twee plekken wisselen; drie oefeningen blijven behouden.', 'These two exercises change; the other three stay.')}</span>${end === WEEKS && html` <span>${say('Laatste blok: vier weken tot het einde van dit jaarplan.', 'Last block: four weeks to the end of this year plan.')}</span>`}</p>
      </details>
    </li>`;
}

const year = (rotation: Rotation, week: number): Markup => html`
  <div class="stack">
    <p class="muted">${say('Elke 8 weken 2 wissels per training', 'Every 8 weeks 2 changes per workout')}</p>
    ${rotationText(rotation)}
    <ol class="year">${TrainingCore.rotations.map((rotation, index) => rotationStop(rotation, index, week))}</ol>
    <div class="notice">${TavoIcons.icon('sleep')}<p class="small"><span>${say('Week 8, 16, 24, 32, 40 en 48 zijn rustige herstelweken: drie sets met het laagste aantal herhalingen en, als dat fijn is, 10 tot 20 procent minder gewicht.', 'Weeks 8, 16, 24, 32, 40 and 48 are easy recovery weeks: three sets with the lowest number of repetitions and, if that feels good, 10 to 20 per cent less weight.')}</span> <span>${say('Een lichtere week nemen mag altijd eerder. Ben je er langer dan twee weken uit geweest, begin dan weer licht.', 'You can always take a lighter week sooner. After a break of more than two weeks, start light again.')}</span></p></div>
  </div>`;

const runningCard = (): Markup => html`
  <div class="stack">
    <p>${say('Loop één keer per week rustig, met wandelpauzes wanneer je wilt. Kun je onderweg nog praten, dan is het tempo goed. Wandelen telt altijd mee als beweging en kost weinig herstel.', 'Go for one easy run a week, with walking breaks whenever you like. If you can still talk on the way, the pace is right. Walking always counts as exercise and takes little recovery.')}</p>
    ${runningYear()}
    ${app.shows('running') && html`<button type="button" class="button" data-view="running">${say('Naar je loopmoment', 'Go to your run')} ${TavoIcons.icon('arrow-right')}</button>`}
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
    <p><span>${say('Ze zijn optioneel. Een mijlpaal geeft richting, maar je lichaam kent geen kalender: later aankomen is ook aankomen.', 'They are optional. A milestone gives direction, but your body does not keep a calendar: arriving later is still arriving.')}</span>${app.asks('training') && html` <span>${say('Je stelt ze in bij de start of later bij Instellingen.', 'You set them at the start or later in Settings.')}</span>`}</p>
    <ul class="plan-sources">${shownSources().map(([name, address]) => html`<li><a href="${address}" target="_blank" rel="noopener noreferrer">${name}</a></li>`)}</ul>
  </div>`;

/** Theory that is read once: it waits folded away. */
const folded = (id: string, title: string, content: Markup): Markup => html`
  <details class="fold card plan-more" id="${id}"><summary>${title}</summary>${content}</details>`;

/** The plan of 52 weeks for whoever has no personal one: the way, this week, and then the theory. */
export function fixedPlan(invitation: Markup): Markup {
  const { week } = TrainingCore.stage(app.logbook());
  const note = say(
    'Eén sessie per week · circa 35–40 minuten',
    'One session a week · about 35–40 minutes',
  );
  return html`
    ${intro()}
    <div class="stack columns">${(['A', 'B'] as const).map((letter) => sessionCard(letter, TrainingCore.planFor(app.logbook(), letter), note))}</div>
    <div class="stack columns">
      <div class="stack">${invitation}${(recovers() || feedsBaby()) && afterPregnancy(feedsBaby())}</div>
      <div class="stack">
        ${folded('plan-set', say('Wat betekent één set?', 'What is one set?'), sets())}
        ${folded('plan-running', say('Hardlopen & wandelen', 'Running & walking'), runningCard())}
        ${folded('plan-year', say('Het hele jaar in beeld', 'The whole year at a glance'), year(TrainingCore.rotationForWeek(week), week))}
        ${folded('plan-goals', say('Gewichtsdoelen zijn gewenste mijlpalen', 'Weight goals are milestones you hope for'), weightGoals())}
      </div>
    </div>`;
}
