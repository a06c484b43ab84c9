// Turns a short, grainy render into a clean picture: smooths the light but never the painted colours.
import sharp from 'sharp';

/** Linear numbers of one render pass, stored at a quarter brightness. */
async function load(file: string) {
  const { data, info } = await sharp(file)
    .toColourspace('rgb16')
    .removeAlpha()
    .raw({ depth: 'ushort' })
    .toBuffer({ resolveWithObject: true });
  const from = new Uint16Array(data.buffer, data.byteOffset, data.length / 2),
    px = new Float32Array(from.length);
  for (let i = 0; i < px.length; i++) px[i] = from[i]! / 65535;
  return { px, w: info.width, h: info.height };
}

/** Writes the large and the small picture; path without extension. */
export async function develop(base: string, target: string) {
  const [{ px: image, w, h }, { px: albedo }, { px: normal }] = await Promise.all(
    ['image', 'albedo', 'normal'].map((n) => load(`${base}-${n}.png`)),
  );
  const n = w * h,
    own = new Float32Array(n * 3);
  let light = new Float32Array(n * 3);
  for (let i = 0; i < n * 3; i++) {
    own[i] = albedo[i]! * 4 + 0.03;
    light[i] = (image[i]! * 4) / own[i]!;
  }
  // Lone black pixels in narrow gaps caught no light by chance.
  for (let y = 1; y < h - 1; y++)
    for (let x = 1; x < w - 1; x++) {
      const i = (y * w + x) * 3;
      const bright = (d: number) => light[i + d * 3]! + light[i + d * 3 + 1]!;
      const around = (bright(-w) + bright(-1) + bright(1) + bright(w)) / 4;
      if (light[i]! + light[i + 1]! < around * 0.35) {
        const left = light[i - 3]! + light[i - 2]! > light[i + 3]! + light[i + 4]! ? -3 : 3;
        for (let k = 0; k < 3; k++) light[i + k] = 0.6 * light[i + k + left]!;
      }
    }
  // Five passes of a widening 5x5 filter; neighbours count when surface, direction and brightness agree.
  const kernel = [1, 2 / 3, 1 / 6],
    tone = new Float32Array(n),
    alone = new Float32Array(n);
  for (let pass = 0, step = 1; pass < 5; pass++, step *= 2) {
    const next = new Float32Array(light.length),
      loose = 2.2 * 0.62 ** pass,
      strict = (pass ? 4 : 1) / (loose * loose);
    for (let i = 0; i < n; i++)
      tone[i] = Math.log(0.05 + light[i * 3]! + light[i * 3 + 1]! + light[i * 3 + 2]!);
    for (let y = 0; y < h; y++)
      for (let x = 0; x < w; x++) {
        const i = y * w + x,
          a = i * 3,
          nx = normal[a]!,
          ny = normal[a + 1]!,
          nz = normal[a + 2]!,
          ox = own[a]!,
          oy = own[a + 1]!,
          oz = own[a + 2]!,
          ti = tone[i]!;
        let r = 0,
          g = 0,
          b = 0,
          sum = 0,
          friends = 0;
        for (let v = -2; v <= 2; v++) {
          const Y = y + v * step;
          if (Y < 0 || Y >= h) continue;
          const kv = kernel[v < 0 ? -v : v]!;
          for (let u = -2; u <= 2; u++) {
            const X = x + u * step;
            if (X < 0 || X >= w) continue;
            const j = Y * w + X,
              c = j * 3;
            const n0 = nx - normal[c]!,
              n1 = ny - normal[c + 1]!,
              n2 = nz - normal[c + 2]!,
              o0 = ox - own[c]!,
              o1 = oy - own[c + 1]!,
              o2 = oz - own[c + 2]!,
              dt = ti - tone[j]!;
            const unlike =
              (n0 * n0 + n1 * n1 + n2 * n2) * 700 +
              (o0 * o0 + o1 * o1 + o2 * o2) * 12 +
              dt * dt * strict;
            let alike = 0;
            if (unlike < 7) {
              alike = 1 - unlike / 16;
              alike *= alike;
              alike *= alike;
              alike *= alike;
              alike *= alike;
            } // nearly e^-unlike
            const near = pass === 0 && u * u + v * v < 3 ? 0.06 : 0; // lone pixels on an outline lean on all their neighbours
            const k = kernel[u < 0 ? -u : u]! * kv * (near + alike);
            if (k === 0) continue;
            friends += alike;
            r += light[c]! * k;
            g += light[c + 1]! * k;
            b += light[c + 2]! * k;
            sum += k;
          }
        }
        if (pass === 0) alone[i] = Math.max(0, 1 - friends / 9);
        next[a] = r / sum;
        next[a + 1] = g / sum;
        next[a + 2] = b / sum;
      }
    light = next;
  }
  // Warm white balance, film curve, a little extra colour.
  const out = new Float32Array(n * 3),
    film = Float32Array.from({ length: 4097 }, (_, i) => {
      const c = (i / 512) * 0.72;
      return ((c * (2.51 * c + 0.03)) / (c * (2.43 * c + 0.59) + 0.14)) ** (1 / 2.2);
    }),
    curve = (c: number) => {
      const t = Math.min(4095.99, c * 512),
        i = Math.floor(t);
      return film[i]! + (film[i + 1]! - film[i]!) * (t - i);
    };
  for (let i = 0; i < n * 3; i += 3) {
    const c0 = curve(light[i]! * own[i]! * 1.12),
      c1 = curve(light[i + 1]! * own[i + 1]! * 0.97),
      c2 = curve(light[i + 2]! * own[i + 2]! * 0.9),
      grey = 0.3 * c0 + 0.59 * c1 + 0.11 * c2;
    const vivid = (c: number) => 255 * Math.max(0, Math.min(1, grey + (c - grey) * 1.06));
    out[i] = vivid(c0);
    out[i + 1] = vivid(c1);
    out[i + 2] = vivid(c2);
  }
  // Outlines one pixel wide found no partners above: soften them here.
  const final = Buffer.alloc(n * 3);
  for (let i = 0; i < n; i++) {
    const a = alone[i]!,
      inside = i > w && i < n - w - 1;
    for (let k = 0; k < 3; k++) {
      const p = i * 3 + k,
        here = out[p]!;
      if (!a || !inside) {
        final[p] = Math.round(here);
        continue;
      }
      const at = (d: number) => out[p + d * 3]!;
      const softened =
        (4 * here +
          2 * (at(1) + at(-1) + at(w) + at(-w)) +
          at(w + 1) +
          at(w - 1) +
          at(1 - w) +
          at(-w - 1)) /
        16;
      final[p] = Math.round(here + (softened - here) * a);
    }
  }
  const picture = sharp(final, { raw: { width: w, height: h, channels: 3 } });
  for (const [name, width, quality] of [
    ['', 960, 80],
    ['-small', 480, 78],
  ] as const)
    await picture
      .clone()
      .resize(width, (width * 2) / 3, { kernel: 'lanczos3' })
      .sharpen({ sigma: 0.6, m1: 0.25, m2: 0.4 })
      .webp({ quality, effort: 4 })
      .toFile(`${target}${name}.webp`);
}
