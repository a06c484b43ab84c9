import { expect, it, vi } from 'vitest';

it('translates the title of an earlier session when it was ours, and no name of somebody', async () => {
  vi.stubGlobal('localStorage', { getItem: () => 'en' });
  const { TavoI18n } = await import('../../language');
  const { TavoStrengthLayout } = await import('./split-core');
  const { shownTitle } = await import('./shown-title');
  await TavoI18n.ready();
  const { baseTitle } = TavoStrengthLayout;
  const twins = {
    'Squat, trekken & hamstrings': 'Squat, pull & hamstrings',
    'Hele lichaam · extra biceps': 'Full body · extra biceps',
    'Hele lichaam · extra schouders': 'Full body · extra shoulders',
    [`${baseTitle(['chest', 'back'])} · 2`]: `${baseTitle(['chest', 'back'], true)} · 2`,
    'Chest en Rug dag': 'Chest en Rug dag',
  };
  expect(Object.keys(twins).map(shownTitle)).toEqual(Object.values(twins));
});
