/** What is used of sharp, which is installed only where pictures are made: the check does without. */
declare module 'sharp' {
  interface Raw {
    data: Buffer;
    info: { width: number; height: number; channels: number };
  }
  // Every step but toBuffer and toFile gives a Picture again, so calls can be chained; those two
  // end in a promise.
  interface Picture {
    clone(): Picture;
    resize(width: number, height: number, options?: { kernel: 'lanczos3' }): Picture;
    extract(part: { left: number; top: number; width: number; height: number }): Picture;
    composite(parts: readonly { input: Buffer; left: number; top: number }[]): Picture;
    sharpen(options: { sigma: number; m1: number; m2: number }): Picture;
    toColourspace(space: 'rgb16'): Picture;
    removeAlpha(): Picture;
    raw(options: { depth: 'ushort' }): Picture;
    png(): Picture;
    webp(options: { quality: number; effort: number }): Picture;
    toBuffer(): Promise<Buffer>;
    /**
     * Asked this way, the pixels come with their size and channel count, which bare raw data does
     * not tell.
     */
    toBuffer(options: { resolveWithObject: true }): Promise<Raw>;
    toFile(path: string): Promise<unknown>;
  }
  // Raw pixels have no header, so their width, height and channels must be given along with them.
  interface Made {
    raw?: { width: number; height: number; channels: number };
  }
  export default function sharp(input: string | Uint8Array, made?: Made): Picture;
  // Starts from a plain background instead of an input.
  export default function sharp(made: {
    create: { width: number; height: number; channels: number; background: string };
  }): Picture;
}
