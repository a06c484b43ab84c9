/*
 * Throws a short burst of paper pieces from the middle of an element and clears it away again. One
 * layer exists at a time, held in the module together with its timer, so a new burst first removes
 * the one before. Each piece gets its own sideways reach and random height, spin and timing.
 */
import './confetti.css';

const PIECES = 36;
/**
 * Longer than the slowest piece, which takes at most 180 ms of delay and 1900 ms of flight, 2080
 * together.
 */
const LIFETIME = 2200;

let layer: HTMLElement | undefined;
let end: ReturnType<typeof setTimeout> | undefined;

const between = (least: number, most: number): number => least + Math.random() * (most - least);

/**
 * Can be called at any time, also when nothing is flying.
 */
export function clearConfetti(): void {
  clearTimeout(end);
  layer?.remove();
  layer = undefined;
}

/** One piece: up and outward, then down past where it began. */
function fly(piece: HTMLElement, x: number): void {
  const spin = between(180, 720);
  const at = (dx: number, dy: number, turn: number, size: number) =>
    `translate(-50%, -50%) translate(${dx}px, ${dy}px) rotate(${turn}deg) scale(${size})`;
  // Negative is up, as the page counts downwards.
  const high = -between(100, 250);
  const low = between(65, 155);
  piece.animate(
    [
      { transform: at(0, 0, 0, 0.4), opacity: 0 },
      { transform: at(x * 0.13, high * 0.2, spin * 0.2, 0.5), opacity: 1, offset: 0.08 },
      { transform: at(x * 0.68, high, spin, 1), opacity: 1, offset: 0.42 },
      {
        transform: at(x * 0.88, high + (low - high) * 0.62, spin * 1.6, 0.75),
        opacity: 1,
        offset: 0.78,
      },
      { transform: at(x, low, spin * 2, 0.6), opacity: 0 },
    ],
    { duration: between(1350, 1900), delay: between(90, 180), easing: 'linear' },
  );
}

/** A short burst from an element; nothing for who prefers a still page. */
export function celebrate(from: Element): void {
  if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  clearConfetti();
  const { left, top, width, height } = from.getBoundingClientRect();
  // On a screen 390 wide this is about 179 px, on one of 1000 the limit of 320.
  const spread = Math.min(0.46 * (innerWidth || 390), 320);
  layer = document.createElement('div');
  layer.className = 'confetti';
  layer.setAttribute('aria-hidden', 'true');
  const pieces = Array.from({ length: PIECES }, () => document.createElement('i'));
  for (const piece of pieces) {
    piece.style.left = `${left + width / 2}px`;
    piece.style.top = `${top + height * 0.45}px`;
  }
  layer.append(...pieces);
  // It must be in the page before it can be shown as a popover.
  document.body.append(layer);
  // Above an open dialog as well.
  if ('popover' in layer) {
    layer.popover = 'manual';
    // Older browsers don't come here.
    layer.showPopover();
  }
  pieces.forEach((piece, index) => {
    // Spreads the pieces evenly: the first goes fully left at -1, the last fully right at 1.
    fly(piece, ((index / (PIECES - 1)) * 2 - 1) * spread);
  });
  end = setTimeout(clearConfetti, LIFETIME);
}
