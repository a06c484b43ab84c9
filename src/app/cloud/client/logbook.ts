/*
 * Moves the logbook to and from the database over REST, looking up the session token for each
 * request. `write` saves through `procedure`, and the revision that came with `read` can go back
 * in as `expectedRevision`.
 */
import type { Logbook } from '../../logbook/types';
import { call } from './request';
import { token } from './session';
import type { CloudLogbook } from './types';

export async function procedure(name: string, body?: Record<string, unknown>): Promise<unknown> {
  return call(`/rest/v1/rpc/${name}`, { method: 'POST', body, token: await token() });
}

export async function read(): Promise<CloudLogbook> {
  const rows = await call('/rest/v1/morsk_logbooks?select=payload,revision&limit=1', {
    token: await token(),
  });
  if (!Array.isArray(rows)) throw new Error('Onverwachte database-reactie.');
  // No row yet means revision 0 and no payload; a stored row can't be mistaken for that, as its
  // revision must be 1 or higher.
  if (rows.length === 0) return { revision: 0 };
  const row = rows[0] as CloudLogbook;
  if (!Number.isInteger(row.revision) || row.revision < 1)
    throw new Error('Ongeldige databaseversie.');
  return row;
}

export async function write(logbook: Logbook, expectedRevision: number): Promise<number> {
  const answer = await procedure('save_morsk_logbook', {
    p_payload: logbook,
    p_expected_revision: expectedRevision,
  });
  return answer as number;
}
