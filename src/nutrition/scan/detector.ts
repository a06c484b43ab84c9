/*
 * Gives one way to read codes from a video frame. The browser's detector is tried first; when it
 * is absent, fails or cannot read EAN-13, the WebAssembly reader is loaded and wrapped in the same
 * `detect` shape, so callers need not know which they got.
 */
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import decoder from 'zxing-wasm/reader/zxing_reader.wasm?url';

/** What reads codes from a picture, whoever made it. */
interface Detector {
  detect(video: HTMLVideoElement): Promise<readonly { rawValue: string }[]>;
}

interface BrowserDetector {
  new (options: { formats: string[] }): Detector;
  getSupportedFormats(): Promise<string[]>;
}

const formats = ['ean_13', 'ean_8', 'upc_a', 'qr_code', 'data_matrix'];

/** The browser's own, where it reads what stands on packages. */
async function browserDetector(): Promise<Detector | undefined> {
  const { BarcodeDetector } = globalThis as { BarcodeDetector?: BrowserDetector };
  if (!BarcodeDetector) return undefined;
  try {
    const supported = await BarcodeDetector.getSupportedFormats();
    const known = formats.filter((format) => supported.includes(format));
    // EAN-13 is the one format required; the others are used where supported.
    return known.includes('ean_13') ? new BarcodeDetector({ formats: known }) : undefined;
  } catch {
    return undefined;
  }
}

/** Larger pictures take longer and read no better. */
const WIDEST = 1280;

async function ownDetector(): Promise<Detector> {
  // Awaited here, so a failed load rejects `createDetector` instead of the first `detect`.
  await prepareZXingModule({
    overrides: { locateFile: () => decoder },
    fireImmediately: true,
  });
  // One canvas serves all frames of this detector.
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  return {
    async detect(video) {
      // Never enlarges: 1920 × 1080 becomes 1280 × 720, while 640 × 480 stays. The video must
      // already have a size, since `getImageData` throws on zero width.
      const scale = Math.min(1, WIDEST / video.videoWidth);
      canvas.width = Math.round(video.videoWidth * scale);
      canvas.height = Math.round(video.videoHeight * scale);
      context.drawImage(video, 0, 0, canvas.width, canvas.height);
      const picture = context.getImageData(0, 0, canvas.width, canvas.height);
      const found = await readBarcodes(picture, {
        formats: ['EAN13', 'EAN8', 'UPCA', 'QRCode', 'DataMatrix'],
        maxNumberOfSymbols: 1,
      });
      return found.filter(({ isValid }) => isValid).map(({ text }) => ({ rawValue: text }));
    },
  };
}

export const createDetector = async (): Promise<Detector> =>
  (await browserDetector()) ?? ownDetector();
