/** A phrase inside a longer text spans at most this many words. */
const longestPhrase = 51;
const mostComposed = 4_000;

/** White space counts as one plain space, and as nothing at the ends. */
const normal = (text: string): string => {
  const trimmed = text.trim();
  return /\s\s|[^\S ]/.test(trimmed) ? trimmed.replace(/\s+/g, ' ') : trimmed;
};

/** Another text between the white space that a text begins and ends with. */
const inPlace = (text: string, other: string): string =>
  text.slice(0, text.length - text.trimStart().length) + other + text.slice(text.trimEnd().length);

/** Dutch phrases with their English twins, found as a whole text or word by word inside one. */
export class Phrases {
  readonly #english = new Map<string, string>();
  /** First word → the numbers of words of the phrases that begin with it, most first. */
  readonly #lengths = new Map<string, number[]>();
  /** Texts that were translated word by word: a screen that is drawn again asks for the same ones. */
  readonly #composed = new Map<string, string>();

  has(dutch: string): boolean {
    return this.#english.has(normal(dutch));
  }

  add(dutch: string, english: string): void {
    const key = normal(dutch);
    if (!key || !english) return;
    this.#composed.clear();
    const known = this.#english.has(key);
    this.#english.set(key, english);
    if (known || key.length <= 2) return;
    const words = key.split(' ');
    if (words.length > longestPhrase) return;
    const lengths = this.#lengths.get(words[0]!);
    if (!lengths) {
      this.#lengths.set(words[0]!, [words.length]);
    } else if (!lengths.includes(words.length)) {
      lengths.push(words.length);
      lengths.sort((a, b) => b - a);
    }
  }

  translate(text: string): string {
    const key = normal(text);
    if (!key) return text;
    const whole = this.#english.get(key);
    if (whole !== undefined) return inPlace(text, whole);
    if (!key.includes(' ')) return text;
    let composed = this.#composed.get(text);
    if (composed === undefined) {
      composed = inPlace(text, this.#scan(text.trim(), key));
      if (this.#composed.size >= mostComposed) this.#composed.clear();
      this.#composed.set(text, composed);
    }
    return composed;
  }

  /** Replaces phrases as whole words, from left to right, the longest first. */
  #scan(text: string, key: string): string {
    const words = key.split(' ');
    if (!words.some((word) => this.#lengths.has(word))) return text;
    const gaps = text === key ? undefined : text.match(/\s+/g);
    let result = '';
    let offset = 0;
    let index = 0;
    while (index < words.length) {
      const word = words[index]!;
      let taken = 1;
      let output = word;
      for (const length of this.#lengths.get(word) ?? []) {
        if (length > words.length - index) continue;
        let end = offset + length - 1;
        for (let next = index; next < index + length; next++) end += words[next]!.length;
        const english = this.#english.get(key.slice(offset, end));
        if (english === undefined) continue;
        taken = length;
        output = english;
        break;
      }
      result += output;
      if (index + taken < words.length) result += gaps?.[index + taken - 1] ?? ' ';
      for (const end = index + taken; index < end; index++) offset += words[index]!.length + 1;
    }
    return result;
  }
}
