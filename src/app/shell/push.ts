import { MorskCloud } from '../cloud/client';
import { nativeShell } from '../cloud/native';

/** Ends the reminders that this device gets for the account. */
export async function disablePush(): Promise<void> {
  const native = nativeShell();
  if (native) await native.disableReminders?.();
  else await MorskCloud.settlePush({ weekly: false, timers: false });
}
