import { say } from '../language';
import { ask } from './controls/confirm';

/** Longer than this nobody waits to hear why a part did not come. */
const PATIENCE = 4000;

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

/** The script that a page begins with, whose name changes with every version. */
const scriptIn = (page: string): string | undefined =>
  /<script type="module"[^>]* src="(\/assets\/[^"]+)"/.exec(page)?.[1];

/**
 * Whether the server has gone on to another version and no longer has the parts of this one, which no
 * connection brings back. Only a page without the offline worker can come to that.
 */
async function isOutdated(): Promise<boolean> {
  const own = scriptIn(document.documentElement.outerHTML);
  try {
    const answer = await fetch(location.pathname, {
      cache: 'no-store',
      signal: AbortSignal.timeout(PATIENCE),
    });
    const latest = scriptIn(await answer.text());
    return latest !== undefined && latest !== own;
  } catch {
    return false;
  }
}

/** Offers the one thing that helps on an outdated page; answers whether this is one. */
async function offerReload(): Promise<boolean> {
  if (!(await isOutdated())) return false;
  const isReady = await ask({
    title: say('Tavomi is bijgewerkt', 'Tavomi has been updated'),
    text: say(
      'Herlaad de pagina om verder te gaan. Ben je iets aan het invullen? Annuleer dan en bewaar dat eerst.',
      'Reload the page to go on. Are you filling something in? Then cancel and save that first.',
    ),
    proceed: say('Herladen', 'Reload'),
  });
  if (isReady) location.reload();
  return true;
}

/** Whether to try again, now that a part did not come. */
export const askAgain = async (): Promise<boolean> =>
  (await ask({
    title: say('Dit onderdeel laadt niet', "This part can't load"),
    text: say(
      'Controleer je verbinding en probeer het opnieuw. Wat je hebt ingevuld blijft staan.',
      'Check your connection and try again. Your entries are safe.',
    ),
    proceed: say('Opnieuw proberen', 'Try again'),
  })) && !(await offerReload());

async function tellWhy(cause: unknown): Promise<never> {
  const text = (await isOutdated())
    ? say(
        'Tavomi is bijgewerkt. Bewaar wat je aan het invullen bent en herlaad de pagina.',
        'Tavomi has been updated. Save what you are filling in, then reload the page.',
      )
    : say(
        'Een onderdeel van Tavomi laadt niet. Controleer je verbinding en probeer het opnieuw.',
        "A part of Tavomi can't load. Check your connection and try again.",
      );
  throw Object.assign(new Error(text, { cause }), { network: true });
}

/** Names a part by its `import()`; what only that part uses is fetched with it. */
export function later<Part>(fetch: () => Promise<Part>): Later<Part> {
  let part: Part | undefined;
  let coming: Promise<Part> | undefined;

  async function arrive(): Promise<Part> {
    coming ??= fetch();
    try {
      part = await coming;
      return part;
    } catch (error) {
      coming = undefined;
      throw error;
    }
  }

  return {
    get part() {
      return part;
    },
    load: () => arrive().catch(tellWhy),
    async use(action) {
      while (!part) {
        const arrived = await arrive().then(
          () => true,
          () => false,
        );
        if (!arrived && ((await offerReload()) || !(await askAgain()))) return undefined;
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
