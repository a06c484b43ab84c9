import { type DayString, day, ordinal } from '../ground/days';
import { byId } from '../kit/dom';
import { html, type Markup } from '../kit/markup';
import { widePicture } from '../kit/pictures';
import { say } from '../language';
import type { Logbook } from '../logbook/types';
import { app } from '../modules/app';

/** One for each day, for everybody the same. */
const lines: readonly (readonly [dutch: string, english: string])[] = [
  ['Keep showing up.', 'Keep showing up.'],
  ['Elke stap telt.', 'Every step counts.'],
  ['Rustig is ook vooruit.', 'Slow is still forward.'],
  ['Sterker begint vandaag.', 'Stronger starts today.'],
  ['Jij bepaalt het tempo.', 'You set the pace.'],
];

/** On the same day the quote is never the headline. */
const QUOTE = 3;

const lineOf = (date: DayString, offset: number): string => {
  const position = (((ordinal(date) + offset) % lines.length) + lines.length) % lines.length;
  return say(...lines[position]!);
};

const headline = (date = day()): string => lineOf(date, 0);
const quote = (date = day()): string => lineOf(date, QUOTE);

/** Somebody like the person who looks, or one of the two by turns. */
function picture({ coaching }: Pick<Logbook, 'coaching'>, date = day()): 'woman' | 'man' {
  const sex = coaching?.intake.sex;
  if (sex === 'female' || sex === 'male') return sex === 'female' ? 'woman' : 'man';
  return ordinal(date) % 2 ? 'woman' : 'man';
}

/** The line of the day, on a picture that the first card rests on. */
const hero = (logbook: Logbook): Markup => html`
  <section class="home-hero" aria-label="${say('Motivatie van vandaag', 'Motivation for today')}">
    ${widePicture(`hero-${picture(logbook)}`, '100vw', true)}
    <div class="home-shade"></div>
    <div class="home-hero-words">
      <p class="kicker">${say('JOUW DAG · JOUW RITME', 'YOUR DAY · YOUR RHYTHM')}</p>
      <h2>${headline()}</h2>
      <p>${say('Een gezondere jij begint vandaag.', 'A healthier you starts today.')} <span aria-hidden="true">💪</span></p>
    </div>
  </section>`;

const quoteCard = (): Markup => html`
  <section class="home-quote" aria-label="${say('Quote van vandaag', 'Quote of the day')}">
    ${widePicture('quote-mountains', '(max-width: 900px) 100vw, 540px')}
    <div class="home-shade"></div>
    <blockquote>“${quote()}”</blockquote>
  </section>`;

export const TavoHomeHero = { lines, headline, quote, picture, hero, quoteCard };

export const heroCard = (): Markup => hero(app.logbook());

// ---- The top bar lies on the picture, as long as that is in sight.

const PASSED = 8;
const GONE = 100;
/** As the last event told, which comes before the frame: asking lays out a page that was just drawn. */
let top = 0;

export function followPhotoTop(): void {
  top = scrollY;
  updatePhotoTop();
}

let watch: MutationObserver | undefined;

/** What comes or goes above the screen changes whether the picture is the first thing there. */
function watchAbove(): void {
  watch = new MutationObserver(updatePhotoTop);
  watch.observe(byId('main'), { childList: true });
  watch.observe(byId('storage-warning'), { attributeFilter: ['hidden'] });
}

/** Only what changed is written: the phone app asks for other icons each time. */
export function updatePhotoTop(): void {
  if (!watch) watchAbove();
  const { classList, dataset } = document.body;
  const first = document.getElementById('view-home')?.firstElementChild;
  const shown =
    dataset.view === 'home' &&
    first?.classList.contains('home-hero') === true &&
    byId('storage-warning').hidden &&
    !byId('banners').firstElementChild &&
    !document.querySelector('#main > .card');
  const set = (name: string, on: boolean) => {
    if (classList.contains(name) !== on) classList.toggle(name, on);
  };
  set('nav-stuck', top > PASSED);
  set('home-header-photo', shown);
  set('home-photo-top', shown && top < GONE);
}
