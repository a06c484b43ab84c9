import { plain } from '../../ground/text';
import { spokenName } from '.';
import { aliasesOf, type Product } from './product';

/**
 * How many letters have to be changed, added, left out or swapped to make one word of the other; more
 * than `most` is not counted out.
 */
function distance(one: string, other: string, most: number): number {
  if (Math.abs(one.length - other.length) > most) return most + 1;
  let earlier: number[] = [];
  let above = Array.from({ length: other.length + 1 }, (_, place) => place);
  for (let row = 1; row <= one.length; row++) {
    const line = [row];
    for (let place = 1; place <= other.length; place++) {
      const isSame = one[row - 1] === other[place - 1];
      let least = Math.min(
        above[place]! + 1,
        line[place - 1]! + 1,
        above[place - 1]! + (isSame ? 0 : 1),
      );
      if (one[row - 1] === other[place - 2] && one[row - 2] === other[place - 1])
        least = Math.min(least, earlier[place - 2]! + 1);
      line.push(least);
    }
    if (Math.min(...line) > most) return most + 1;
    earlier = above;
    above = line;
  }
  return above.at(-1)!;
}

/** The words of all names, those of the foods that are eaten most first. */
function wordsOf(products: readonly Product[]): string[] {
  const words = new Set<string>();
  for (const product of products)
    for (const text of [product.name, spokenName(product), ...aliasesOf(product)])
      for (const word of plain(text).match(/[a-z]{4,}/g) ?? []) words.add(word);
  return [...words];
}

let vocabulary: { of: readonly Product[]; words: readonly string[] } | undefined;

/** A query of which the words that no food has are replaced by the nearest that one does have. */
export function corrected(query: string, products: readonly Product[]): string | undefined {
  if (vocabulary?.of !== products) vocabulary = { of: products, words: wordsOf(products) };
  const { words } = vocabulary;
  let isKnown = true;
  const better = plain(query).replace(/[a-z]+/g, (word) => {
    if (word.length < 5 || words.some((one) => one.includes(word))) return word;
    const most = word.length < 8 ? 1 : 2;
    let nearest = word;
    let least = most + 1;
    for (const one of words) {
      // Hardly anybody mistakes the first letter, but for a "j" that sounds like a "y".
      if (one[0] !== word[0] && !/^[jy]{2}/.test(one[0]! + word[0]!)) continue;
      const far = distance(word, one, least - 1);
      if (far < least) [nearest, least] = [one, far];
    }
    if (nearest === word) isKnown = false;
    return nearest;
  });
  return isKnown && better !== plain(query) ? better : undefined;
}
