import { app } from '../modules/app';

interface Eaters {
  adults: number;
  children: number;
  childPortion: number;
}

interface Library {
  /** Has a recipe open next, for those who eat along. */
  open(id: string, eaters: Eaters): unknown;
  /** Has the list of one kind open next: "meals", "breakfast", "lunch". */
  list(kind: string): unknown;
}

let library: Library | undefined;

/** The recipe library tells how it is entered. */
export const connectLibrary = (next: Library): void => {
  library = next;
};

export function openRecipe(id: string, { adults, children, childPortion }: Eaters): void {
  library?.open(id, { adults, children, childPortion });
  app.navigate('snacks');
}

/** The list of the recipes for one moment, or of the snacks. */
export function browseRecipes(moment: string): void {
  library?.list(moment === 'dinner' ? 'meals' : moment);
  app.navigate('snacks');
}
