// @vitest-environment happy-dom
import { afterEach, expect, test } from 'vitest';
import { fill } from '../../kit/markup';
import { TavoI18n } from '../../language';
import { PelaCoachCore } from '../../training/plan/coach-core';
import { type EnergyIntake, TavoCalorieTarget } from '.';
import { TavoCalorieTargetView } from './calorie-target-view';

const { routeHTML, warningsHTML } = TavoCalorieTargetView;
const { routeFeedback, warnings } = TavoCalorieTarget;
const today = '2026-03-02';
const intake: EnergyIntake = {
  ...PelaCoachCore.defaults(),
  goal: 'loss',
  weight: 120,
  targetWeight: 60.5,
  breastfeeding: 'exclusive',
  milestones: [{ date: '2026-04-06', kg: 110.5 }],
};

afterEach(() => {
  TavoI18n.set('nl');
});

test('a goal that is too fast comes with a day that works', () => {
  fill(document.body, routeHTML(routeFeedback(intake, today)));
  const [fast, undated] = document.querySelectorAll('[data-route-feedback-list] > li');
  const button = fast?.querySelector('button');
  expect(fast?.getAttribute('data-route-level')).toBe('fast');
  expect(button?.dataset).toMatchObject({ routeDate: '2026-07-13', routeKg: '110.5' });
  expect(button?.textContent).toBe('Zet de datum op 13 juli 2026');
  expect(undated?.getAttribute('data-route-kg')).toBe('60.5');
  expect(undated?.querySelector('button')).toBeNull();
});

test('both languages write numbers and days their own way', async () => {
  const texts = () => [
    ...routeFeedback(intake, today).map(({ text }) => text),
    ...warnings(intake, { today, route: false }).map(({ text }) => text),
  ];
  expect(texts()).toEqual([
    '110,5 kg op 6 april 2026 vraagt 1,9 kg per week. Meer dan 0,5 kg per week (bij borstvoeding) kost spieren en is lastig vol te houden. Haalbaar rond 13 juli 2026, bij 0,5 kg per week.',
    '60,5 kg zonder datum: bij 0,5 kg per week ben je er over meer dan twee jaar.',
    'Je geeft borstvoeding. Tavomi telt 500 kcal per dag voor de melkproductie mee (vrijwel volledig), houdt het tekort op hoogstens 500 kcal en gaat nooit onder 1.800 kcal, zodat je melkproductie op peil blijft.',
    'Bij een veilig tempo van ongeveer 0,5 kg per week duurt dit ruim 27 maanden. Dat is prima.',
  ]);
  await TavoI18n.set('en');
  expect(texts()).toEqual([
    '110.5 kg on 6 April 2026 needs 1.9 kg per week. More than 0.5 kg per week (while breastfeeding) costs muscle and is hard to keep up. Achievable around 13 July 2026, at 0.5 kg per week.',
    '60.5 kg without a date: at 0.5 kg per week you get there in more than two years.',
    'You are breastfeeding. Tavomi adds 500 kcal per day for milk production (almost exclusive), keeps the deficit at 500 kcal at most and never goes below 1,800 kcal, so your milk supply stays up.',
    'At a safe pace of about 0.5 kg per week this takes over 27 months. That is fine.',
  ]);
});

test('warnings carry their code, and nothing draws nothing', () => {
  fill(document.body, warningsHTML(warnings(intake, { today, route: false })));
  const codes = [...document.querySelectorAll('[translate=no] > [data-calorie-warning]')].map(
    (element) => element.getAttribute('data-calorie-warning'),
  );
  expect(codes).toEqual(['breastfeeding', 'long-road']);
  expect(`${routeHTML([])}${warningsHTML([])}`).toBe('');
});
