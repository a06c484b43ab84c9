/*
 * Pins down how a push payload of unknown shape becomes a notification, and how the data on a
 * tapped notification becomes a destination. The two meet in the data object: what notificationFor
 * writes there has the shape that targetOf reads, though each is tested with literals of its own.
 */
import { describe, expect, test } from 'vitest';
import { notificationFor, targetOf } from './notifications';

describe('a push message', () => {
  // Object() makes an empty object of undefined and null, so reading a type from them doesn't
  // throw. Whatever isn't exactly 'cooking-timer' falls to the check-in.
  test.each([undefined, null, 'text', [], { type: 'weekly-check-in' }, { type: 7 }])(
    'of %j is the weekly check-in',
    (payload) => {
      const { title, options } = notificationFor(payload);
      expect(title).toBe('Tavomi.');
      expect(options).toMatchObject({
        body: 'Tijd voor je wekelijkse check-in? Open je logboek als het uitkomt.',
        tag: 'morsk-meetmoment',
        data: { url: '/?view=progress' },
      });
      expect(options.renotify).toBeUndefined();
    },
  );

  test('of a cooking timer rings until somebody acts, under the tag of the page’s own alarm', () => {
    // The empty title falls back to the Dutch default. Only the address has the id encoded; the
    // tag and data.id keep the space as it is.
    const payload = { type: 'cooking-timer', timerId: 'a b.1', title: '', body: 'Rijst' };
    expect(notificationFor(payload)).toEqual({
      title: 'Kookwekker klaar',
      options: {
        body: 'Rijst',
        icon: '/icons/tavomi-app.png',
        badge: '/icons/tavomi-app.png',
        tag: 'cooking-a b.1',
        renotify: true,
        requireInteraction: true,
        vibrate: [200, 100, 200],
        data: { view: 'cooking', id: 'a b.1', url: '/?resume=cooking:a%20b.1' },
      },
    });
  });

  test('is cut where it is too long, but never through a character', () => {
    // The bowl of rice takes two UTF-16 units, so a cut at 400 keeps 399 letters and half a
    // character. That half is dropped too, which leaves 399.
    const payload = {
      type: 'cooking-timer',
      timerId: `${'x'.repeat(399)}🍚${'x'.repeat(99)}`,
      title: 't'.repeat(100),
      body: 'b'.repeat(300),
    };
    const { title, options } = notificationFor(payload);
    const id = 'x'.repeat(399);
    expect([title.length, options.body?.length]).toEqual([80, 200]);
    expect(options.tag).toBe(`cooking-${id}`);
    expect(options.data).toEqual({ view: 'cooking', id, url: `/?resume=cooking:${id}` });
  });
});

// A cooking id loses everything from its first dot, so 'soup.timer.2' becomes 'soup', while a
// session keeps 'run.1' whole. Without a view the address in the data is ignored.
test.each([
  [
    { view: 'cooking', id: 'soup.timer.2', url: '/?resume=cooking:soup.timer.2' },
    { url: '/?resume=cooking:soup.timer.2', kind: 'cooking', id: 'soup' },
  ],
  [
    { view: 'session', kind: 'sport', id: 'run.1', url: '/?resume=sport:run.1' },
    { url: '/?resume=sport:run.1', kind: 'sport', id: 'run.1' },
  ],
  [{ view: 'cooking' }, { url: '/', kind: 'cooking', id: '' }],
  [{ url: '/?view=data' }, { url: '/?view=progress' }],
  [null, { url: '/?view=progress' }],
] as const)('a tap on %j leads to %j', (data, expected) => {
  const { url, message } = targetOf(data);
  // Spreading a missing message adds nothing, so these cases also prove that no message was made.
  expect({ url, ...message?.detail }).toEqual(expected);
});
