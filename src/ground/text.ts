const marks = /[\u0300-\u036f]/g;

const isAscii = (text: string): boolean => !/[^\0-\x7f]/.test(text);

/** In lower case and without accents, to compare what people type. */
export const plain = (text: string): string =>
  (isAscii(text) ? text : text.normalize('NFD').replace(marks, '')).toLowerCase();
