const SINES = Int32Array.from({ length: 64 }, (_, step) =>
  Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32),
);
/** Which word each step takes. */
const ORDER = Uint8Array.from({ length: 64 }, (_, step) => {
  const places = [step, 5 * step + 1, 3 * step + 5, 7 * step];
  return places[step >> 4]! & 15;
});

const mix = (sum: number, by: number): number => (sum << by) | (sum >>> (32 - by));

/** Adds the blocks of 16 words to the four sums. */
function add(sums: Int32Array, words: Int32Array): void {
  let a = sums[0]!;
  let b = sums[1]!;
  let c = sums[2]!;
  let d = sums[3]!;
  const [sines, order] = [SINES, ORDER];
  const step = new Int32Array(64);
  for (let at = 0; at + 16 <= words.length; at += 16) {
    const a0 = a;
    const b0 = b;
    const c0 = c;
    const d0 = d;
    for (let i = 0; i < 64; i++) step[i] = sines[i]! + words[at + order[i]!]!;
    // Written out by four, which is several times as fast.
    for (let i = 0; i < 16; i += 4) {
      a = (b + mix((a + (d ^ (b & (c ^ d))) + step[i]!) | 0, 7)) | 0;
      d = (a + mix((d + (c ^ (a & (b ^ c))) + step[i + 1]!) | 0, 12)) | 0;
      c = (d + mix((c + (b ^ (d & (a ^ b))) + step[i + 2]!) | 0, 17)) | 0;
      b = (c + mix((b + (a ^ (c & (d ^ a))) + step[i + 3]!) | 0, 22)) | 0;
    }
    for (let i = 16; i < 32; i += 4) {
      a = (b + mix((a + (c ^ (d & (b ^ c))) + step[i]!) | 0, 5)) | 0;
      d = (a + mix((d + (b ^ (c & (a ^ b))) + step[i + 1]!) | 0, 9)) | 0;
      c = (d + mix((c + (a ^ (b & (d ^ a))) + step[i + 2]!) | 0, 14)) | 0;
      b = (c + mix((b + (d ^ (a & (c ^ d))) + step[i + 3]!) | 0, 20)) | 0;
    }
    for (let i = 32; i < 48; i += 4) {
      a = (b + mix((a + (b ^ c ^ d) + step[i]!) | 0, 4)) | 0;
      d = (a + mix((d + (a ^ b ^ c) + step[i + 1]!) | 0, 11)) | 0;
      c = (d + mix((c + (d ^ a ^ b) + step[i + 2]!) | 0, 16)) | 0;
      b = (c + mix((b + (c ^ d ^ a) + step[i + 3]!) | 0, 23)) | 0;
    }
    for (let i = 48; i < 64; i += 4) {
      a = (b + mix((a + (c ^ (b | ~d)) + step[i]!) | 0, 6)) | 0;
      d = (a + mix((d + (b ^ (a | ~c)) + step[i + 1]!) | 0, 10)) | 0;
      c = (d + mix((c + (a ^ (d | ~b)) + step[i + 2]!) | 0, 15)) | 0;
      b = (c + mix((b + (d ^ (c | ~a)) + step[i + 3]!) | 0, 21)) | 0;
    }
    a = (a + a0) | 0;
    b = (b + b0) | 0;
    c = (c + c0) | 0;
    d = (d + d0) | 0;
  }
  sums.set([a, b, c, d]);
}

/**
 * MD5 in lower-case hexadecimal. It only has to tell a mistake, and is there at once: a page that closes
 * can't wait for the browser's own digests.
 */
export function md5(bytes: Uint8Array): string {
  const sums = Int32Array.of(0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476);
  const whole = bytes.length & ~63;
  const start = bytes.byteOffset % 4 === 0 ? bytes : bytes.slice();
  add(sums, new Int32Array(start.buffer, start.byteOffset, whole / 4));

  const rest = new Uint8Array(bytes.length - whole < 56 ? 64 : 128);
  rest.set(bytes.subarray(whole));
  rest[bytes.length - whole] = 0x80;
  const end = new Int32Array(rest.buffer);
  end.set([bytes.length << 3, bytes.length >>> 29], end.length - 2);
  add(sums, end);
  return Array.from(new Uint8Array(sums.buffer), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );
}
