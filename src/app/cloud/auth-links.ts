import type { User } from './client/types';

/** The dialog behind an invitation or a link for a new password. */
export const TavoInvite: {
  /** Resolves to the user who stays signed in, or to nothing when they went back to signing in. */
  start(): Promise<User | undefined>;
} = {
  start() {
    throw new Error('Being built.');
  },
};
