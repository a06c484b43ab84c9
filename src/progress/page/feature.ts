import { later } from '../../kit/later';
import { app, within } from '../../modules/app';
import type { Feature } from '../../modules/feature';

const page = later(() => import('./page'));
const screen = later(async () => (await page.load()).progress);

/** The screen on which somebody sees how they are getting on. */
export const feature = {
  screens: { progress: screen },
  presses: {
    'data-progress-tab': within(page, ({ chooseTab }, id, button) => chooseTab(id, button)),
    'data-chart-range': within(page, ({ choosePeriod }, id, button) => choosePeriod(id, button)),
    'data-chart-show': within(page, ({ showAgain }, id) => showAgain(id)),
    'data-chart-view': within(page, ({ viewHidden }, id) => viewHidden(id)),
    // The screen has to be there already, or it would be drawn after the chart was looked for.
    'data-progress-chart': within(screen, (_, id) => page.part?.openChart(id)),
  },
  changes: {
    'data-activity-range': within(page, ({ choosePeriod }, id, field) => choosePeriod(id, field)),
    'data-daily-range': within(page, ({ choosePeriod }, id, field) => choosePeriod(id, field)),
    'data-strength-filter': within(page, ({ chooseStrength }, _, field) => {
      if (chooseStrength((field as HTMLSelectElement).value)) app.redraw();
    }),
    'data-activity-metric': within(page, ({ chooseMetric }, id, field) => chooseMetric(id, field)),
  },
  forget: () => page.part?.forgetCharts(),
} as const satisfies Feature;
