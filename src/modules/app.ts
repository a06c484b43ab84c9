import type { User } from '../cloud/client/types';
import type { Later } from '../kit/later';
import { html, type Markup } from '../kit/markup';
import type { Logbook, PlanLetter } from '../logbook/types';
import type { Action, Feature, Place } from './feature';
import type { PromptName } from './places';
import type { View } from './registry';

/** Why a change may have to wait. */
export type Obstacle = 'syncing' | 'conflict' | 'unreadable' | 'no consent';

export interface Terms {
  /** The change is refused while one of these holds… */
  unless?: readonly Obstacle[];
  /** …with this sentence. */
  because?: string;
  /**
   * It is never refused for its size: training has to heed it, it stood in the logbook a moment ago, or it
   * goes again by itself. What comes in numbers is taken in a full logbook too, but only while a backup of
   * that opens.
   */
  always?: boolean | 'while a backup opens';
  /** The screen is left as it is, because whoever asks draws it. */
  quiet?: boolean;
  /**
   * For taps that must answer within a frame: the logbook holds the change at once, and writing it
   * waits until the screen is drawn and the taps pause, or the page is hidden. Whoever asks draws. For
   * small changes only: they are never refused for their size. When another tab saves meanwhile the
   * change is made again in what that one left, so it has to look up its own place.
   */
  afterPaint?: boolean;
}

export interface Going {
  /** An element to bring into sight there; for the settings it also chooses the section. */
  focus?: string | undefined;
  /** What the history entry and the address tell beside the screen. */
  place?: Place | undefined;
  /** Takes the place of the present history entry. */
  replace?: boolean;
}

/** What the shell does for the rooms: their only way to the logbook, the page and each other. */
export interface App {
  /** The logbook as it is now. A change replaces it: ask again after every wait, never edit it. */
  logbook(): Logbook;
  /** The signed-in account. */
  user(): User | undefined;
  /** Who is signed in is still being found out. */
  opening(): boolean;
  /** Where on this device the logbook is kept; what belongs to it is named after it. */
  key(): string;
  /** A conflict or an unreadable copy waits for an answer: nothing should be offered to change. */
  locked(): boolean;
  /** The logbook is being sent or fetched. */
  syncing(): boolean;
  /**
   * What another device entered may be on its way: whatever is noted unasked has to wait, or the two
   * would be at odds though nobody did anything here.
   */
  catchingUp(): boolean;

  /**
   * The one way to change the logbook. `change` works on a copy (records of the past in it are shared
   * and frozen: replace them); what it leaves is checked and measured before it takes the place of the
   * logbook, is kept on this device and sent. It may run again, in what another window entered at the
   * same moment: all that it leaves alone has to come from that copy. Answers false while nobody is signed
   * in, and throws the sentence to show when the change can't be taken.
   */
  commit(change: (next: Logbook) => void, terms?: Terms): boolean;

  /** Draws the present screen anew. */
  redraw(): void;
  view(): View;
  /** The plan letter whose workout the training screen shows. */
  plan(): PlanLetter;
  choosePlan(letter: PlanLetter): void;
  /** Whether the application has a screen of this name. */
  shows(view: unknown): view is View;
  /** Goes to a screen, as far as the modules that are on allow it. */
  navigate(view: string, going?: Going): void;
  /** Brings an element into sight, and makes it glow for a moment; false when it is not there. */
  reveal(target: string | Element, glow?: boolean): boolean;
  /** Reads a part of the address, which leaves the address with it. */
  takeParameter(name: string): string | undefined;

  /** Shows a message for a moment. */
  notify(message: string, milliseconds?: number): void;
  /** Asks what is still open, if this is a quiet moment. */
  remind(): void;
  /** Whether the signed-in account has seen an introduction, here or on another device. */
  hasSeen(introduction: 'welcome' | 'tour'): boolean;
  markSeen(introduction: 'welcome' | 'tour'): void;

  /** Whether some room has these questions. */
  asks(prompt: PromptName): boolean;
  /** What every room adds, for the few that show things of all of them. */
  features(): readonly Feature[];
  /** A clock of a workout or another sport runs. */
  training(): boolean;
  pauseTraining(): void;
}

/** Filled by the shell before any room starts. */
export const app = {} as App;

/** The signed-in account: note it before a wait and compare it afterwards. */
export const accountId = (): string | undefined => app.user()?.id;

/** What a press does that brings a part of the application first; not for another account any more. */
export const within =
  <Part>(
    part: Later<Part>,
    action: (part: Part, ...given: Parameters<Action>) => unknown,
  ): Action =>
  (...given) => {
    const asked = accountId();
    return part.use((arrived) => asked === accountId() && action(arrived, ...given));
  };

/**
 * Asks something whose part is fetched first: until it is there its turn counts as taken, and what did
 * not arrive keeps nobody from being asked something else at another time.
 */
export function askWith<Part>(part: Later<Part>, ask: (part: Part) => unknown): true {
  const account = accountId();
  if (part.part) ask(part.part);
  else
    part.load().then(
      () => accountId() === account && app.remind(),
      () => {},
    );
  return true;
}

/** Why a part did not come. */
const failed = new WeakMap<Later<unknown>, string>();

/**
 * A card whose part is fetched when it is first drawn. `meanwhile` stands in its place until the part
 * is there and the screen is drawn again.
 */
export const cardOf =
  <Part>(
    part: Later<Part>,
    draw: (part: Part) => Markup | false | undefined,
    meanwhile: () => Markup | false = () =>
      html`<section class="card is-coming" aria-hidden="true"></section>`,
  ) =>
  (): Markup | false | undefined => {
    if (part.part) return draw(part.part);
    const failure = failed.get(part);
    if (failure)
      return html`<section class="card" translate="no"><p class="muted">${failure}</p></section>`;
    part.load().then(
      () => app.redraw(),
      ({ message }: Error) => {
        failed.set(part, message);
        app.redraw();
        // A later redraw tries again, when the connection may be back.
        setTimeout(() => failed.delete(part), 5000);
      },
    );
    return meanwhile();
  };
