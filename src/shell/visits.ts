import { MorskCloud } from '../cloud/client';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { shell } from './state';

let visit: string | undefined;
/** Visits that the server has not heard of yet, by account. */
const waiting = new Map<string, Set<string>>();
let recording = false;

/** Every return to the page is a visit of its own. */
export function newVisit(): void {
  visit = undefined;
}

/** Counts this visit, for an account that shares usage statistics. */
export async function recordVisit(): Promise<void> {
  const account = shell.user?.id;
  if (!account || !MorskCloud.configured() || !TavoMetrics.enabled()) return;
  visit ??= crypto.randomUUID();
  const visits = waiting.get(account) ?? new Set<string>();
  waiting.set(account, visits.add(visit));
  if (recording) return;
  recording = true;
  try {
    for (const id of visits) {
      if (shell.user?.id !== account || !TavoMetrics.enabled()) break;
      await MorskCloud.recordOpen(id);
      visits.delete(id);
    }
  } catch {
    // Tried again at the next occasion.
  } finally {
    recording = false;
  }
}
