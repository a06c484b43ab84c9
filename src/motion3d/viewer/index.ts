/*
 * Plays a 3D exercise demonstration inside a page element and keeps its controls, label and
 * picture in step. Playback turns elapsed seconds into a phase from 0 to 1, while the slider and
 * the end buttons set a phase directly; both routes meet in `#show`, which poses the figure and
 * draws. Frames are requested only while the viewer plays, is visible, has its WebGL context and
 * is not disposed. After a lost context a timer leaves time for recovery, then asks for a
 * replacement through a bubbling event or shows a message.
 */
import './viewer.css';
import { isLaidOut, writeText } from '../../kit/dom';
import { fill } from '../../kit/markup';
import { type Body, Character } from '../characters';
import { type Demo, worksBehind } from '../demos';
import { TavoMotion3DCore } from '../poses';
import { report } from '../report';
import { Apparatus } from './apparatus';
import { enlarge } from './enlarged';
import { playLabel, recovery, screen } from './screen';
import { Stage, type View, views } from './stage';

/** Milliseconds between two drawn frames; a late one moves the figure by `most` seconds. */
const frame = 1000 / 30;
const most = 0.1;
/** How long a lost picture gets to come back, and when somebody has just returned to it. */
const patience = { lost: 2500, returned: 800 };

export interface Viewer {
  /**
   * The phase runs from 0, the start position, to 1, the end position. Setting it pauses playback.
   */
  setPhase(phase: number): void;
  setView(view: string): void;
  /** The picture as it is now, as the address of its data. */
  snapshot(): string;
  dispose(): void;
}

class LiveViewer implements Viewer {
  readonly #stage: Stage;
  readonly #character: Character;
  readonly #apparatus = new Apparatus();
  readonly #lite: boolean;
  readonly #created = performance.now();
  readonly #end = new AbortController();
  readonly #observers: { disconnect(): void }[] = [];

  #phase = 0;
  /** Seconds into the cycle of the movement. */
  #clock = 0;
  #slow = false;
  #playing = false;
  #lost = false;
  #disposed = false;
  #inSight = true;
  #request = 0;
  /**
   * Timestamp of the last drawn frame, cleared on each stop so that a pause does not count as
   * elapsed time.
   */
  #drawn: number | undefined;
  #playedBefore = false;
  #lostSince = 0;
  #watchdog: ReturnType<typeof setTimeout> | undefined;
  #shrink: (() => void) | undefined;

  constructor(
    readonly element: HTMLElement,
    readonly id: string,
    readonly demo: Demo,
  ) {
    this.#lite = element.dataset.m3Lite === 'true';
    // The stage comes before the markup, so the element still has its own content when this
    // throws.
    try {
      this.#stage = new Stage(this.#lite);
    } catch (error) {
      report('create', error, { exercise: id, lite: String(this.#lite) });
      throw new Error('WebGL 2 is niet beschikbaar', { cause: error });
    }
    fill(element, screen(demo, this.#lite));
    const poses = [0, 0.5, 1].map((phase) => TavoMotion3DCore.pose(id, phase));
    this.#stage.frame(poses, worksBehind(demo.exercise));
    const { canvas, scene } = this.#stage;
    canvas.setAttribute('aria-hidden', 'true');
    this.#find('.m3-canvas').append(canvas);
    const body: Body = element.dataset.m3Body === 'female' ? 'female' : 'male';
    this.#character = new Character(demo.exercise, body);
    scene.add(this.#character.group, this.#apparatus.group);

    // This and `#watch` look up elements that `fill` has put in place and use the stage, so they
    // cannot move up.
    this.#wire();
    this.#watch();
    this.setView('angle');
    this.#show(0);
    this.#resize();
    // After `#show`, which writes the phase name into the same label.
    this.#label('3D-model laden…');
    void this.#arrive();
  }

  /**
   * Draws again once the model is there, at the current phase, since the user may have moved the
   * slider during loading. A failure ends in a message with a retry button, so the constructor
   * need not await this.
   */
  async #arrive(): Promise<void> {
    try {
      await this.#character.ready;
      if (this.#disposed) return;
      this.#show(this.#phase);
      this.#resize();
      this.element.dataset.m3Ready = 'true';
    } catch (error) {
      if (this.#disposed) return;
      report('model', error, this.#circumstances());
      this.element.dataset.m3Error = 'model';
      this.#label('Model niet geladen');
      this.#offer(
        'Het 3D-model kon niet worden geladen.',
        'Controleer je verbinding. De uitleg blijft beschikbaar.',
        'Opnieuw proberen',
      );
    }
  }

  #find = <Part extends HTMLElement>(selector: string): Part =>
    this.element.querySelector<Part>(selector)!;
  #label(text: string): void {
    writeText(this.#find('.m3-phase strong'), text);
  }

  // --- Drawing --------------------------------------------------------------

  #render(): void {
    if (!this.#disposed && !this.#lost) this.#stage.render();
  }

  #resize = (): void => {
    const { clientWidth: width, clientHeight: height } = this.#find('.m3-stage');
    // A hidden stage measures 0 by 0; the last size stays until a later call finds a real one.
    if (this.#disposed || !width || !height) return;
    this.#stage.resize(width, height);
    this.#render();
  };

  #show(phase: number): void {
    this.#phase = phase;
    const pose = TavoMotion3DCore.pose(this.id, phase);
    this.#character.update(pose);
    this.#apparatus.update(this.#character.props(pose));
    this.element.dataset.m3Phase = String(Math.round(100 * phase));
    const slider = this.#find<HTMLInputElement>('input[type="range"]');
    // Setting the value from code fires no `input` event, so this does not loop back into
    // `setPhase` and pause playback.
    slider.value = String(100 * phase);
    this.#label(this.#phaseName(phase));
    this.#render();
  }

  /**
   * Near either end the position gets its own name: 0.05 gives `start`, 0.95 gives `end`. In
   * between the text depends on whether the figure plays.
   */
  #phaseName(phase: number): string {
    const { start, end, cycle, exercise } = this.demo;
    if (phase < 0.08) return start;
    if (phase > 0.92) return end;
    if (!this.#playing) return 'Tussenhouding';
    if (exercise.timed) return 'Houd vast';
    // Looks 0.01 second ahead to find the direction: at phase 0.5, a next value of 0.49 means the
    // way back. A cycle runs one way, so it skips the comparison.
    const rises = cycle || TavoMotion3DCore.phaseAt(this.#clock + 0.01) > phase;
    return rises ? 'Uitvoeren' : 'Terug naar start';
  }

  #isVisible(): boolean {
    return this.#inSight && !document.hidden && isLaidOut(this.element);
  }

  /**
   * May be called at any time: it does nothing unless a frame is needed and none is pending. A
   * nonzero `#request` means that one is pending, which prevents a second loop.
   */
  #start = (): void => {
    if (this.#lost || this.#disposed || !this.#playing || this.#request || !this.#isVisible())
      return;
    this.#request = requestAnimationFrame(this.#step);
  };

  /**
   * Leaves `#playing` alone, so playback can resume when the viewer is visible again.
   */
  #stop = (): void => {
    cancelAnimationFrame(this.#request);
    this.#request = 0;
    this.#drawn = undefined;
  };

  #step = (now: number): void => {
    // Cleared first, or the `#start` below would take this frame as still pending and the loop
    // would end.
    this.#request = 0;
    if (this.#disposed || this.#lost || !this.#playing || !this.#isVisible()) {
      this.#drawn = undefined;
      return;
    }
    const passed = this.#drawn === undefined ? frame : now - this.#drawn;
    // The 1 ms of slack accepts a callback that comes slightly early. On a 60 Hz screen the
    // callback at 16.7 ms is skipped and the one at 33.3 ms draws.
    if (passed >= frame - 1) {
      // A gap of 500 ms at half speed adds min(0.5, 0.1) × 0.5 = 0.05 second.
      this.#clock += Math.min(passed / 1000, most) * (this.#slow ? 0.5 : 1);
      this.#drawn = now;
      const { phaseAt, phaseOneWay } = TavoMotion3DCore;
      this.#show((this.demo.cycle ? phaseOneWay : phaseAt)(this.#clock));
    }
    this.#start();
  };

  #play(playing: boolean): void {
    this.#playing = playing;
    const button = this.#find('.m3-play');
    fill(button, playLabel(playing));
    button.setAttribute('aria-pressed', String(playing));
    if (playing) this.#start();
    else this.#stop();
  }

  /**
   * Pauses first, so the label is chosen for a still figure, and sets the clock to match the
   * phase, so playback continues from there.
   */
  setPhase(phase: number): void {
    this.#play(false);
    this.#clock = TavoMotion3DCore.secondsAt(phase, this.demo.cycle);
    this.#show(phase);
  }

  setView(view: string): void {
    // An unknown name gives the `angle` view with no button pressed.
    const known = views.find((name) => name === view);
    this.#stage.look(known ?? 'angle');
    this.#markView(known);
    this.#render();
  }

  #markView(view?: View): void {
    for (const button of this.element.querySelectorAll<HTMLElement>('[data-m3-view]'))
      button.setAttribute('aria-pressed', String(button.dataset.m3View === view));
  }

  snapshot(): string {
    // WebGL may clear its buffer once a frame has been shown, so the picture is drawn right before
    // it is read.
    this.#render();
    return this.#stage.canvas.toDataURL('image/webp', 0.82);
  }

  // --- Controls -------------------------------------------------------------

  #wire(): void {
    const { signal } = this.#end;
    const on = (selector: string, press: (button: HTMLElement) => void): void => {
      for (const button of this.element.querySelectorAll<HTMLElement>(selector))
        button.addEventListener('click', () => press(button), { signal });
    };
    on('.m3-play', () => this.#play(!this.#playing));
    on('[data-m3-seek]', ({ dataset }) => this.setPhase(Number(dataset.m3Seek)));
    on('[data-m3-view]', ({ dataset }) => this.setView(dataset.m3View!));
    on('[data-m3-reset]', () => this.setView('angle'));
    on('.m3-speed', (button) => {
      this.#slow = !this.#slow;
      button.textContent = this.#slow ? '½×' : '1×';
      const speed = this.#slow ? 'half' : 'normaal';
      button.setAttribute('aria-label', `Afspeelsnelheid: ${speed}`);
    });
    // The button's `aria-pressed` holds the state, and the markup starts it at true, so the first
    // press turns the highlight off.
    on('.m3-muscles', (button) => {
      const lit = button.getAttribute('aria-pressed') !== 'true';
      button.setAttribute('aria-pressed', String(lit));
      this.#character.highlight(lit);
      this.#render();
    });
    on('.m3-enlarge', () => (this.#shrink ? this.#shrink() : this.#enlarge()));
    on('.m3-lite', () => {
      if (!this.#lite) this.#retry();
    });
    const slider = this.#find<HTMLInputElement>('input[type="range"]');
    slider.addEventListener('input', () => this.setPhase(Number(slider.value) / 100), { signal });
    const { controls } = this.#stage;
    // While paused no loop is drawing, so a camera movement has to draw itself.
    controls.addEventListener('change', () => this.#render());
    controls.addEventListener('start', () => {
      this.element.classList.add('m3-turned');
      this.#markView();
    });
  }

  #enlarge(): void {
    const button = this.#find('.m3-enlarge');
    const label = (text: string) => button.setAttribute('aria-label', text);
    // The callback runs however the large view closes: by this button, by the dialog itself or
    // because the page behind it went away.
    this.#shrink = enlarge(this.element, this.demo.exercise.name, () => {
      this.#shrink = undefined;
      label('3D-demonstratie vergroten');
      this.#resize();
      button.focus();
      this.#start();
    });
    label('Vergrote weergave sluiten');
    this.#resize();
    this.#start();
  }

  #watch(): void {
    const { signal } = this.#end;
    const stage = this.#find('.m3-stage');
    const size = new ResizeObserver(this.#resize);
    size.observe(stage);
    const sight = new IntersectionObserver(([entry]) => {
      this.#inSight = entry!.isIntersecting;
      if (this.#inSight) this.#start();
      else this.#stop();
    });
    sight.observe(stage);
    this.#observers.push(size, sight);
    const seen = () => {
      if (document.hidden) this.#stop();
      else {
        this.#start();
        // Replaces the running timer: somebody who returns 2000 ms after the loss waits until 2800
        // ms, not 2500.
        if (this.#lost) this.#waitForPicture(patience.returned);
      }
    };
    document.addEventListener('visibilitychange', seen, { signal });
    this.element.closest('details')?.addEventListener('toggle', this.#resizeAndStart, { signal });
    const { canvas } = this.#stage;
    canvas.addEventListener('webglcontextlost', this.#lose, { signal });
    canvas.addEventListener('webglcontextrestored', this.#restore, { signal });
  }

  #resizeAndStart = (): void => {
    this.#resize();
    this.#start();
  };

  // --- When the browser takes the picture away ------------------------------

  /** Asks to be replaced by a lighter viewer. */
  #retry = (): void => {
    this.element.dispatchEvent(new CustomEvent('tavomi-m3-retry', { bubbles: true }));
  };

  #offer(sentence: string, advice: string, button: string): void {
    const stage = this.#find('.m3-stage');
    if (stage.querySelector('.m3-recovery')) return;
    const cover = document.createElement('div');
    fill(cover, recovery(sentence, advice, button));
    stage.append(...cover.children);
    stage.querySelector('.m3-recovery button')!.addEventListener('click', this.#retry);
  }

  #lose = (event: Event): void => {
    // Without this the browser does not restore the context.
    event.preventDefault();
    if (this.#disposed) return;
    // Read before `#play(false)` overwrites it; `#restore` uses it to resume.
    this.#playedBefore = this.#playing;
    this.#lost = true;
    this.#lostSince = performance.now();
    this.#play(false);
    this.element.dataset.m3Context = 'lost';
    this.#label('3D wordt hersteld…');
    const status = (event as WebGLContextEvent).statusMessage ?? '';
    report('context-lost', new Error('WebGL-context verloren'), {
      status: status.slice(0, 120),
      ...this.#circumstances(),
    });
    this.#waitForPicture(patience.lost);
  };

  #waitForPicture(time: number): void {
    clearTimeout(this.#watchdog);
    this.#watchdog = setTimeout(() => {
      if (!this.#lost || this.#disposed) return;
      // A full viewer asks for its lighter replacement at once; a light one has nothing lighter to
      // go to, so the user gets a message.
      if (!this.#lite) {
        this.#retry();
        return;
      }
      const seconds = Math.floor((performance.now() - this.#lostSince) / 1000);
      report('context-stuck', new Error('WebGL-context niet hersteld'), {
        lostFor: `${seconds}s`,
        ...this.#circumstances(),
      });
      this.#offer(
        'Het 3D-beeld is onderbroken.',
        'Probeer de lichtere weergave. De uitleg blijft beschikbaar.',
        'Opnieuw proberen in lichtere 3D',
      );
    }, time);
  }

  #restore = (): void => {
    if (this.#disposed) return;
    // Must come before the calls below, because `#render` and `#start` do nothing while the
    // picture is lost.
    this.#lost = false;
    clearTimeout(this.#watchdog);
    this.element.querySelector('.m3-recovery')?.remove();
    delete this.element.dataset.m3Context;
    this.#show(this.#phase);
    this.#resize();
    this.#play(this.#playedBefore);
  };

  #circumstances(): Record<string, string> {
    const { renderer, canvas } = this.#stage;
    const { geometries, textures } = renderer.info.memory;
    return {
      exercise: this.id,
      lite: String(this.#lite),
      body: this.element.dataset.m3Body ?? '',
      canvas: `${canvas.width}x${canvas.height}@${renderer.getPixelRatio()}`,
      hidden: String(document.hidden),
      alive: `${Math.floor((performance.now() - this.#created) / 1000)}s`,
      gpu: graphicsName(renderer.getContext()),
      memory: `${geometries}/${textures}`,
    };
  }

  dispose(): void {
    if (this.#disposed) return;
    clearTimeout(this.#watchdog);
    // Closed while the viewer still counts as live, so its callback can clear `#shrink` and draw;
    // a frame that this requests is cancelled by `#stop` below.
    this.#shrink?.();
    this.#disposed = true;
    this.#stop();
    for (const observer of this.#observers) observer.disconnect();
    // Removes the listeners bound with the signal before the stage goes, so a context loss during
    // its disposal is not reported.
    this.#end.abort();
    this.#stage.dispose();
  }
}

/**
 * Falls back to the general `RENDERER` value when the extension is absent. A lost context returns
 * null, which becomes an empty text.
 */
function graphicsName(context: WebGLRenderingContext | WebGL2RenderingContext): string {
  const details = context.getExtension('WEBGL_debug_renderer_info');
  const name = context.getParameter(details?.UNMASKED_RENDERER_WEBGL ?? context.RENDERER);
  return String(name ?? '').slice(0, 80);
}

export const TavoMotion3DViewer = {
  /** Fills a figure with the live person; fails where the browser has no 3D. */
  create: (element: HTMLElement, id: string, demo: Demo): Viewer =>
    new LiveViewer(element, id, demo),
};
