import { writeFile } from 'node:fs/promises';

const left = ['0001101', '0011001', '0010011', '0111101', '0100011'];
const more = ['0110001', '0101111', '0111011', '0110111', '0001011'];
const odd = [...left, ...more];
const invert = (bars: string): string => bars.replace(/./g, (bar) => (bar === '1' ? '0' : '1'));
const right = odd.map(invert);
const even = right.map((bars) => [...bars].reverse().join(''));
/** Which of the first six digits are drawn the other way tells the leading digit. */
const parity = [
  ...['000000', '001011', '001101', '001110', '010011'],
  ...['011001', '011100', '010101', '010110', '011010'],
];

/** The bars of a 13-digit code, a one for black. */
function barsOf(code: string): string {
  const digits = [...code].map(Number);
  const pattern = parity[digits[0]!]!;
  const first = digits
    .slice(1, 7)
    .map((digit, place) => (pattern[place] === '1' ? even : odd)[digit]);
  const second = digits.slice(7).map((digit) => right[digit]);
  return `101${first.join('')}01010${second.join('')}101`;
}

const WIDTH = 640;
const HEIGHT = 480;
const BAR = 4;

/** A film of a package in front of a camera, as Chromium plays it for a test. */
export async function filmBarcode(path: string, code: string): Promise<void> {
  const bars = barsOf(code);
  const start = (WIDTH - bars.length * BAR) / 2;
  const picture = Buffer.alloc(WIDTH * HEIGHT * 1.5, 128);
  for (let y = 0; y < HEIGHT; y++)
    for (let x = 0; x < WIDTH; x++) {
      const isBar = y > 140 && y < 340 && bars[Math.floor((x - start) / BAR)] === '1';
      picture[y * WIDTH + x] = isBar ? 20 : 225;
    }
  const frame = Buffer.concat([Buffer.from('FRAME\n'), picture]);
  const head = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`);
  await writeFile(path, Buffer.concat([head, frame, frame]));
}
