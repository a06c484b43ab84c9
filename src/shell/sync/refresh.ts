import type { CloudFailure, CloudLogbook } from '../../cloud/client/types';
import { TavoPrivacyCore } from '../../cloud/consent/privacy-core';
import { TrainingCore } from '../../logbook';
import type { Parts } from './parts';
import { beginAnew } from './past';
import { askRevision, isLatest } from './requests';
import { stand } from './versions';

/** The way of the cloud's logbook to this window. */
export function createRefresher({ shell, around, device, requests }: Parts) {
  const { cloud, consent } = around;

  /** Consent is withdrawn: only recipes stay on this device. */
  async function keepRecipes(): Promise<void> {
    const { id } = shell.user!;
    around.pauseTraining();
    shell.state = TavoPrivacyCore.recipes(shell.state);
    stand(shell, { ...shell, dirty: false });
    shell.conflict = false;
    beginAnew(shell);
    clearTimeout(shell.syncTimeout);
    // Other windows hear of it now: what follows waits for the connection.
    device.cache();
    await around.wipe(id);
    if (shell.user?.id === id) device.cache();
  }

  /** Makes the cloud copy the logbook. */
  function take({ payload, revision }: CloudLogbook, restricted: boolean): void {
    const logbook = payload ? TrainingCore.migrate(payload) : TrainingCore.fresh();
    shell.state = restricted ? TavoPrivacyCore.recipes(logbook) : logbook;
    stand(shell, { revision, dirty: false, sent: [] });
    shell.conflict = false;
    shell.corrupt = false;
    shell.syncIssue = '';
    shell.cloudMessage = 'Cloudversie geladen.';
    clearTimeout(shell.syncTimeout);
    beginAnew(shell);
    device.cache();
    around.draw();
  }

  /** Makes the cloud copy the logbook when it differs, or always when the user asked for it. */
  async function refreshCloud(force = false): Promise<void> {
    device.settle();
    const { sequence } = shell;
    while (force && shell.busy) await requests.running();
    if (!shell.user || shell.busy) return;
    if (!force && (shell.dirty || shell.syncIssue)) return;
    const { id } = shell.user;
    const left = () => shell.user?.id !== id;
    requests.begin();
    // Asked together: what is entered before the answer would be at odds with another device's.
    const asked = force || shell.revision === 0 ? undefined : askRevision(cloud);
    asked?.catch(() => {});
    try {
      const before = consent.restricted();
      const { status } = await consent.prepare(id, shell.state);
      if (left()) return;
      const restricted = status === 'withdrawn';
      if (restricted && !before) {
        await keepRecipes();
        if (left()) return;
        around.draw();
      }
      // A choice that was made just now also changed what the cloud holds.
      const answer = restricted === before ? asked : undefined;
      const latest = !force && (await isLatest(shell.revision, cloud, answer));
      const copy = latest ? { revision: shell.revision } : await cloud.read();
      if (left()) return;
      if (shell.sequence !== sequence) {
        // A refresh that nobody asked for gives way to what is being entered.
        if (!force) return;
        throw new Error('Er is tijdens het ophalen nieuwe invoer gedaan. Probeer opnieuw.');
      }
      if (force) around.replaced?.();
      if (force || copy.revision !== shell.revision) take(copy, restricted);
      else shell.cloudMessage = 'Alles gesynchroniseerd.';
    } catch (cause) {
      if (left()) return;
      const error = cause as CloudFailure;
      if (error.code === 'privacy_cancelled') return around.leave();
      requests.blame(error);
      if (!error.privacy) around.report('sync', error, { kind: 'sync', what: 'refresh' });
      // What nobody asked for fails in silence, unless the user has to do something about it.
      if (force || shell.syncIssue) around.notify(error.message);
    } finally {
      requests.end();
    }
  }

  return { keepRecipes, refreshCloud };
}
