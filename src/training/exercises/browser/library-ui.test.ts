// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { TavoI18n } from '../../../language';
import { type Exercise, PelaLibrary } from '..';
import { type Availability, type ExerciseBrowserOptions, TavoExerciseCards } from '.';
import { anatomy, map } from './body-map';
import { TavoEquipmentArt } from './equipment-art';
import { find } from './search';

/**
 * The `!` only silences the compiler: an id that is not in the library comes back as undefined and
 * fails at its first use.
 */
const exercise = (id: string): Exercise => PelaLibrary.byId.get(id)!;
let account: string;
/**
 * Both `found` and the availability given to `open` read this set at each call, so a test can make
 * an exercise unavailable while the browser is already open.
 */
let unavailable: Set<string>;
let options: ExerciseBrowserOptions & {
  error: ReturnType<typeof vi.fn<(message: string) => void>>;
  add: ReturnType<typeof vi.fn<(ids: readonly string[]) => void>>;
};

const one = (selector: string) => document.querySelector<HTMLElement>(selector)!;
const press = (selector: string) => one(selector).click();
const select = (id: string) => press(`#exercise-browser [data-exercise-select="${id}"]`);
/**
 * Runs `find` directly, without the browser on screen, and keeps its order, so that tests can
 * check sorting as well as content.
 */
const found = (search: string, group = '', level = '') =>
  find({ search, group, level }, ({ id }) => ({ ok: !unavailable.has(id) })).map(
    ({ exercise }) => exercise.id,
  );

/**
 * `items` are the ids already in the session; the mocks are new at each call, so call counts start
 * at zero.
 */
function open(items: readonly string[] = []): void {
  options = {
    container: one('#frame') as HTMLDialogElement,
    picker: true,
    // A function rather than a value: a test that changes `account` after opening thereby changes
    // who the browser sees.
    identity: () => account,
    items: () => items.map((id) => ({ id })),
    availability: ({ id }): Availability =>
      unavailable.has(id) ? { ok: false, reasons: ['Pijn'] } : { ok: true, reasons: [] },
    error: vi.fn(),
    add: vi.fn(),
  };
  TavoExerciseCards.open(options);
}

beforeEach(() => {
  account = 'a';
  unavailable = new Set();
  document.body.innerHTML = '<dialog id="frame"><div id="exercise-browser"></div></dialog>';
  (one('#frame') as HTMLDialogElement).showModal();
});
afterEach(() => {
  TavoExerciseCards.close();
  TavoI18n.set('nl');
});

describe('finding exercises', () => {
  test('by muscle group in both languages, by equipment as shown, and to the letter', async () => {
    const chest = PelaLibrary.all.filter(({ group }) => group === 'chest').map(({ id }) => id);
    expect(found('')).toHaveLength(225);
    // Capitals must not matter: `find` lowercases the query to "borst" before comparing. Other
    // exercises may match too, hence `arrayContaining`.
    expect(found('BORST')).toEqual(expect.arrayContaining(chest));
    expect(found('optrekstang')).toContain('back_18');
    // The trailing space belongs to the query, because `find` does not trim it for the literal
    // comparison. Sorting here leaves the result order out of this check.
    expect(found('goblet squat ').sort()).toEqual(['thighs_02', 'thighs_08']);
    // abs_25 comes before abs_12 because equal levels are ordered by the shown name, not by id.
    expect(found('', 'abs', '3')).toEqual(['abs_25', 'abs_12']);
    await TavoI18n.set('en');
    expect(found('borst')).toEqual(expect.arrayContaining(chest));
    // The literal search misses and the everyday words are then tried as well, so this also shows
    // that they do not contain the Dutch equipment name.
    expect(found('optrekstang')).toEqual([]);
    expect(found('pull-up bar')).toContain('back_18');
  });

  test.each([
    ['kuiten', 'calves_01'],
    ['calves', 'calves_01'],
    ['push up', 'chest_11'],
    ['pushups', 'chest_11'],
    ['opdrukken', 'chest_11'],
    ['bankdrukken', 'chest_02'],
    ['quads', 'thighs_01'],
    ['eenarmige', 'chest_08'],
    ['buikspieren', 'abs_02'],
  ])('by the everyday word "%s"', (word, id) => {
    expect(found(word)).toContain(id);
    // Every typed word has to match something, so one unknown word empties the result even when
    // the other is known.
    expect(found(`${word} zzz`)).toEqual([]);
  });

  test('what is available comes first, then what is easier', () => {
    unavailable.add('thighs_01');
    const ids = found('quadriceps');
    const levels = ids.map((id) => exercise(id).level);
    expect(ids.at(-1)).toBe('thighs_01');
    // The last entry is left out because availability outranks level. `sort` works in place, so
    // the second `slice` supplies a copy; sorting the same array would compare it with itself.
    expect(levels.slice(0, -1)).toEqual(levels.slice(0, -1).sort());
  });
});

describe('choosing exercises', () => {
  const sixteen = PelaLibrary.all.slice(0, 16).map(({ id }) => id);

  test('stops at eighteen, session included, and hands them over in order', () => {
    open(sixteen);
    // Sixteen in the session leave room for two. Pressing abs_02 again must in the end leave it
    // chosen once, and abs_03 would be number nineteen, the only press that is refused.
    for (const id of ['abs_02', 'abs_01', 'abs_02', 'abs_02', 'abs_03']) select(id);
    expect(options.error).toHaveBeenCalledExactlyOnceWith('Maximaal 18 oefeningen per training.');
    press('[data-exercises-add]');
    expect(options.add).toHaveBeenCalledExactlyOnceWith(['abs_01', 'abs_02']);
  });

  test('what became unavailable in the meantime is not added', () => {
    open();
    select('abs_01');
    // The choice was valid when it was made, so availability has to be asked again at the moment
    // of adding.
    unavailable.add('abs_01');
    press('[data-exercises-add]');
    expect(options.add).not.toHaveBeenCalled();
    expect(options.error).toHaveBeenCalledOnce();
  });

  test('does nothing for another account, and the next redraw lets go', () => {
    open();
    press('[data-exercise-info="abs_01"]');
    const detail = one('#library-exercise-detail') as HTMLDialogElement;
    expect(detail.open).toBe(true);
    // The account changes without the browser being told, so it has to ask `identity` again on the
    // next press. The detail stays open until `session` triggers a redraw.
    account = 'b';
    select('abs_02');
    expect(one('[data-exercise-select="abs_02"]').getAttribute('aria-pressed')).toBe('false');
    TavoExerciseCards.session();
    expect(detail.open).toBe(false);
  });
});

test.each([
  ['thighs_18', 'quads', false],
  ['thighs_20', 'hamstrings', true],
  ['calves_22', 'calves', false],
  ['calves_01', 'calves', true],
  ['back_01', 'back', true],
])('%s lights %s', (id, area, back) => {
  // Area and side are checked together: thighs_18 and thighs_20 share a group, yet one is drawn on
  // the front and the other on the back.
  expect(anatomy(exercise(id))).toEqual({ area, back });
  // Two halves of one region, and of both regions of the back.
  expect(map(exercise(id)).toString().split('body-lit').length - 1).toBe(id === 'back_01' ? 4 : 2);
});

test('every piece of equipment has its drawing; the unknown is refused', () => {
  expect(TavoEquipmentArt.ids).toEqual(
    expect.arrayContaining([...Object.keys(PelaLibrary.equipment), 'home', 'gym']),
  );
  expect(TavoEquipmentArt.picture('home').toString()).toBe(TavoEquipmentArt.svg('home').toString());
  expect(TavoEquipmentArt.picture('db').toString()).toContain('icons/equipment/3d/db.webp');
  // "constructor" is inherited by ordinary objects, so a plain lookup by key would find something
  // there; only the table's own keys may count.
  for (const id of ['', 'constructor']) {
    expect(() => TavoEquipmentArt.svg(id)).toThrow(`Unknown equipment illustration: ${id}`);
  }
});
