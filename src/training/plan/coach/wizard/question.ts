import type { Markup } from '../../../../kit/markup';
import type { Pair } from '../answers';
import type { Stage, Talk } from './talk-core';

/** One thing that the coach asks or tells. What is typed goes into the conversation at once. */
export interface Question {
  title: Pair;
  /** Above the bar that shows how far the conversation is. */
  label: Pair;
  /** Why it is asked, or what the answer changes. */
  lead?: Pair | ((talk: Talk) => Pair | undefined);
  /** Few answers leave room for the coach. */
  tall?: true;
  draw(talk: Talk): Markup;
  /** Draws what is folded, once the question can be seen. */
  rest?(form: HTMLFormElement, talk: Talk): void;
  /** Takes over whatever the form holds, finished or not. */
  read?(fields: FormData, talk: Talk, form: HTMLFormElement): void;
  /** Once it is drawn and after everything that is typed or chosen in it. */
  follow?(form: HTMLFormElement, talk: Talk, changed?: Element): void;
  /** What a press inside it does, as far as that isn't an answer. */
  press?(button: HTMLElement, form: HTMLFormElement, talk: Talk): void;
  /** Throws what has to be answered before the conversation can go on. */
  check?(talk: Talk, form: HTMLFormElement): void;
  /** The conversation goes on. */
  done?(): void;
}

export type Questions = Partial<Record<Stage, Question>>;
