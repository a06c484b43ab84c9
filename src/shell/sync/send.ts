import { TOO_LARGE } from '../../cloud/client/request';
import type { CloudFailure } from '../../cloud/client/types';
import { fingerprint } from '../../device/digest';
import { copy } from '../../ground/settled';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import type { Parts } from './parts';
import { confirm } from './past';
import { oddAnswer, told } from './requests';
import { markOf, stand } from './versions';

/** A way that loses changes may let a whole logbook through: one in so many attempts is that. */
const WHOLE_AFTER = 8;

const STILL_TO_SEND = 'Nieuwe wijzigingen worden nog verstuurd.';

/** The way of this device's logbook to the cloud. */
export function createSender({ shell, around, device, requests }: Parts) {
  const { cloud } = around;

  /**
   * Marks what is being sent until the cloud acknowledges it. The mark is stored with the logbook, so
   * that this device knows a newer cloud copy as its own, also when the page closed before the answer.
   */
  function markSent(payload: Logbook, base: number): void {
    const mark = markOf({ payload, revision: base + 1 });
    if (shell.sent.includes(mark)) return;
    stand(shell, { ...shell, sent: [...shell.sent, mark].slice(-50) });
    device.cacheMarks();
  }

  /**
   * Writes to the cloud and answers the new revision. Answers nothing when the cloud turns out to hold
   * another write of this device, whose answer never arrived: the next attempt goes on from that.
   */
  async function write(payload: Logbook, base: number, outdated: () => boolean) {
    markSent(payload, base);
    const { past, syncFailures } = shell;
    const isWhole = syncFailures % WHOLE_AFTER === WHOLE_AFTER - 1;
    try {
      const revision = await cloud.write(payload, base, isWhole ? undefined : past.inCloud);
      // Also a page in the place of an answer, which says nothing.
      if (!Number.isInteger(revision) || revision <= base) throw oddAnswer();
      return revision;
    } catch (error) {
      if (!(error as CloudFailure).conflict) throw error;
      const copy = await cloud.read();
      if (outdated() || copy.revision <= base) throw error;
      past.inCloud = copy;
      // Writing it again would put devices that went on from it in the wrong.
      if (fingerprint(copy.payload) === fingerprint(payload)) return copy.revision;
      if (!shell.sent.includes(markOf(copy))) throw error;
      stand(shell, { ...shell, revision: copy.revision });
      shell.cloudMessage = STILL_TO_SEND;
      device.cacheMarks();
      return undefined;
    }
  }

  /** The cloud did not take the logbook: tells why, and leaves it alone for a while. */
  function putOff(error: CloudFailure): void {
    if (!error.conflict && !error.privacy)
      around.report('sync', error, { kind: 'sync', what: 'write' });
    requests.blame(error);
    if (error.conflict) shell.conflict = true;
    if (error.privacy) {
      around.pauseTraining();
      shell.cloudMessage =
        'Je toestemming moet worden gecontroleerd. Kies Synchronisatie herstellen.';
    }
    requests.pause();
    // Without a connection everything works on, and what is too large stays so: a line on the page says it.
    if (!error.network && error.message !== TOO_LARGE) around.notify(told(error));
  }

  /** Sends what stands here now; what is changed meanwhile follows. */
  return async function send(): Promise<void> {
    const { key, revision: base, sequence } = shell;
    const { own: included, givenUp } = shell.past;
    // The account was left, or another tab's write was taken over: this answer is about the past.
    const outdated = () =>
      shell.key !== key || shell.revision !== base || shell.past.givenUp !== givenUp;
    requests.begin();
    try {
      const payload = TrainingCore.validate(copy(shell.state));
      const revision = await write(payload, base, outdated);
      if (outdated() || revision === undefined) return;
      shell.past.inCloud = { payload, revision };
      stand(shell, { revision, dirty: shell.sequence !== sequence, sent: [] });
      confirm(included, revision);
      shell.cloudMessage = shell.dirty ? STILL_TO_SEND : 'Alles gesynchroniseerd.';
      shell.syncFailures = 0;
      shell.syncNotBefore = 0;
      device.cacheMarks();
    } catch (error) {
      if (!outdated()) putOff(error as CloudFailure);
    } finally {
      requests.end();
    }
  };
}
