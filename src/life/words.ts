import { say } from '../language';
import type { HealthProfile } from './life-core';

type Twin = readonly [dutch: string, english: string];

export const situations: Readonly<Record<HealthProfile['situation'], Twin>> = {
  unknown: ['Liever niet aangeven', 'Prefer not to say'],
  none: ['Niet van toepassing', 'Not applicable'],
  pregnant: ['Zwanger', 'Pregnant'],
  recovery: ['Herstel na een zwangerschap', 'Recovery after a pregnancy'],
};

/** A shared situation in a few words. */
export const situationText = ({ situation, breastfeeding }: HealthProfile): string =>
  [
    say(...situations[situation]),
    ...(breastfeeding === 'mixed' || breastfeeding === 'exclusive'
      ? [say('Borstvoeding', 'Breastfeeding')]
      : []),
  ].join(' · ');
