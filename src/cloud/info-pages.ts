import { say } from '../language';

export { say };

/** Address of an information page in the language of the interface. */
export const infoPage = (name: 'contact' | 'privacy' | 'abonnement' | 'over-inhoud'): string =>
  `${name}${say('', '-en')}.html`;
