import { later } from '../kit/later';
import { accountId, app } from '../modules/app';

/** The dialogs about somebody's situation, and about pausing their training. */
export const life = later(() => import('./dialog'));

export type LifeKind = 'health' | 'pause';

export function openLife(kind: LifeKind): void {
  const account = accountId();
  if (!account || app.locked()) return;
  void life.use(({ open }) => {
    if (accountId() === account && !app.locked()) open(kind);
  });
}
