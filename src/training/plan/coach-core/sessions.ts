import type { DayString } from '../../../ground/days';
import type { Exercise, GroupKey } from '../../exercises';
import { TavoStrengthIndex } from '../../strength-index';
import { TavoStrengthLayout } from '../split-core';
import { blocked } from './blocked';
import { availability, candidates, duration, repTarget } from './exercises';
import { validateIntake } from './intake';
import { type Coaching, type Intake, type PlanItem, type Plans, planLetters } from './types';

const MOST_ITEMS = 12;
const MOST_PER_GROUP = 3;
const LEAST_SETS = 2;
/** Sessions up to this many minutes keep to two sets. */
const SHORT_SESSION = 20;

interface GroupOptions {
  group: GroupKey;
  /** Chest, back, thighs or glutes: may get more than one exercise. */
  big: boolean;
  /** In the order in which they are tried. */
  exercises: Exercise[];
}

const isBig = (group: GroupKey): boolean =>
  group !== 'abs' && !TavoStrengthLayout.accessories.includes(group);

/** Builds one session within its minutes. */
class SessionBuilder {
  private readonly options: GroupOptions[];
  private readonly sets: number;

  constructor(
    private readonly intake: Intake,
    private readonly minutes: number,
    session: number,
    pool: readonly Exercise[],
  ) {
    this.options = TavoStrengthLayout.selection(intake, session).flatMap((group) => {
      const list = pool.filter((exercise) => exercise.group === group);
      if (!list.length) return [];
      // Each next session starts at the next exercise, so that sessions differ.
      const start = session % list.length;
      const exercises = [...list.slice(start), ...list.slice(0, start)];
      return [{ group, big: isBig(group), exercises }];
    });
    this.sets = this.setsPerExercise();
  }

  private item(exercise: Exercise, sets: number): PlanItem {
    return { id: exercise.id, sets, reps: repTarget(exercise, this.intake), locked: false };
  }

  private fits(items: readonly PlanItem[]): boolean {
    return duration(items) <= this.minutes;
  }

  /** Whoever chose the groups wants them all: two sets when three would leave some out. */
  private setsPerExercise(): number {
    const normal = this.minutes <= SHORT_SESSION ? LEAST_SETS : 3;
    if (this.intake.strengthLayout?.mode !== 'custom') return normal;
    const one = this.options.flatMap(({ exercises }) => exercises.slice(0, 1));
    return this.fits(one.map((exercise) => this.item(exercise, normal))) ? normal : LEAST_SETS;
  }

  /** One exercise for every group, as far as the time allows. */
  private fill(mostSmallSets: number): PlanItem[] {
    const items: PlanItem[] = [];
    for (const { big, exercises } of this.options) {
      const sets = big ? this.sets : Math.min(this.sets, mostSmallSets);
      for (const exercise of exercises) {
        const item = this.item(exercise, sets);
        if (!this.fits([...items, item])) continue;
        items.push(item);
        break;
      }
    }
    return items;
  }

  /** Another exercise for a big group, preferably of a movement it doesn't have yet. */
  private extra({ exercises }: GroupOptions, items: readonly PlanItem[]): PlanItem | undefined {
    const used = exercises.filter(({ id }) => items.some((item) => item.id === id));
    const isNew = ({ pattern }: Exercise): boolean =>
      !used.some((exercise) => exercise.pattern === pattern);
    return [...exercises.filter(isNew), ...exercises.filter((exercise) => !isNew(exercise))]
      .filter((exercise) => !used.includes(exercise))
      .map((exercise) => this.item(exercise, this.sets))
      .find((item) => this.fits([...items, item]));
  }

  private addExtras(items: PlanItem[]): void {
    for (let pass = 1; pass < MOST_PER_GROUP; pass++) {
      const before = items.length;
      for (const options of this.options) {
        if (!options.big || items.length >= MOST_ITEMS) continue;
        const count = options.exercises.filter(({ id }) =>
          items.some((item) => item.id === id),
        ).length;
        if (count < pass || count >= MOST_PER_GROUP) continue;
        const item = this.extra(options, items);
        if (item) items.push(item);
      }
      if (items.length === before) return;
    }
  }

  private topUp(items: readonly PlanItem[]): void {
    for (const item of items) {
      if (item.sets >= this.sets) continue;
      const { sets } = item;
      item.sets = this.sets;
      if (!this.fits(items)) item.sets = sets;
    }
  }

  build(): PlanItem[] {
    const full = this.fill(this.sets);
    const compact = this.fill(LEAST_SETS);
    const items = compact.length > full.length ? compact : full;
    this.addExtras(items);
    this.topUp(items);
    return items;
  }
}

/** A new plan record; a blocked intake gets one without plans. */
export function generate(intake: Intake, startDate: DayString): Coaching {
  validateIntake(intake);
  const plans: Plans = {};
  if (!blocked(intake)) {
    const pool = candidates(intake);
    intake.minutes.forEach((minutes, session) => {
      const items = new SessionBuilder(intake, minutes, session, pool).build();
      plans[planLetters[session] ?? 'A'] = { title: '', autoTitle: true, minutes, items };
    });
  }
  retitle(plans);
  const told = structuredClone(intake);
  if (told.medicalAssumed) told.medicalAssumed = startDate;
  return TavoStrengthIndex.pinPlans(
    { version: 1, complete: true, intake: told, startDate, plans },
    { availability, duration, repTarget },
  );
}

/** Gives every session that isn't named by the person the title that fits its exercises. */
export function retitle(plans: Plans): void {
  for (const letter of planLetters) {
    const plan = plans[letter];
    if (plan?.autoTitle) plan.title = TavoStrengthLayout.title(plan, letter, plans);
  }
}
