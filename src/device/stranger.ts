/**
 * Whether a page came where none was asked for: the sign-in page of a hotel's network, a company's
 * filter or a note about maintenance, all of which answer as if everything went well. It counts as no
 * connection.
 */
export const isPage = ({ headers }: Response): boolean =>
  /^text\/html/i.test(headers.get('Content-Type') ?? '');

/** Fetches what is no page, also when the browser itself has kept a stranger's page in its place. */
export async function fetchFile(file: RequestInfo, options?: RequestInit): Promise<Response> {
  const answer = await fetch(file, options);
  // Hosts write their refusals as pages too.
  if (!answer.ok || !isPage(answer)) return answer;
  const latest = await fetch(file, { ...options, cache: 'reload' });
  if (latest.ok && isPage(latest)) throw new TypeError('A page instead of a file');
  return latest;
}
