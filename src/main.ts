import './shell/shell.css';
import { MorskCloud } from './cloud/client';
import { broughtBack } from './device/second-copy';
import { startKit } from './kit/start';
import { loadFoods } from './nutrition/foods';
import { startUpdates } from './offline/updates';
import { rooms } from './rooms';
import { start } from './shell/start';
import { PelaLibrary } from './training/exercises';
import { startInstructions } from './training/exercises/browser/instructions';

await startKit();
// Somebody may have signed in just before their browser was ended.
if (!MorskCloud.user()) await broughtBack;
startInstructions();
const standing = start(rooms);

// The rest follows once the first screen can be seen; a screen that needs a large list asks for it.
void standing.then(() =>
  setTimeout(() => {
    void startUpdates();
    loadFoods().catch(() => {});
    PelaLibrary.texts().catch(() => {});
  }, 500),
);
