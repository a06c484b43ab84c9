/*
 * Turns the text of a page in one language into a complete HTML file. A page is written as a
 * title, a lead, sections and perhaps a notice for each language; the frame around them is the
 * same for both. File names and the links between pages come from one function, so they agree. The
 * contact words are plain text when the file is built, and the script at the end of the body may
 * replace them in the browser.
 */
import { html, type Markup, raw } from '../kit/markup';

/**
 * A third language takes more than a value here: the header links to one other language by a
 * two-way test, and only English gets a suffix in its file name.
 */
export type Language = 'nl' | 'en';

/**
 * The id becomes the anchor, the target in the contents list and, with "-title" added, the id of
 * the heading. It must be unique on its page and can't be "contents", which the list's own heading
 * uses.
 */
interface Section {
  /** Screens link to it, so it is the same in both languages. */
  id: string;
  title: string;
  text: Markup;
}

interface InfoPage {
  title: string;
  /**
   * Also goes into the description meta tag, inside an attribute, so it is text without tags.
   */
  lead: string;
  /** What nobody may miss. */
  notice?: string;
  sections: readonly Section[];
}

/** A page in both languages; the Dutch one has the short address. */
export type InfoPages = Readonly<Record<Language, InfoPage>>;

const words = {
  nl: { back: 'Terug naar Tavomi', contents: 'Op deze pagina', more: 'Meer informatie' },
  en: { back: 'Back to Tavomi', contents: 'On this page', more: 'More information' },
};

/**
 * Footer links in this order, as name, Dutch and English. The name must equal the page's key in
 * index.ts, because it forms the address and leaves out the current page: "privacy" in English
 * links to contact-en.html, abonnement-en.html and over-inhoud-en.html.
 */
const others = [
  ['contact', 'Contact', 'Contact'],
  ['privacy', 'Privacy', 'Privacy'],
  ['abonnement', 'Voorwaarden', 'Terms'],
  ['over-inhoud', 'Over onze inhoud', 'About our content'],
] as const;

/**
 * "privacy" gives privacy.html in Dutch and privacy-en.html in English. The texts in terms.ts and
 * the links in content-notes.ts spell such names out, so a new pattern has to be carried over
 * there.
 */
export const fileName = (name: string, language: Language): string =>
  `${name}${language === 'en' ? '-en' : ''}.html`;

/**
 * How to reach whoever runs this Tavomi. The page's script puts the address in its place, when one
 * was set.
 */
export const contact = (otherwise: string): Markup => html`<span data-contact>${otherwise}</span>`;

const arrow = html`<svg viewBox="0 0 24 24" width="20" height="20" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="M19.5 12h-15M10.5 6l-6 6 6 6"/></svg>`;

/**
 * The doctype has to come first, or browsers fall back to quirks mode. The theme script has no
 * defer, so it runs before the body is parsed. At the end, /config.js is an ordinary script and
 * start.ts a module, which waits for parsing to finish, so the configuration script has run by
 * then.
 */
export function document(name: string, language: Language, pages: InfoPages): string {
  const { title, lead, notice, sections } = pages[language];
  const { back, contents, more } = words[language];
  const other = language === 'nl' ? 'en' : 'nl';
  return (
    raw('<!doctype html>\n') +
    String(html`<html lang="${language}">
  <head>
    <meta charset="utf-8">
    <script src="/theme.js"></script>
    <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
    <title>${title} · Tavomi</title>
    <meta name="description" content="${lead}">
    <link rel="icon" href="/icons/pelaro.svg" type="image/svg+xml">
    <link rel="alternate" hreflang="${other}" href="/${fileName(name, other)}">
    <link rel="stylesheet" href="/src/kit/theme.css">
    <link rel="stylesheet" href="/src/info/info.css">
  </head>
  <body>
    <header class="page info-head row is-apart">
      <a class="brand" href="/">
        <img class="on-light" src="/icons/tavomi-logo.png" alt="Tavomi" width="116" height="28">
        <img class="on-dark" src="/icons/tavomi-logo-dark.png" alt="Tavomi" width="116" height="28">
      </a>
      <a class="button is-small" href="/${fileName(name, other)}" hreflang="${other}" lang="${other}">${other === 'en' ? 'English' : 'Nederlands'}</a>
    </header>
    <main class="page info stack is-loose">
      <div class="stack is-tight">
        <a class="info-back" href="/">${arrow}${back}</a>
        <h1>${title}</h1>
        <p class="lead">${lead}</p>
      </div>
      ${notice && html`<p class="notice">${notice}</p>`}
      <nav class="card stack is-tight" aria-labelledby="contents">
        <h2 class="kicker" id="contents">${contents}</h2>
        <ul>${sections.map(({ id, title }) => html`<li><a href="#${id}">${title}</a></li>`)}</ul>
      </nav>
      ${sections.map(
        ({ id, title, text }) => html`
      <section class="stack" id="${id}" aria-labelledby="${id}-title">
        <h2 id="${id}-title">${title}</h2>
        ${text}
      </section>`,
      )}
      <footer>
        <nav class="row is-wrap" aria-label="${more}">
          ${others
            .filter(([page]) => page !== name)
            .map(
              ([page, dutch, english]) =>
                html`<a href="/${fileName(page, language)}">${language === 'en' ? english : dutch}</a>`,
            )}
        </nav>
      </footer>
    </main>
    <script vite-ignore src="/config.js"></script>
    <script type="module" src="/src/info/start.ts"></script>
  </body>
</html>
`)
  );
}
