// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { day } from '../../ground/days';
import { TavoControls } from '../../kit/controls';
import { setDialogContext } from '../../kit/dialog';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { changed } from '../../shell/change';
import { type Intake, PelaCoachCore } from '../plan/coach-core';
import { openInjuries } from './injuries';
import { TavoInjuryCore } from './injury-core';

const notify = vi.fn();
/**
 * Replaced as a whole by each commit. The mocked `app.logbook` reads this variable at every call
 * and so sees the latest one.
 */
let logbook: Logbook;

beforeEach(() => {
  notify.mockClear();
  // Answers the question in `end` with yes, so each click goes through.
  vi.spyOn(TavoControls, 'confirm').mockResolvedValue(true);
  setDialogContext({ account: () => 'w', isOn: () => true });
  Object.assign(app, { logbook: () => logbook, user: () => ({ id: 'w' }), locked: () => false });
  Object.assign(app, { notify, pauseTraining: () => {} });
  // Accepts every change, so refusals are not covered here.
  app.commit = (change) => {
    logbook = changed(logbook, change);
    return true;
  };
});

const walks = { sports: { walk: [30] }, openTime: ['walk'], minutes: [] };
const own = { region: 'neck', side: 'both', cleared: true, needsCare: false } as const;
/** What is told at the end of each complaint; that of the neck is the last, and was not told to the coach. */
test.each<[string, Partial<Intake>, (string | undefined)[]]>([
  ['trained around them', { pain: ['knee'] }, ['toen je deze klacht nog had', undefined]],
  [
    'had to go without strength training, once all is over',
    { ...walks, pain: ['back', 'knee'], missesStrength: true },
    [undefined, undefined, 'Wil je weer krachttraining?'],
  ],
  ['never wanted strength training', { ...walks, pain: ['back'] }, [undefined, undefined]],
])('the end of complaints tells the way to another plan to who %s', async (_, changes, told) => {
  const intake = { ...PelaCoachCore.defaults(), medicalAdviceAccepted: true, ...changes };
  logbook = { ...TrainingCore.fresh(), coaching: PelaCoachCore.generate(intake, day()) };
  // Added after the plan was generated, so the coach did not take it into account.
  logbook = TavoInjuryCore.upsert(logbook, { ...own, started: day() }, null, day());
  // Each turn ends one complaint, so `told` needs as many entries as there are complaints, with
  // undefined where nothing may be said.
  for (const text of told) {
    notify.mockClear();
    openInjuries();
    const dialog = document.querySelector<HTMLDialogElement>('#injury-dialog')!;
    // Takes the last button each time, which leaves the neck until the end.
    [...dialog.querySelectorAll<HTMLElement>('[data-end]')].at(-1)!.click();
    await vi.waitFor(() => expect(dialog.open).toBe(false));
    // The message is sent from a timer that starts at the close event. Without this extra round, a
    // case that expects silence could pass before the message came.
    await new Promise((done) => setTimeout(done));
    expect(notify.mock.calls).toEqual(text ? [[expect.stringContaining(text), 9000]] : []);
  }
  // Proves that the turns above ended every complaint.
  expect(TavoInjuryCore.active(logbook)).toEqual([]);
});
