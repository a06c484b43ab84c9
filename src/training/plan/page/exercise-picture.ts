import './exercise-picture.css';
import { html, type Markup } from '../../../kit/markup';
import { smallPicture, TavoExercisePresentation } from '../../exercises/presentation';

/** How an exercise begins and ends; small beside its name, large in its explanation. */
export function exercisePicture(id: string, width: number): Markup {
  const picture = TavoExercisePresentation.describe(id)?.image;
  return html`${
    picture &&
    html`<img class="exercise-picture" src="${width < 160 ? smallPicture(picture) : picture}" alt="" width="${width}" height="${(width * 2) / 3}" loading="lazy" decoding="async">`
  }`;
}

/** Small beside a name: only how the exercise ends. */
export function endPose(id: string): Markup | undefined {
  const picture = TavoExercisePresentation.describe(id)?.image;
  return picture
    ? html`<img class="end-pose" src="${smallPicture(picture)}" alt="" width="42" height="60" loading="lazy" decoding="async">`
    : undefined;
}
