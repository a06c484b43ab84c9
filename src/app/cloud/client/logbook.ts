import type { Logbook } from '../../logbook/types';
import { fingerprint } from '../digest';
import { type CloudError, call } from './request';
import { token, user } from './session';
import type { CloudLogbook } from './types';

export async function procedure(name: string, body?: Record<string, unknown>): Promise<unknown> {
  return call(`/rest/v1/rpc/${name}`, { method: 'POST', body, token: await token() });
}

export async function read(): Promise<CloudLogbook> {
  const rows = await call('/rest/v1/morsk_logbooks?select=payload,revision&limit=1', {
    token: await token(),
  });
  if (!Array.isArray(rows)) throw new Error('Onverwachte database-reactie.');
  if (rows.length === 0) return { revision: 0 };
  const row = rows[0] as CloudLogbook;
  if (!Number.isInteger(row.revision) || row.revision < 1)
    throw new Error('Ongeldige databaseversie.');
  return row;
}

/**
 * What this page sent on top of one revision without hearing whether it was stored. A refusal as
 * stale may then be this page's own write: the cloud holding one of these proves it.
 */
interface Unanswered {
  owner: string | undefined;
  revision: number;
  sent: Set<string>;
}

let unanswered: Unanswered = { owner: undefined, revision: 0, sent: new Set() };

const answerLost = ({ network, status = 0 }: CloudError): boolean =>
  network === true || status >= 500;

export async function write(logbook: Logbook, expectedRevision: number): Promise<number> {
  const owner = user()?.id;
  if (unanswered.owner !== owner || unanswered.revision !== expectedRevision)
    unanswered = { owner, revision: expectedRevision, sent: new Set() };
  const { sent } = unanswered;

  for (let revision = expectedRevision; ; ) {
    let conflict: unknown;
    try {
      const answer = (await procedure('save_morsk_logbook', {
        p_payload: logbook,
        p_expected_revision: revision,
      })) as number;
      if (Number.isInteger(answer) && answer > revision) sent.clear();
      else sent.add(await fingerprint(logbook));
      return answer;
    } catch (error) {
      if (answerLost(error as CloudError)) sent.add(await fingerprint(logbook));
      if (!(error as CloudError).conflict || sent.size === 0) throw error;
      conflict = error;
    }
    const cloud = await read();
    const stored = await fingerprint(cloud.payload);
    if (user()?.id !== owner || cloud.revision <= revision || !sent.has(stored)) throw conflict;
    revision = cloud.revision;
    if (stored === (await fingerprint(logbook))) {
      sent.clear();
      return revision;
    }
  }
}
