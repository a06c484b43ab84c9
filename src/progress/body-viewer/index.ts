import type { WebGLRenderer } from 'three';
import { endRenderer, rendererOf } from '../../kit/scene';
import { type BodyState, Figure } from './figure';
import { Stage } from './stage';
import { Still } from './still';

export type { BodyState } from './figure';

/** What somebody does with the figure on the screen. */
export interface BodyFigure {
  /** Settled when the figure stands, or will never do. */
  readonly ready: Promise<void>;
  update(change: Partial<BodyState>): void;
  /** Turns by itself, or stops; answers which of the two. */
  rotate(): boolean;
  /** Back to the front. */
  reset(): void;
  destroy(): void;
}

interface Listeners {
  /** The figure stands; as a still picture where the browser has no 3D. */
  onReady?(isStill: boolean): void;
  onError?(error: unknown): void;
}

/** Nothing where the browser has no 3D. */
function tryRenderer(): WebGLRenderer | undefined {
  try {
    return rendererOf({ clear: true });
  } catch {
    return undefined;
  }
}

/** Draws the figure into a host that holds a button for each measuring point. */
function mount(
  host: HTMLElement,
  { onReady, onError, ...given }: BodyState & Listeners,
): BodyFigure {
  const end = new AbortController();
  let state: BodyState = given;
  let figure: Figure | undefined;
  let stage: Stage | Still | undefined;

  function destroy(): void {
    end.abort();
    stage?.dispose();
    figure?.release();
    stage = figure = undefined;
  }
  function fail(error: unknown): void {
    if (end.signal.aborted) return;
    destroy();
    onError?.(error);
  }
  async function load(): Promise<void> {
    try {
      const loaded = await Figure.load(state.profile, end.signal);
      if (end.signal.aborted) return loaded.release();
      figure = loaded;
      const renderer = tryRenderer();
      try {
        stage = renderer
          ? new Stage(host, loaded, state, renderer, fail)
          : new Still(host, loaded, state);
      } catch (error) {
        if (renderer) endRenderer(renderer);
        throw error;
      }
      onReady?.(stage instanceof Still);
    } catch (error) {
      fail(error);
    }
  }

  return {
    ready: load(),
    update(change) {
      state = { ...state, ...change };
      stage?.update(state);
    },
    rotate: () => stage?.rotate() ?? false,
    reset: () => stage?.reset(),
    destroy,
  };
}

export const TavoBodyViewer = { mount };
