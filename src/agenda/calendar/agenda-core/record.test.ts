/*
 * Pins which agenda records pass validation and with which message the others are refused. Apart
 * from null, the refused records are the passing one with only the named lists changed, so a
 * refusal can be traced to that change.
 */
import { expect, test } from 'vitest';
import { type Agenda, PelaAgendaCore } from '.';

const meal = {
  id: 'soep',
  recipe: 'linzensoep',
  date: '2025-03-30',
  time: '18:00',
  adults: 0,
  children: 1,
};
const event = {
  id: 'toen',
  date: '2025-03-30',
  time: '00:00',
  task: 'A',
  name: 'Kracht',
  minutes: 30,
  done: true,
  skipped: false,
};
const slot = { task: 'sport_yoga_5', weekday: 6, time: '23:59' };
/**
 * 2025-03-24 is a Monday, so this date and the one a week later lie in different weeks and may
 * both hold task A. 2025-03-30 is the Sunday of the first week and clashes with it below.
 */
const date = { task: 'A', date: '2025-03-24', time: '07:30' };
const agenda = (changes: object = {}): Agenda => ({
  ...PelaAgendaCore.fresh(),
  meals: [meal],
  slots: [slot],
  dates: [date, { ...date, date: '2025-03-31' }],
  history: [event],
  ...changes,
});

test('an agenda passes as it is, an absent one is new', () => {
  const record = agenda();
  // The very same object comes back, not a copy.
  expect(PelaAgendaCore.validate(record)).toBe(record);
  expect(PelaAgendaCore.validate(undefined)).toEqual(PelaAgendaCore.fresh());
});

// Where history and slots are both broken, the message also fixes the order of the checks.
test.each<[string, unknown, string]>([
  ['nothing', null, 'Ongeldige agenda.'],
  [
    'done and skipped',
    agenda({ history: [{ ...event, skipped: true }] }),
    'Ongeldige agendahistorie.',
  ],
  ['history before slots', agenda({ history: [null], slots: [null] }), 'Ongeldige agendahistorie.'],
  [
    'one task twice a week',
    agenda({ dates: [date, { ...date, date: '2025-03-30' }] }),
    'Controleer je geplande sportmomenten.',
  ],
  ['two slots for a task', agenda({ slots: [slot, slot] }), 'Controleer je weekplanning.'],
  ['24:00', agenda({ slots: [{ ...slot, time: '24:00' }] }), 'Controleer je weekplanning.'],
  ['7:30', agenda({ slots: [{ ...slot, time: '7:30' }] }), 'Controleer je weekplanning.'],
  [
    'a meal for nobody',
    agenda({ meals: [{ ...meal, children: 0 }] }),
    'Controleer je geplande maaltijden.',
  ],
  [
    'a recipe with a capital',
    agenda({ meals: [{ ...meal, recipe: 'Soep' }] }),
    'Controleer je geplande maaltijden.',
  ],
  [
    'snack time',
    agenda({ meals: [{ ...meal, slot: 'snack' }] }),
    'Controleer je geplande maaltijden.',
  ],
])('%s is refused', (_, record, message) => {
  expect(() => PelaAgendaCore.validate(record)).toThrow(message);
});
