import { contactPage } from './contact';
import { content } from './content';
import { document, fileName, type InfoPages, type Language } from './page';
import { privacy } from './privacy';
import { terms } from './terms';

const pages: Readonly<Record<string, InfoPages>> = {
  contact: contactPage,
  privacy,
  abonnement: terms,
  'over-inhoud': content,
};

/** The pages about the application itself, ready for the build, by file name. */
export const informationPages: ReadonlyMap<string, string> = new Map(
  Object.entries(pages).flatMap(([name, both]) =>
    (['nl', 'en'] as Language[]).map((language) => [
      fileName(name, language),
      document(name, language, both),
    ]),
  ),
);
