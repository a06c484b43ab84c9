import { randomUUID } from 'node:crypto';
import { afterAll, beforeAll, beforeEach, expect, onTestFinished, test } from 'vitest';
import { views } from '../src/admin/words';
import { TavoMetricsCore } from '../src/cloud/telemetry/metrics-core';
import { type RunningServer, startServer } from '.';
import { Client, PASSWORD } from './test-client';

let server: RunningServer;
let admin: Client;
/** "2026-03-10" of so many days ago, as people in Amsterdam count them. */
const ago = (days: number): string =>
  new Date(Date.now() - days * 86_400_000).toLocaleDateString('sv', {
    timeZone: 'Europe/Amsterdam',
  });

const event = (name: string, props: object = {}) => ({
  event: name,
  props,
  platform: 'web',
  app_version: 'web',
  at: new Date().toISOString(),
});

beforeAll(async () => {
  server = await startServer();
  await server.account('admin@example.nl', PASSWORD);
  await server.makeAdmin('admin@example.nl');
  admin = new Client(server);
  await admin.signIn('admin@example.nl');
});
beforeEach(async () => {
  await server.db.query('delete from public.morsk_events');
  await server.db.query('delete from public.morsk_usage_consent');
});
afterAll(() => server.close());

const report = async (p_days: number, p_platform = 'all') =>
  (await admin.call('morsk_admin_metrics_v2', { p_days, p_platform })).body;

test('events are kept only with consent, and once', async () => {
  const consent = async () => (await admin.call('morsk_metrics_consent', {})).body;
  const track = async (p_events: unknown) => admin.call('morsk_track_events', { p_events });
  const count = async () => (await server.db.query('select from public.morsk_events')).rows.length;
  const visit = () =>
    admin.call('record_morsk_open', { p_event_id: '8a6e0804-2bd0-4672-b79d-d97027f9071a' });
  const visits = async () => (await admin.call('morsk_export_privacy', {})).body.visits.length;

  expect(await consent()).toEqual({ granted: false });
  expect((await track([event('view')])).status).toBe(403);
  expect([(await visit()).status, await visits()]).toEqual([204, 0]);
  expect((await admin.call('morsk_set_metrics_consent', { p_granted: true })).body).toEqual({
    granted: true,
  });
  expect([(await visit()).status, (await visit()).status, await visits()]).toEqual([204, 204, 1]);

  const every = TavoMetricsCore.EVENTS.map((name) => event(name));
  expect((await track(every)).body).toBe(29);
  expect((await track(every)).body).toBe(0);
  expect(
    (await track([event('route_goal'), { ...event('view', { view: 'x' }), at: 'soon' }, 5])).body,
  ).toBe(1);
  expect((await track([])).status).toBe(400);
  expect((await track(Array(51).fill(event('view')))).status).toBe(400);
  expect(await count()).toBe(30);
  await admin.call('morsk_set_metrics_consent', { p_granted: false });
  expect((await track([event('view')])).status).toBe(403);
});

test('of one account a day of use is kept, and no more', async () => {
  await admin.call('morsk_set_metrics_consent', { p_granted: true });
  const track = async (batch: number, props: object = {}, hours = 0) => {
    const at = new Date(Date.now() - hours * 3_600_000).toISOString();
    const p_events = Array.from({ length: 50 }, (_, number) => ({
      ...event('view', { view: 'home', number: batch * 50 + number, ...props }),
      at,
    }));
    return (await admin.call('morsk_track_events', { p_events })).body;
  };
  // No number of ours is this large, and the database would write it out in full.
  const huge = JSON.stringify({ p_events: [event('view', { size: 0 })] }).replace(':0}', ':1e399}');
  expect((await admin.call('morsk_track_events', huge)).body).toBe(0);

  // A phone that was away for a week brings two hundred at once, after a busy day.
  for (let batch = 0; batch < 10; batch += 1) expect(await track(batch)).toBe(50);
  let kept = 0;
  // Older ones, which a limit by their own time would let pass.
  for (let batch = 10; batch < 40; batch += 1) kept += await track(batch, {}, 47.9);
  expect(kept).toBeGreaterThan(0);
  expect(kept).toBeLessThan(300);

  await server.db.query(
    "update public.morsk_events set at = at - interval '1 day', received_at = received_at - interval '1 day'",
  );
  expect(await track(50)).toBe(50);
});

test('so do visits have an end', async () => {
  await admin.call('morsk_set_metrics_consent', { p_granted: true });
  const visits = async () => (await admin.call('morsk_export_privacy', {})).body.visits.length;
  for (let visit = 0; visit < 110; visit += 1)
    await admin.call('record_morsk_open', { p_event_id: randomUUID() });
  expect(await visits()).toBe(100);
});

test('the report counts people, not events, over days that are over', async () => {
  const add = (actor: string, name: string, days: number, props: object = {}, platform = 'web') =>
    server.db.query(
      `insert into public.morsk_events (actor, event, props, platform, app_version, at, day)
        values ($1, $2, $3, $4, '1.0', $5::date + interval '12 hours', $5::date)`,
      [actor, name, JSON.stringify(props), platform, ago(days)],
    );
  // Anna: measured since long ago, works out twice this week. Bo: new, tries the set-up.
  await add('anna', 'app_open', 20);
  await add('anna', 'workout_finished', 3);
  await add('anna', 'workout_finished', 2);
  await add('anna', 'view', 2, { view: 'home' });
  await add('bo', 'onboarding_started', 4, {}, 'ios');
  await add('bo', 'onboarding_step', 4, { step: '2' }, 'ios');
  await add('bo', 'view', 3, { view: 'home' }, 'ios');
  // Only an error, and something of today: neither is activity in this report.
  await add('cas', 'error', 1, { kind: 'js' });
  await add('dia', 'view', 0, { view: 'home' });

  const week = await report(7);
  expect(week).toMatchObject({
    schemaVersion: 2,
    range: { from: ago(7), to: ago(1), days: 7 },
    totals: {
      actors: 2,
      engaged: 1,
      newActors: 1,
      workouts: 2,
      errorActors: 1,
      errors: 1,
      events: 7,
    },
    previous: { actors: 0, engaged: 0, newActors: 0, workouts: 0 },
    quality: { comparisonCovered: true, firstEventDay: ago(20), emailLastAt: null },
    measurement: { optedIn: 0, accounts: 1 },
    platforms: [
      { platform: 'ios', actors: 1 },
      { platform: 'web', actors: 1 },
    ],
    modules: [{ module: 'training', actors: 1 }],
    views: [{ view: 'home', actors: 2, count: 2 }],
    email: [],
  });
  expect(week.daily).toHaveLength(7);
  expect(week.daily.at(-3)).toEqual({ day: ago(3), actors: 2, engaged: 1, newActors: 0 });
  expect(week.onboarding.map(({ actors }: { actors: number }) => actors)).toEqual([
    1, 1, 1, 0, 0, 0, 0, 0,
  ]);
  expect(week.retention).toEqual([
    { horizon: 1, pct: 100, returned: 1, eligible: 1 },
    { horizon: 7, pct: null, returned: 0, eligible: 0 },
    { horizon: 30, pct: null, returned: 0, eligible: 0 },
  ]);
  expect(week.cohorts).toMatchObject([{ horizon: 1, pct: 100, returned: 1, eligible: 1 }]);

  expect((await report(7, 'ios')).totals).toMatchObject({ actors: 1, workouts: 0 });
  expect((await report(30)).quality.comparisonCovered).toBe(false);
  expect(await report(8)).toMatchObject({ code: '22023' });
});

// So many that a report which reads everything again for each of them never gets done.
test('made-up versions, screens and steps are all counted in one go', async () => {
  // A server of its own: a connection that rests while the database is this busy gets closed.
  const busy = await startServer();
  onTestFinished(() => busy.close());
  await busy.db.query(
    `insert into public.morsk_events (actor, event, props, platform, app_version, at, day)
      select 'anna', (array['error', 'view', 'onboarding_started', 'onboarding_step'])[1 + number % 4],
        jsonb_build_object('view', number, 'step', number), 'web', number, $1::date, $1::date
      from generate_series(10, 80009) number`,
    [ago(1)],
  );
  await busy.account('admin@example.nl', PASSWORD);
  await busy.makeAdmin('admin@example.nl');
  const client = new Client(busy);
  await client.signIn('admin@example.nl');
  const { body } = await client.call('morsk_admin_metrics_v2', { p_days: 7, p_platform: 'all' });
  const { versions, views, onboarding } = body;
  expect(versions).toHaveLength(80_000);
  expect(versions.filter(({ version }: { version: string }) => /^1[23]$/.test(version))).toEqual([
    { platform: 'web', version: '13', actors: 1, errorActors: 0, errors: 0 },
    { platform: 'web', version: '12', actors: 0, errorActors: 1, errors: 1 },
  ]);
  expect(views).toEqual([{ view: 'other', actors: 1, count: 20_000 }]);
  expect(onboarding.slice(0, 2)).toMatchObject([{ actors: 1 }, { actors: 0 }]);
});

test('who leaves is taken out of the totals, and the others stay in', async () => {
  await server.db.query(
    `insert into public.morsk_events (actor, event, props, platform, app_version, at, day)
      select actor, event, '{}', 'web', 'web', now(), current_date
      from (values ('anna', 'app_open'), ('bo', 'app_open'), ('bo', 'weight_logged')) did (actor, event)`,
  );
  await server.db.query("delete from public.morsk_events where actor = 'bo'");
  const { rows } = await server.db.query('select event, count from public.morsk_usage_counts');
  expect(rows).toEqual([{ event: 'app_open', count: 1 }]);
});

test('every event and every screen has a place in the totals', async () => {
  const { rows } = await server.db.query<{ events: string[]; views: string[] }>(
    'select public.morsk_usage_events() as events, public.morsk_usage_views() as views',
  );
  expect(rows[0]!.events.sort()).toEqual([...TavoMetricsCore.EVENTS].sort());
  expect(rows[0]!.views.sort()).toEqual(Object.keys(views).sort());
});

test('nobody but an administrator gets one figure of it', async () => {
  const ask = (client: Client) =>
    client.call('morsk_admin_metrics_v2', { p_days: 30, p_platform: 'all' });
  const refusal = { code: '42501', message: 'admin_required' };
  await server.account('bo@example.nl', PASSWORD);
  const bo = new Client(server);
  await bo.signIn('bo@example.nl');
  const role = await bo.send('POST', '/rest/v1/morsk_admins', { user_id: bo.session!.user.id });
  expect(role.status).toBe(404);
  expect(await ask(bo)).toMatchObject({ status: 403, body: refusal });
  expect(Object.keys((await ask(bo)).body)).not.toContain('totals');
  expect((await ask(new Client(server))).status).toBe(401);

  // The role counts at every call, not at signing in.
  await server.makeAdmin('bo@example.nl');
  expect((await ask(bo)).status).toBe(200);
  await server.db.query('delete from public.morsk_admins where user_id = $1', [
    bo.session!.user.id,
  ]);
  expect(await ask(bo)).toMatchObject({ status: 403, body: refusal });
});
