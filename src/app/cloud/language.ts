import { TavoI18n } from '../i18n';

/** One of two texts that stand side by side, for markup that is marked as not to be translated. */
export const say = (dutch: string, english: string): string =>
  TavoI18n.language() === 'en' ? english : dutch;

/** Address of an information page in the language of the interface. */
export const infoPage = (name: 'contact' | 'privacy' | 'abonnement' | 'over-inhoud'): string =>
  `${name}${say('', '-en')}.html`;
