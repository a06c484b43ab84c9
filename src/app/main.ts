import './shell/shell.css';
import { TavoAttention } from '../agenda/attention';
import { loadFoods } from '../nutrition/foods';
import { PelaLibrary } from '../training/library';
import { startInstructions } from '../training/library-ui/instructions';
import { TavoInstall } from './cloud/install';
import { startKit } from './kit/start';
import { features } from './shell/features';
import { pushOffer } from './shell/screens/push-offer';
import { start } from './shell/start';
import { startUpdates } from './worker/updates';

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
