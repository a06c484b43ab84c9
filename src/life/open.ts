import { later } from '../kit/later';
import { accountId, app, type Terms } from '../modules/app';

/** The dialogs about somebody's situation, and about pausing their training. */
export const life = later(() => import('./dialog'));

export type LifeKind = 'health' | 'pause';

/** Nobody's situation changes while it isn't clear which logbook holds. */
export const onlyInOrder = {
  always: true,
  unless: ['conflict', 'unreadable'],
  because: 'Los eerst het synchronisatieprobleem op.',
} as const satisfies Terms;

export function openLife(kind: LifeKind): void {
  const account = accountId();
  if (!account || app.locked()) return;
  void life.use(({ open }) => {
    if (accountId() === account && !app.locked()) open(kind);
  });
}
