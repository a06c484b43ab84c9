// Browsers only hyphenate languages they have a dictionary for, and few have a Dutch one. Without it a
// long compound breaks anywhere: "Lichaamsge-wicht". So the compounds in our names say where they may.

const SOFT_HYPHEN = '\u00ad';

/** The last parts of our long compounds. */
const parts = [
  'belasting',
  'aardappel(?:tjes|en)?',
  'balletjes',
  'brownies?',
  'burgers?',
  'cnemius',
  'curry',
  'gestelde',
  'gewicht',
  'handse',
  'herinnering(?:en)?',
  'ijsjes',
  'knielende',
  'koekjes',
  'lapjes',
  '(?<!knie)lende',
  'lichaam',
  'meldingen',
  'mijlpalen',
  'model',
  'muffins?',
  'pannen',
  'plaatcake',
  'profiel',
  'repen',
  'risotto',
  'rolletjes',
  'roomsaus',
  'salade',
  'schotel',
  'smoothie',
  'soep',
  'stamppot',
  'stoof',
  'stroganoff',
  'training',
  'tration',
  'weight',
].join('|');

const joint = new RegExp(`(?<=\\p{L}{4})(?=(?:${parts}))`, 'giu');

/** Keeps a dot at the end of its line, and a number with what it counts. Only for showing. */
export const lineByLine = (text: string): string => text.replace(/ (?=·)|(?<=\d) /g, '\u00a0');

/** A name for a narrow place, with soft hyphens in its longest words. Only for showing. */
export const breakable = (name: string): string =>
  name.replace(/\p{L}{11,}/gu, (word) => word.replace(joint, SOFT_HYPHEN));
