import type { Logbook } from '../logbook/types';
import type { FeatureModules } from './registry';

export interface ModulesHooks {
  /** The signed-in account. */
  identity(): string | undefined;
  read(): Logbook;
  /** Keeps a choice and redraws; a training that runs is paused first when its module goes off. */
  save(preferences: FeatureModules): void;
  navigate(view: string): void;
  /** Asks what else is still open after the choice. */
  after(): void;
  /** A clock of a workout or another sport runs. */
  trainingActive(): boolean;
  /** Whether the application has a screen of this name. */
  shows(view: string): boolean;
}

let given: ModulesHooks;

export const setHooks = (hooks: ModulesHooks): void => {
  given = hooks;
};

/** What the shell does for the modules; there once it has configured them. */
export const hooks = (): ModulesHooks => given;
