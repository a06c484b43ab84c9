import { html, type Markup } from '../../kit/markup';
import { TrainingCore } from '../../logbook';
import { app } from '../../modules/app';

/** What an easy run grows into; the last week of each stretch of the plan. */
const months = [
  [8, 'Maand 1–2', '10–15 min', 'Dribbel en wandel om en om, zo vaak als je wilt.'],
  [17, 'Maand 3–4', '15–20 min', 'Maak de wandelpauzes korter. Het tempo blijft gelijk.'],
  [26, 'Maand 5–6', '20–25 min', 'Loop langere stukken achter elkaar, als je nog kunt praten.'],
  [39, 'Maand 7–9', '25–30 min', 'Eén rustig stuk zonder pauze mag. Het hoeft niet.'],
  [52, 'Maand 10–12', '30–40 min', 'Kies een route waar je blij van wordt. Houd het ontspannen.'],
] as const;

const present = (): number => {
  const week = TrainingCore.week(app.logbook());
  return months.findIndex(([last]) => week <= last);
};

/** How long the easy part of a run takes now, such as "10–15 minuten". */
export const runningTime = (): string => `${months[present()]![2]}uten`;

/** How the weekly run builds up, with the present stretch marked. */
export function runningYear(): Markup {
  const now = present();
  return html`<ol class="running-year">
    ${months.map(
      ([, title, time, text], index) => html`
        <li${index === now && html` aria-current="step"`}><strong>${title}</strong><span class="badge">${time}</span><p class="small muted">${text}</p></li>`,
    )}
  </ol>`;
}
