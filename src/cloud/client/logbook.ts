/*
 * Reads and writes the logbook of the signed-in account through its REST service. Reading takes at
 * most one row and checks its revision; writing goes through a writer that sends its calls with
 * procedure, which other modules use as well.
 */
import { nativeShell } from '../../device/native';
import { createWriter } from './changes';
import type { CallOptions } from './request';
import { callSignedIn, user } from './session';
import type { CloudClient, CloudLogbook } from './types';

export async function procedure(
  name: string,
  body?: Record<string, unknown>,
  options: Pick<CallOptions, 'keepalive' | 'isNew'> = {},
): Promise<unknown> {
  return callSignedIn(`/rest/v1/rpc/${name}`, { method: 'POST', body, ...options });
}

async function row(columns: string): Promise<CloudLogbook> {
  const rows = await callSignedIn(`/rest/v1/morsk_logbooks?select=${columns}&limit=1`);
  if (!Array.isArray(rows)) throw new Error('Onverwachte database-reactie.');
  // An account without a row is at revision 0, so a stored row has to start at 1.
  if (rows.length === 0) return { revision: 0 };
  const found = rows[0] as CloudLogbook;
  if (!Number.isInteger(found.revision) || found.revision < 1)
    throw new Error('Ongeldige databaseversie.');
  return found;
}

export const read = (): Promise<CloudLogbook> => row('payload,revision');

export const revision = async (): Promise<number> => (await row('revision')).revision;

/**
 * The account is passed as a function, so that the writer can ask again after waiting.
 */
const writer = createWriter(procedure, () => user()?.id);

/** The phone app only knows whole logbooks. */
export const write: CloudClient['write'] = (logbook, expectedRevision, known) =>
  writer(logbook, expectedRevision, nativeShell() ? undefined : known);
