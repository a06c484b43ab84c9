import { md5 } from '../../device/md5';
import type { Logbook } from '../../logbook/types';
import type { Change } from './changes';
import type { CloudLogbook } from './types';

interface Parameters {
  p_payload: Logbook;
  p_changes: readonly Change[];
  p_digest: string;
  p_expected_revision: number;
}

const encoder = new TextEncoder();

/** The whole text with its changes, when that is what the digest tells. */
function changed(text: string, { p_changes, p_digest }: Parameters): string | undefined {
  let whole = encoder.encode(text);
  for (const [place, removed, added] of p_changes)
    whole = Uint8Array.from([
      ...whole.subarray(0, place),
      ...encoder.encode(added),
      ...whole.subarray(place + removed),
    ]);
  return md5(whole) === p_digest ? new TextDecoder().decode(whole) : undefined;
}

/** For tests: the procedures that save a logbook, as the database has them. */
export function callMadeUp(
  procedure: string,
  parameters: object,
  row: CloudLogbook,
  save: (logbook: Logbook, expectedRevision: number) => number,
): number | null {
  const given = parameters as Parameters;
  const expected = given.p_expected_revision;
  if (procedure === 'save_morsk_logbook') return save(given.p_payload, expected);
  if (!row.payload || expected !== row.revision) return null;
  const text = changed(JSON.stringify(row.payload), given);
  return text ? save(JSON.parse(text), expected) : null;
}
