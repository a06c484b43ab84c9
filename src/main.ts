import './shell/shell.css';
import { TavoAttention } from './agenda/attention/attention';
import { startKit } from './kit/start';
import { loadFoods } from './nutrition/foods';
import { TavoInstall } from './offline/install';
import { startUpdates } from './offline/updates';
import { pushOffer } from './progress/measurement/reminder-offer';
import { features } from './shell/features';
import { start } from './shell/start';
import { PelaLibrary } from './training/exercises';
import { startInstructions } from './training/exercises/browser/instructions';

await startKit();
startInstructions();
TavoInstall.configure({ closed: () => TavoAttention.refresh() });
features.push = pushOffer;
const standing = start();

// The rest follows once the first screen can be seen; a screen that needs a large list asks for it.
void standing.then(() =>
  setTimeout(() => {
    void startUpdates();
    loadFoods().catch(() => {});
    PelaLibrary.texts().catch(() => {});
  }, 500),
);
