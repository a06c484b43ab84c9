type Report = (scope: string, error: unknown, context?: Record<string, unknown>) => void;

/** What went wrong before the log was there. */
const early: Parameters<Report>[] = [];
const MOST_EARLY = 20;
let hear: Report = (...report) => {
  if (early.length < MOST_EARLY) early.push(report);
};

/** Tells the log of a fault, for those that the log itself is built on. */
export const reportFault: Report = (...report) => hear(...report);

export function hearFaults(log: Report): void {
  hear = log;
  for (const report of early.splice(0)) log(...report);
}
