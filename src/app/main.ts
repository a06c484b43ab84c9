import './shell/shell.css';
import { loadFoods } from '../nutrition/foods';
import { PelaLibrary } from '../training/library';
import { startKit } from './kit/start';
import { start } from './shell/start';
import { startUpdates } from './worker/updates';

startKit();
start();
void startUpdates();

// Large lists arrive once the first screen stands; a screen that needs one asks for it again.
requestAnimationFrame(() =>
  setTimeout(() => {
    loadFoods().catch(() => {});
    PelaLibrary.texts().catch(() => {});
  }),
);
