/**
 * Turns plain facts about a person into the items that ask for attention, without touching the
 * page or keeping state. `items` first makes a card for each live session, then goes through a
 * fixed table of reminders and keeps those whose fact holds. The resulting list feeds the other
 * two functions: `dot` tells whether it holds more than live sessions, and `grouped` splits it
 * into sections. Both texts of a reminder stand in the table, and the language is chosen while the
 * items are made, so another language needs a new call.
 */
export interface SessionFact {
  kind: 'strength' | 'sport' | 'cooking';
  name: string;
  /** What its clock shows; may be empty. */
  value: string;
  /** One more minute of rest can be added. */
  rest: boolean;
}

/** What the application knows of a person right now; what is missing is not the case. */
export interface AttentionFacts {
  sessions?: readonly SessionFact[];
  /** The personal plan was never finished. */
  profile?: boolean;
  /** The calorie goal was asked for and never answered. */
  goal?: boolean;
  /** A training that is planned today and not done. */
  trainingToday?: { name: string; detail: string } | undefined;
  measureDue?: boolean;
  widget?: boolean;
  push?: boolean;
}

/**
 * A new group must also be added to `GROUPS`, or `grouped` silently leaves its items out.
 */
export type AttentionGroup = 'now' | 'today' | 'suggest';
export type AttentionIcon =
  'cook' | 'strength' | 'sport' | 'profile' | 'goal' | 'scale' | 'widget' | 'bell';

interface AttentionAction {
  /**
   * The first button is always `open`; `rest` comes only from a live session, `dismiss` and
   * `later` only from reminders.
   */
  action: 'open' | 'rest' | 'dismiss' | 'later';
  label: string;
}

export interface AttentionItem {
  /**
   * Must not hold a colon: the panel joins id and action with one and splits them there again.
   */
  id: string;
  group: AttentionGroup;
  /** A session that is going on, with a clock. */
  live?: true;
  icon: AttentionIcon;
  title: string;
  text: string;
  /**
   * Set for live sessions only, where it may be an empty string; reminders leave it out.
   */
  clock?: string;
  primary: AttentionAction;
  secondary?: AttentionAction;
}

/**
 * Sets the order of the sections, whatever the order of the items.
 */
const GROUPS: readonly AttentionGroup[] = ['now', 'today', 'suggest'];

/**
 * Dutch always comes first; swapped texts would still pass the type check.
 */
type Pair = readonly [dutch: string, english: string];

interface AttentionReminder {
  id: string;
  /**
   * The field that switches this reminder on. It may differ from `id`, as `trainingToday` does
   * from `training`.
   */
  fact: keyof AttentionFacts;
  group: AttentionGroup;
  icon: AttentionIcon;
  title: Pair;
  text: Pair;
  open: Pair;
  /**
   * One flat tuple: the action, then the Dutch and the English label, which `items` reads by
   * position.
   */
  other?: readonly [action: 'dismiss' | 'later', ...label: Pair];
}

/** In the order in which they are shown. */
const reminders: readonly AttentionReminder[] = [
  {
    id: 'profile',
    fact: 'profile',
    group: 'today',
    icon: 'profile',
    title: ['Maak je profiel af', 'Finish your profile'],
    text: [
      'Je hebt de startvragen overgeslagen. Met je doel, tijd en materiaal maakt Tavomi een persoonlijk schema.',
      'You skipped the start questions. With your goal, time and equipment Tavomi builds a personal schedule.',
    ],
    open: ['Profiel instellen', 'Set up profile'],
  },
  {
    id: 'goal',
    fact: 'goal',
    group: 'today',
    icon: 'goal',
    title: ['Stel je caloriedoel in', 'Set your calorie goal'],
    text: [
      'Je hebt de vraag bij het starten weggeklikt. Met een dagdoel vergelijkt Tavomi je voeding met wat bij je past.',
      'You closed the question at start. With a daily goal, Tavomi compares your food with what suits you.',
    ],
    open: ['Doel instellen', 'Set goal'],
    other: ['dismiss', 'Geen dagdoel', 'No daily goal'],
  },
  {
    id: 'training',
    fact: 'trainingToday',
    group: 'today',
    icon: 'strength',
    title: ['', ''],
    text: ['Staat vandaag op je schema.', 'On your schedule for today.'],
    open: ['Naar Trainen', 'Go to Training'],
  },
  {
    id: 'measure',
    fact: 'measureDue',
    group: 'today',
    icon: 'scale',
    title: ['Tijd voor een meetmoment', 'Time to weigh in'],
    text: [
      'Er staat geen gewicht van de afgelopen zeven dagen in je logboek. Eén keer per week is een rustig ritme.',
      'You have not logged a weight in the past seven days. Once a week is plenty.',
    ],
    open: ['Meting invoeren', 'Enter measurement'],
    other: ['later', 'Morgen herinneren', 'Remind me tomorrow'],
  },
  {
    id: 'widget',
    fact: 'widget',
    group: 'suggest',
    icon: 'widget',
    title: ['Widget op je startscherm', 'Widget on your home screen'],
    text: [
      'Calorieën en water van vandaag zien zonder de app te openen. Eén keer kiezen: wel of niet.',
      "See today's calories and water without opening the app. Decide once: yes or no.",
    ],
    open: ['Bekijken', 'Preview'],
    other: ['dismiss', 'Niet nodig', 'No need'],
  },
  {
    id: 'push',
    fact: 'push',
    group: 'suggest',
    icon: 'bell',
    title: ['Herinnering voor je meetmoment?', 'A reminder to weigh in?'],
    text: [
      'Een pushmelding als je een week geen gewicht hebt ingevuld.',
      'A notification if you have not weighed in for a week.',
    ],
    open: ['Instellen', 'Set up'],
    other: ['later', 'Niet nu', 'Not now'],
  },
];

/** What asks for attention, in the order in which it is shown. Only "en" is English. */
function items(facts: AttentionFacts, language?: string): AttentionItem[] {
  const say = ([dutch, english]: Pair) => (language === 'en' ? english : dutch);

  // Sessions keep the order in which they are given.
  const live = (facts.sessions ?? []).map(({ kind, name, value, rest }): AttentionItem => {
    const cooking = kind === 'cooking';
    // The id is built from the kind alone, so two sessions of one kind would share it, and with it
    // their clock and buttons in the panel. Callers should give at most one of each kind.
    return {
      id: `session-${kind}`,
      group: 'now',
      live: true,
      icon: cooking ? 'cook' : kind === 'strength' ? 'strength' : 'sport',
      title: name,
      text: say(
        cooking ? ['Aan het koken', 'Cooking in progress'] : ['Actieve training', 'Active workout'],
      ),
      clock: value,
      primary: {
        action: 'open',
        label: say(
          cooking
            ? ['Verder koken', 'Continue cooking']
            : ['Naar de training', 'Go to the workout'],
        ),
      },
      ...(rest && {
        secondary: { action: 'rest', label: say(['+1 min rust', '+1 min rest']) },
      }),
    };
  });

  // A reminder stays when its fact is truthy, so a missing field counts as false and the object in
  // `trainingToday` as true. Filtering keeps the order of the table.
  const due = reminders
    .filter(({ fact }) => facts[fact])
    .map(({ id, group, icon, title, text, open, other }): AttentionItem => {
      // Only the training takes words from its fact; the filter above has made sure that it is
      // there. With the detail "45 min" the text becomes "On your schedule for today. 45 min";
      // with an empty detail the sentence stands alone, without a trailing space.
      const training = id === 'training' ? facts.trainingToday : undefined;
      return {
        id,
        group,
        icon,
        title: training ? training.name : say(title),
        text: training?.detail ? `${say(text)} ${training.detail}` : say(text),
        primary: { action: 'open', label: say(open) },
        ...(other && { secondary: { action: other[0], label: say([other[1], other[2]]) } }),
      };
    });

  // Live sessions come first, which matches `now` being the first group.
  return [...live, ...due];
}

/** The rules of the action centre: which facts ask for attention, and how. */
export const TavoAttentionCore = {
  GROUPS,
  items,

  /** Live sessions show elsewhere already; anything else is news. */
  dot: (list: readonly AttentionItem[]): boolean => list.some(({ group }) => group !== 'now'),

  // Walks through `GROUPS` rather than the list, so the sections keep their order; within one,
  // items stay in list order. Empty groups are dropped, so an empty list gives an empty array,
  // which the panel takes as nothing to show.
  grouped: (list: readonly AttentionItem[]): { group: AttentionGroup; items: AttentionItem[] }[] =>
    GROUPS.map((group) => ({ group, items: list.filter((item) => item.group === group) })).filter(
      ({ items }) => items.length > 0,
    ),
};
