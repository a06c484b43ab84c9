import type { Feature } from '../modules/feature';

let rooms: readonly Feature[] = [];

export const furnish = (features: readonly Feature[]): void => {
  rooms = features;
};

/** What every room adds to the application. */
export const features = (): readonly Feature[] => rooms;

/** A clock of a workout or another sport runs. */
export const isTraining = (): boolean => rooms.some((room) => room.training?.());

/** Ends every message that this device gets for the account; a failure doesn't keep it here. */
export const silence = (): Promise<unknown> =>
  Promise.allSettled(rooms.map((room) => room.silence?.()));

/** Tells the rooms that somebody chose another logbook. */
export function tellReplaced(): void {
  for (const room of rooms) room.replaced?.();
}

/** Pauses whatever is being trained, so that no clock runs on unseen. */
export function pauseTraining(): void {
  for (const room of rooms) room.pauseTraining?.();
}
