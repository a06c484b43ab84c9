const pauses: (() => void)[] = [];

/** A kind of training that can run tells here how it is paused. */
export const onPauseTraining = (pause: () => void): void => void pauses.push(pause);

/** Pauses whatever is being trained, so that no clock runs on unseen. */
export function pauseModuleTraining(): void {
  for (const pause of pauses) pause();
}
