import { features } from './room-calls';

/** Parts of the address that no room has read yet. */
const waiting = new Map<string, string>();

/** Keeps of the address what a room still wants to read. */
export function readParameters(parameters: URLSearchParams): void {
  waiting.clear();
  for (const name of features().flatMap((room) => room.parameters ?? [])) {
    const value = parameters.get(name);
    if (value !== null) waiting.set(name, value);
  }
}

export const waitingParameters = (): Record<string, string> => Object.fromEntries(waiting);

/** Gives a part of the address to the room that reads it. */
export function takeParameter(name: string): string | undefined {
  const value = waiting.get(name);
  if (value === undefined) return undefined;
  waiting.delete(name);
  const address = new URL(location.href);
  address.searchParams.delete(name);
  history.replaceState(history.state, '', address);
  return value;
}
