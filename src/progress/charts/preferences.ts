import { say } from '../../language';
import { app } from '../../modules/app';

/** Puts a chart away, or back, here and on Home; what was noted stays. */
export function showChart(id: string, isShown: boolean): void {
  app.commit((next) => {
    const hidden = (next.chartPreferences?.hidden ?? []).filter((one) => one !== id);
    next.chartPreferences = { hidden: isShown ? hidden : [...hidden, id] };
  });
  app.notify(
    isShown
      ? say('Grafiek weer zichtbaar.', 'Chart visible again.')
      : say(
          'Grafiek verborgen. Onderaan Voortgang zet je hem terug.',
          'Chart hidden. Bring it back at the bottom of Progress.',
        ),
  );
}
