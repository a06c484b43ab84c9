import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';

type Source = readonly [dutch: string, english: string, address: string];

const study = (id: number): string => `https://pubmed.ncbi.nlm.nih.gov/${id}/`;

/** What the calorie rules rest on. */
const sourceList: readonly Source[] = [
  [
    'Mifflin e.a. (1990) · rustverbranding',
    'Mifflin et al. (1990) · resting energy',
    study(2305711),
  ],
  [
    'Frankenfield e.a. (2005) · keuze van de formule',
    'Frankenfield et al. (2005) · choice of the equation',
    study(15883556),
  ],
  [
    'FAO/WHO/UNU (2004) · activiteitsniveaus (PAL)',
    'FAO/WHO/UNU (2004) · physical activity levels (PAL)',
    'https://www.fao.org/4/y5686e/y5686e00.htm',
  ],
  [
    'CDC · 0,5 tot 1 kg per week afvallen',
    'CDC · losing 0.5 to 1 kg per week',
    'https://www.cdc.gov/healthy-weight-growth/losing-weight/index.html',
  ],
  [
    'Hall e.a. (2011) · waarom 7.000 kcal per kg een vuistregel is',
    'Hall et al. (2011) · why 7,000 kcal per kg is a rule of thumb',
    study(21872751),
  ],
  [
    'Garthe e.a. (2011) · tempo en spiermassa',
    'Garthe et al. (2011) · pace and lean mass',
    study(21558571),
  ],
  [
    'NHLBI (1998) · ondergrens van een caloriearm dieet',
    'NHLBI (1998) · lower limits of low-calorie diets',
    'https://www.ncbi.nlm.nih.gov/books/NBK2003/',
  ],
  [
    'Lovelady e.a. (2000) · afvallen bij borstvoeding',
    'Lovelady et al. (2000) · weight loss while breastfeeding',
    study(10675424),
  ],
  [
    'EFSA (2013) · extra energie bij borstvoeding',
    'EFSA (2013) · extra energy while breastfeeding',
    'https://www.efsa.europa.eu/en/efsajournal/pub/3005',
  ],
  [
    'Institute of Medicine (1991) · voeding bij borstvoeding',
    'Institute of Medicine (1991) · nutrition during lactation',
    'https://nap.nationalacademies.org/catalog/1577/nutrition-during-lactation',
  ],
  [
    'CDC · voeding tijdens borstvoeding',
    'CDC · extra energy while breastfeeding',
    'https://www.cdc.gov/breastfeeding-special-circumstances/hcp/diet-micronutrients/maternal-diet.html',
  ],
  [
    'Slater e.a. (2019) · energieoverschot voor spieropbouw',
    'Slater et al. (2019) · energy surplus for muscle gain',
    study(31482093),
  ],
  [
    'WHO · gezond gewicht (BMI)',
    'WHO · healthy BMI range',
    'https://www.who.int/news-room/fact-sheets/detail/obesity-and-overweight',
  ],
];

export const sources = (): Markup => html`
  <p class="small">${say('Bronnen:', 'Sources:')} ${sourceList.map(
    ([dutch, english, address], index) =>
      html`${index > 0 && ' · '}<a href="${address}" target="_blank" rel="noopener noreferrer">${say(dutch, english)}</a>`,
  )}</p>`;
