/** What a camera can do beyond the standard's first version. */
type Abilities = MediaTrackCapabilities & {
  zoom?: { min: number; max: number };
  focusMode?: string[];
  torch?: boolean;
};
type Wish = MediaTrackConstraintSet & { zoom?: number; focusMode?: string; torch?: boolean };

interface Lens {
  deviceId: string;
  label: string;
}

const never =
  /front|user|selfie|voor|tele|zoom|ultra|macro|depth|diepte|infrared|(?<![\d.,])[2-9](?:[.,]\d+)? *x\b/;
const rear = /back|rear|environment|achter|rück|arrière|trasera|traseira/;
const main = /\b(?:main|primary|standard)\b|hoofdcamera|(?<![\d.,])1(?:[.,]0)? *x\b/;
const wide = /\bwide\b|groothoek|weitwinkel/;

/** How sure it is that a camera is the one that reads small print; 0 when it is not. */
function score(label: string): number {
  const text = label.toLowerCase();
  if (never.test(text)) return 0;
  if (main.test(text)) return 40;
  if (rear.test(text) && /camera2? +0\b/.test(text)) return 30;
  if (wide.test(text)) return 20;
  return rear.test(text) ? 10 : 0;
}

/** The main lens at the back; nothing when no label tells. */
export function mainLens<L extends Lens>(devices: readonly L[]): L | undefined {
  let best: L | undefined;
  for (const one of devices)
    if (one.deviceId && score(one.label) > (best ? score(best.label) : 0)) best = one;
  return best;
}

export const release = (stream: MediaStream | undefined): void => {
  for (const track of stream?.getTracks() ?? []) track.stop();
};

const anyRear: MediaStreamConstraints = {
  audio: false,
  video: { facingMode: { ideal: 'environment' }, width: { ideal: 1280 } },
};
const open = (constraints: MediaStreamConstraints): Promise<MediaStream> =>
  navigator.mediaDevices.getUserMedia(constraints);

const isOpen = (stream: MediaStream, { deviceId, label }: Lens): boolean => {
  const track = stream.getVideoTracks()[0];
  const current = track?.getSettings().deviceId;
  return current ? current === deviceId : track?.label === label;
};

/** Another app may have taken the lens that was chosen; then any will do. */
async function openLens({ deviceId }: Lens): Promise<MediaStream> {
  try {
    return await open({
      audio: false,
      video: { deviceId: { exact: deviceId }, width: { ideal: 1280 } },
    });
  } catch (error) {
    const { name } = error as Error;
    const passing = ['OverconstrainedError', 'NotFoundError', 'NotReadableError', 'AbortError'];
    if (!passing.includes(name)) throw error;
    return open(anyRear);
  }
}

const abilities = (track: MediaStreamTrack): Abilities => {
  try {
    return track.getCapabilities();
  } catch {
    return {};
  }
};

const wish = (track: MediaStreamTrack, value: Wish): Promise<unknown> =>
  track.applyConstraints({ advanced: [value] });

async function sharpen(track: MediaStreamTrack): Promise<void> {
  const { zoom, focusMode } = abilities(track);
  if (zoom && zoom.min <= 1 && zoom.max >= 1) await wish(track, { zoom: 1 }).catch(() => {});
  if (focusMode?.includes('continuous'))
    await wish(track, { focusMode: 'continuous' }).catch(() => {});
}

export const hasTorch = (track: MediaStreamTrack): boolean => abilities(track).torch === true;
export const switchTorch = (track: MediaStreamTrack, on: boolean): Promise<unknown> =>
  wish(track, { torch: on });

/**
 * Opens the camera that reads codes best. `take` gets each stream at once, so that closing stops it
 * whatever else is awaited; it answers false, and stops the stream, when nobody waits any more.
 */
export async function openCamera(
  take: (stream: MediaStream) => boolean,
): Promise<MediaStream | undefined> {
  let stream = await open(anyRear);
  if (!take(stream)) return undefined;
  // Labels can be read only once somebody allowed the camera.
  const devices = await navigator.mediaDevices.enumerateDevices().catch(() => []);
  if (!take(stream)) return undefined;
  const lens = mainLens(devices.filter(({ kind }) => kind === 'videoinput'));
  if (lens && !isOpen(stream, lens)) {
    release(stream);
    stream = await openLens(lens);
    if (!take(stream)) return undefined;
  }
  const [track] = stream.getVideoTracks();
  if (track) await sharpen(track);
  return take(stream) ? stream : undefined;
}
