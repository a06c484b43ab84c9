/*
 * Ties the home screen to the application: one object names its screen, cards, presses, prompts,
 * settings and the matters that ask for attention. The tour, the widget dialog and the settings
 * sit behind dynamic imports, so their code does not come along with this object, while the cards
 * do.
 */
import { browseRecipes } from '../agenda/open-recipe';
import { later, present } from '../kit/later';
import { app, askWith, within } from '../modules/app';
import type { Feature } from '../modules/feature';
import { followPhotoTop, heroCard, TavoHomeHero, updatePhotoTop } from './hero';
import { home, profileCard, profileIncomplete } from './home';
import { plannedCard, quickActions } from './today';
import { maybeWelcome } from './welcome';
import { TavoWidgetOffer } from './widget-offer';

const tour = later(() => import('./tour'));
const widget = later(() => import('./widget-dialog'));

/**
 * The order matters: without a user, or once the tour was seen, this answers false before
 * `askWith` is reached.
 */
const maybeTour = (): boolean =>
  app.user() !== undefined && !app.hasSeen('tour') && askWith(tour, ({ showTour }) => showTour());

export const feature = {
  screens: { home: present(home) },
  home: {
    profile: profileCard,
    hero: heroCard,
    actions: quickActions,
    planned: plannedCard,
    quote: TavoHomeHero.quoteCard,
  },
  presses: {
    'data-show-intro': within(tour, ({ showTour }) => showTour()),
    'data-home-snacks': () => browseRecipes('snacks'),
  },
  events: { scroll: followPhotoTop },
  afterRedraw: updatePhotoTop,
  prompts: { welcome: maybeWelcome, tour: maybeTour },
  settings: later(async () => (await import('./settings')).homeSettings),
  attention: { profile: profileIncomplete, widget: TavoWidgetOffer.pending },
  attentionActions: {
    // Whatever the action is, unless it is `dismiss` it leads to the offer.
    widget: (action) =>
      widget.use(({ offerWidget, declineWidget }) =>
        action === 'dismiss' ? declineWidget() : offerWidget(),
      ),
  },
} as const satisfies Feature;
