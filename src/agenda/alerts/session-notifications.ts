import { say } from '../../language';
import type { SessionKind } from '../sessions/sessions';

/** One session that goes on, as notifications and the phone app are told of it. */
export interface LiveSession {
  kind: SessionKind;
  id: string;
  name?: string;
  startedAt: number;
  running: boolean;
  restEnd?: number | undefined;
  timers?: readonly { end: number }[];
}

/** What a browser shows; some of it is not known to TypeScript yet. */
export type Notice = NotificationOptions & {
  title: string;
  body: string;
  tag: string;
  renotify?: boolean;
  vibrate?: number[];
};

const picture = { icon: '/icons/tavomi-app.png', badge: '/icons/tavomi-app.png' };

/** "18:05" on this device; nothing for a moment that is not known. */
function timeOf(moment: number): string {
  if (!(moment > 0)) return '';
  const date = new Date(moment);
  return [date.getHours(), date.getMinutes()]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}

const back = (): string => say('tik om terug te gaan', 'tap to return');

function texts(session: LiveSession, now: number): readonly [title: string, body: string] {
  const { kind, name, startedAt, running, restEnd = 0, timers = [] } = session;
  const since = timeOf(startedAt);
  if (kind === 'cooking') {
    const ends = timers.map(({ end }) => end).filter((end) => end > now);
    return [
      say('Aan het koken', 'Cooking in progress'),
      ends.length > 0
        ? `${say('Kookwekker loopt tot', 'Cooking timer runs until')} ${timeOf(Math.min(...ends))}`
        : `${say('Sinds', 'Since')} ${since} · ${back()}`,
    ];
  }
  const training = say('Actieve training', 'Active workout');
  if (restEnd > now)
    return [training, `${say('Rust tot', 'Rest until')} ${timeOf(restEnd)} · ${back()}`];
  if (running) return [training, `${name ? `${name} · ` : ''}${say('sinds', 'since')} ${since}`];
  return [
    say('Training gestopt', 'Workout stopped'),
    say('Controleer de duur', 'Review the duration'),
  ];
}

/** The silent notification that stays while something goes on, and leads back to it. */
export function sessionNotice(session: LiveSession, now: number): Notice {
  const kind = session.kind === 'cooking' || session.kind === 'sport' ? session.kind : 'strength';
  const id = session.id.slice(0, 180);
  const [title, body] = texts(session, now);
  return {
    title,
    body,
    tag: `session-${kind}-${id}`,
    renotify: false,
    silent: true,
    requireInteraction: true,
    ...picture,
    data: { view: 'session', kind, id, url: `/?resume=${kind}:${encodeURIComponent(id)}` },
  };
}

/** The alarm of a cooking timer; the server's own has the same tag and takes its place. */
export const timerNotice = (
  key: string,
  title: string,
  body: string,
  session: string,
  account: string,
): Notice => ({
  title,
  body,
  tag: `cooking-${key}`,
  renotify: true,
  requireInteraction: true,
  vibrate: [200, 100, 200],
  ...picture,
  data: {
    view: 'cooking',
    id: key,
    session,
    account,
    url: `/?resume=cooking:${encodeURIComponent(key)}`,
  },
});
