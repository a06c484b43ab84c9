import type { Logbook } from '../../logbook/types';
import { callSignedIn } from './session';
import type { CloudLogbook } from './types';

export async function procedure(
  name: string,
  body?: Record<string, unknown>,
  keepalive = false,
): Promise<unknown> {
  return callSignedIn(`/rest/v1/rpc/${name}`, { method: 'POST', body, keepalive });
}

async function row(columns: string): Promise<CloudLogbook> {
  const rows = await callSignedIn(`/rest/v1/morsk_logbooks?select=${columns}&limit=1`);
  if (!Array.isArray(rows)) throw new Error('Onverwachte database-reactie.');
  if (rows.length === 0) return { revision: 0 };
  const found = rows[0] as CloudLogbook;
  if (!Number.isInteger(found.revision) || found.revision < 1)
    throw new Error('Ongeldige databaseversie.');
  return found;
}

export const read = (): Promise<CloudLogbook> => row('payload,revision');

export const revision = async (): Promise<number> => (await row('revision')).revision;

export async function write(logbook: Logbook, expectedRevision: number): Promise<number> {
  const answer = await procedure('save_morsk_logbook', {
    p_payload: logbook,
    p_expected_revision: expectedRevision,
  });
  return answer as number;
}
