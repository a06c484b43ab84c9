import type { Exercise } from '../../training/exercises';

/** Whether a bar or a handle is held with the palms up. */
export const palmsUp = ({ name, family }: Exercise): boolean =>
  /chin|onderhandse|supinat|spider|preacher|concentration/i.test(name) ||
  (family === 'biceps' && !/hammer|neutra|reverse/i.test(name));
