// Windows hear of each other's changes by what is stored. What did not fit on the device is told here.

interface Told {
  key: string;
  text: string;
}

let channel: BroadcastChannel | undefined;

export function tell(key: string, text: string): void {
  channel?.postMessage({ key, text } satisfies Told);
}

/** Listens while the page lives; one that the browser keeps for the way back is left alone. */
export function listenToWindows(hear: (told: Told) => void): void {
  const open = () => {
    if (channel || typeof BroadcastChannel === 'undefined') return;
    channel = new BroadcastChannel('tavomi-logbook');
    channel.onmessage = ({ data }) => hear(data as Told);
  };
  open();
  addEventListener('pageshow', open);
  addEventListener('pagehide', () => {
    channel?.close();
    channel = undefined;
  });
}
