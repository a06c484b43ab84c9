/*
 * Supplies the page that explains where recipes, nutrition values and training guidance come from,
 * in Dutch and in English. A few helpers at the top build the links to outside sources, and the
 * page data below weaves them into its sections. All of it is put together once, when the module
 * loads, so the helpers must stand above the data that calls them. Both languages hold the same
 * sections in the same order, with the same facts and sources. Much of the text describes how the
 * app behaves, so a change to those rules also means a change here, twice.
 */
import { html, type Markup } from '../kit/markup';
import { contact, type InfoPages } from './page';

/**
 * For sources outside the app only. The link opens in a new tab, so the reader keeps their place
 * on this page, and noopener keeps the opened page from getting a handle on this one through
 * window.opener. The result is Markup and not a string, which lets it be placed inside the larger
 * html templates below. Two constants further down call this while the module loads, so moving it
 * below them would throw before the page exists.
 */
const link = (address: string, text: string): Markup =>
  html`<a href="${address}" target="_blank" rel="noopener">${text}</a>`;

/**
 * A function, because one word in the middle of the name differs per language: 'versie' gives
 * "NEVO-online versie 2025/9.0, RIVM, Bilthoven" and 'version' gives the English form. The edition
 * number stands only here, so both pages name the same one. It has to match the food data the app
 * really uses; when that data moves to another edition, this text must move along with it.
 */
const national = (version: string): Markup =>
  link('https://nevo-online.rivm.nl/', `NEVO-online ${version} 2025/9.0, RIVM, Bilthoven`);
/**
 * A constant where the one above is a function: the name reads the same in Dutch and English, so
 * one piece of markup is built and used in both lists. The description after the colon does differ
 * and is written in the sections themselves. Anything added to this name shows up in both
 * languages, so words that need translating don't belong in it.
 */
const usda = link('https://fdc.nal.usda.gov/', 'USDA Standard Reference');
/**
 * Shared by both languages for the same reason. This source differs in kind from the other two, as
 * it covers products that somebody searches for online or scans, with data entered by volunteers.
 * The advice to compare the values with the packaging belongs to it, so keep that sentence next to
 * this link when the list is rearranged.
 */
const products = link('https://world.openfoodfacts.org/', 'Open Food Facts');
/**
 * Only the address is shared, because the visible words differ: "WHO-richtlijn voor
 * lichaamsbeweging (Engels)" on the Dutch page and "WHO guidelines on physical activity" on the
 * English one. The Dutch words warn that the page behind the link is in English. In both sentences
 * the article stands before the link and not inside it, so new link words have to fit after "de"
 * and "the". Used under the section on pregnancy, recovery and pausing.
 */
const who = 'https://www.who.int/publications/i/item/9789240015128';
/**
 * An address without words for the same reason, with the language warning again only in the Dutch
 * text. Here the English article is part of the link, "the NHS on exercise in pregnancy", while
 * the Dutch link starts directly with the name. Both pages offer this as further reading beside
 * the advice to talk to a midwife, doctor or dietitian, and not in place of it. If the address
 * changes, this one line updates both languages, but check that the link words still describe what
 * the reader finds there.
 */
const nhs = 'https://www.nhs.uk/pregnancy/keeping-well/exercise/';

/** Screens link to these sections by their id. */
export const content: InfoPages = {
  nl: {
    title: 'Over onze inhoud',
    lead: 'Waar recepten, voedingswaarden en trainingsuitleg vandaan komen, en wat je er wel en niet van mag verwachten.',
    notice:
      'Alle recepten zijn met AI gemaakt. Bij elk recept staat of de maker van Tavomi het al heeft gecontroleerd.',
    sections: [
      {
        id: 'ai',
        title: 'Waar we AI voor gebruiken',
        text: html`
          <p>Recepten, oefeninstructies en andere uitleg zijn met hulp van AI geschreven. Ook het programma zelf is grotendeels met AI gebouwd. AI kan overtuigend klinken en toch fout zitten, dus blijf zelf nadenken.</p>
          <p>Terwijl jij de app gebruikt, komt er geen AI aan te pas. Je schema, gewichten en caloriedoel volgen uit vaste rekenregels, en je gegevens gaan niet naar een AI-dienst.</p>`,
      },
      {
        id: 'controle',
        title: 'Wie de inhoud controleert',
        text: html`
          <p>De maker van Tavomi leest recepten en uitleg na. Is dat bij een recept nog niet gebeurd, dan staat dat erbij. Zo’n controle is geen keuring door een arts, diëtist of trainer, en de gerechten zijn niet in de keuken getest.</p>`,
      },
      {
        id: 'recepten',
        title: 'Recepten en veilig koken',
        text: html`
          <p>Bereidingstijden zijn richttijden: jouw pan en oven bepalen mee. Controleer zelf of het eten gaar is.</p>
          <ul>
            <li>Gaar kip, gehakt en ei goed door.</li>
            <li>Houd rauw vlees en rauwe vis weg van wat je niet meer verhit, en was je handen en je snijplank ertussen.</li>
            <li>Zet restjes binnen twee uur in de koelkast en maak ze door en door heet als je ze opwarmt.</li>
          </ul>
          <p>Een afbeelding bij een recept is geen foto van dat gerecht. Het jouwe kan er anders uitzien.</p>`,
      },
      {
        id: 'dieet-allergenen',
        title: 'Vegan, vegetarisch en allergenen',
        text: html`
          <p>Tavomi leidt deze kenmerken af van de ingrediënten. De app weet niet welk merk jij koopt en kent geen sporen of kruisbesmetting. Lees daarom altijd het etiket. <strong>Heb je een allergie of coeliakie, vertrouw dan nooit alleen op Tavomi.</strong></p>`,
      },
      {
        id: 'voeding',
        title: 'Voedingswaarden en doelen',
        text: html`
          <p>De voedingswaarden komen uit:</p>
          <ul>
            <li>${national('versie')}: Nederlandse producten. Zout is berekend uit natrium.</li>
            <li>${usda}: algemene producten en ingrediënten.</li>
            <li>${products}: producten die je online zoekt of scant. Vrijwilligers vullen die gegevens in, dus vergelijk ze met de verpakking.</li>
          </ul>
          <p>Waarden van een recept zijn opgeteld uit de ingrediënten. Een onbekende waarde vullen we niet in met een gok.</p>
          <p>Je caloriedoel is een schatting: de formule van Mifflin–St Jeor voor je verbruik in rust, met een toeslag voor beweging en je doel. Iemand met hetzelfde lichaam kan honderden kilocalorieën meer of minder nodig hebben. Ben je jonger dan 18, zwanger, ziek of heb je een eetstoornis (gehad), maak dan een plan met je arts of diëtist.</p>`,
      },
      {
        id: 'training',
        title: 'Training en jouw omstandigheden',
        text: html`
          <p>Je schema volgt uit je antwoorden: je doel, ervaring, spullen, tijd en blessures. Voorgestelde gewichten zijn een eerste schatting. Begin liever te licht dan te zwaar.</p>
          <p>Stop bij pijn, duizeligheid, benauwdheid of druk op de borst. Heb je een hartaandoening, een blessure die niet overgaat of twijfel je, vraag dan eerst je arts of fysiotherapeut. Tavomi stelt geen diagnose.</p>`,
      },
      {
        id: 'melden',
        title: 'Een fout melden',
        text: html`
          <p>Klopt er iets niet in een recept, oefening of voedingswaarde? Laat het weten via ${contact('de beheerder die je uitnodigde')} en noem de naam van het recept, de oefening of het product.</p>`,
      },
      {
        id: 'trainingsbeelden',
        title: 'Beelden bij oefeningen',
        text: html`
          <p>De plaatjes en bewegende figuren zijn geen foto’s of opnamen van mensen. Een computerprogramma tekent ze uit berekende houdingen. Dat programma is met AI gemaakt; daarom noemen we het resultaat een AI-illustratie.</p>
          <p>Ze laten de beweging in grote lijnen zien. Wijkt een beeld af van de geschreven stappen, volg dan de stappen.</p>`,
      },
      {
        id: 'zwangerschap',
        title: 'Zwangerschap, herstel en pauzeren',
        text: html`
          <p>Vertel je de app dat je zwanger bent, herstelt van een zwangerschap of borstvoeding geeft, dan past Tavomi de adviezen aan en rekent het waar nodig geen nieuw caloriedoel uit. Je situatie beoordelen kan de app niet. Bespreek trainen en eten met je verloskundige, arts of diëtist.</p>
          <p>Je kunt je trainingen altijd pauzeren, zonder reden. Je gegevens blijven bewaard.</p>
          <p>Verder lezen: ${link(nhs, 'NHS over bewegen tijdens de zwangerschap (Engels)')} en de ${link(who, 'WHO-richtlijn voor lichaamsbeweging (Engels)')}.</p>`,
      },
    ],
  },
  en: {
    title: 'About our content',
    lead: 'Where recipes, nutrition values and training guidance come from, and what you can and can’t expect of them.',
    notice:
      'All recipes are made with AI. Each recipe says whether the creator of Tavomi has reviewed it yet.',
    sections: [
      {
        id: 'ai',
        title: 'What we use AI for',
        text: html`
          <p>Recipes, exercise instructions and other guidance are written with the help of AI. Most of the program itself was built with AI too. AI can sound convincing and still be wrong, so keep thinking for yourself.</p>
          <p>No AI is at work while you use the app. Your plan, weights and calorie target follow from fixed rules, and your data isn’t sent to an AI service.</p>`,
      },
      {
        id: 'controle',
        title: 'Who reviews the content',
        text: html`
          <p>The creator of Tavomi reads through recipes and guidance. When that hasn’t happened yet for a recipe, the recipe says so. Such a review isn’t an approval by a doctor, dietitian or trainer, and the dishes haven’t been tested in a kitchen.</p>`,
      },
      {
        id: 'recepten',
        title: 'Recipes and safe cooking',
        text: html`
          <p>Preparation times are a guide: your pan and oven have their say. Check for yourself that food is cooked.</p>
          <ul>
            <li>Cook chicken, mince and eggs all the way through.</li>
            <li>Keep raw meat and fish away from food you won’t heat again, and wash your hands and board in between.</li>
            <li>Put leftovers in the fridge within two hours, and heat them until piping hot.</li>
          </ul>
          <p>The picture with a recipe isn’t a photo of that dish. Yours may look different.</p>`,
      },
      {
        id: 'dieet-allergenen',
        title: 'Vegan, vegetarian and allergens',
        text: html`
          <p>Tavomi works these out from the ingredients. The app doesn’t know which brand you buy, and knows nothing of traces or cross-contamination. So always read the label. <strong>If you have an allergy or coeliac disease, never rely on Tavomi alone.</strong></p>`,
      },
      {
        id: 'voeding',
        title: 'Nutrition values and targets',
        text: html`
          <p>Nutrition values come from:</p>
          <ul>
            <li>${national('version')}: Dutch products. Salt is calculated from sodium.</li>
            <li>${usda}: general products and ingredients.</li>
            <li>${products}: products you search for online or scan. Volunteers enter this data, so compare it with the packaging.</li>
          </ul>
          <p>The values of a recipe are added up from its ingredients. We never fill in an unknown value with a guess.</p>
          <p>Your calorie target is an estimate: the Mifflin–St Jeor formula for what you use at rest, adjusted for activity and your goal. Someone with the same body may need hundreds of kilocalories more or less. If you are under 18, pregnant or ill, or have (had) an eating disorder, make a plan with your doctor or dietitian.</p>`,
      },
      {
        id: 'training',
        title: 'Training and your circumstances',
        text: html`
          <p>Your plan follows from your answers: your goal, experience, equipment, time and injuries. Suggested weights are a first estimate. Start too light rather than too heavy.</p>
          <p>Stop when you feel pain, dizziness, shortness of breath or pressure on your chest. If you have a heart condition or an injury that won’t heal, or if you are in doubt, ask your doctor or physiotherapist first. Tavomi makes no diagnosis.</p>`,
      },
      {
        id: 'melden',
        title: 'Reporting a mistake',
        text: html`
          <p>Is something wrong in a recipe, an exercise or a nutrition value? Let us know via ${contact('the administrator who invited you')}, and mention the name of the recipe, exercise or product.</p>`,
      },
      {
        id: 'trainingsbeelden',
        title: 'Exercise pictures',
        text: html`
          <p>The pictures and moving figures aren’t photos or recordings of people. A computer program draws them from calculated poses. That program was made with AI, which is why we call the result an AI illustration.</p>
          <p>They show the movement in outline. If a picture differs from the written steps, follow the steps.</p>`,
      },
      {
        id: 'zwangerschap',
        title: 'Pregnancy, recovery and pausing',
        text: html`
          <p>If you tell the app that you are pregnant, recovering from a pregnancy or breastfeeding, Tavomi adapts its advice and, where needed, calculates no new calorie target. It can’t assess your situation. Discuss exercise and food with your midwife, doctor or dietitian.</p>
          <p>You can always pause your training, without a reason. Your data stays saved.</p>
          <p>Further reading: ${link(nhs, 'the NHS on exercise in pregnancy')} and the ${link(who, 'WHO guidelines on physical activity')}.</p>`,
      },
    ],
  },
};
