import { later } from '../kit/later';

/**
 * What the shell fetches when it is first needed. Home and signing in stay out of here; a new screen
 * or dialog belongs in one of these, or in a part of its own when it is large.
 */
export const parts = {
  invitation: later(() => import('../cloud/auth-links')),
  recovery: later(() => import('./recovery')),
  settings: later(() => import('../settings')),
  trainings: later(() => import('../training/week/trainings')),
};
