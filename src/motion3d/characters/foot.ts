import type { Leg } from '../poses/record';
import { across, add, dot, len, mul, ramp, sub, unit, type Vec } from '../poses/vectors';
import { upward } from './turns';

/** What the shoe, the foot in it and the pose rules share. */
export const foot = {
  /** The foot of the character in its shoe. */
  scale: 0.7,
  /** The foot's bone below the ankle of the pose. */
  drop: 0.015,
  /** How far toes point outward: the foot, and the shoe round it. */
  yaw: 0.07,
  toeOut: 0.12,
  /** Where the shoe begins below the ankle, and where it bends. */
  sole: 0.101,
  flex: 0.135,
  flexHeight: 0.006,
} as const;

/** Where the toes point, across the way the sole faces. */
export function footForward({ hip, knee, ankle, footUp, footFront }: Leg): Vec {
  const normal = unit(footUp ?? upward);
  const given = across(footFront ?? [0, 0, 1], normal);
  if (len(given) >= 0.3) return unit(given);
  // Toes that point along the leg say nothing; the knee does.
  const shin = unit(sub(ankle, knee));
  let way = across(across(unit(sub(knee, hip)), shin), normal);
  if (dot(way, way) < 1e-4) way = across([0, 0, 1], normal);
  if (dot(way, way) < 1e-6) way = across([1, 0, 0], normal);
  return unit(add(given, mul(unit(way), ramp(0.3, 0, len(given)))));
}
