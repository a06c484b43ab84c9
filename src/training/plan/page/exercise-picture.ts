import { html, type Markup } from '../../../kit/markup';
import { TavoExercisePresentation } from '../../exercises/presentation';

/** How an exercise begins and ends; small beside its name, large in its explanation. */
export function exercisePicture(id: string, width: number): Markup {
  const picture = TavoExercisePresentation.describe(id)?.image;
  return html`${
    picture &&
    html`<img class="exercise-picture" src="${picture}" alt="" width="${width}" height="${(width * 2) / 3}" loading="lazy" decoding="async">`
  }`;
}
