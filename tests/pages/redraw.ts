import { html } from '../../src/kit/markup';
import { redraw } from '../../src/kit/redraw';

/** One set whose kilos are saved at once, up to 500, after which everything is drawn anew. */
const set = { kilos: 50, drawn: 0, saved: [] as string[], draw };
export type SavedSet = typeof set;

const place = document.body.appendChild(document.createElement('main'));

function draw(): void {
  set.drawn++;
  redraw(
    place,
    html`<div><h1>${set.drawn}</h1><input type="number" data-at-once value="${set.kilos}"></div>`,
  );
}

place.addEventListener('change', ({ target }) => {
  const { value } = target as HTMLInputElement;
  set.saved.push(value);
  set.kilos = Math.min(500, Number(value));
  draw();
});
Object.assign(globalThis, { set });
draw();
