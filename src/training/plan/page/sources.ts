import { TavoContentInfo } from '../../../kit/content-notes';
import { html, type Markup } from '../../../kit/markup';
import { say } from '../../../language';

const articles = [
  [
    'ACSM · krachttraining',
    'ACSM · resistance training',
    'https://pubmed.ncbi.nlm.nih.gov/19204579/',
  ],
  [
    'Mifflin–St Jeor · energieformule',
    'Mifflin–St Jeor · energy equation',
    'https://pubmed.ncbi.nlm.nih.gov/2305711/',
  ],
  [
    'CDC · borstvoeding',
    'CDC · breastfeeding',
    'https://www.cdc.gov/breastfeeding-special-circumstances/hcp/diet-micronutrients/maternal-diet.html',
  ],
  [
    'CDC · sport en beweging',
    'CDC · physical activity',
    'https://www.cdc.gov/physical-activity-basics/guidelines/adults.html',
  ],
  [
    'ACOG · zwangerschap',
    'ACOG · pregnancy',
    'https://www.acog.org/womens-health/faqs/exercise-during-pregnancy',
  ],
] as const;

/** The guideline on strength training, by itself. */
export const strengthGuideline = articles[0][2];

/** What the plan and its numbers rest on. */
export const sources = (): Markup => html`
  ${TavoContentInfo.guidance('training')}
  <p class="small" translate="no">${say('Gebaseerd op', 'Based on')} ${articles.map(
    ([nl, en, address], index) =>
      html`${index > 0 && (index === articles.length - 1 ? say(' en ', ' and ') : ', ')}<a href="${address}" target="_blank" rel="noopener noreferrer">${say(nl, en)}</a>`,
  )}. ${say(
    'Activiteitsfactoren, marges, tijdschattingen en keuzevolgorde zijn praktische appregels, geen individueel gevalideerd medisch model.',
    'Activity factors, margins, time estimates and the order of choices are practical rules of the app, not an individually validated medical model.',
  )}</p>`;
