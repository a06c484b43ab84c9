/** Opens the diary for a portion of a recipe, tied to the dish that was cooked. */
type Log = (recipeId: string, cookId?: string) => unknown;

let log: Log | undefined;

/** The diary tells how a portion is noted. */
export const connectDiary = (next: Log): void => {
  log = next;
};

export const logPortion: Log = (...given) => log?.(...given);
