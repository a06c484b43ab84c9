import type { Intake } from './types';

/** Why no automatic plan is made, or the empty text. */
export function blocked(intake: Intake): string {
  const cleared = intake.cleared === true;
  const advised = cleared || intake.medicalAdviceAccepted === true;
  if (intake.age < 18) return 'Dit automatische schema is bedoeld voor volwassenen vanaf 18 jaar.';
  if (intake.medical && !advised) {
    if (intake.medicalAssumed)
      return 'Je situatie is niet bekend. Lees eerst het advies voordat je een automatisch schema gebruikt.';
    return 'Laat je medische beperkingen eerst beoordelen voordat je een automatisch schema gebruikt.';
  }
  if (intake.pregnant && !cleared) {
    return 'Bespreek sporten tijdens de zwangerschap eerst met je verloskundige of arts.';
  }
  if (intake.postpartumMonths !== null && intake.postpartumMonths < 3 && !cleared) {
    return 'Stem de eerste maanden na je zwangerschap je opbouw af met je behandelaar.';
  }
  if (intake.pain.length && !advised) {
    return 'Laat aanhoudende pijn of bekkenklachten beoordelen voordat je een nieuw schema start.';
  }
  return '';
}
