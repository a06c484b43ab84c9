/** How much later than now the journeys take place, in milliseconds: `MOMENT=2026-12-31T23:59` sets it. */
export const shift = process.env.MOMENT ? new Date(process.env.MOMENT).getTime() - Date.now() : 0;

/** Moves the clock of whatever runs this: a page, or this process with its server and database. */
export function moveClock(by: number): void {
  const Real = Date;
  // Without a name of its own: outside the test runner that would come with a function no page knows.
  globalThis.Date = class extends Real {
    constructor(...given: [] | [string | number | Date]) {
      super(...((given.length > 0 ? given : [Real.now() + by]) as [number]));
    }
    static override now(): number {
      return Real.now() + by;
    }
  } as DateConstructor;
}

if (shift) moveClock(shift);
