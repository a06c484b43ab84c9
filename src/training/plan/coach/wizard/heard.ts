import { TavoLifeCore } from '../../../../life/life-core';
import type { Goal, Intake } from '../../coach-core';
import type { Pair } from '../answers';
import { isReady } from './proposal';
import { type Stage, stagesOf, type Talk } from './talk-core';

const aims: Readonly<Record<Goal, Pair>> = {
  health: ['Fitter, mooi doel.', 'Getting fitter. Great goal.'],
  strength: ['Sterker, daar bouwen we aan.', 'Getting stronger. Great goal.'],
  muscle: ['Spieren opbouwen, mooi.', 'Building muscle. Great goal.'],
  loss: ['Afvallen, stap voor stap.', 'Losing weight, step by step.'],
};

function place({ trainingPlace, equipment }: Intake): Pair {
  if (trainingPlace === 'gym') return ['De sportschool, prima.', 'The gym it is.'];
  return equipment.length > 0
    ? ['Daar kunnen we veel mee.', 'We can do a lot with that.']
    : ['Je eigen lichaam is genoeg.', 'Your own body is enough.'];
}

const met: Pair = ['Fijn je te leren kennen.', 'Good to meet you.'];

/** What the coach says to the last answer, before the next question; short enough for one line. */
export function heard(stage: Stage, { intake }: Talk): Pair | undefined {
  const concerned =
    intake.pregnant ||
    intake.postpartumMonths !== null ||
    TavoLifeCore.toldMedical(intake) ||
    intake.pain.length > 0;
  const flexible = intake.weekPreferences?.mode === 'flexible';
  const told: Partial<Record<Stage, Pair>> = {
    '0-1': aims[intake.goal],
    '0-2': met,
    '0-3': ['Dank je, dat helpt.', 'Thank you, that helps.'],
    '1': stagesOf(intake.goal, { diary: false, recipes: false }).includes('0-3')
      ? ['Je doel staat.', 'Your goal is set.']
      : met,
    '2': concerned
      ? ['Fijn dat je het vertelt.', 'Thank you for telling me.']
      : ['Helder, dan gaan we door.', 'Got it, on we go.'],
    '3': place(intake),
    '5': flexible
      ? ['Week voor week, prima.', 'Week by week it is.']
      : ['Een vast ritme, prima.', 'A regular routine it is.'],
    // Only asked for at the end: making a plan takes a moment.
    ...(stage === '6' && {
      '6': isReady(intake)
        ? ['Kijk, je plan is klaar.', 'Look, your plan is ready.']
        : ['Eén ding gaat nog voor.', 'One thing comes first.'],
    }),
  };
  return told[stage];
}
