import { TavoContentInfo } from '../../kit/content-notes';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { app } from '../../modules/app';
import type { DailyGoals, DayTotals } from '../diary/diary-core';
import { shown } from '../energy/rules';
import { suitsNone, whyWithheld } from '../energy/withheld';
import { type AdviceKind, advice, isJudged } from './balance-core';

/** Leads to the goals in the settings. */
const toGoals = (text: string, className = 'button is-small'): Markup =>
  html`<button type="button" class="${className}" data-view="data" data-focus-target="settings-nutrition-goals">${text} →</button>`;

type Advice = readonly [
  dutchTitle: string,
  englishTitle: string,
  dutchText: string,
  englishText: string,
];

const advices: Record<AdviceKind, Advice> = {
  empty: [
    'Nog niets geregistreerd vandaag',
    'Nothing logged yet today',
    'Voeg je eerste maaltijd toe. Daarna zie je hier of koolhydraten, eiwit en vet bij de richtlijn passen, en wat je ermee kunt.',
    'Add your first meal. After that you will see here whether carbs, protein and fat fit the guide, and what you can do with it.',
  ],
  incomplete: [
    'Je voedingswaarden zijn nog niet compleet',
    'Your nutrition data is incomplete',
    'Bij sommige invoer ontbreken voedingswaarden, bijvoorbeeld als je alleen calorieën invult. “≥” toont het bekende deel. Vul de waarden aan voordat je de verdeling beoordeelt.',
    'Some entries have no macros, for example when you only enter calories. “≥” shows the known part. Complete the values before you judge the balance.',
  ],
  'no-goal': [
    'Eerst inzicht, dan een richtlijn',
    'Understand your intake first',
    'Je ziet hier wat je hebt ingevoerd. Wil je er richtlijnen in grammen bij? Stel dan een caloriedoel in bij Instellingen.',
    'Here you see what you logged. Would you like guides in grams with it? Then set a calorie target in Settings.',
  ],
  'near-energy': [
    'Je zit rond of boven je caloriedoel',
    'You are near or above your calorie target',
    'Je hoeft niets extra te eten om een balkje vol te krijgen. Blijven je koolhydraten achter? Kies bij een volgende maaltijd wat meer aardappelen of volkoren producten en wat minder olie, kaas of roomsaus. Sla geen maaltijd over om het goed te maken.',
    'There is no need to eat more just to fill a bar. Are your carbs lagging? At a next meal, take a little more potato or whole grain and a little less oil, cheese or creamy sauce. Do not skip a meal to make up for it.',
  ],
  'carbs-fat': [
    'Meer koolhydraten, met minder extra vet',
    'More carbs, with less extra fat',
    'Vet komt in de buurt van de richtlijn, koolhydraten blijven nog achter. Neem bij je volgende maaltijd fruit, volkorenbrood of gekookte aardappelen, en let op de boter, olie en het beleg dat erbij komt.',
    'Fat is getting close to its guide while carbs are still behind. Have fruit, wholemeal bread or boiled potatoes with your next meal, and watch the butter, oil and toppings that go with it.',
  ],
  fat: [
    'Let op de extra’s bij je maaltijd',
    'Watch the extras with your meal',
    'Vet zit op of boven de richtlijn. Meet olie en saus eens af met een lepel en kies liever tomatensaus dan roomsaus. Vet blijft nodig: het gaat om hoeveel en welke soort.',
    'Fat is at or above its guide. Try measuring oil and sauce with a spoon, and choose tomato sauce over cream sauce. You still need fat: it is about how much and which kind.',
  ],
  carbs: [
    'Geef koolhydraten een plek in je maaltijd',
    'Make room for carbs in your meal',
    'Je koolhydraten blijven achter bij je energie van deze dag. Verdeel volkorenbrood, havermout, rijst, aardappelen of fruit over je maaltijden, dan hoef je later niets in te halen.',
    'Your carbs are behind your energy intake for this day. Spread wholemeal bread, oats, rice, potatoes or fruit over your meals, so there is nothing to catch up on later.',
  ],
  balanced: [
    'Bouw rustig verder aan je dag',
    'Keep building your day',
    'Combineer bij je maaltijden iets met koolhydraten, iets met eiwit en groente of fruit. De balkjes zijn een richtlijn en hoeven niet elke dag precies vol.',
    'Combine something with carbs, something with protein and vegetables or fruit at your meals. The bars are a guide and need not be filled exactly every day.',
  ],
};

const onlyAgreed = [
  'Je ziet hier wat je hebt ingevoerd. Vul je een afgesproken caloriedoel in, dan komen er richtlijnen in grammen bij.',
  'Here you see what you logged. Once you enter a calorie target you agreed on, guides in grams follow.',
] as const;

const emptyEarlier = ['Niets geregistreerd op deze dag', 'Nothing logged on this day'] as const;

const ideas = [
  ['Banaan', 'Banana', 'banaan'],
  ['Volkorenbrood', 'Wholemeal bread', 'volkorenbrood'],
  ['Aardappelen', 'Potatoes', 'aardappel'],
] as const;

/** One piece of advice for the day. */
export function guidance(totals: DayTotals, goals: DailyGoals, isToday: boolean): Markup {
  const kind = advice(totals, goals, isJudged(app.logbook(), goals.kcal));
  const [dutchTitle, englishTitle, ...text] = advices[kind];
  // Nobody is talked into a target that doesn't suit them.
  const isAsked = kind === 'no-goal' && !suitsNone(goals);
  const [dutch, english] = kind === 'no-goal' && !isAsked ? onlyAgreed : text;
  return html`
    <div class="stack is-tight" data-nutrition-advice="${kind}" translate="no">
      <h3>${kind === 'empty' && !isToday ? say(...emptyEarlier) : say(dutchTitle, englishTitle)}</h3>
      <p>${say(dutch, english)}</p>
      ${isAsked && html`<div>${toGoals(say('Caloriedoel instellen', 'Set a calorie target'))}</div>`}
      ${
        (kind === 'carbs' || kind === 'carbs-fat') &&
        html`<div class="chips">${ideas.map(
          ([dutch, english, query]) =>
            html`<button type="button" class="chip" data-nutrition-search="${query}">${say(dutch, english)} →</button>`,
        )}</div>`
      }
    </div>`;
}

function goalLine(goals: DailyGoals | undefined): Markup | false {
  if (!goals) return false;
  const source = () =>
    goals.kcalSource === 'profile'
      ? say(
          ', berekend uit je profiel en streefgewicht; het verandert mee met je gewicht en profiel.',
          ', calculated from your profile and target weight; it follows your weight and profile.',
        )
      : say(', zelf ingesteld.', ', set by you.');
  return html`
    <div class="stack is-tight">
      <p data-nutrition-goal-line>${
        goals.kcal
          ? html`${say('Je dagdoel is', 'Your daily target is')} <strong>${shown(goals.kcal)} kcal</strong>${source()}`
          : suitsNone(goals)
            ? whyWithheld()
            : say(
                'Je hebt nog geen caloriedoel ingesteld.',
                'You have not set a calorie target yet.',
              )
      }</p>
      <div>${toGoals(say('Dagdoel en verdeling aanpassen', 'Adjust daily target and balance'))}</div>
    </div>`;
}

const nutritionCentre = 'https://www.voedingscentrum.nl/encyclopedie';
const furtherReading = [
  ['energie', 'energy', 'energie.aspx'],
  ['koolhydraten', 'carbs', 'koolhydraten.aspx'],
  ['eiwit', 'protein', 'eiwitten.aspx'],
  ['vet', 'fat', 'vetten.aspx'],
] as const;

/** What the numbers mean and where they come from. */
export const explanation = (goals?: DailyGoals): Markup => html`
  <details class="fold" data-fold="balance" translate="no">
    <summary>${say('Uitleg bij je dagdoel en verdeling', 'About your daily target and balance')}</summary>
    <div class="stack is-tight">
      ${goalLine(goals)}
      ${TavoContentInfo.guidance('voeding')}
      <p><strong>${say('Koolhydraten geven energie.', 'Carbs provide energy.')}</strong> ${say(
        'Ze zijn brandstof voor je lichaam en voor bewegen. In volkoren producten, aardappelen, peulvruchten en fruit zitten meteen vezels en andere voedingsstoffen.',
        'They fuel your body and your exercise. Whole grains, potatoes, pulses and fruit bring fibre and other nutrients with them.',
      )}</p>
      <p><strong>${say('Eiwit ondersteunt herstel.', 'Protein supports recovery.')}</strong> ${say(
        'Je lichaam bouwt er onder meer spieren mee. Wissel af met peulvruchten, tofu, zuivel, eieren en vis.',
        'Your body uses it to build muscle, among other things. Vary between pulses, tofu, dairy, eggs and fish.',
      )}</p>
      <p><strong>${say('Vet is nodig én energierijk.', 'Fat is essential and energy dense.')}</strong> ${say(
        'Je cellen hebben het nodig, en je haalt er essentiële vetzuren en in vet oplosbare vitamines uit. Kies liefst onverzadigd vet, zoals olie en noten, en let op de portie.',
        'Your cells need it, and it supplies essential fatty acids and fat-soluble vitamins. Prefer unsaturated fat, such as oil and nuts, and keep an eye on the portion.',
      )}</p>
      <p class="numbers">${say(
        '1 g koolhydraten = 4 kcal · 1 g eiwit = 4 kcal · 1 g vet = 9 kcal',
        '1 g carbs = 4 kcal · 1 g protein = 4 kcal · 1 g fat = 9 kcal',
      )}</p>
      <p>${say(
        'Vet telt dus sneller op: 10 g olie is ongeveer 90 kcal. Meet olie, kaas, noten en saus eens af. Blijven koolhydraten vaak achter, ruil dan een deel van die vette extra’s in voor brood, rijst, aardappelen of fruit.',
        'So fat adds up faster: 10 g of oil is about 90 kcal. Try measuring your oil, cheese, nuts and sauce. If your carbs are often low, swap some of those fatty extras for bread, rice, potatoes or fruit.',
      )}</p>
      <p>${say(
        'De richtlijn is 50% koolhydraten, 20% eiwit en 30% vet van je ingestelde calorieën. Dat is een algemeen voorbeeld, geen persoonlijk berekende behoefte. Heb je advies van een diëtist, dan gaat dat voor.',
        'The guide is 50% carbs, 20% protein and 30% fat of the calories you set. It is a general example, not a personally calculated need. If you have advice from a dietitian, that comes first.',
      )}</p>
      <p>${say(
        'Het gaat om je eetpatroon over langere tijd: een lager balkje is op zichzelf geen tekort. Calorieën op een etiket kunnen door vezels en afronding iets afwijken van de optelsom. Calorieën van sport komen niet bij je doel.',
        'What counts is how you eat over time: a short bar does not mean that you lack something. Calories on a label may differ slightly from the sum, because of fibre and rounding. Exercise calories are not added to your target.',
      )}</p>
      <p class="small">${say('Lees verder bij het Voedingscentrum:', 'Read more at Voedingscentrum (Dutch):')} ${furtherReading.map(
        ([dutch, english, page], index) =>
          html`${index > 0 && ' · '}<a href="${nutritionCentre}/${page}" target="_blank" rel="noopener noreferrer">${say(dutch, english)}</a>`,
      )}</p>
    </div>
  </details>`;

/** How to read the diary; its heading names the dialog in which it is shown. */
export const help = (totals: DayTotals, goals: DailyGoals, isToday: boolean): Markup => html`
  <p>${say(
    'Wat je invult geeft je overzicht. De cijfers helpen je kiezen; ze beoordelen je dag niet.',
    'Logging gives you an overview. The numbers help you choose; they do not grade your day.',
  )}</p>
  <dl class="help-terms">
    <dt>${say('Calorieën over', 'Calories remaining')}</dt>
    <dd>${say(
      'Je ingestelde dagdoel min wat je hebt ingevoerd. Calorieën van sport komen er niet bij.',
      'Your daily target minus what you logged. Exercise calories are not added.',
    )}</dd>
    <dt>${say('Koolhydraten · eiwit · vet', 'Carbs · protein · fat')}</dt>
    <dd>${say(
      'Een overzicht: de balkjes zijn richtlijnen en hoeven niet vol. “≥” betekent dat van een deel van je invoer de waarden ontbreken.',
      'An overview: the bars are a guide and do not have to be full. “≥” means that some of your entries lack values.',
    )}</dd>
    <dt>Water</dt>
    <dd>${say(
      'Een glas telt mee via Water toevoegen. Andere dranken tellen hier niet vanzelf mee.',
      'Log a glass with Add water. Other drinks do not count here automatically.',
    )}</dd>
  </dl>
  ${goalLine(goals)}
  <details class="fold" data-fold="advice">
    <summary>${say('Bij jouw invoer', 'For your entries')}</summary>
    ${guidance(totals, goals, isToday)}
  </details>
  ${explanation()}`;
