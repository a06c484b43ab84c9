import { later } from '../../kit/later';
import { app, within } from '../../modules/app';
import type { Feature } from '../../modules/feature';

const page = later(() => import('./page'));

/** The screen on which somebody sees how they are getting on. */
export const feature = {
  screens: { progress: later(async () => (await page.load()).progress) },
  presses: {
    'data-progress-tab': within(page, ({ chooseTab }, id, button) => chooseTab(id, button)),
    'data-chart-range': within(page, ({ choosePeriod }, id, button) => choosePeriod(id, button)),
    'data-chart-hide': within(page, ({ showChart }, id) => showChart(id, false)),
    'data-chart-show': within(page, ({ showChart }, id) => showChart(id, true)),
    'data-strength-filter': within(page, ({ chooseStrength }, range) => {
      if (chooseStrength(range)) app.redraw();
    }),
  },
  changes: {
    'data-activity-metric': within(page, ({ chooseMetric }, id, field) => chooseMetric(id, field)),
  },
  forget: () => page.part?.forgetCharts(),
} as const satisfies Feature;
