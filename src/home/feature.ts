import { present } from '../kit/later';
import type { Feature } from '../modules/feature';
import { greetingCard } from './greeting';
import { comingCard, home, profileCard, profileIncomplete } from './home';
import { maybeWelcome } from './welcome';

export const feature = {
  screens: { home: present(home) },
  home: { profile: profileCard, hero: greetingCard, actions: comingCard },
  prompts: { welcome: maybeWelcome },
  attention: { profile: profileIncomplete },
} as const satisfies Feature;
