/*
 * Joins cooking, workouts, the agenda and the action centre into one `feature` object of handlers
 * and hooks. Facts flow from the features through `facts` to the action centre, and a press there
 * comes back through `act` to their `attentionActions`. The larger parts sit behind `later`, and
 * `within` ties a button to such a part. The hook for every second runs `tick`, which takes up
 * requests, refreshes what is live and now and then looks for a portion that is due.
 */
import { nativeShell } from '../device/native';
import { later } from '../kit/later';
import { accountId, app, within } from '../modules/app';
import type { Feature } from '../modules/feature';
import { TavoInstall } from '../offline/install';
import { RecipeBook } from '../recipes/library/book';
import { wantsAlerts } from './alerts/preference';
import { TavoAttention } from './attention/attention';
import type { AttentionFacts } from './attention/attention-core';
import { type CookingNow, sessionFacts } from './attention/session-facts';
import { TavoCookingCore } from './cooking/cooking-core';
import { TavoActiveWorkout } from './sessions/active-workout';
import { COOKING_KEY } from './sessions/cooking-store';
import { openRequested, request, requestedPortion } from './sessions/requests';
import { live, type SessionKind, TavoSessions } from './sessions/sessions';

/** What the rooms know of a person right now; nothing while signed out. */
function facts(): AttentionFacts {
  if (!app.user()) return {};
  // The facts of the features are merged by name: when two features tell the same one, the later
  // feature wins.
  const known: AttentionFacts = Object.fromEntries(
    app
      .features()
      .flatMap(({ attention = {} }) => Object.entries(attention))
      .map(([fact, tell]) => [fact, tell()]),
  );
  // Who is training needs no reminder to train.
  if (known.sessions?.some(({ kind }) => kind !== 'cooking')) delete known.trainingToday;
  return known;
}

/** Does what was pressed in the action centre. */
async function act(item: string, action: string): Promise<void> {
  if (!app.user()) return;
  // Live sessions carry their kind in their name.
  const name = item.startsWith('session-') ? 'session' : item;
  // An item 'session-strength' with the action 'rest' becomes the name 'session' and the value
  // 'strength:rest'; any other item keeps its name and passes the action on unchanged.
  const value = name === item ? action : `${item.slice(name.length + 1)}:${action}`;
  for (const { attentionActions } of app.features()) await attentionActions?.[name]?.(value);
  TavoAttention.refresh();
}

/**
 * Answers undefined without a dish, and also as long as its recipe can't be found, for instance
 * before the recipes have arrived.
 */
function cooking(): CookingNow | undefined {
  const dish = TavoSessions.current();
  const recipe = dish && RecipeBook.find(dish.recipeId);
  // An end of 0 means the timer isn't set; one that has run out keeps its end and stays in the
  // list.
  const ends = dish?.timers.map(({ end }) => end).filter((end) => end > 0) ?? [];
  return recipe && { recipe: recipe.name, step: dish!.step, timers: ends };
}

const afterCooking = later(() => import('./cooking/after-cooking'));
const openPortion = within(afterCooking, ({ openEvent }, event) => openEvent(event));

/**
 * Milliseconds between two checks from `tick`. As `checkedAt` begins at 0, the first tick checks
 * at once, unless a redraw has just done so.
 */
const CHECK = 30_000;
let checkedAt = 0;

/** Most people have nothing on the stove: the reminder is fetched when one is due. */
function remindOfPortion(): void {
  const now = Date.now();
  // Set before any loading, so a slow fetch isn't started again every second; a check after a
  // redraw also puts off the next one from `tick`.
  checkedAt = now;
  const isDue = TavoCookingCore.pending(app.logbook().tracker, now).some(
    ({ dueAt }) => dueAt <= now,
  );
  // A due reminder needs both the part and the recipes. With nothing due, a part that is already
  // there still gets its call, but none is fetched for it. A failed load is passed over, and a
  // later check tries again while the portion is still due.
  const isReady = afterCooking.part && RecipeBook.recipes().length > 0;
  if (!isDue || isReady) afterCooking.part?.showReminder();
  else
    Promise.all([afterCooking.load(), RecipeBook.load()]).then(
      ([{ showReminder }]) => showReminder(),
      () => {},
    );
}

const agenda = later(async () => {
  const [{ agendaScreen, agendaPresses }, { planningPresses }] = await Promise.all([
    import('./calendar/agenda'),
    import('./calendar/planning'),
  ]);
  // On an equal name the handler of the planning replaces that of the agenda.
  return { agendaScreen, presses: { ...agendaPresses, ...planningPresses } };
});

/** The buttons of the agenda, which other screens show too. */
const agendaButtons = [
  ...(['date', 'goto', 'shift', 'today', 'overview', 'menu', 'recipe', 'start', 'skip'] as const),
  ...(['reminders', 'timing', 'pick-meal', 'slot', 'meal', 'edit', 'delete', 'browse'] as const),
  ...(['week', 'plan-task', 'move', 'plan-day', 'unmove'] as const),
].map((name) => `data-agenda-${name}`);

/**
 * The names are listed up front because the handlers themselves arrive with the part; a name
 * without a handler there does nothing.
 */
const agendaPresses = Object.fromEntries(
  agendaButtons.map((name) => [
    name,
    within(agenda, ({ presses }, value, button) => presses[name]?.(value, button)),
  ]),
);

/** Another tab may have changed what is on the stove. */
function followCooking(): void {
  TavoSessions.followCooking();
  TavoSessions.refresh();
}

/** Brings everything that is live in line, and the action centre with it. */
function tick(): void {
  openRequested();
  const portion = requestedPortion();
  if (portion) void openPortion(portion, document.body);
  TavoActiveWorkout.refresh();
  TavoAttention.refresh();
  if (Date.now() - checkedAt >= CHECK) remindOfPortion();
}

/** What today asks: the action centre, the agenda and everything that is live. */
export const feature = {
  attention: {
    sessions: () => sessionFacts({ ...TavoSessions, cooking }, Date.now()),
  },
  attentionActions: {
    session(pressed) {
      // Takes apart what `act` put together: 'strength:rest' adds rest, while any other action
      // resumes the session of that kind.
      const [kind, action] = pressed.split(':');
      if (action === 'rest') TavoSessions.addRest();
      else TavoSessions.resume(kind as SessionKind);
    },
  },
  screens: { agenda: later(async () => (await agenda.load()).agendaScreen) },
  presses: {
    ...agendaPresses,
    'data-session-return': (kind) => TavoSessions.resume(kind as SessionKind),
    'data-cook-start': within(live, ({ start }, recipe) => start(recipe)),
    'data-timer-note-dismiss': within(live, ({ dismissTimerNote }) => dismissTimerNote()),
    'data-cooking-log': openPortion,
    'data-cooking-dismiss': within(afterCooking, ({ dismissReminder }, event) =>
      dismissReminder(event),
    ),
    'data-live-chip': () => TavoAttention.open(),
    'data-active-add-rest': () => TavoSessions.addRest(),
    'data-browse-workout'() {
      app.navigate('home');
      TavoActiveWorkout.refresh();
    },
    'data-workout-notifications': () => TavoActiveWorkout.allowNotifications(),
    'data-workout-timing': () => TavoActiveWorkout.allowTiming(),
  },
  changes: {
    'data-cooking-enabled': within(afterCooking, ({ setReminders }, _, field) =>
      setReminders((field as HTMLInputElement).checked),
    ),
  },
  events: {
    'pelaro-auth-changed': TavoSessions.refresh,
    'tavomi-language': () => TavoActiveWorkout.changed(),
    'tavomi-resume-session': (event) => request((event as CustomEvent).detail),
    'tavomi-resume-workout': (event) =>
      request({ kind: 'strength', id: (event as CustomEvent).detail }),
    'tavomi-cooking-open'(event) {
      const portion = requestedPortion((event as CustomEvent).detail);
      if (portion) void openPortion(portion, document.body);
    },
    visibilitychange() {
      // Only the return to view matters here; going out of sight sends and refreshes nothing.
      if (document.hidden) return;
      TavoActiveWorkout.sendAgain();
      TavoSessions.refresh();
    },
    // Kept by the browser for the way back, the page heard nothing of other tabs meanwhile.
    pageshow: followCooking,
    storage(event) {
      const { key } = event as StorageEvent;
      // The browser sends this event to the other tabs, not to the one that wrote. A key of null
      // means the whole storage was cleared, so the dish may be gone as well.
      if (key === COOKING_KEY || key === null) followCooking();
    },
  },
  parameters: ['resume'],
  entered: openRequested,
  beforeRedraw: TavoActiveWorkout.drawn,
  afterRedraw: remindOfPortion,
  // A part that was never loaded isn't fetched just to be silenced.
  silence: async () => live.part?.forgetDevice(),
  needsPush: () => !nativeShell() && wantsAlerts(),
  everySecond: tick,
  wipe: TavoSessions.forget,
  settings: later(async () => (await import('./settings')).agendaSettings),
  start: {
    TavoActiveWorkout() {
      // Browsers leave out `serviceWorker` on a page without a secure context, hence the question
      // mark. A message from the worker ends in the same `request` as the event
      // 'tavomi-resume-session'.
      navigator.serviceWorker?.addEventListener('message', ({ data }) => {
        if (data?.type === 'tavomi-resume-session') request(data.detail);
      });
    },
    TavoAttention() {
      TavoInstall.configure({ closed: TavoAttention.refresh });
      // `accountId` and `facts` are handed over as functions, so each call answers for whoever is
      // signed in at that moment.
      TavoAttention.configure({
        identity: accountId,
        facts,
        act: (...given) => void act(...given),
      });
    },
  },
} as const satisfies Feature;
