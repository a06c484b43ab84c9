import { dialogOf } from '../../../../kit/dialog';
import { fill, html, type Markup } from '../../../../kit/markup';
import { say, TavoI18n } from '../../../../language';
import { TavoLifeCore } from '../../../../life/life-core';
import { lifeNotice } from '../../../../life/summary';
import { situationLabel } from '../../../../life/words';
import { app } from '../../../../modules/app';
import { TavoCalorieTarget } from '../../../../nutrition/energy';
import type { Intake, PainRegion } from '../../coach-core';
import { AnswerError, extra, type Reply, replies } from '../answers';
import type { Question } from './question';
import type { Talk } from './talk-core';

/** Where people read more about their complaints; a public site of Dutch general practitioners. */
const READ_MORE = 'https://www.thuisarts.nl/';

const painRegions: readonly (Reply & { value: PainRegion })[] = [
  { value: 'shoulder', title: ['Schouder', 'Shoulder'] },
  { value: 'back', title: ['Rug', 'Back'] },
  { value: 'knee', title: ['Knie', 'Knee'] },
  { value: 'pelvis', title: ['Bekken', 'Pelvis'] },
  { value: 'wrist', title: ['Pols', 'Wrist'] },
];

const limits: readonly Reply[] = [
  { value: 'false', title: ['Nee', 'No'] },
  { value: 'true', title: ['Ja / twijfel', 'Yes / not sure'] },
];
const clearances: readonly Reply[] = [
  { value: 'false', title: ['Nog niet', 'Not yet'] },
  { value: 'true', title: ['Ja', 'Yes'] },
];

/** Pregnancy or the time after a birth: there a care provider has to agree with training. */
function phase(intake: Intake): 'pregnant' | 'recovery' | '' {
  const situation = app.logbook().healthProfile?.situation;
  if (situation) return situation === 'pregnant' || situation === 'recovery' ? situation : '';
  if (intake.pregnant) return 'pregnant';
  return intake.postpartumMonths === null ? '' : 'recovery';
}

/** Pain pauses strength training until it was talked through, so then that is asked here too. */
const asksAgreement = (intake: Intake): boolean => phase(intake) !== '' || intake.pain.length > 0;

/** What an agreement with a care provider was about; it covers nothing that was added since. */
const agreedOn = (intake: Intake): string =>
  [phase(intake), intake.medical, ...[...intake.pain].sort()].join();
let agreed = '';

const isRelevant = ({ sex }: Intake): boolean =>
  sex !== 'male' || TavoLifeCore.hasSituation(app.logbook());

/** A situation was shared for another sex: it counts on only once somebody said that it still holds. */
const mustReview = ({ originalSex, reviewedSex, intake }: Talk): boolean =>
  !!originalSex &&
  intake.sex !== originalSex &&
  intake.sex !== reviewedSex &&
  TavoLifeCore.hasSituation(app.logbook());

function reviewPart(): Markup {
  const before = situationLabel(TavoLifeCore.health(app.logbook()));
  return html`
    <div class="notice is-warning" data-situation-review><div class="stack is-tight">
      <strong>${say('Klopt je situatie nog?', 'Is your situation still correct?')}</strong>
      <p>${say(`Je hebt eerder ‘${before}’ ingevuld. Wil je die situatie behouden of aanpassen?`, `You previously entered ‘${before}’ as your situation. Would you like to keep or update it?`)}</p>
      <div class="row is-wrap">
        <button type="button" class="button is-small" data-situation-holds>${say('Behouden', 'Keep')}</button>
        <button type="button" class="button is-small" data-life="health">${say('Situatie aanpassen', 'Update situation')}</button>
      </div></div></div>`;
}

/** The situation is told in a dialog of its own, which other screens open too. */
function situationPart(intake: Intake): Markup | false {
  const canTell = app.features().some(({ presses }) => presses && 'data-life' in presses);
  if (!canTell || !isRelevant(intake)) return false;
  const profile = app.logbook().healthProfile;
  const situation = profile?.situation ?? (phase(intake) || 'none');
  const feeding = profile?.breastfeeding ?? intake.breastfeeding;
  const feeds = feeding === 'mixed' || feeding === 'exclusive';
  const told = profile !== undefined || situation !== 'none' || feeds;
  return html`
    <section class="stack is-tight" aria-labelledby="coach-situation">
      <h3 id="coach-situation">${say('Zwangerschap & herstel', 'Pregnancy & recovery')}</h3>
      <p class="muted">${
        told
          ? situationLabel({ situation, breastfeeding: feeding })
          : say(
              'Speelt dit nu bij jou? Geef hier door waar we rekening mee kunnen houden. Zo niet, dan sla je dit over.',
              'Does this apply to you right now? Let us know what we should take into account. If not, simply skip this.',
            )
      }</p>
      <button type="button" class="button" data-life="health">${
        told
          ? say('Situatie aanpassen', 'Update my situation')
          : say('Mijn situatie doorgeven', 'Share my situation')
      }</button>
    </section>`;
}

const advice = dialogOf({
  id: 'coach-medical-advice',
  title: 'coach-medical-title',
  translate: false,
  module: 'training',
  focus: '[data-medical-close]',
  draw: (element) =>
    fill(
      element,
      html`
      <header class="dialog-head"><h2 id="coach-medical-title" tabindex="-1">${say('Bespreek je klachten voordat je start', 'Discuss your symptoms before you start')}</h2></header>
      <div class="dialog-body" id="coach-medical-description">
        <p>${say(
          'Heb je hevige klachten, of klachten die aanhouden, erger worden of waar je geen verklaring voor hebt? Neem dan contact op met je huisarts voordat je met een nieuw schema begint. Bij pijn of moeite met bewegen kan een fysiotherapeut met je meekijken. Pijn op je borst, flauwvallen of plotselinge benauwdheid? Bel meteen 112.',
          'Are your symptoms severe, lasting, getting worse or hard to explain? Contact your GP before you start a new plan. If you have pain or trouble moving, a physiotherapist can help. Chest pain, fainting or sudden breathlessness? Call the emergency number right away, 112 in Europe.',
        )}</p>
        <p>${say(
          'Tavomi geeft algemene suggesties voor bewegen en eten. De app stelt geen diagnose en vervangt geen medisch advies, behandeling of persoonlijk revalidatieplan.',
          'Tavomi gives general suggestions for exercise and nutrition. It makes no diagnosis and does not replace medical advice, treatment or a personal rehabilitation plan.',
        )}</p>
        <p>${say(
          'Spreek met je behandelaar af wat bij je past. Je profiel kun je ook daarna afmaken. Ga je nu verder, dan laat je weten dat je dit advies begrijpt; het is geen medische goedkeuring.',
          'Discuss with your healthcare professional what suits you. You can finish your profile afterwards. By continuing now, you tell us that you understand this advice; it is not medical approval.',
        )}</p>
        <p><a href="${READ_MORE}" target="_blank" rel="noopener noreferrer">${say('Lees meer op Thuisarts.nl', 'Read more on Thuisarts.nl (Dutch)')} ↗</a></p>
      </div>
      <footer class="dialog-foot"><button type="button" class="button is-primary" data-medical-close>${say('Ik begrijp het advies en wil verder', 'I understand the advice and want to continue')}</button></footer>`,
    ),
  made: (element) =>
    element.addEventListener('click', ({ target }) => {
      if (!(target instanceof Element && target.closest('[data-medical-close]'))) return;
      advice.close();
      accept?.();
    }),
});
let accept: (() => void) | undefined;

export const closeAdvice = (): void => advice.close();

export function showAdvice(form: HTMLFormElement, talk: Talk): void {
  accept = () => {
    // The answers may have been taken over anew since it opened.
    talk.intake.medicalAdviceAccepted = true;
    // The conversation notices it as it notices an answer.
    form.dispatchEvent(new Event('change', { bubbles: true }));
  };
  advice.open();
}

export const health: Question = {
  title: ['Wat past bij jouw lichaam?', 'What works for your body?'],
  label: ['Jouw situatie', 'Your situation'],
  lead: ({ intake }) =>
    isRelevant(intake)
      ? [
          'Zijn bepaalde situaties op jou van toepassing? Denk aan zwangerschap en herstel, medische beperkingen of pijn- en bewegingsklachten. Geef alleen door wat voor jou speelt.',
          'Does anything apply to you that your plan should allow for, such as pregnancy or recovery, medical limitations, or pain and trouble moving? Only share what matters to you.',
        ]
      : [
          'Zijn bepaalde situaties op jou van toepassing? Denk aan medische beperkingen of pijn- en bewegingsklachten. Geef alleen door wat voor jou speelt.',
          'Does anything apply to you that your plan should allow for, such as medical limitations, or pain and trouble moving? Only share what matters to you.',
        ],
  draw(talk) {
    const { intake, goalSwitched } = talk;
    agreed = agreedOn(intake);
    return html`
      ${goalSwitched && html`<p class="notice" data-goal-switched>${TavoI18n.t(TavoCalorieTarget.lossBlocked({ pregnant: true }))}</p>`}
      ${situationPart(intake)}
      ${mustReview(talk) && reviewPart()}
      <div class="stack is-tight">
        ${replies(['Medische beperkingen?', 'Medical limitations?'], 'medical', limits, String(TavoLifeCore.toldMedical(intake)), { className: 'is-pair' })}
        <p class="small muted">${say('Denk aan een aandoening, onverklaarde klachten of een eetstoornis.', 'For example, a medical condition, unexplained symptoms or an eating disorder.')}</p>
      </div>
      ${extra(
        'coach-pain',
        ['Pijn of bewegingsbeperkingen', 'Pain or trouble moving'],
        replies(
          ['Waar heb je last van?', 'Where does it bother you?'],
          'pain',
          painRegions,
          intake.pain,
          { type: 'checkbox', className: 'is-pair' },
        ),
        intake.pain.length > 0,
      )}
      <div data-medical-notice hidden><button type="button" class="button" data-medical-advice>${say('Advies opnieuw bekijken', 'View advice again')}</button></div>
      <div data-clearance hidden>${replies(['Sporten afgestemd met je behandelaar?', 'Have you discussed exercise with your care provider?'], 'cleared', clearances, String(intake.cleared), { className: 'is-pair' })}
        <p class="small muted" data-pain-pause>${say('Nog niet? Dan wacht je krachttraining tot je hebt afgestemd wat kan. De rest van je plan kun je gewoon gebruiken.', 'Not yet? Then your strength training waits until you have discussed what you can do. You can use the rest of your plan.')}</p></div>
      ${isRelevant(intake) && lifeNotice()}`;
  },
  read(fields, talk) {
    const { intake } = talk;
    intake.medical = fields.get('medical') === 'true';
    delete intake.medicalAssumed;
    intake.pain = fields.getAll('pain') as PainRegion[];
    intake.cleared = asksAgreement(intake) && fields.get('cleared') === 'true';
    intake.sleep = 'normal';
    talk.intake = TavoLifeCore.applyIntake(app.logbook(), intake);
  },
  follow(form, talk, changed) {
    const { intake } = talk;
    const now = agreedOn(intake);
    if (agreed !== now) {
      agreed = now;
      intake.cleared = false;
      form.querySelector<HTMLInputElement>('[name="cleared"][value="false"]')!.checked = true;
    }
    const concerned = intake.medical || intake.pain.length > 0;
    const agreement = form.querySelector<HTMLElement>('[data-clearance]')!;
    const isAsked = agreement.hidden && asksAgreement(intake);
    agreement.hidden = !asksAgreement(intake);
    form.querySelector<HTMLElement>('[data-pain-pause]')!.hidden = intake.pain.length === 0;
    form.querySelector<HTMLElement>('[data-medical-notice]')!.hidden = !concerned;
    // It decides about the strength training, and a small phone would show it only to who scrolls.
    if (isAsked && changed) agreement.scrollIntoView({ block: 'nearest' });
    const isNew =
      changed instanceof HTMLInputElement &&
      changed.checked &&
      (changed.name === 'pain' || (changed.name === 'medical' && changed.value === 'true'));
    if (isNew && intake.medicalAdviceAccepted !== true) showAdvice(form, talk);
  },
  press(button, form, talk) {
    if (button.hasAttribute('data-medical-advice')) showAdvice(form, talk);
    if (!button.hasAttribute('data-situation-holds')) return;
    talk.reviewedSex = talk.intake.sex;
    form.querySelector('[data-situation-review]')!.remove();
  },
  check(talk) {
    if (mustReview(talk))
      throw new AnswerError(
        'Laat eerst weten of je gedeelde situatie nog klopt.',
        'First tell us whether the situation you shared still holds.',
      );
  },
};
