import type { AttentionFacts } from '../agenda/attention/attention-core';
import type { Later } from '../kit/later';
import type { Markup } from '../kit/markup';
import type { Logbook } from '../logbook/types';
import type {
  HomePlace,
  PromptName,
  ReminderName,
  ScreenBanner,
  ServiceName,
  SettingsPlace,
} from './places';
import type { View } from './registry';

/** One screen of the application; title and intro are Dutch. */
export interface Screen {
  title: string;
  intro?: string | (() => string);
  /** The screen it belongs to, with the words of the way back; stands above the title. */
  back?: readonly [view: View, dutch: string, english: string];
  /** Draws into the screen's own section, again and again: see `redraw` in the kit. */
  draw(section: HTMLElement): void;
  /** Just before it is drawn because somebody goes there; `focus` names the element they ask for. */
  enter?(focus: string | undefined): void;
  /** Brings a part of the screen into sight in a way of its own. */
  reveal?(target: string): void;
  /** Where its scroll position is remembered, when one screen shows several things. */
  scrollKey?(): string;
}

/** Draws nothing when there is nothing to say. */
export type Card = () => Markup | false | undefined;

/** `value` is that of the attribute by which the element was found. */
export type Action = (value: string, element: HTMLElement) => unknown;

/** One kind of notification. What is on is never stored with it: each kind knows it itself. */
export interface Reminder {
  title: readonly [dutch: string, english: string];
  text(): readonly [dutch: string, english: string];
  shown(): boolean;
  on(): boolean;
  /** Fails with the sentence to show. */
  set(on: boolean): unknown;
  /** The wish is on, though something else may keep it from working. */
  wanted?(): boolean;
  disabled?(): boolean;
  /** Says more than on or off. */
  status?(): readonly [dutch: string, english: string] | undefined;
}

/** What a room adds to the settings. */
export interface SettingsPart {
  cards?: Partial<Record<SettingsPlace, Card>>;
  reminders?: Partial<Record<ReminderName, Reminder>>;
  /** Other words for a setting, in both languages, by where it stands on the settings screen. */
  synonyms?: Readonly<Record<string, string>>;
}

/** What a history entry and its address tell beside the screen, such as an open recipe. */
export type Place = Readonly<Record<string, string>>;

type Pair = readonly [dutch: string, english: string];

/** A page of a room among the questions of the coach. It keeps what is answered by itself, at once. */
export interface CoachPage {
  title: Pair;
  lead?: Pair;
  /** Draws into an empty part of the coach's form. */
  draw(host: HTMLElement): void;
  /** Whether the conversation may go on; what is wrong is told in the page. */
  ready?(host: HTMLElement): boolean;
  /** The conversation went on from it. */
  done?(): void;
}

/**
 * Everything one room adds to the application; `src/rooms.ts` lists the rooms. A room reaches the
 * logbook and the page through `app`, never through the shell. What is large comes `later`.
 */
export interface Feature {
  screens?: Partial<Record<View, Later<Screen>>>;
  /**
   * Cards on Home. When Home opens on a phone, those below the first screenful are drawn a frame later
   * (see `firstScreenful` in `home/home.ts`): a card costs nothing there until then.
   */
  home?: Partial<Record<HomePlace, Card>>;
  /** Fetched together with the settings screen. */
  settings?: Later<SettingsPart>;
  /** Above a screen; which screens show it is up to the banner. */
  banners?: Partial<Record<ScreenBanner, (view: View) => Markup | false | undefined>>;

  /**
   * What a press on a button does, by an attribute of the button ("data-skip") or its id ("#logout").
   * A failure is shown in the sentence that it carries.
   */
  presses?: Readonly<Record<string, Action>>;
  /** The same for a field that changed. */
  changes?: Readonly<Record<string, Action>>;
  /** What submitting a form does, by its id. */
  forms?: Readonly<Record<string, (form: HTMLFormElement) => unknown>>;

  /** Asked together with the personal plan: for whom is cooked, and what is not eaten. */
  coachPages?: Partial<Record<'family' | 'food', Later<CoachPage>>>;

  /** Asks or tells something at a quiet moment; answers whether it opened anything. */
  prompts?: Partial<Record<PromptName, () => boolean>>;
  /** Questions that were left halfway and wait on Home: until then nothing else is asked. */
  halfway?(): boolean;
  /** What the action centre tells, by the fact… */
  attention?: { [Fact in keyof AttentionFacts]?: () => AttentionFacts[Fact] };
  /** …and what its buttons do, by the item. */
  attentionActions?: Readonly<Record<string, (action: string) => unknown>>;

  /** Hands the room's services what they need; the order of all of them is fixed. */
  start?: Partial<Record<ServiceName, () => void>>;
  /** Brings in line what it works out from the logbook, just before a change is checked and saved. */
  derive?(next: Logbook, previous: Logbook): void;
  /** Before everything else in a redraw: the account or the logbook may be another one. */
  beforeRedraw?(): void;
  afterRedraw?(view: View): void;
  /** Before another screen takes the place of this one, or the same one opens anew. */
  leave?(from: View, to: View): void;
  /** The browser went back or forward, or a screen was opened with more than its name. */
  travel?(place: Place): void;
  /** Parts of the address that stay in it until this room reads them with `takeParameter`. */
  parameters?: readonly string[];

  /** Something is being trained, with its clock running. */
  training?(): boolean;
  /** Pauses whatever is being trained, so that no clock runs on unseen. */
  pauseTraining?(): void;
  /** Events of the page or the phone app, by their name on the window. */
  events?: Readonly<Record<string, (event: Event) => void>>;
  /** An account was entered; answers whether something opened that was asked for beforehand. */
  entered?(): boolean;
  /** Messages have to keep reaching this device, whatever else is switched off. */
  needsPush?(): boolean;
  /** Ends what reaches this device for the account from outside, because the account leaves it. */
  silence?(): Promise<unknown>;
  /** The account is left, or its consent is withdrawn: nothing of it may stay in memory. */
  forget?(): void;
  /** Somebody put another logbook in the place of this one: a backup, the cloud's or an empty one. */
  replaced?(): void;
  /** What this device keeps of an account has to go. */
  wipe?(account: string): void;

  /** Four times a second while the page is seen and somebody is signed in: clocks. */
  everyMoment?(): void;
  /** Every second, seen or not: timers that end. */
  everySecond?(): void;
}
