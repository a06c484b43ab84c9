/** Less than this is a device that keeps its clock right by itself. */
const LEAST = 1000;

/**
 * Tells how far the device's clock was put back since the question before, in milliseconds; 0 when it
 * wasn't. Moments that were kept before then lie as much too late. A device that slept tells nothing.
 */
export function watchClock(): () => number {
  const read = () => [Date.now(), performance.now()] as const;
  let before = read();
  return () => {
    const [wall, steady] = read();
    const back = before[0] + (steady - before[1]) - wall;
    before = [wall, steady];
    return back > LEAST ? Math.round(back) : 0;
  };
}
