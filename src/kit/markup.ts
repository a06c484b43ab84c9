/** Text that is markup already; only `html` and `raw` make it. */
export class Markup {
  readonly #text: string;
  constructor(text: string) {
    this.#text = text;
  }
  toString(): string {
    return this.#text;
  }
}

/** What a template accepts: a list is joined; nothing, `false` and `null` draw nothing. */
export type Content = Markup | string | number | false | null | undefined | readonly Content[];

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

const esc = (value: unknown): string =>
  String(value).replace(/[&<>"']/g, (character) => entities[character]!);

function draw(value: Content): string {
  if (value === undefined || value === null || value === false) return '';
  if (value instanceof Markup) return value.toString();
  if (Array.isArray(value)) return value.map(draw).join('');
  return esc(value);
}

/** A template in which every value is escaped unless it is markup itself. */
export function html(parts: TemplateStringsArray, ...values: readonly Content[]): Markup {
  let text = parts[0]!;
  for (let index = 0; index < values.length; index++) {
    text += draw(values[index]) + parts[index + 1]!;
  }
  return new Markup(text);
}

/** Only for fixed texts of our own, such as icon paths: never for anything typed or received. */
export const raw = (text: string): Markup => new Markup(text);

/** The one place where markup enters the page. */
export function fill(element: Element, content: Markup): void {
  element.innerHTML = content.toString();
}
