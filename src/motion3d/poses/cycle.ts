/** Down, a moment's rest, and back a little slower; or one way and over again. Both last 6 seconds. */
interface Curve {
  readonly starts: number;
  readonly takes: number;
}
const thereAndBack: Curve = { starts: 0.4, takes: 2.1 };
const oneWay: Curve = { starts: 0.3, takes: 5.1 };
const length = 6;

const wrap = (seconds: number): number => ((seconds % length) + length) % length;
const ease = (share: number): number =>
  (1 - Math.cos(Math.min(1, Math.max(0, share)) * Math.PI)) / 2;

/** The phase of a movement that goes to its end pose and back. */
export function phaseAt(seconds: number): number {
  const x = wrap(seconds);
  return x < 3.1 ? ease((x - thereAndBack.starts) / thereAndBack.takes) : 1 - ease((x - 3.1) / 2.5);
}

/** The phase of a movement whose pose rule covers the way back too. */
export const phaseOneWay = (seconds: number): number =>
  ease((wrap(seconds) - oneWay.starts) / oneWay.takes);

/** The moment on the way to the end pose at which the figure is at `phase`. */
export function secondsAt(phase: number, cycle: boolean): number {
  const { starts, takes } = cycle ? oneWay : thereAndBack;
  return starts + (Math.acos(1 - 2 * phase) / Math.PI) * takes;
}
