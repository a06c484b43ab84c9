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

const notify = vi.fn();
let logbook: Logbook;

beforeEach(() => {
  notify.mockClear();
  vi.spyOn(TavoControls, 'confirm').mockResolvedValue(true);
  setDialogContext({ account: () => 'w', isOn: () => true });
  Object.assign(app, { logbook: () => logbook, user: () => ({ id: 'w' }), locked: () => false });
  Object.assign(app, { notify, pauseTraining: () => {} });
  app.commit = (change) => {
    logbook = changed(logbook, change);
    return true;
  };
});

const walks = { sports: { walk: [30] }, openTime: ['walk'], minutes: [] };
test.each<[string, Partial<Intake>, string[]]>([
  ['trained around it', { pain: ['knee'] }, ['toen je deze klacht nog had']],
  [
    'had to go without strength training, once all is over',
    { ...walks, pain: ['back', 'knee'], missesStrength: true },
    ['Wil je weer krachttraining?'],
  ],
  ['never wanted strength training', { ...walks, pain: ['back'] }, []],
])('the end of a complaint tells the way to another plan to who %s', async (_, changes, told) => {
  const intake = { ...PelaCoachCore.defaults(), medicalAdviceAccepted: true, ...changes };
  logbook = { ...TrainingCore.fresh(), coaching: PelaCoachCore.generate(intake, day()) };
  for (const _ of intake.pain) {
    expect(notify).not.toHaveBeenCalled();
    openInjuries();
    const dialog = document.querySelector<HTMLDialogElement>('#injury-dialog')!;
    dialog.querySelector<HTMLElement>('[data-end]')!.click();
    await vi.waitFor(() => expect(dialog.open).toBe(false));
    await new Promise((done) => setTimeout(done));
  }
  expect(notify.mock.calls).toEqual(told.map((text) => [expect.stringContaining(text), 9000]));
});
