/** What a notification carries for the moment it is tapped; pages write the same. */
interface NotificationData {
  /** Absent for the weekly check-in. */
  view?: 'cooking' | 'session';
  id?: string;
  kind?: string;
  /** Where to go when no window of the application is open. */
  url?: string;
}

interface Message {
  title: string;
  options: NotificationOptions & {
    data: NotificationData;
    /** Known to browsers, not yet to TypeScript. */
    renotify?: boolean;
    vibrate?: number[];
  };
}

/** What a tap leads to: a window that is open gets a message, or goes to an address. */
export interface Target {
  url: string;
  message?: { type: 'tavomi-resume-session'; detail: { kind: string; id: string } };
}

const picture = '/icons/tavomi-app.png';

/** Text of at most so many characters, never ending in half of one. */
const cut = (value: unknown, length: number): string =>
  String(value ?? '')
    .slice(0, length)
    .replace(/[\uD800-\uDBFF]$/, '');

export function notificationFor(payload: unknown): Message {
  const { type, timerId, title, body } = Object(payload) as Record<string, unknown>;
  return type === 'cooking-timer'
    ? cookingTimer(cut(timerId, 400), cut(title, 80), cut(body, 200))
    : checkIn;
}

/** Has the tag of the page's own alarm for this timer: whichever comes last takes its place. */
const cookingTimer = (id: string, title: string, body: string): Message => ({
  title: title || 'Kookwekker klaar',
  options: {
    body,
    icon: picture,
    badge: picture,
    tag: `cooking-${id}`,
    renotify: true,
    requireInteraction: true,
    vibrate: [200, 100, 200],
    data: { view: 'cooking', id, url: `/?resume=cooking:${encodeURIComponent(id)}` },
  },
});

const checkIn: Message = {
  title: 'Tavomi.',
  options: {
    body: 'Tijd voor je wekelijkse check-in? Open je logboek als het uitkomt.',
    icon: picture,
    badge: picture,
    tag: 'morsk-meetmoment',
    data: { url: '/?view=progress' },
  },
};

export function targetOf(data: NotificationData | null | undefined): Target {
  const { view, kind = '', id = '', url = '/' } = data ?? {};
  if (view === 'cooking') return { url, message: resume('cooking', String(id).split('.')[0]!) };
  if (view === 'session') return { url, message: resume(String(kind), String(id)) };
  return { url: '/?view=progress' };
}

const resume = (kind: string, id: string): Target['message'] => ({
  type: 'tavomi-resume-session',
  detail: { kind, id },
});
