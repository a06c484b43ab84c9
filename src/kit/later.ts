import { say } from '../language';
import { ask } from './controls/confirm';

/** A part of the application that is fetched when it is first needed. */
export interface Later<Part> {
  /** The part, once it has arrived. */
  readonly part: Part | undefined;
  /** Fetches it, or fails with a sentence for the user. */
  load(): Promise<Part>;
  /**
   * Does something with the part, at once when it is there. When it can't be fetched the user may
   * try again; who gives up gets no answer.
   */
  use<Result>(action: (part: Part) => Result | Promise<Result>): Promise<Result | undefined>;
}

/** Whether to try again, now that a part did not come. */
export const askAgain = (): Promise<boolean> =>
  ask({
    title: say('Dit onderdeel laadt niet', "This part can't load"),
    text: say(
      'Controleer je verbinding en probeer het opnieuw. Wat je hebt ingevuld blijft staan.',
      'Check your connection and try again. Your entries are safe.',
    ),
    proceed: say('Opnieuw proberen', 'Try again'),
  });

/** Names a part by its `import()`; what only that part uses is fetched with it. */
export function later<Part>(fetch: () => Promise<Part>): Later<Part> {
  let part: Part | undefined;
  let coming: Promise<Part> | undefined;

  async function load(): Promise<Part> {
    coming ??= fetch();
    try {
      part = await coming;
      return part;
    } catch (error) {
      coming = undefined;
      const text = say(
        'Een onderdeel van Tavomi laadt niet. Controleer je verbinding en probeer het opnieuw.',
        "A part of Tavomi can't load. Check your connection and try again.",
      );
      throw Object.assign(new Error(text, { cause: error }), { network: true });
    }
  }

  return {
    get part() {
      return part;
    },
    load,
    async use(action) {
      while (!part) {
        const arrived = await load().then(
          () => true,
          () => false,
        );
        if (!arrived && !(await askAgain())) return undefined;
      }
      return action(part);
    },
  };
}

/** For a part that is in the first load, where others may come later. */
export const present = <Part>(part: Part): Later<Part> => ({
  part,
  load: async () => part,
  use: async (action) => action(part),
});
