import { html, type Markup } from '../kit/markup';
import { say } from '../language';
import { type ChartPoint, chartFrame, path, shades, WIDTH } from '../progress/charts/chart';
import { emptyBox, table } from './parts';
import { type Day, measuredDays, type Report, scaleTop } from './report';
import { dayText, number } from './words';

const words = () => ({
  active: say('Actief', 'Active'),
  engaged: say('Actief gebruikt', 'Engaged'),
});

/** The drawing has another shape on a phone, and less stands open. */
export const isWide = matchMedia('(min-width: 721px)');
export const onOtherWidth = (draw: () => void): void => isWide.addEventListener('change', draw);

function chart(days: readonly Day[]): Markup {
  const [width, height] = isWide.matches ? [640, 270] : [WIDTH, 220];
  const [left, right, top, bottom] = [36, width - 12, 18, height - 36];
  const highest = scaleTop(days.map(({ actors }) => actors));
  const x = (index: number) => left + ((right - left) * index) / Math.max(1, days.length - 1);
  const y = (value: number) => bottom - ((bottom - top) * value) / highest;
  const { active, engaged } = words();
  const points = days.map(
    ({ day, actors, engaged: used }, index): ChartPoint => ({
      x: x(index),
      y: y(actors),
      value: `${number(actors)} ${active.toLowerCase()}`,
      when: `${number(used)} ${engaged.toLowerCase()} · ${dayText(day)}`,
    }),
  );
  const used = points.map((point, index) => ({ ...point, y: y(days[index]!.engaged) }));
  const line = (points: readonly ChartPoint[], kind: string) =>
    points.length > 1
      ? html`<path class="chart-line ${kind}" d="${path(points)}"/>`
      : html`<circle class="chart-dot ${kind}" cx="${points[0]!.x}" cy="${points[0]!.y.toFixed(1)}" r="5"/>`;
  const last = days.length - 1;
  // With one or two days some of these are the same, and the first counts most.
  const labelled = new Map([
    [last, 'end'],
    [Math.floor(last / 2), 'middle'],
    [0, 'start'],
  ]);
  return html`
    <ul class="admin-legend"><li class="is-active">${active}</li><li class="is-engaged">${engaged}</li></ul>
    ${chartFrame({
      id: 'admin-daily',
      label: say('Dagelijks actieve en betrokken gebruikers', 'Daily active and engaged users'),
      points,
      width,
      height,
      table: false,
      drawing: html`
        ${[0, 1, 2, 3, 4].map((part) => {
          const value = (highest * part) / 4;
          return html`<path class="chart-grid" d="M${left} ${y(value).toFixed(1)}H${right}"/><text x="${left - 8}" y="${(y(value) + 4).toFixed(1)}" text-anchor="end">${number(value)}</text>`;
        })}
        ${points.length > 1 && shades('admin-daily', [`${path(points)}V${bottom}H${left}Z`])}
        ${line(points, 'is-active')}${line(used, 'is-engaged')}
        ${[...labelled].map(
          ([index, anchor]) =>
            html`<text x="${x(index).toFixed(1)}" y="${height - 8}" text-anchor="${anchor}">${dayText(days[index]!.day)}</text>`,
        )}`,
    })}`;
}

/** How many people there were on each day. */
export function daily(report: Report): Markup {
  const days = measuredDays(report);
  if (days.length === 0)
    return emptyBox(
      say('Nog geen activiteit gemeten', 'No activity measured yet'),
      say(
        'Zodra er gebruiksdata binnenkomen, verschijnt hier de trend.',
        'The trend appears when usage data arrives.',
      ),
    );
  const { active, engaged } = words();
  const title = say('Toon dagcijfers als tabel', 'Show daily figures as a table');
  return html`
    ${chart(days)}
    ${
      days.length < report.daily.length &&
      html`<p class="small muted">${say(
        'Dagen vóór de eerste opgeslagen meting zijn weggelaten.',
        'Days before the first stored measurement are omitted.',
      )}</p>`
    }
    <details class="fold" data-fold="days"><summary>${title}</summary>${table(
      title,
      [say('Dag', 'Day'), active, engaged, say('Eerst gemeten', 'First seen')],
      days
        .toReversed()
        .map((day) => [
          dayText(day.day),
          ...[day.actors, day.engaged, day.newActors].map((count) => number(count)),
        ]),
    )}</details>`;
}
