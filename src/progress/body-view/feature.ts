/*
 * Connects the body screen to the app by sending its screen, settings, presses, changes, forms and
 * hooks to modules imported through `later`. Handlers that work on the drawn timeline go to the
 * view; those about whether a model is shown, and which one, go to the choices.
 */
import { later } from '../../kit/later';
import { within } from '../../modules/app';
import type { Feature } from '../../modules/feature';

const view = later(() => import('./view'));
const choices = later(() => import('./choices'));

/** A body over time: what was measured, and if somebody likes a figure that follows it. */
export const feature = {
  screens: { body: later(async () => (await view.load()).body) },
  settings: later(async () => (await import('./settings')).bodySettings),
  presses: {
    'data-body-hide': within(choices, ({ hide3D }) => hide3D()),
    'data-body-show': within(choices, ({ show3D }) => show3D()),
    'data-body-decline': within(choices, ({ hideOffer }) => hideOffer()),
    'data-body-act': within(view, ({ act }, action) => act(action)),
    'data-body-point': within(view, ({ choosePoint }, id) => choosePoint(id)),
  },
  changes: {
    'data-body-switch': within(choices, ({ switchOff }, ...given) => switchOff(...given)),
    'data-body-model': within(choices, ({ chooseModel }, ...given) => chooseModel(...given)),
    'data-body-exercise': within(view, ({ chooseExercise }, _, field) => chooseExercise(field)),
    'data-body-compare': within(view, ({ chooseComparison }, _, field) => chooseComparison(field)),
  },
  forms: {
    'body-offer-form': (form) => choices.use(({ accept3D }) => accept3D(form)),
    'body-settings-form': (form) => choices.use(({ accept3D }) => accept3D(form)),
  },
  // Reads the part without asking for it to be loaded: as long as there is no view, no figure or
  // playback exists that these hooks would have to end.
  beforeRedraw: () => view.part?.session(),
  forget: () => view.part?.forget(),
} as const satisfies Feature;
