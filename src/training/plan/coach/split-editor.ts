import './split-editor.css';
import { day } from '../../../ground/days';
import { fill, html, type Markup } from '../../../kit/markup';
import { say, TavoI18n } from '../../../language';
import type { GroupKey } from '../../exercises';
import { PelaLibrary } from '../../exercises';
import { type Intake, PelaCoachCore, type Plans, type Proposal } from '../coach-core';
import { strengthGuideline } from '../page/sources';
import type { SplitTemplate, StrengthLayout } from '../split-core';
import {
  isTime,
  pressStepper,
  type Reply,
  replies,
  segments,
  stepper,
  times,
  typedNumber,
} from './answers';
import { mountWeek } from './proposed-week';
import { remedies } from './remedies';

interface Options {
  /** The number of sessions and their minutes are changed here too. */
  editableSchedule?: boolean;
  /** Left out where the week is shown beside it. */
  week?: boolean;
  changed?: (intake: Intake) => void;
}

interface Context {
  intake: Intake;
  options: Options;
  /** Sessions as they were last, so that fewer and more again brings them back. */
  stash: { groups: GroupKey[]; minutes: number }[];
  hadCustom: boolean;
}

const contexts = new WeakMap<Element, Context>();
const { layout } = PelaCoachCore;

const modes: readonly Reply[] = [
  {
    value: 'auto',
    title: ['Tavomis voorstel', 'Tavomi’s suggestion'],
    text: [
      'Aanbevolen als je hulp wilt bij een evenwichtige verdeling.',
      'Recommended if you want help balancing your workouts.',
    ],
  },
  {
    value: 'custom',
    title: ['Zelf aanpassen', 'Customise'],
    text: [
      'Jij verdeelt de spiergroepen. Tavomi kiest passende oefeningen.',
      'You assign the muscle groups. Tavomi selects suitable exercises.',
    ],
  },
];

const presets: Record<string, { label: readonly [string, string]; groups: readonly GroupKey[] }> = {
  all: { label: ['Hele lichaam', 'Full body'], groups: layout.groups },
  upper: { label: ['Bovenlichaam', 'Upper body'], groups: layout.upper },
  lower: { label: ['Benen & buik', 'Legs & core'], groups: layout.lower },
};

const session = (index: number): string => `${say('Training', 'Workout')} ${index + 1}`;
const groupName = (group: GroupKey): string => say(...layout.names[group]);
const suggestion = (intake: Intake): Markup => {
  const { name, description } = layout.templates[layout.inForce(intake)];
  return html`<strong>${say(...name)}</strong><p class="small">${say(...description)}</p>`;
};

const schedule = ({ minutes }: Intake): Markup => html`
  <h3>${say('Hoe past krachttraining in jouw week?', 'How does strength training fit into your week?')}</h3>
  ${segments('split-count', say('Krachttrainingen per week', 'Strength workouts per week'), times, minutes.length)}
  <div class="split-times" role="group" aria-label="${say('Tijd per training', 'Time per workout')}">${minutes.map((time, index) => html`<div class="row"><strong>${session(index)}</strong>${stepper(`split-minutes-${index}`, time, session(index))}</div>`)}</div>
  <p class="small muted">${say('Je huidige verdeling blijft staan als je het aantal trainingen wijzigt. Controleer daarna je hele week.', 'Your existing split is kept when you change the workout count. Review your whole week afterwards.')}</p>`;

const groupChoice = (index: number, { groups }: StrengthLayout['sessions'][number]): Markup => html`
  <details class="fold" data-fold="split-${index}" id="split-session-${index}"${index === 0 && html` open`}>
    <summary><span>${session(index)} · <span data-split-title></span></span><small class="muted" data-split-budget></small></summary>
    <div class="stack is-tight">
      <div class="chips">${Object.entries(presets).map(([key, { label }]) => html`<button type="button" class="chip" data-split-preset="${key}" data-split-session="${index}">${say(...label)}</button>`)}</div>
      <fieldset><legend>${say('Kies je spiergroepen', 'Choose your muscle groups')}</legend>
        <div class="split-groups">${layout.groups.map((group) => html`<label class="check"><input type="checkbox" name="strength-group-${index}" value="${group}"${groups.includes(group) && html` checked`}> ${groupName(group)}</label>`)}</div></fieldset>
    </div>
  </details>`;

const ownSplit = (intake: Intake): Markup => html`
  <label class="field">${say('Gebruik een startindeling', 'Use a starting split')}
    <select name="split-template"><option value="">${say('Kies een startindeling…', 'Choose a starting split…')}</option>
      ${layout.options(intake.minutes.length).map((id) => html`<option value="${id}">${say(...layout.templates[id].name)}</option>`)}
      <option value="blank">${say('Ik kies zelf de spiergroepen (niets aangevinkt)', 'I choose the muscle groups myself (nothing ticked)')}</option></select>
    <small>${say('Dit vervangt de spiergroepkeuzes hieronder. Daarna kun je alles aanpassen.', 'This replaces the muscle group choices below. You can then adjust anything.')}</small></label>
  ${intake.strengthLayout!.sessions.map((one, index) => groupChoice(index, one))}`;

const suggested = (intake: Intake): Markup => html`
  <div class="notice"><div class="stack is-tight"><p class="kicker">${say('Voorstel voor jouw week', 'Suggested for your week')}</p>
    <div data-split-suggestion>${suggestion(intake)}</div>
    <button type="button" class="button is-small" data-split-customize>${say('Dit voorstel aanpassen', 'Customise this suggestion')}</button></div></div>`;

function draw(host: Element, { intake, options }: Context): void {
  if (intake.minutes.length === 0) {
    host.replaceChildren();
    return;
  }
  const own = layout.resize(intake, intake.minutes.length).mode === 'custom';
  fill(
    host,
    html`<div class="stack" translate="no">
      ${options.editableSchedule && schedule(intake)}
      <p class="small muted">${say('Je hoeft geen spiergroepen te kennen om te beginnen. Tavomi maakt een voorstel; jij houdt de keuze.', 'You do not need to know muscle groups to get started. Tavomi suggests a plan; you stay in control.')}</p>
      ${replies(['Je krachttraining indelen', 'Plan your strength workouts'], 'strength-layout-mode', modes, own ? 'custom' : 'auto')}
      ${own ? ownSplit(intake) : suggested(intake)}
      <p class="small muted">${say('Jouw tijd bepaalt hoeveel oefeningen en sets passen, inclusief opwarming en rust.', 'Your time determines how many exercises and sets fit, including warm-up and rest.')}</p>
      <h3>${say('Je week in beeld', 'Your week at a glance')}</h3>
      <ol class="split-preview" data-split-preview></ol>
      <div class="stack is-tight" data-split-feedback role="status"></div>
      <div data-training-week></div>
      <details class="fold" data-fold="split-coverage"><summary>${say('Verdeling over de week', 'Weekly distribution')}</summary>
        <div class="stack is-tight small"><div class="split-coverage" data-split-coverage></div>
        <p>${say('Deze telling gebruikt alleen de hoofdspiergroep van elke oefening. Andere spieren kunnen meewerken.', 'This count uses only the primary muscle group of each exercise. Other muscles may contribute.')}</p>
        <p>${say('Grote spiergroepen op minstens twee dagen per week trainen is een algemene richtlijn voor gezonde volwassenen. Plan ook ruimte voor herstel.', 'Training major muscle groups on at least two days a week is a general guideline for healthy adults. Allow time for recovery too.')}</p>
        <p>${say('Meer trainingen is niet automatisch beter. Kies een week die je kunt volhouden en laat ruimte voor herstel.', 'More workouts is not automatically better. Choose a week you can maintain and allow time for recovery.')}</p>
        <p><a href="${strengthGuideline}" target="_blank" rel="noopener noreferrer">${say('Bron: ACSM-richtlijn voor krachttraining', 'Source: ACSM resistance training guideline')} ↗</a></p></div></details>
    </div>`,
  );
}

/** Takes over what the fields hold. An empty time becomes 0, which is told to be wrong. */
function read(host: Element, intake: Intake): void {
  const { minutes } = intake;
  const own = intake.strengthLayout ?? layout.resize(intake, minutes.length);
  for (const field of host.querySelectorAll<HTMLInputElement>('[name^="split-minutes-"]'))
    minutes[Number(field.name.slice(14))] = typedNumber(field.value) ?? 0;
  if (intake.sports?.strength) intake.sports.strength = [...minutes];
  const mode = host.querySelector<HTMLInputElement>('[name="strength-layout-mode"]:checked');
  if (mode) own.mode = mode.value as StrengthLayout['mode'];
  own.sessions.forEach((one, index) => {
    const boxes = [...host.querySelectorAll<HTMLInputElement>(`[name="strength-group-${index}"]`)];
    if (boxes.length > 0)
      one.groups = boxes.filter(({ checked }) => checked).map(({ value }) => value as GroupKey);
  });
}

function preview(plans: Plans): Markup {
  return html`${Object.values(plans).map(({ title, minutes, items }) => html`<li><strong>${TavoI18n.t(title)}</strong><small>${minutes} ${say('min beschikbaar', 'min available')} · ${PelaCoachCore.duration(items)} ${say('min geschat', 'min estimated')}</small></li>`)}`;
}

function coverage(plans: Plans): Markup {
  const counts = layout.groups.map((group) => {
    const holds = ({ items }: { items: readonly { id: string }[] }) =>
      items.some(({ id }) => PelaLibrary.byId.get(id)?.group === group);
    return [group, Object.values(plans).filter(holds).length] as const;
  });
  return html`${counts.map(([group, count]) => html`<span>${groupName(group)} <strong>${count} ×</strong></span>`)}
    ${counts.some(([, count]) => count < 2) && html`<p>${say('Sommige spiergroepen komen minder vaak aan bod. Je kunt groepen op meerdere trainingen kiezen.', 'Some muscle groups appear less often. You can select groups for more than one workout.')}</p>`}`;
}

function remarks(intake: Intake, plans: Plans): Markup {
  const { missing, omitted } = layout.report(intake, plans);
  const english = TavoI18n.language() === 'en';
  const left = omitted.flatMap((groups, index) =>
    groups.length > 0
      ? [
          html`<p>${session(index)}: ${say('Geen gerichte oefening ingepland voor:', 'No dedicated exercise planned for:')} ${layout.words(groups, english)}.</p>`,
        ]
      : [],
  );
  return html`
    ${missing.length > 0 && html`<p>${say('Nog niet ingedeeld:', 'Not yet assigned:')} ${layout.words(missing, english)}.</p>`}
    ${left}
    ${left.length > 0 && html`<p>${say('Dit kan komen door je beschikbare tijd, materiaal of herstel. Kies minder groepen of meer tijd om ruimte te maken.', 'This may be due to your available time, equipment or recovery. Select fewer groups or allow more time.')}</p>`}`;
}

/** What is still wrong with the choices. */
function problem({ minutes, strengthLayout }: Intake): string | undefined {
  if (!minutes.every(isTime))
    return say(
      'Controleer je trainingstijden: 15 tot 120 minuten per training.',
      'Check your workout times: 15 to 120 minutes per workout.',
    );
  const { mode, sessions = [] } = strengthLayout ?? {};
  if (mode === 'custom' && sessions.some(({ groups }) => groups.length === 0))
    return say(
      'Kies minstens één spiergroep per training. Je kunt groepen op meerdere dagen kiezen.',
      'Choose at least one muscle group per workout. You can select groups on multiple days.',
    );
  return undefined;
}

function proposalOf(intake: Intake): Proposal | undefined {
  try {
    return PelaCoachCore.propose(intake, day());
  } catch {
    return undefined;
  }
}

function showTitles(host: Element, { strengthLayout, minutes }: Intake): void {
  host.querySelectorAll('[data-split-title]').forEach((title, index) => {
    const groups = strengthLayout?.sessions[index]?.groups ?? [];
    title.textContent = layout.baseTitle(groups, TavoI18n.language() === 'en');
  });
  host.querySelectorAll('[data-split-budget]').forEach((budget, index) => {
    budget.textContent = `${minutes[index] ?? 0} min`;
  });
}

/** Shows what the choices lead to, or what is still wrong with them. */
function feedback(host: Element, intake: Intake): void {
  const place = host.querySelector('[data-split-feedback]');
  if (!place) return;
  showTitles(host, intake);
  const fault = problem(intake);
  const made = fault ? undefined : proposalOf(intake);
  const plans = made?.record.plans;
  const remedy = made && remedies(made, intake.pain.length > 0);
  fill(host.querySelector('[data-split-preview]')!, preview(plans ?? {}));
  fill(host.querySelector('[data-split-coverage]')!, html`${plans && coverage(plans)}`);
  fill(
    place,
    html`${fault && html`<p class="notice is-warning">${fault}</p>`}${remedy && html`<p class="notice">${remedy}</p>`}${made && !remedy && remarks(made.record.intake, made.record.plans)}`,
  );
  if (!made || !plans) return;
  const proposed = host.querySelector('[data-split-suggestion]');
  if (proposed) fill(proposed, suggestion(made.record.intake));
  if (contexts.get(host)?.options.week !== false)
    mountWeek(host.querySelector('[data-training-week]'), intake, made, () =>
      feedback(host, intake),
    );
}

/** Another number of sessions; those that were there before come back as they were. */
function setCount({ intake, stash }: Context, count: number): void {
  intake.minutes.forEach((minutes, index) => {
    const groups = [...(intake.strengthLayout?.sessions[index]?.groups ?? [])];
    stash[index] = { groups, minutes };
  });
  intake.minutes = Array.from({ length: count }, (_, index) => stash[index]?.minutes || 30);
  if (intake.sports) intake.sports.strength = [...intake.minutes];
  layout.resize(intake, count).sessions.forEach((one, index) => {
    const known = stash[index];
    if (known) one.groups = [...known.groups];
  });
}

function setTemplate(intake: Intake, template: string): void {
  if (template === 'blank') {
    const sessions = intake.minutes.map(() => ({ groups: [] }));
    intake.strengthLayout = { version: 1, mode: 'custom', sessions };
  } else layout.apply(intake, template as SplitTemplate);
}

function redrawWith(host: Element, context: Context, focus: string): void {
  draw(host, context);
  feedback(host, context.intake);
  host.querySelector<HTMLElement>(focus)?.focus({ preventScroll: true });
}

function follow(host: Element, event: Event): void {
  const context = contexts.get(host);
  const { name, value } = event.target as HTMLInputElement;
  if (!context || !/^(split|strength)-/.test(name ?? '')) return;
  // Whoever shows the editor hears of it through `changed`, once everything fits again.
  event.stopPropagation();
  const { intake, options } = context;
  const before = intake.strengthLayout?.mode;
  read(host, intake);
  if (name === 'split-count') {
    setCount(context, Number(value));
    redrawWith(host, context, '[name="split-count"]:checked');
  } else if (name === 'split-template') {
    if (!value) return;
    setTemplate(intake, value);
    redrawWith(host, context, '[name="strength-group-0"]');
  } else if (name === 'strength-layout-mode') {
    if (value === 'custom' && before === 'auto' && !context.hadCustom)
      layout.apply(intake, layout.recommend(intake));
    context.hadCustom ||= value === 'custom';
    redrawWith(host, context, '[name="strength-layout-mode"]:checked');
  } else feedback(host, intake);
  options.changed?.(intake);
}

function press(host: Element, { target }: Event): void {
  const context = contexts.get(host);
  const button = target instanceof Element && target.closest<HTMLElement>('button');
  if (!context || !button) return;
  const { intake } = context;
  const preset = presets[button.dataset.splitPreset ?? ''];
  if (pressStepper(button)) {
    read(host, intake);
    feedback(host, intake);
  } else if (preset) {
    const name = `strength-group-${button.dataset.splitSession}`;
    for (const box of host.querySelectorAll<HTMLInputElement>(`[name="${name}"]`))
      box.checked = preset.groups.includes(box.value as GroupKey);
    read(host, intake);
    feedback(host, intake);
  } else if (button.hasAttribute('data-split-customize')) {
    layout.apply(intake, layout.recommend(intake));
    context.hadCustom = true;
    redrawWith(host, context, '[name="split-template"]');
  } else return;
  context.options.changed?.(intake);
}

/** How many strength sessions, how long, and what each of them trains. Changes the intake itself. */
export const TavoStrengthSplit = {
  mount(host: Element, intake: Intake, options?: Options): void {
    const known = contexts.get(host);
    const hadCustom = known?.hadCustom ?? intake.strengthLayout?.mode === 'custom';
    const context = {
      intake,
      options: options ?? known?.options ?? {},
      stash: known?.stash ?? [],
      hadCustom,
    };
    contexts.set(host, context);
    if (!known) {
      host.addEventListener('change', (event) => follow(host, event));
      host.addEventListener('click', (event) => press(host, event));
    }
    draw(host, context);
    feedback(host, intake);
  },
  read,
  feedback,
};
