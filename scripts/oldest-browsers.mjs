// Refuses calls and styles that Safari 16.4, Chrome 119 or Firefox 128 lacks: the browsers of the
// tests have them all. The build rewrites syntax and adds prefixes, and `lib` in tsconfig.json keeps
// the language itself back; this is a list of the rest, as far as somebody may reach for it.
// What has a way round says so in a comment on the line above that begins with "Older browsers".
import { readdirSync, readFileSync } from 'node:fs';

const calls = [
  /\bAbortSignal\.any\b|\bURL\.(canParse|parse)\b|\bResponse\.json\b|\bIntl\.DurationFormat\b/,
  /\.(checkVisibility|startViewTransition|requestClose|moveBefore|computedStyleMap|bytes)\(/,
  /\.(show|hide|toggle)Popover\(|\bpopovertarget\b|\bcommandfor\b|\bclosedby\b/,
  /\.(setHTML|setHTMLUnsafe|parseHTMLUnsafe|getHTML|caretPositionFromPoint)\(/,
  /\b(scheduler|cookieStore)\.\w|\bCSS\.highlights\b|\bnew (CloseWatcher|URLPattern)\b/,
  /\bscrollend\b|<search\b|<details[^>]* name=/,
];
const styles = [
  /::(details-content|scroll-marker|scroll-button|picker|view-transition)/,
  /:(popover-open|open|user-valid|user-invalid)\b|:state\(/,
  /@(starting-style|scope|position-try|view-transition|function)\b|\b(style|scroll-state)\(/,
  /\b(anchor-name|position-anchor|position-area|field-sizing|interpolate-size|text-box):/,
  /\b(animation-timeline|scroll-timeline|view-timeline|transition-behavior):|content-visibility: hidden;/,
  /\b(light-dark|contrast-color|calc-size|anchor|sibling-index|if|round|mod|rem|abs|sign)\(/,
  // Safari takes only the kind of line here.
  /\btext-decoration: \S+ /,
];

const files = [
  ...readdirSync('.').filter((name) => name.endsWith('.html')),
  ...['src', 'public'].flatMap((folder) =>
    readdirSync(folder, { recursive: true })
      .filter((name) => /\.(ts|js|css)$/.test(name) && !/\.(test|bench)\.ts$/.test(name))
      .map((name) => `${folder}/${name}`),
  ),
];

const faults = files.flatMap((file) =>
  readFileSync(file, 'utf8')
    .split('\n')
    .flatMap((line, place, lines) => {
      if (/(\/\/|\/\*) Older browsers/.test(lines[place - 1] ?? '')) return [];
      return (file.endsWith('.css') ? styles : calls)
        .flatMap((pattern) => line.match(pattern)?.[0] ?? [])
        .map((found) => `${file}:${place + 1}: not every browser that we name knows ${found}`);
    }),
);

for (const fault of faults) console.log(fault);
process.exit(faults.length ? 1 : 0);
