/*
 * Asks where somebody trains and with what, and keeps the place, the gym style and the equipment
 * in the intake. Both places share one equipment picker, which moves to the section that is shown.
 * On a change `read` first takes the form over into the intake, then `follow` settles what a new
 * place or preset means and brings the boxes and radios in line with it. The place shown last and
 * the equipment at home are remembered outside the intake; `draw` sets both, so it has to run
 * before `follow`.
 */
import { TavoIcons } from '../../../../kit/icons';
import { fill, html, type Markup } from '../../../../kit/markup';
import { say, TavoI18n } from '../../../../language';
import { type EquipmentKey, PelaLibrary } from '../../../exercises';
import { TavoEquipmentArt } from '../../../exercises/browser/equipment-art';
import { type GymStyle, type Intake, PelaCoachCore } from '../../coach-core';
import { chosen, extra, type Pair, type Reply, replies } from '../answers';
import type { Question } from './question';

const places: readonly Reply[] = [
  {
    value: 'gym',
    title: ['Sportschool', 'Gym'],
    text: ['Standaarduitrusting', 'Standard equipment'],
    picture: TavoEquipmentArt.svg('gym'),
  },
  {
    value: 'home',
    title: ['Thuis', 'At home'],
    text: ['Je eigen materiaal', 'Your own equipment'],
    picture: TavoEquipmentArt.svg('home'),
  },
];

/**
 * Typing the values as GymStyle is what lets `read` cast the chosen radio to it.
 */
export const gymStyles: readonly (Reply & { value: GymStyle })[] = [
  {
    value: 'machines',
    title: ['Vooral toestellen', 'Mostly machines'],
    text: [
      'Kabels en vaste duw- en trekapparatuur waar het kan',
      'Cables and fixed push and pull machines where possible',
    ],
  },
  {
    value: 'mixed',
    title: ['Combinatie', 'A mix'],
    text: ['Toestellen en vrije oefeningen door elkaar', 'Both machines and free weights'],
  },
  {
    value: 'free',
    title: ['Vrij trainen', 'Free weights'],
    text: [
      'Lichaamsgewicht, dumbbells en halter; geen toestellen',
      'Bodyweight, dumbbells and barbell; no machines',
    ],
  },
];

/**
 * A preset isn't stored: it only ticks its keys, and which one is chosen is worked out from the
 * equipment again. Two presets with the same keys would therefore be indistinguishable.
 */
const presets: readonly (Reply & { keys: readonly EquipmentKey[] })[] = [
  {
    value: 'bodyweight',
    title: ['Alleen lichaamsgewicht', 'Bodyweight only'],
    text: ['Geen materiaal nodig', 'No equipment needed'],
    keys: [],
  },
  {
    value: 'dumbbells',
    title: ['Dumbbells', 'Dumbbells'],
    text: ['Eén of twee paar', 'One or two pairs'],
    keys: ['db'],
  },
  {
    value: 'dumbbellsBench',
    title: ['Dumbbells + bankje', 'Dumbbells + bench'],
    text: ['Ook drukken en steunen', 'For presses and support too'],
    keys: ['db', 'bench'],
  },
  {
    value: 'homegym',
    title: ['Complete homegym', 'Complete home gym'],
    text: ['Halter, rack, bankje en meer', 'Barbell, rack, bench and more'],
    keys: ['db', 'bar', 'plates', 'rack', 'bench', 'incline', 'kettlebell', 'band', 'pullup'],
  },
];

/**
 * Order doesn't count: ['db', 'bench'] and ['bench', 'db'] both become 'bench,db'. Duplicates do.
 * The copies keep `sort` from reordering the lists of the caller.
 */
const same = (one: readonly string[], other: readonly string[]): boolean =>
  [...one].sort().join() === [...other].sort().join();
/**
 * An empty list gives 'bodyweight'; a mix such as ['db', 'band'] matches nothing and gives
 * undefined, which leaves the presets unchosen.
 */
const presetOf = (equipment: readonly string[]): string | undefined =>
  presets.find(({ keys }) => same(keys, equipment))?.value;

/** Where the coach names a piece otherwise than the library. */
const names: Partial<Record<EquipmentKey, Pair>> = {
  rack: ['Power rack', 'Power rack'],
  incline: ['Bankje kan schuin omhoog', 'Bench inclines'],
  decline: ['Bankje kan schuin omlaag', 'Bench declines'],
  legcurl: ['Leg curl', 'Leg curl'],
  legext: ['Leg extension', 'Leg extension'],
  high: ['Kabel van boven', 'Cable from above'],
  low: ['Kabel van onder', 'Cable from below'],
  adjustable: ['Kabelhoogte verstelbaar', 'Adjustable cable height'],
  double: ['Twee kabels naast elkaar', 'Two cables side by side'],
  handle: ['Kabelgreep', 'Cable handle'],
  rope: ['Touwgreep', 'Rope handle'],
  ankle: ['Enkelband', 'Ankle strap'],
};

/**
 * The boxes of the picker come from these groups. Once it is drawn, `read` keeps just what is
 * ticked, so a key that stands in no group would drop out of the intake.
 */
const groups = {
  weights: ['db', 'kettlebell', 'bar', 'ez', 'plates'],
  bench: ['bench', 'incline', 'decline', 'rack', 'legcurl', 'legext'],
  cable: ['high', 'low', 'adjustable', 'double', 'handle', 'rope', 'ankle'],
  other: [
    ...(['band', 'pullup', 'step', 'ball', 'slider', 'abwheel'] as const),
    ...(['landmine', 'suspension', 'calfmachine', 'legpress'] as const),
  ],
} as const satisfies Record<string, readonly EquipmentKey[]>;

const piece = (key: EquipmentKey, equipment: readonly string[]): Markup => {
  const own = names[key];
  return html`
    <label class="piece"><input type="checkbox" name="equipment" value="${key}"${equipment.includes(key) && html` checked`}>${TavoEquipmentArt.picture(key)}<span>${own ? say(...own) : TavoI18n.t(PelaLibrary.equipment[key])}</span></label>`;
};

const pieces = (keys: readonly EquipmentKey[], equipment: readonly string[]): Markup =>
  html`<div class="pieces">${keys.map((key) => piece(key, equipment))}</div>`;

function picker(equipment: readonly string[]): Markup {
  // Only a point to pull from opens the fold: with 'high' it starts open, with just 'rope' or
  // 'handle' it stays shut.
  const hasCable = ['high', 'low', 'adjustable', 'double'].some((key) => equipment.includes(key));
  return html`
    <h4>${say('Gewichten', 'Weights')}</h4>${pieces(groups.weights, equipment)}
    <h4>${say('Bankje & rack', 'Bench & rack')}</h4>${pieces(groups.bench, equipment)}
    <details class="fold" id="coach-cables"${hasCable && html` open`}><summary>${say('Kabelstation', 'Cable station')}</summary>
      <div class="stack is-tight"><p class="small muted">${say('Selecteer waar je de kabel vandaan kunt trekken.', 'Select where you can pull the cable from.')}</p>${pieces(groups.cable, equipment)}</div></details>
    <details class="fold" id="coach-pieces"><summary>${say('Overige materialen', 'Other equipment')}</summary>${pieces(groups.other, equipment)}</details>`;
}

/** What somebody has at home, while the gym is chosen. */
let athome: string[] = [];
/**
 * The place that the form was last arranged for. `follow` notices a switch by comparing it with
 * the intake, which `read` has already changed by then.
 */
let shownPlace: Intake['trainingPlace'];

/**
 * Hidden sections still send their fields along, so hiding is for the eye alone and `read` has to
 * decide what counts.
 */
function showPlace(form: HTMLFormElement, place: string): void {
  for (const section of form.querySelectorAll<HTMLElement>('[data-place]'))
    section.hidden = section.dataset.place !== place;
  // `append` moves the one picker instead of copying it. Ticks survive the move, and no second set
  // of 'equipment' fields can end up in the form data.
  const slot = form.querySelector(`[data-equipment-slot="${place}"]`);
  slot?.append(form.querySelector('#equipment-picker')!);
}

/**
 * There is no `check`: no place chosen counts as home, and no equipment as bodyweight.
 */
export const place: Question = {
  title: ['Waar train jij graag?', 'Where do you like to train?'],
  label: ['Jouw materiaal', 'Your equipment'],
  lead: [
    'Zo krijg je alleen oefeningen die je daar ook echt kunt doen.',
    'That way you only get exercises that you can really do there.',
  ],
  draw({ intake }) {
    const { trainingPlace = 'home', equipment } = intake;
    shownPlace = trainingPlace;
    // When drawn at the gym nothing is known of home, so a switch to home then starts with an
    // empty list, which selects the bodyweight preset.
    athome = trainingPlace === 'home' ? [...equipment] : [];
    // Hidden inputs stand in for the boxes until `rest` draws them. If the form is read before
    // that, the equipment is still in it and isn't emptied.
    return html`
      ${replies(['Waar train je?', 'Where do you train?'], 'trainingPlace', places, trainingPlace, { className: 'is-pair has-pictures' })}
      <section class="stack" data-place="gym"${trainingPlace !== 'gym' && html` hidden`}>
        <p class="muted">${say('We gebruiken de gebruikelijke gewichten, bankjes en toestellen. Je kunt direct verder.', 'We use the usual weights, benches and machines. You can continue right away.')}</p>
        <div class="target-head"><h3>${say('Hoe train je het liefst?', 'How do you prefer to train?')}</h3>
          <button type="button" class="icon-button" data-info-toggle="gym-style-info" aria-expanded="false" aria-label="${say('Waarom dit uitmaakt', 'Why this matters')}">${TavoIcons.icon('info')}</button></div>
        <p class="notice small" id="gym-style-info" hidden>${say(
          'Bij vrije oefeningen met dumbbells, een halter of je eigen lichaam houd je zelf het gewicht in balans. De kleine spieren rond je schouders, romp en heupen werken dan mee: goed voor je houding, coördinatie en kracht in het dagelijks leven. Een toestel leidt de beweging, zodat je veilig zwaar kunt trainen en één spier gericht kunt belasten. Allebei is goed: kies wat je volhoudt.',
          'With dumbbells, a barbell or your own body weight, you balance the load yourself. The small muscles around your shoulders, trunk and hips join in: good for posture, coordination and everyday strength. A machine guides the movement, so you can train hard safely and target a single muscle. Both are fine: choose what you will keep doing.',
        )}</p>
        ${replies(['Je manier van trainen', 'Your way of training'], 'gymStyle', gymStyles, intake.gymStyle ?? 'mixed')}
        ${extra('coach-gym-equipment', ['Uitrusting aanpassen', 'Adjust the equipment'], html`<div data-equipment-slot="gym"></div>`)}
      </section>
      <section class="stack" data-place="home"${trainingPlace !== 'home' && html` hidden`}>
        ${replies(['Wat heb je thuis?', 'What do you have at home?'], 'equipmentPreset', presets, presetOf(equipment))}
        ${extra('coach-home-equipment', ['Zelf aanvinken', 'Tick it yourself'], html`<div data-equipment-slot="home"></div>`)}
      </section>
      <div id="equipment-picker" class="stack is-tight">${equipment.map(
        (key) => html`<input type="hidden" name="equipment" value="${key}">`,
      )}</div>`;
  },
  // Runs a frame later, so that the many pictures of the picker don't hold up the question. The
  // real boxes replace the hidden inputs.
  rest(form, { intake }) {
    fill(form.querySelector('#equipment-picker')!, picker(intake.equipment));
  },
  read(fields, { intake }) {
    intake.trainingPlace = chosen(fields, 'trainingPlace') === 'gym' ? 'gym' : 'home';
    // The style radios are in the form at home too, with 'mixed' preselected. Reading them just
    // for the gym keeps a style that nobody chose out of the intake.
    if (intake.trainingPlace === 'gym')
      intake.gymStyle = (chosen(fields, 'gymStyle') as GymStyle) ?? 'mixed';
    // With nothing ticked this is an empty list. The preset radio is left to `follow`, which turns
    // it into keys.
    intake.equipment = fields.getAll('equipment') as string[];
  },
  follow(form, { intake }, changed) {
    const { trainingPlace = 'home' } = intake;
    const field = changed instanceof HTMLInputElement ? changed.name : '';
    // `read` has just taken the boxes of the previous place, so on leaving home `intake.equipment`
    // is still the list of home. With ['db', 'bench'] at home, choosing the gym puts that pair
    // aside and loads the gym's equipment; going back restores the pair. Changes to the gym's list
    // aren't put aside, so a return to the gym starts from the standard again.
    if (trainingPlace !== shownPlace) {
      if (shownPlace === 'home') athome = intake.equipment;
      shownPlace = trainingPlace;
      intake.equipment = trainingPlace === 'gym' ? [...PelaCoachCore.gymEquipment] : athome;
      // The boxes must follow at once: the next `read` takes the equipment from the form and would
      // otherwise bring back the old place's list.
      fill(form.querySelector('#equipment-picker')!, picker(intake.equipment));
    } else if (field === 'equipmentPreset') {
      const keys = presets.find(({ value }) => value === (changed as HTMLInputElement).value)?.keys;
      intake.equipment = [...(keys ?? [])];
      // Setting `checked` from code fires no change event, so this doesn't set off another round.
      for (const box of form.querySelectorAll<HTMLInputElement>('[name="equipment"]'))
        box.checked = intake.equipment.includes(box.value);
    }
    // Ticking a single box can change the preset as well: 'bench' added to 'db' selects dumbbells
    // with bench, and 'band' on top of that deselects them all.
    const preset = presetOf(intake.equipment);
    for (const radio of form.querySelectorAll<HTMLInputElement>('[name="equipmentPreset"]'))
      radio.checked = radio.value === preset;
    // Also needed on the first call, without a change: the picker is drawn outside both sections
    // and gets its slot here.
    showPlace(form, trainingPlace);
  },
};
