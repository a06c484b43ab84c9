/*
 * Draws one page that shows the kit's buttons, fields, lists, notices and icons with fixed Dutch
 * sample content, and runs the real kit on it. The markup pieces are constants built while the
 * module loads, each from helpers and values defined above it; all but the dialog's content come
 * together in `page`. After that the order counts: phrases are added, the page is filled in, the
 * controls are configured and `startKit` is awaited. The dialog and the page's own click and
 * submit handling follow, and a click finds its action through the button's `data-kit` value.
 */
import { numberField } from '../numbers';
import './showcase.css';
import { addDays, addMonths, day } from '../../ground/days';
import { say, TavoI18n } from '../../language';
import { TavoControls } from '../controls';
import { closeButton, dialogOf } from '../dialog';
import { TavoIcons, type Tone } from '../icons';
import { fill, html, type Markup } from '../markup';
import { navIcon } from '../nav-icons';
import { redraw } from '../redraw';
import { startKit } from '../start';
import { showcasePhrases } from './phrases';

/**
 * Taken off their object and called bare, so neither function may rely on `this`.
 */
const { icon, tile } = TavoIcons;
/**
 * `as const` keeps the names literal, so each is checked against `Tone`. The icon section draws
 * one flame tile per entry, and a new tone shows up there once it is added here.
 */
const tones: readonly Tone[] = [
  ...(['brand', 'flame', 'water', 'strength', 'cardio'] as const),
  ...(['food', 'calm', 'gold', 'mint', 'glass'] as const),
];
/**
 * Read once at load: a page left open past midnight keeps the old day in its date fields.
 */
const today = day();

/**
 * The id serves twice: 'fields' names the section itself and, as 'fields-title', the heading that
 * labels it. It must be unique in the page, also next to 'home' and 'settings', which are written
 * out by hand.
 */
const section = (id: string, title: string, content: Markup): Markup => html`
  <section class="stack" id="${id}" aria-labelledby="${id}-title">
    <h2 id="${id}-title">${title}</h2>
    ${content}
  </section>`;

/**
 * The whole row is one button, so its content stays with inline elements such as span and strong.
 * Without an `end` it closes with a chevron; a badge passed there takes the chevron's place.
 */
const row = (
  symbol: string,
  tone: Tone,
  title: string,
  text: string,
  end: Markup = icon('chevron-right'),
): Markup =>
  html`<button type="button" class="list-row">${tile(symbol, tone)}<span class="list-text"><strong>${title}</strong><small>${text}</small></span>${end}</button>`;

/**
 * When not selected, the template receives `false` and is relied on to print nothing for it. The
 * attribute is itself made with `html`, so it goes in as markup and not as text.
 */
const option = (text: string, value: string, selected = false): Markup =>
  html`<option value="${value}"${selected && html` selected`}>${text}</option>`;

/**
 * Holds the one h1 of this page's markup; `section` starts at h2, which keeps the headings in
 * order.
 */
const hero = html`
  <article class="card is-deep stack">
    <p class="kicker">Vandaag, week 6</p>
    <h1>Klaar voor je bovenlichaam?</h1>
    <p class="muted">6 oefeningen, ongeveer 45 min</p>
    <div class="row">
      <button type="button" class="button is-primary is-wide">${icon('play')}Training starten</button>
      <button type="button" class="icon-button is-filled" aria-label="Andere dag">${icon('calendar')}</button>
    </div>
  </article>
  <div class="grid">
    <article class="card stack is-tight">
      <div class="card-head"><span class="kicker">Laatste weging</span>${tile('scale', 'calm', { className: 'is-small', size: 18 })}</div>
      <p class="figure">78,4<small>kg</small></p>
    </article>
    <article class="card stack is-tight">
      <div class="card-head"><span class="kicker">Water vandaag</span>${tile('water', 'water', { className: 'is-small', size: 18 })}</div>
      <p class="figure">1,25<small>l</small></p>
    </article>
  </div>
  <article class="card row">
    ${tile('trophy', 'gold')}
    <p><strong>3</strong> van 4 trainingen deze week</p>
  </article>`;

/**
 * Puts the looks side by side with the states that come from attributes: `aria-busy` for a button
 * at work, `disabled` for one out of use. Buttons with only an icon need an `aria-label`, as they
 * have no text to be named by.
 */
const buttons = html`
  <div class="row is-wrap">
    <button type="button" class="button is-primary">Opslaan</button>
    <button type="button" class="button">Later</button>
    <button type="button" class="button is-plain">Meer uitleg</button>
    <button type="button" class="button is-danger">Verwijderen</button>
    <button type="button" class="button is-danger is-primary">Alles wissen</button>
    <button type="button" class="button is-primary" aria-busy="true">Bewaren…</button>
    <button type="button" class="button" disabled>Niet beschikbaar</button>
    <button type="button" class="button is-small">${icon('plus')}Toevoegen</button>
    <button type="button" class="icon-button" aria-label="Zoeken">${icon('search')}</button>
    <button type="button" class="icon-button is-filled" aria-label="Instellingen">${icon('gear')}</button>
  </div>`;

/**
 * A label wraps its input where it can; where a unit or number control stands beside the input,
 * `for` and `id` tie them and must stay equal. The weight is a text input because a number input
 * would drop the value "62,5" for its comma. The time moves in steps of 900 seconds, a quarter of
 * an hour, and 18:30 falls on such a step. With today at 10 March, the start date runs from 7
 * March to 10 April.
 */
const fields = html`
  <form class="card stack" id="kit-form">
    <label class="field">Naam van je schema<input name="name" required placeholder="Sterk in twaalf weken"><small>Zo vind je het terug in je logboek.</small></label>
    <div class="fields">
      <div class="field"><label for="kit-weight">Gewicht</label><span class="with-unit"><input id="kit-weight" name="weight" inputmode="decimal" value="62,5"><span>kg</span></span></div>
      <div class="field"><label for="kit-reps">Herhalingen</label>${numberField({ id: 'kit-reps', name: 'reps', value: 8, least: 1, most: 50, whole: true })}</div>
    </div>
    <div class="fields">
      <div class="field"><label for="kit-day">Trainingsdag</label><input id="kit-day" name="day" type="date" value="${today}"></div>
      <div class="field"><label for="kit-time">Begintijd</label><input id="kit-time" name="time" type="time" step="900" value="18:30"></div>
    </div>
    <div class="fields">
      <label class="field">Sport<select name="sport">${option('Kracht', 'strength')}${option('Hardlopen', 'running', true)}${option('Fietsen', 'cycling')}${option('Zwemmen', 'swimming')}</select></label>
      <label class="field">Ondergrond<select name="surface">${option('Weg', 'road')}</select></label>
    </div>
    <div class="field"><label for="kit-start">Startdatum</label><input id="kit-start" name="start" type="date" required min="${addDays(today, -3)}" max="${addMonths(today, 1)}" aria-describedby="kit-start-note"><small id="kit-start-note">Alleen dagen van deze en volgende maand.</small></div>
    <label class="field">Land<select name="country" id="kit-country">${['België', 'Denemarken', 'Duitsland', 'Finland', 'Frankrijk', 'Ierland', 'Nederland', 'Noorwegen', 'Zweden'].map((country) => option(country, country, country === 'Nederland'))}</select></label>
    <label class="field">Notitie<textarea name="note" placeholder="${say('Hoe voelde het?', 'How did it feel?')}"></textarea></label>
    <button class="button is-primary is-wide">Opslaan</button>
  </form>`;

/**
 * The radios share the name 'place', which makes the browser clear one when the other is chosen.
 * For the chips, index 1 is pressed, so 'Ontbijt'. `String` writes out "false" as well, since
 * `aria-pressed` needs the word and not a missing value.
 */
const choices = html`
  <div class="card stack">
    <label class="switch">Herinner me op trainingsdagen<input type="checkbox" role="switch" checked></label>
    <label class="check"><input type="checkbox" checked>Ik heb de uitleg gelezen</label>
    <label class="choice"><input type="radio" name="place" checked><span><strong>In de sportschool</strong><small>Met alle apparaten</small></span></label>
    <label class="choice"><input type="radio" name="place"><span><strong>Thuis trainen</strong><small>Met halters of je eigen gewicht</small></span></label>
    <div class="segments" role="group" aria-label="Voortgang">
      <button type="button" aria-pressed="true">Week</button><button type="button" aria-pressed="false">Maand</button><button type="button" aria-pressed="false">Jaar</button>
    </div>
    <div class="chips">${['Alles', 'Ontbijt', 'Lunch', 'Diner', 'Tussendoor'].map((name, index) => html`<button type="button" class="chip" aria-pressed="${String(index === 1)}">${name}</button>`)}</div>
  </div>`;

/**
 * The second row leaves out its last argument and so shows the default chevron, next to two rows
 * with a badge. The notices show the plain look first, then the three with a meaning of their own.
 */
const lists = html`
  <div class="card list">
    ${row('dumbbell', 'strength', 'Bankdrukken', '3 sets van 8, laatst 62,5 kg', html`<span class="badge is-success">+2,5 kg</span>`)}
    ${row('bowl', 'food', 'Griekse yoghurt met walnoten', 'Ontbijt, 320 kcal')}
    ${row('run', 'cardio', 'Rustige duurloop', 'Morgen om 18:30', html`<span class="badge is-accent">nieuw</span>`)}
  </div>
  <p class="notice">${icon('info')}<span>Je hebt vandaag nog geen water bijgehouden.</span></p>
  <p class="notice is-success">${icon('check')}<span>Je schema is bijgewerkt.</span></p>
  <p class="notice is-warning">${icon('refresh')}<span>Je bent offline. Alles wordt op dit toestel bewaard.</span></p>
  <p class="notice is-danger">${icon('close')}<span>Opslaan lukte niet. Probeer het opnieuw.</span></p>`;

/**
 * The bar and the text above it are separate: 1420 of 2100 fills it for about 68%, and a change to
 * one must be made in the other too. In the steps, a class marks what is done and `aria-current`
 * the set that is under way.
 */
const progress = html`
  <div class="card stack">
    <div class="row is-apart"><strong>Energie</strong><span class="numbers">1.420 / 2.100 kcal</span></div>
    <progress value="1420" max="2100" aria-label="Energie"></progress>
    <ol class="steps" aria-label="Set 2 van 3"><li class="is-done">1</li><li aria-current="step">2</li><li>3</li></ol>
    <div class="row"><span class="spinner" aria-hidden="true"></span></div>
    <details class="fold"><summary>Waarom deze oefeningen?</summary><p class="muted">Elke spiergroep komt twee keer per week aan de beurt, met genoeg rust ertussen.</p></details>
  </div>
  <div class="card empty">${tile('calendar', 'brand', { className: 'is-large', size: 28 })}<h3>Nog niets gepland</h3><p>Kies een dag en je training staat klaar.</p><button type="button" class="button is-primary">Training plannen</button></div>`;

/**
 * Each `data-kit` value has to match a key of `actions` below; a button with an unknown value does
 * nothing. The `output` starts empty and receives the answer to the question, which screen readers
 * announce because of the element used.
 */
const dialogs = html`
  <div class="row is-wrap">
    <button type="button" class="button" data-kit="dialog">Venster openen</button>
    <button type="button" class="button" data-kit="confirm">Vraag stellen</button>
    <button type="button" class="button" data-kit="toast">Melding tonen</button>
  </div>
  <output id="kit-answer"></output>`;

/**
 * Its save button carries `data-kit="confirm"` too, so the question can be asked while this dialog
 * is still open. The title has `tabindex="-1"`: script can move the focus there, while the Tab key
 * passes it by.
 */
const dialogContent = html`
    <header class="dialog-head"><div><p class="kicker">Set 2 van 3</p><h2 id="kit-dialog-title" tabindex="-1">Bewaar je set</h2></div>${closeButton()}</header>
    <form class="dialog-body" method="dialog">
      <div class="fields"><label class="field">Gewicht<input inputmode="decimal" value="62,5"></label><label class="field">Trainingsdag<input type="date" id="kit-dialog-day" value="${today}"></label></div>
    </form>
    <footer class="dialog-foot"><button type="button" class="button" data-dialog-leave>Later</button><button type="button" class="button is-primary" data-kit="confirm">Opslaan</button></footer>
  `;

/**
 * The captions are the keys that code passes to `icon` and `navIcon`, so `translate="no"` marks
 * them to be left as they are. The first set follows `TavoIcons.names` by itself; the navigation
 * names are listed by hand and need an entry for each new one.
 */
const symbols = html`
  <div class="row is-wrap">${tones.map((tone) => tile('flame', tone))}${tile('trophy', 'gold', { className: 'is-round' })}${tile('bolt', 'flame', { className: 'is-small', size: 18 })}${tile('heart', 'mint', { className: 'is-large', size: 30 })}</div>
  <div class="card kit-icons" translate="no">${TavoIcons.names.map((name) => html`<figure>${icon(name, { size: 28 })}<figcaption>${name}</figcaption></figure>`)}</div>
  <div class="card kit-icons" translate="no">${['snacks', 'tasks', 'diary', 'water', 'agenda', 'progress', 'home', 'more', 'data'].map((name) => html`<figure>${navIcon(name)}<figcaption>${name}</figcaption></figure>`)}</div>`;

/**
 * The key picks the icon and decides which button is marked as the current page; the second text
 * is what people read.
 */
const nav = [
  ['home', 'Home'],
  ['snacks', 'Eten'],
  ['tasks', 'Trainen'],
  ['agenda', 'Agenda'],
  ['progress', 'Voortgang'],
] as const;

/**
 * `attribute` becomes the name of an attribute, so pass only fixed names. No pressed state is
 * written here: for `data-theme-choice`, `TavoTheme.apply` sets `aria-pressed` on the buttons it
 * finds.
 */
const choice = (attribute: string, value: string, text: string): Markup =>
  html`<button type="button" ${attribute}="${value}">${text}</button>`;

/**
 * The logo is named in its light version; the theme swaps the file when the dark one is in effect.
 */
const page = html`
  <header class="topbar">
    <a class="brand" href="/kit.html"><img src="/icons/tavomi-logo.png" alt="Tavomi"></a>
    <nav class="main-nav" aria-label="Hoofdnavigatie">${nav.map(([key, name]) => html`<button type="button"${key === 'home' && html` aria-current="page"`}>${navIcon(key)}<span>${name}</span></button>`)}</nav>
    <div class="topbar-tools"><button type="button" class="icon-button" aria-label="Instellingen">${navIcon('data')}</button></div>
  </header>
  <main class="page stack is-loose">
    <section class="stack" id="home">${hero}</section>
    ${section('buttons', 'Knoppen', buttons)}
    ${section('fields', 'Velden', fields)}
    ${section('choices', 'Keuzes', choices)}
    ${section('lists', 'Lijsten en meldingen', lists)}
    ${section('progress', 'Voortgang en laden', progress)}
    ${section('dialogs', 'Vensters', dialogs)}
    ${section('icons', 'Iconen', symbols)}
    <section class="stack" id="settings">
      <h2>Instellingen</h2>
      <div class="segments" role="group" aria-label="Kleuren">${choice('data-theme-choice', 'system', 'Systeem')}${choice('data-theme-choice', 'light', 'Licht')}${choice('data-theme-choice', 'dark', 'Donker')}</div>
      <div class="segments" translate="no">${choice('data-language', 'nl', 'Nederlands')}${choice('data-language', 'en', 'English')}</div>
    </section>
  </main>`;

for (const [dutch, english] of showcasePhrases) TavoI18n.add(dutch, english);
// Must come before `startKit`: booting the theme marks the pressed theme button among those
// present at that moment, and its observer for later additions looks only at wordmarks.
fill(document.querySelector('#kit')!, page);
// Passed as a function, so the account is read from the body at each call and not fixed at load.
// Without that attribute the list holds `undefined`.
TavoControls.configure({ context: () => [document.body.dataset.account] });
await startKit();

const dialog = dialogOf({
  id: 'kit-dialog',
  anyone: true,
  outside: true,
  // Puts in the same constant markup at each call, so the day in it is the one from loading.
  draw: (element) => redraw(element, dialogContent),
});
/**
 * `page` has no element with this id, so it must be in the document by now. The `!` silences the
 * type check only; a missing element would show itself at the first click on the toast button.
 */
const toast = document.querySelector<HTMLElement>('#toast')!;
/**
 * The keys are the `data-kit` values used in the markup.
 */
const actions: Record<string, () => void> = {
  dialog: () => void dialog.open(),
  // Runs on after the click handler has returned, as nobody awaits it; the answer is written once
  // the question is settled.
  async confirm() {
    const yes = await TavoControls.confirm('Wil je deze training verwijderen?');
    document.querySelector('#kit-answer')!.textContent = yes ? 'Ja' : 'Nee';
  },
  // Only shows the message; nothing in this module hides it again.
  toast() {
    toast.textContent = 'Set bewaard';
    toast.hidden = false;
  },
};
// One listener on the document also serves buttons drawn later, such as those in the dialog.
// `closest` finds the button when the click lands on the icon inside it.
document.addEventListener('click', (event) => {
  const button = event.target instanceof Element && event.target.closest('[data-kit]');
  if (button) actions[button.getAttribute('data-kit')!]?.();
});
// The sample form names no action, so without this, saving would reload the page with its fields
// in the address.
document.addEventListener('submit', (event) => event.preventDefault());
