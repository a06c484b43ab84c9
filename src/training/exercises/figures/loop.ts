interface FrameLoop {
  /** Starts the loop unless it runs. */
  wake(): void;
  stop(): void;
}

/**
 * Calls `step` on every animation frame for as long as it moves something. A figure that could not
 * move goes on by itself: the loop wakes when the page is shown again or a details element opens.
 */
export function frameLoop(step: (now: number) => boolean): FrameLoop {
  let request = 0;
  let watching = false;
  const run = (now: number) => {
    request = 0;
    if (step(now)) wake();
  };
  const wake = () => {
    if (!watching) {
      watching = true;
      document.addEventListener('visibilitychange', wake);
      // Does not bubble, so it is caught on its way down.
      document.addEventListener('toggle', wake, true);
    }
    request ||= requestAnimationFrame(run);
  };
  return {
    wake,
    stop() {
      cancelAnimationFrame(request);
      request = 0;
    },
  };
}

/** Whether someone could see this move. */
export const onShow = (element: Element): boolean =>
  element.isConnected && !document.hidden && !element.closest('details:not([open]), [hidden]');
