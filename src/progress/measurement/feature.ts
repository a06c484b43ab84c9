import { nativeShell } from '../../device/native';
import { later } from '../../kit/later';
import { TavoLifeCore } from '../../life/life-core';
import { app, within } from '../../modules/app';
import type { Feature } from '../../modules/feature';
import { tellOutcome } from '../weight-route/maybe';
import {
  deleteMeasurement,
  openMeasurement,
  openRequestedMeasurement,
  saveMeasurement,
} from './dialog';
import { weightCard } from './home-card';
import { disablePush, endOnPhone } from './reminder';
import { pushOffer } from './reminder-offer';
import { mayRemind, measureDue, snooze } from './weigh-in';

/** Reminders on this device suit somebody who weighs in and follows a plan. */
export const offersPush = (): boolean =>
  mayRemind(app.logbook()) &&
  Boolean(app.logbook().coaching) &&
  !nativeShell() &&
  pushOffer.pending();

const route = later(async () => ({
  ...(await import('../weight-route/settings')),
  ...(await import('../../training/plan/milestone-editor')),
}));

/** The coach's questions hold such an editor too, and see to it themselves. */
const changeMilestones = within(route, ({ TavoWeightGoals }, _, button) => {
  if (button.closest('#profile-form')) TavoWeightGoals.press(button);
});

/** Weighing and measuring, and the reminder to do it. */
export const feature = {
  home: { weight: weightCard },
  settings: later(async () => (await import('./settings')).measurementSettings),
  presses: {
    '#dashboard-measure': () => openMeasurement(),
    'data-add-weight': (part) => openMeasurement(undefined, part === 'body'),
    'data-edit-weight': (date) => openMeasurement(date),
    'data-delete-weight': deleteMeasurement,
    'data-milestone-add': changeMilestones,
    'data-milestone-remove': changeMilestones,
  },
  forms: {
    'weight-form': saveMeasurement,
    'profile-form': (form) => route.use(({ saveProfile }) => saveProfile(form)),
  },
  prompts: { route: tellOutcome },
  attention: { measureDue, push: offersPush },
  attentionActions: {
    measure(action) {
      snooze();
      if (action === 'open') openMeasurement();
    },
    push: (action) => (action === 'open' ? pushOffer.open() : pushOffer.decline()),
  },
  events: {
    'pelaro-open-measurement'() {
      if (app.user() && !openRequestedMeasurement()) openMeasurement();
    },
  },
  entered() {
    // The server asks the same before it reminds; the phone app reminds by itself.
    if (TavoLifeCore.leftInPeace(app.logbook())) void endOnPhone();
    return openRequestedMeasurement();
  },
  silence: disablePush,
} as const satisfies Feature;
