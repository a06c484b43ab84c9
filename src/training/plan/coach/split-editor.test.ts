// @vitest-environment happy-dom
import { beforeEach, describe, expect, it } from 'vitest';
import { type Intake, PelaCoachCore } from '../coach-core';
import { TavoStrengthSplit } from './split-editor';

let host: HTMLElement;
let intake: Intake;

beforeEach(() => {
  document.body.innerHTML = '<main></main>';
  host = document.querySelector('main')!;
  const minutes = [30, 45, 30, 60];
  intake = { ...PelaCoachCore.defaults(), experience: 'regular', equipment: ['db', 'bench'] };
  Object.assign(intake, { minutes, sports: { strength: [...minutes] } });
  TavoStrengthSplit.mount(host, intake, { editableSchedule: true, week: false });
});

const field = (selector: string) => host.querySelector<HTMLInputElement>(selector)!;
function choose(name: string, value: string): void {
  const one = field(`[name="${name}"][value="${value}"], select[name="${name}"]`);
  if (one.type === 'radio' || one.type === 'checkbox')
    one.checked = !one.checked || one.type === 'radio';
  else one.value = value;
  one.dispatchEvent(new Event('change', { bubbles: true }));
}
function type(name: string, value: string): void {
  field(`[name="${name}"]`).value = value;
  field(`[name="${name}"]`).dispatchEvent(new Event('change', { bubbles: true }));
}
const feedback = () => field('[data-split-feedback]').textContent;
const groups = () => intake.strengthLayout!.sessions.map((session) => session.groups);

describe('the number of sessions', () => {
  it('brings sessions back as they were', () => {
    choose('strength-layout-mode', 'custom');
    choose('strength-group-3', 'calves');
    const before = groups()[3];
    choose('split-count', '2');
    expect(intake).toMatchObject({ minutes: [30, 45], sports: { strength: [30, 45] } });
    choose('split-count', '5');
    expect(intake.minutes).toEqual([30, 45, 30, 60, 30]);
    expect(groups()[3]).toEqual(before);
    expect(() => PelaCoachCore.validateIntake(intake)).not.toThrow();
  });
});

describe('an own split', () => {
  it('begins with the suggestion and outlasts a look at it', () => {
    choose('strength-layout-mode', 'custom');
    expect(groups()[0]).toEqual(PelaCoachCore.layout.upper);
    choose('strength-group-0', 'biceps');
    choose('strength-layout-mode', 'auto');
    choose('strength-layout-mode', 'custom');
    expect(groups()[0]).not.toContain('biceps');
  });

  it('asks for what is missing', () => {
    choose('strength-layout-mode', 'custom');
    choose('split-template', 'blank');
    expect(feedback()).toContain('Kies minstens één spiergroep per training.');
    expect(field('[data-split-preview]').children).toHaveLength(0);
  });
});

it('never keeps an empty time as no number', () => {
  type('split-minutes-1', '');
  expect(intake.minutes).toEqual([30, 0, 30, 60]);
  expect(feedback()).toContain('15 tot 120 minuten');
  type('split-minutes-1', '50');
  expect(feedback()).not.toContain('15 tot 120 minuten');
  expect(field('[data-split-preview]').children).toHaveLength(4);
});

it('keeps a day for the workout that it was chosen for, when complaints leave fewer', () => {
  Object.assign(intake, { pain: ['wrist'], medicalAdviceAccepted: true });
  TavoStrengthSplit.mount(host, intake, {});
  expect(feedback()).toContain('Daarom staan er nu 2 in je week');
  const days = () => [...host.querySelectorAll<HTMLSelectElement>('[name^="week-fixed-"]')];
  expect(days()).toHaveLength(2);
  type('week-fixed-A', '2');
  expect(intake.weekPreferences?.fixed).toEqual([{ task: 'B', weekday: 2 }]);
  expect(days().map(({ value }) => value)).toEqual(['2', '']);
});
