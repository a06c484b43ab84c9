import './week-picture.css';
import { day, weekday } from '../../ground/days';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { route, type Stop } from '../../kit/route';
import { say, TavoI18n } from '../../language';
import type { WeekProposal, WeekSession } from '../week/week-core';
import { weekdays } from '../week/week-items';
import type { Plans } from './coach-core';
import { endPose } from './page/exercise-picture';

const HEIGHT = 118;
const hill = (at: number): number => 66 - 46 * at ** 1.4 + 7 * Math.sin(at * 13);
const wholeWeek = [0, 1, 2, 3, 4, 5, 6];

export const dayName = (day: number): string => TavoI18n.t(weekdays[day]);
const short = (day: number): string => dayName(day).slice(0, say('xx', 'xxx').length);

/** The name of a session and of its sport, such as "Boksen". */
export const sessionName = ({ name }: Pick<WeekSession, 'name'>): string => TavoI18n.t(name);
export const sessionTime = ({ open, minutes }: Pick<WeekSession, 'open' | 'minutes'>): string =>
  open ? say('Vrije duur', 'No fixed duration') : `${minutes} min`;

const tones = { strength: 'strength', walk: 'mint', yoga: 'calm', pilates: 'calm' } as const;
const toneOf = (sport: string) =>
  Object.hasOwn(tones, sport) ? tones[sport as keyof typeof tones] : 'cardio';

/** The week as a way: a stop for every day with a training. `done` holds the tasks that are done. */
export function weekRoute(
  { sessions }: Pick<WeekProposal, 'sessions'>,
  done?: ReadonlySet<string>,
): Markup {
  const today = weekday(day());
  const stops = wholeWeek.map((at): Stop => {
    const here = sessions.filter((one) => one.weekday === at);
    const place = { at: (at + 0.5) / 7, label: say(short(at).toLowerCase(), short(at)) };
    const [first] = here;
    if (!first) return { ...place, state: done && at === today ? 'here' : 'free' };
    const icon = TavoIcons.sport(first.sport);
    if (!done) return { ...place, state: 'new', icon };
    if (here.every(({ id }) => done.has(id))) return { ...place, state: 'done', icon: 'check' };
    return { ...place, state: at === today ? 'here' : 'ahead', icon };
  });
  return route(HEIGHT, hill, stops);
}

/** A strength session shows its first exercise, another sport its icon. */
function picture({ sport, id }: WeekSession, plans: Plans): Markup {
  const first = plans[id as keyof Plans]?.items[0];
  const pose = sport === 'strength' && first && endPose(first.id);
  return pose || TavoIcons.tile(TavoIcons.sport(sport), toneOf(sport), { size: 28 });
}

const sessionLine = (session: WeekSession, plans: Plans, isDone = false): Markup => html`
  <div class="week-session">${picture(session, plans)}<span class="list-text"><strong>${sessionName(session)}</strong><small>${sessionTime(session)}${session.fixed && html` · ${say('Vaste dag', 'Fixed day')}`}</small></span>${isDone && html`<span class="week-done">${TavoIcons.icon('check', { size: 16, stroke: 3, label: say('Afgerond', 'Completed') })}</span>`}</div>`;

/**
 * The week day by day; a free day takes little room. Without weekdays it is a plain list. `done` holds
 * the tasks that are done.
 */
export function weekDays(
  { sessions, flexible }: WeekProposal,
  plans: Plans,
  done: ReadonlySet<string> = new Set(),
): Markup {
  const line = (one: WeekSession) => sessionLine(one, plans, done.has(one.id));
  const loose = sessions.filter((one) => one.weekday === null);
  const today = weekday(day());
  return html`
    ${
      !flexible &&
      html`<ol class="week-days">${wholeWeek.map((at) => {
        const here = sessions.filter((one) => one.weekday === at);
        return html`<li class="${here.length === 0 && 'is-free'}${at === today && ' is-today'}">
          <span class="week-day"><abbr title="${dayName(at)}">${short(at)}</abbr></span>
          <div>${here.length > 0 ? here.map(line) : html`<p>${say('Vrije dag / ruimte voor herstel', 'Free day / room for recovery')}</p>`}</div></li>`;
      })}</ol>`
    }
    ${
      loose.length > 0 &&
      html`<ul class="week-days is-loose">${loose.map((one) => html`<li>${line(one)}<span class="badge">${say('Ongepland', 'Unplanned')}</span></li>`)}</ul>`
    }`;
}
