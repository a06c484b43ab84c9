import { TavoLog } from '../../cloud/telemetry/log';
import { nativeShell } from '../../device/native';
import { fetchFile } from '../../device/stranger';

/** Why the product database gave no answer, as far as the person can do something with it. */
type ServiceFault = 'busy' | 'slow' | 'failed';

export class ServiceError extends Error {
  constructor(readonly fault: ServiceFault) {
    super(`The product database is ${fault}`);
  }
}

const LOOKUP_PATIENCE = 12_000;
const SEARCH_PATIENCE = 16_000;

/** A rejection of the phone app says in one word what is the matter. */
function bridgeError(error: unknown): ServiceError {
  const { message } = error as Error;
  if (message === 'LIMIT') return new ServiceError('busy');
  return new ServiceError(message === 'TIMEOUT' ? 'slow' : 'failed');
}

async function ask(path: string, patience: number, signal: AbortSignal): Promise<Response> {
  const late = AbortSignal.timeout(patience);
  const either = new AbortController();
  for (const one of [signal, late]) {
    if (one.aborted) either.abort(one.reason);
    one.addEventListener('abort', () => either.abort(one.reason));
  }
  try {
    const answer = await fetchFile(`/.netlify/functions/${path}`, {
      credentials: 'omit',
      signal: either.signal,
    });
    // The body is awaited here as well: it may be what takes too long.
    return new Response(await answer.text(), { status: answer.status });
  } catch (error) {
    if (signal.aborted) throw error;
    throw new ServiceError(late.aborted ? 'slow' : 'failed');
  }
}

async function readJson(response: Response): Promise<unknown> {
  if (response.status === 429) throw new ServiceError('busy');
  if (response.status === 504) throw new ServiceError('slow');
  if (!response.ok) throw new ServiceError('failed');
  return response.json().catch(() => {
    throw new ServiceError('failed');
  });
}

/** What the product database knows of a code; null when it does not know it. */
export async function lookUp(code: string, signal: AbortSignal): Promise<unknown> {
  const bridge = nativeShell();
  if (bridge?.lookupFood)
    return bridge.lookupFood(code).catch((error: unknown) => {
      throw bridgeError(error);
    });
  const response = await ask(
    `food-lookup?${new URLSearchParams({ code })}`,
    LOOKUP_PATIENCE,
    signal,
  );
  return response.status === 404 ? null : readJson(response);
}

/** One page of products that fit a text. */
export async function searchProducts(
  text: string,
  page: number,
  language: string,
  signal: AbortSignal,
): Promise<unknown> {
  const bridge = nativeShell();
  if (bridge?.searchFoods)
    return bridge.searchFoods(text, page, language).catch((error: unknown) => {
      throw bridgeError(error);
    });
  const query = new URLSearchParams({ q: text, page: String(page), lang: language });
  return readJson(await ask(`food-search?${query}`, SEARCH_PATIENCE, signal));
}

/** A busy service is no fault of ours; everything else is worth knowing about. */
export function report(scope: 'food-lookup' | 'food-search', error: unknown): void {
  if (error instanceof ServiceError && error.fault === 'busy') return;
  TavoLog.error(scope, error, { kind: 'lookup' });
}
