import { TavoLog } from '../cloud/telemetry/log';
import { app } from '../modules/app';

/** The public page has no logbook, and promises its visitors to keep nothing. */
export const isPublic = (): boolean => !('logbook' in app);

export function report(kind: string, error: unknown, context: Record<string, string>): void {
  if (isPublic()) return;
  const failure = error instanceof Error ? error : new Error(`3D ${kind}`);
  TavoLog.error('motion3d', failure, { kind, ...context });
}
