import { addDays, addMonths, type DayString, validDate } from '../ground/days';
import type { Logbook } from '../logbook/types';
import type { EnergyIntake } from '../nutrition/energy/rules';
import type { Intake } from '../training/plan/coach-core/types';
import { type HealthProfile, TavoLifeCore, type TrainingPause } from './life-core';

/** What somebody filled in about their situation. */
export interface SituationForm {
  /** '' until something is chosen. */
  situation: HealthProfile['situation'] | '';
  dueDate: string;
  endedDate: string;
  /** '' where it was left open. */
  breastfeeding: HealthProfile['breastfeeding'] | '';
  followup: boolean;
  consent: boolean;
}

/** How long training pauses: months, until a date, or until somebody resumes it. */
export interface PauseForm {
  duration: '1' | '2' | '3' | 'date' | 'indefinite';
  until: string;
  remind: boolean;
}

const FOLLOW_UP_DAYS = 28;

/** Fails with the Dutch sentence that tells what to mend. */
export function situationOf(form: SituationForm, today: DayString): HealthProfile {
  const { situation } = form;
  if (!situation) throw new Error('Kies welke situatie je wilt doorgeven.');
  const dueDate = situation === 'pregnant' ? form.dueDate : '';
  const endedDate = situation === 'recovery' ? form.endedDate : '';
  const isWrong = (date: string) => date !== '' && !validDate(date);
  if (isWrong(dueDate) || isWrong(endedDate) || endedDate > today)
    throw new Error('Controleer de datum.');
  const asks = situation === 'pregnant' && form.followup;
  if (asks && !dueDate) throw new Error('Vul een uitgerekende datum in voor deze vraag.');
  if (!form.consent) throw new Error('Geef toestemming om deze gegevens op te slaan.');
  const isAroundBirth = situation === 'pregnant' || situation === 'recovery';
  return {
    version: 1,
    situation,
    dueDate,
    endedDate,
    breastfeeding: form.breastfeeding || (isAroundBirth ? 'unknown' : 'none'),
    checkAfter: asks ? addDays(dueDate, FOLLOW_UP_DAYS) : '',
    consentAt: today,
    trainingReview: true,
  };
}

/** Fails with the Dutch sentence that tells what to mend. */
export function pauseOf({ duration, until, remind }: PauseForm, today: DayString): TrainingPause {
  let end = '';
  if (duration !== 'indefinite') {
    end = duration === 'date' ? until : addMonths(today, Number(duration));
    if (!validDate(end) || end < today) throw new Error('Kies vandaag of een latere datum.');
  }
  return {
    version: 1,
    active: true,
    started: today,
    until: end,
    remind: remind && end !== '',
    token: crypto.randomUUID(),
  };
}

/** Changes the intake of the plan, and that of a conversation about a new plan that was left halfway. */
function eachIntake(next: Logbook, change: (intake: Intake) => Intake): void {
  if (next.coaching) next.coaching = { ...next.coaching, intake: change(next.coaching.intake) };
  const talk = next.onboarding?.training;
  if (talk) next.onboarding!.training = { ...talk, intake: change(talk.intake) };
}

/**
 * From when a weight is somebody's own doing. What is put right on the same day never was a situation, and
 * what somebody would rather not say is none, unless it followed one: that may have gone on unsaid.
 */
function countsFrom(before: Logbook, today: DayString): DayString | '' {
  const { healthProfile, coaching } = before;
  if (!healthProfile)
    return TavoLifeCore.hasSituation(before) || coaching?.intake.medicalAssumed ? today : '';
  const since = TavoLifeCore.ownSince(before);
  const { consentAt } = healthProfile;
  const wasOne =
    TavoLifeCore.isSituation(healthProfile) ||
    (TavoLifeCore.calorieReview(before) && since === consentAt);
  return wasOne && consentAt < today ? today : since;
}

/** Lets go of what the questions about calories heard, once it was told anew elsewhere. */
export function forgetAnswers({ onboarding }: Logbook, names: readonly string[]): void {
  const questions = onboarding?.nutrition;
  if (!questions) return;
  const answers = Object.entries(questions.answers).filter(([name]) => !names.includes(name));
  onboarding.nutrition = { ...questions, answers: Object.fromEntries(answers) };
}

/** What was agreed with a care provider was about another situation, so it no longer counts. */
export function shareSituation(next: Logbook, profile: HealthProfile, today: DayString): void {
  const since = { day: countsFrom(next, today), consentAt: profile.consentAt };
  next.healthProfile = { ...next.healthProfile, ...profile, since };
  eachIntake(next, (intake) => ({
    ...TavoLifeCore.applyIntake(next, intake, today),
    cleared: false,
  }));
  forgetAnswers(next, ['pregnant', 'breastfeeding']);
}

/**
 * Takes over what was answered in the questions about calories. Of a condition and a pregnancy a "no" takes
 * the place of what the coach heard before; a "yes" stays with those questions, because a plan to train by
 * is not about food.
 */
export function shareAnswers(
  next: Logbook,
  { age, medical, pregnant, breastfeeding }: EnergyIntake,
): void {
  eachIntake(next, (intake) => ({
    ...TavoLifeCore.asTold(intake),
    age,
    breastfeeding,
    ...(!medical && { medical }),
    ...(!pregnant && { pregnant, pregnancyWeek: 0 }),
  }));
  const { coaching } = next;
  if (!coaching || Object.keys(coaching.plans).length > 0) return;
  // Whoever has no plan yet gets none that doesn't know of it.
  coaching.intake = TavoLifeCore.applyIntake(next, { ...coaching.intake, medical });
}

/**
 * Takes the situation out of everything that knows of it, unfinished questions included. Training
 * pauses, because the plan was made with it.
 */
export function removeSituation(next: Logbook, today: DayString): void {
  delete next.healthProfile;
  eachIntake(next, (intake) => ({
    ...TavoLifeCore.assumeMedical(next, intake),
    pregnant: false,
    pregnancyWeek: 0,
    postpartumMonths: null,
    breastfeeding: 'none',
    cleared: false,
  }));
  forgetAnswers(next, ['pregnant', 'breastfeeding']);
  next.trainingPause = pauseOf({ duration: 'indefinite', until: '', remind: false }, today);
}
