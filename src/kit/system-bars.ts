import { type NativeShell, nativeShell } from '../device/native';

/** Whether a computed colour is dark; nothing when it is fully transparent or no colour at all. */
function isDark(colour: string): boolean | undefined {
  const [red, green, blue, alpha] = (colour.match(/\d*\.?\d+/g) ?? []).map(Number);
  if (red === undefined || green === undefined || blue === undefined || alpha === 0) return;
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue < 140;
}

function currentSurface(page: Document): boolean {
  const ground = (element: Element) => isDark(getComputedStyle(element).backgroundColor);
  const dialog =
    page.activeElement?.closest('dialog[open]') ??
    [...page.querySelectorAll('dialog[open]')].at(-1);
  const answer = dialog ? ground(dialog) : undefined;
  if (answer !== undefined) return answer;
  return page.body.classList.contains('home-photo-top') || ground(page.body) === true;
}

/** Tells the phone app whether the icons of its system bars stand on a dark surface. */
export const PelaSystemBars = {
  isDark,
  currentSurface,

  install(page: Document, bridge: NonNullable<NativeShell['bridge']>): void {
    let sent: boolean | undefined;
    let scheduled = false;

    async function sync(): Promise<void> {
      scheduled = false;
      const dark = currentSurface(page);
      if (dark === sent) return;
      sent = dark;
      try {
        await bridge.systemBars?.({ dark });
      } catch {
        sent = undefined;
      }
    }
    function schedule(): void {
      if (scheduled) return;
      scheduled = true;
      requestAnimationFrame(() => void sync());
    }

    new MutationObserver(schedule).observe(page.body, {
      childList: true,
      subtree: true,
      attributes: true,
      attributeFilter: ['open', 'class', 'data-view'],
    });
    page.addEventListener('focusin', schedule);
    page.addEventListener('visibilitychange', () => {
      if (page.visibilityState !== 'visible') return;
      sent = undefined;
      schedule();
    });
    void sync();
  },

  /** Only inside a phone app that asks for it. */
  start(): void {
    const bridge = nativeShell()?.bridge;
    if (bridge?.systemBars) PelaSystemBars.install(document, bridge);
  },
};
