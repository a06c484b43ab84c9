import { outdate } from '../kit/redraw';
import { hooks } from './hooks';
import { type ModuleId, TavoModules } from './registry';

const attributes = (names: string): string[] => names.split(' ').map((name) => `[data-${name}]`);
const ids = (names: string): string[] => names.split(' ').map((name) => `#${name}`);

/** Which buttons, forms and fields do nothing without their module. */
const owned: Record<ModuleId | 'water', readonly string[]> = {
  recipes: [
    ...attributes('agenda-pick-meal agenda-recipe snack recipe-kind'),
    ...ids('agenda-meal-form'),
  ],
  training: [
    '#view-training [data-field]',
    ...attributes('todo skip restore pause-week add-extra'),
    ...attributes('agenda-week agenda-reminders agenda-timing agenda-start agenda-skip'),
    ...attributes('go-plan coach-intake coach-library coach-edit open-log'),
    ...ids('agenda-week-form run-session-form run-form coach-wizard coach-editor coach-sport'),
  ],
  diary: [
    ...attributes('diary-add diary-meal diary-product diary-edit diary-remove diary-quick'),
    ...attributes('diary-custom diary-scan diary-history nutrition-search log-recipe'),
    ...attributes('calorie-estimate'),
    ...ids('diary-goals-form diary-dashboard-goals-form diary-settings-goals-form'),
    ...ids('diary-entry-form diary-custom-form diary-quick-form'),
  ],
  water: [
    ...attributes('water-quick water-remove dashboard-water dashboard-water-quick'),
    ...ids('diary-water-form diary-dashboard-water-form module-water-goal'),
  ],
  progress: [
    ...attributes('body-model add-weight edit-weight delete-weight'),
    ...ids('body-enable-form dashboard-measure weight-form'),
  ],
  agenda: attributes('agenda-meal agenda-week'),
};

const isOff = (module: string): boolean => !TavoModules.enabled(hooks().read(), module);

/** Everything that belongs to a module that is off. */
function offSelector(): string {
  const off = Object.entries(owned).filter(([module]) => isOff(module));
  return off.flatMap(([, selectors]) => selectors).join();
}

/** Removes from a drawn screen what modules that are off own. */
export function prune(section: Element): void {
  const remove = (selector: string, gone: (element: Element) => boolean = () => true): void => {
    for (const element of selector ? section.querySelectorAll(selector) : []) {
      if (!gone(element)) continue;
      // The screen's next drawing must not take this part for complete.
      outdate(element);
      element.remove();
    }
  };
  if (isOff('training')) remove('.agenda-preferences, [data-reminder-status]');
  remove('[data-view]', (element) => {
    const view = element.getAttribute('data-view') ?? '';
    return !TavoModules.allowed(hooks().read(), view);
  });
  remove(offSelector());
  remove('.settings-group', (group) => !group.querySelector('article, form, section.card'));
  if (isOff('water')) remove('.diary-water, .nutrition-water');
}

/** A screen drawn before its module went off may still be there: it leads home and does nothing. */
function guard(event: Event): void {
  const { target } = event;
  if (!(target instanceof Element) || !hooks().identity()) return;
  const off = offSelector();
  const blocked =
    (off && target.closest(off)) || (isOff('recipes') && target.closest('[data-agenda-meal]'));
  if (!blocked) return;
  event.preventDefault();
  event.stopImmediatePropagation();
  hooks().navigate(TavoModules.home(hooks().read()));
}

/** On the window and on the way down: before every other listener, whenever that was added. */
export function startGuard(): void {
  for (const type of ['click', 'submit', 'input', 'change'])
    window.addEventListener(type, guard, true);
}
