import { accountId, app } from '../../modules/app';
import { type SessionKind, TavoSessions } from './sessions';

/** A session that a notification or the phone app asks to open again. */
interface SessionRequest {
  kind: SessionKind;
  id: string;
  account?: string;
}

/** Where the phone app leaves its requests, perhaps before this page ran. */
const page = globalThis as {
  PelaRequestedSession?: SessionRequest | undefined;
  PelaRequestedWorkout?: string | undefined;
};

const isKind = (kind: unknown): kind is SessionKind =>
  kind === 'cooking' || kind === 'sport' || kind === 'strength';

/** Of a notification that was tapped while no page was open. */
function fromAddress(): SessionRequest | undefined {
  const [, kind, id] =
    /^(cooking|sport|strength):([\w.:-]{1,180})$/.exec(app.takeParameter('resume') ?? '') ?? [];
  return kind && id ? { kind: kind as SessionKind, id } : undefined;
}

function take(): SessionRequest | undefined {
  const { PelaRequestedSession: session, PelaRequestedWorkout: workout } = page;
  delete page.PelaRequestedSession;
  delete page.PelaRequestedWorkout;
  const asked = session ?? (workout ? { kind: 'strength' as const, id: workout } : undefined);
  return asked ?? fromAddress();
}

/** Whether it is still the one that is going on; a finished timer names itself after a full stop. */
function isLive({ kind, id }: SessionRequest): boolean {
  if (kind === 'cooking') return TavoSessions.current()?.id === id.split('.')[0];
  if (kind === 'sport') return TavoSessions.activeSport()?.id === id;
  return TavoSessions.trainingClaims().find((claim) => claim.kind === kind)?.id === id;
}

/**
 * Opens the session that was asked for. Each request counts once, for the account it names, and waits
 * until somebody is signed in. Answers whether anything opened.
 */
export function openRequested(): boolean {
  const account = accountId();
  const request = account && take();
  if (!request || (request.account ?? account) !== account) return false;
  if (!isKind(request.kind) || !isLive(request)) return false;
  TavoSessions.resume(request.kind, request.kind === 'cooking' ? undefined : request.id);
  return true;
}

/** Another part of the page, the phone app or the offline worker asks for a session. */
export function request(asked: unknown): void {
  const { kind, id, account } = Object(asked) as Partial<SessionRequest>;
  if (!isKind(kind) || typeof id !== 'string') return;
  page.PelaRequestedSession = { kind, id, ...(account !== undefined && { account }) };
  openRequested();
}

type PortionRequest = { account: string; id: string };

/** The reminder after cooking that was tapped on the phone; it waits until somebody signs in. */
export function requestedPortion(asked?: PortionRequest): string | undefined {
  const shared = globalThis as { PelaRequestedCooking?: PortionRequest | undefined };
  const account = accountId();
  if (!asked && account) {
    asked = shared.PelaRequestedCooking;
    delete shared.PelaRequestedCooking;
  }
  return asked && asked.account === account ? asked.id : undefined;
}
