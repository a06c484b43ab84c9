import { say } from '../language';
import { type HealthProfile, TavoLifeCore } from './life-core';

type Twin = readonly [dutch: string, english: string];

export const situations: Readonly<Record<HealthProfile['situation'], Twin>> = {
  unknown: ['Liever niet aangeven', 'Prefer not to say'],
  none: ['Niet van toepassing', 'Not applicable'],
  pregnant: ['Zwanger', 'Pregnant'],
  recovery: ['Herstel na een zwangerschap', 'Recovery after a pregnancy'],
};

/** A shared situation in a few words. */
export const situationText = (
  profile: Pick<HealthProfile, 'situation' | 'breastfeeding'>,
): string =>
  [
    say(...situations[profile.situation]),
    ...(TavoLifeCore.isFeeding(profile.breastfeeding)
      ? [say('Borstvoeding', 'Breastfeeding')]
      : []),
  ].join(' · ');

/** The same, without "Niet van toepassing" beside something that does apply. */
export const situationLabel = (
  profile: Pick<HealthProfile, 'situation' | 'breastfeeding'>,
): string =>
  profile.situation === 'none' && TavoLifeCore.isFeeding(profile.breastfeeding)
    ? say('Borstvoeding', 'Breastfeeding')
    : situationText(profile);
