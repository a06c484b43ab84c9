/** A contact sheet to judge pictures side by side: `contact.ts out.png width columns files…`. */
import sharp from 'sharp';

const [out, width, columns, ...files] = process.argv.slice(2);
const W = Number(width),
  H = Math.round(W / 1.5),
  C = Number(columns);
const tiles = await Promise.all(
  files.map(async (file, i) => ({
    input: await sharp(file).resize(W, H).toBuffer(),
    left: (i % C) * (W + 4),
    top: Math.floor(i / C) * (H + 4),
  })),
);
await sharp({
  create: {
    width: C * (W + 4),
    height: Math.ceil(files.length / C) * (H + 4),
    channels: 3,
    background: '#fff',
  },
})
  .composite(tiles)
  .png()
  .toFile(out!);
