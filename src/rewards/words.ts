/*
 * Puts badges, categories and counts into words in the chosen language. The tables hold both
 * languages side by side, and `say` picks one at the moment of asking.
 */
import { say } from '../language';
import type { Badge, BadgeState, RewardCategory, RewardMetric } from './badges-core';

/**
 * The order matters: a pair is spread straight into `say`, which takes Dutch first.
 */
type Pair = readonly [dutch: string, english: string];

export const nameOf = ({ title, titleEn }: Badge): string => say(title, titleEn);

const categories: Record<RewardCategory, Pair> = {
  water: ['Water', 'Water'],
  training: ['Beweging', 'Movement'],
  goal: ['Doelen', 'Goals'],
};
export const categoryName = (category: RewardCategory): string => say(...categories[category]);

/** After one, and after any other count. */
const units: Record<RewardMetric, readonly [one: Pair, more: Pair]> = {
  weekStreak: [
    ['week', 'week'],
    ['weken', 'weeks'],
  ],
  trainingTotal: [
    ['training', 'session'],
    ['trainingen', 'sessions'],
  ],
  variety: [
    ['sporten', 'sports'],
    ['sporten', 'sports'],
  ],
  comeback: [
    ['comeback', 'comeback'],
    ['comeback', 'comeback'],
  ],
  waterStreak: [
    ['dag', 'day'],
    ['dagen', 'days'],
  ],
  waterTotal: [
    ['dag', 'day'],
    ['dagen', 'days'],
  ],
  goalsReached: [
    ['doel', 'goal'],
    ['doelen', 'goals'],
  ],
};
/** The word after the target of a badge. */
export const unitOf = ({ metric, target }: Badge): string =>
  say(...units[metric][target === 1 ? 0 : 1]);

/**
 * The unit follows the target and not the progress: 1 of 7 reads "1/7 days", while a target of 1
 * gives "0/1 day".
 */
export const progressText = (badge: BadgeState): string =>
  `${badge.progress}/${badge.target} ${unitOf(badge)}`;
