-- The report counts from totals per day, kept as events come and go. Reading every event for it took
-- minutes, in which the embedded database answers nobody.

-- A place in these lists is a bit in the totals: new names go at the end, and none ever leaves.
create function public.morsk_usage_events() returns text[]
language sql immutable set search_path = '' as $$
  select array['app_open', 'view', 'intake_completed', 'module_set', 'workout_started',
    'workout_finished', 'workout_abandoned', 'workout_exercise_swapped', 'sport_logged',
    'weight_logged', 'measurement_logged', 'checkin_answered', 'diary_entry_added', 'water_added',
    'recipe_opened', 'cooking_started', 'cooking_finished', 'cooking_reminder_used',
    'agenda_task_scheduled', 'reward_unlocked', 'benchmarks_set', 'settings_changed',
    'language_set', 'notifications_enabled', 'pwa_installed', 'invite_activated', 'error',
    'onboarding_started', 'onboarding_step']
$$;
create function public.morsk_usage_views() returns text[]
language sql immutable set search_path = '' as $$
  select array['other', 'home', 'dashboard', 'recipes', 'snacks', 'recipe', 'training', 'workout',
    'running', 'diary', 'water', 'agenda', 'progress', 'settings', 'privacy', 'intake', 'cooking',
    'checkin', 'rewards', 'library', 'data', 'plan', 'tasks', 'body', 'food']
$$;

create function public.morsk_usage_bits(p_events text[]) returns bigint
language sql immutable set search_path = '' as $$
  select coalesce(bit_or(1::bigint << (place - 1)::integer), 0)
  from unnest(public.morsk_usage_events()) with ordinality as known (event, place)
  where event = any (p_events)
$$;

-- What somebody did on a day, as bits.
create table public.morsk_usage_days (
  actor text not null,
  day date not null,
  platform text not null,
  app_version text not null,
  events bigint not null,
  views bigint not null,
  primary key (actor, day, platform, app_version)
);

-- How often everybody together did it.
create table public.morsk_usage_counts (
  day date not null,
  platform text not null,
  app_version text not null,
  event text not null,
  view text not null,
  count integer not null,
  received_at timestamptz not null,
  primary key (day, platform, app_version, event, view)
);

alter table public.morsk_usage_days enable row level security;
alter table public.morsk_usage_counts enable row level security;
revoke all on public.morsk_usage_days, public.morsk_usage_counts from anon, authenticated;

-- The set-up is followed event by event.
create index on public.morsk_events (day, actor)
  where event in ('onboarding_started', 'onboarding_step', 'intake_completed');

create function public.morsk_usage_total() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  -- In the order of the key: people who send at once would otherwise wait for each other.
  insert into public.morsk_usage_counts as total
    select day, platform, app_version, event, view,
      case tg_op when 'INSERT' then count(*) else -count(*) end, max(received_at)
    from (select *, case when event <> 'view' then ''
        when props ->> 'view' = any (public.morsk_usage_views()) then props ->> 'view'
        else 'other' end as view
      from changed) change
    group by 1, 2, 3, 4, 5 order by 1, 2, 3, 4, 5
    on conflict (day, platform, app_version, event, view) do update
      set count = total.count + excluded.count,
        received_at = greatest(total.received_at, excluded.received_at);

  if tg_op = 'DELETE' then
    -- Events leave with their person or with their day, never one by one.
    delete from public.morsk_usage_days total using (select distinct actor, day from changed) gone
      where total.actor = gone.actor and total.day = gone.day;
    return null;
  end if;
  insert into public.morsk_usage_days as total
    select actor, day, platform, app_version,
      bit_or(1::bigint << array_position(public.morsk_usage_events(), event) - 1),
      bit_or(case when event = 'view' then 1::bigint << coalesce(
        array_position(public.morsk_usage_views(), props ->> 'view'), 1) - 1 else 0 end)
    from changed group by 1, 2, 3, 4 order by 1, 2, 3, 4
    on conflict (actor, day, platform, app_version) do update
      set events = total.events | excluded.events, views = total.views | excluded.views;
  return null;
end
$$;

create trigger come after insert on public.morsk_events
  referencing new table as changed for each statement execute function public.morsk_usage_total();
create trigger leave after delete on public.morsk_events
  referencing old table as changed for each statement execute function public.morsk_usage_total();

-- What was stored before comes in once more, now counted.
do $$
begin
  lock table public.morsk_events;
  create temporary table earlier on commit drop as select * from public.morsk_events;
  truncate public.morsk_events, public.morsk_usage_days, public.morsk_usage_counts;
  insert into public.morsk_events select * from earlier;
end
$$;

-- The consent is locked: an account that ends at this moment waits, and then takes these along too.
create or replace function public.morsk_track_events(p_events jsonb) returns integer
language plpgsql security definer set search_path = '' as $$
declare
  added integer;
begin
  perform from public.morsk_usage_consent where user_id = auth.uid() and granted for share;
  if not found then
    raise exception 'metrics_consent_required' using errcode = '42501';
  end if;
  if jsonb_typeof(p_events) is distinct from 'array'
    or jsonb_array_length(p_events) not between 1 and 50 then
    raise exception 'invalid_events' using errcode = '22023';
  end if;

  insert into public.morsk_events (actor, event, props, platform, app_version, at, day)
    select public.morsk_actor(auth.uid()), item ->> 'event', item -> 'props', item ->> 'platform',
      left(coalesce(item ->> 'app_version', ''), 40), moment.at,
      (moment.at at time zone 'Europe/Amsterdam')::date
    from jsonb_array_elements(p_events) item
    -- A device with a wrong clock would count on days that are still to come or long reported.
    cross join lateral (
      select case when sent.at between now() - interval '2 days' and now() + interval '5 minutes'
        then sent.at else now() end as at
      from (select case when item ->> 'at' ~ '^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$'
        then (item ->> 'at')::timestamptz end as at) sent
    ) moment
    where item ->> 'platform' in ('web', 'android', 'ios')
      and jsonb_typeof(item -> 'props') = 'object'
      and length((item -> 'props')::text) <= 4000
      and item ->> 'event' = any (public.morsk_usage_events())
    on conflict do nothing;
  get diagnostics added = row_count;
  return added;
end
$$;

create or replace function public.morsk_forget_old_events() returns void
language sql security definer set search_path = '' as $$
  delete from public.morsk_events where day < current_date - 400;
  delete from public.morsk_usage_counts where day < current_date - 400
$$;

create or replace function public.morsk_admin_metrics_v2(p_days integer, p_platform text)
returns json
language plpgsql stable security definer set search_path = '' set work_mem = '64MB' set jit = off as $$
declare
  -- Only days that are over, in the time zone of the people.
  last_day date := (now() at time zone 'Europe/Amsterdam')::date - 1;
  first_day date := last_day - p_days + 1;
  any_action bigint := ~public.morsk_usage_bits(array['error']);
  any_error bigint := public.morsk_usage_bits(array['error']);
  any_use bigint := public.morsk_usage_bits(array['workout_finished', 'sport_logged',
    'diary_entry_added', 'water_added', 'recipe_opened', 'cooking_finished',
    'agenda_task_scheduled', 'weight_logged', 'measurement_logged']);
  weighing bigint := public.morsk_usage_bits(array['weight_logged']);
  report json;
begin
  if not exists (select from public.morsk_admins where user_id = auth.uid()) then
    raise exception 'admin_required' using errcode = '42501';
  end if;
  if coalesce(p_days not in (7, 30, 90, 180, 365), true)
    or coalesce(p_platform not in ('all', 'web', 'android', 'ios'), true) then
    raise exception 'invalid_report' using errcode = '22023';
  end if;

  with stored as materialized (
    select actor, day, platform, app_version, events, views from public.morsk_usage_days
    where day between last_day - 399 and last_day and p_platform in ('all', platform)
  ),
  counted as materialized (
    select * from public.morsk_usage_counts
    where day between last_day - 399 and last_day and p_platform in ('all', platform) and count > 0
  ),
  -- People on each day, whatever they used it on.
  days as materialized (
    select actor, day, bit_or(events) as events from stored group by actor, day
  ),
  -- Everybody once, with all they did in this period and in the one before.
  people as materialized (
    select actor, min(day) filter (where events & any_action <> 0) as arrival,
      coalesce(bit_or(events) filter (where day >= first_day), 0) as events,
      coalesce(bit_or(views) filter (where day >= first_day), 0) as views,
      coalesce(bit_or(events) filter (
        where day between first_day - p_days and first_day - 1), 0) as before
    from stored group by actor
  ),
  devices as materialized (
    select actor, platform, app_version, bit_or(events) as events
    from stored where day >= first_day group by actor, platform, app_version
  ),
  totals as (
    select period, json_build_object(
      'actors', (select count(*) from people
        where case period when 'current' then events else before end & any_action <> 0),
      'engaged', (select count(*) from people
        where case period when 'current' then events else before end & any_use <> 0),
      'newActors', (select count(*) from people where arrival between from_day and to_day),
      'workouts', coalesce(sum(count) filter (where event = 'workout_finished'), 0),
      'errorActors', (select count(*) from people
        where case period when 'current' then events else before end & any_error <> 0),
      'errors', coalesce(sum(count) filter (where event = 'error'), 0),
      'events', coalesce(sum(count), 0)) as counts
    from (values ('current', first_day, last_day),
      ('previous', first_day - p_days, first_day - 1)) range (period, from_day, to_day)
    left join counted on day between from_day and to_day
    group by period, from_day, to_day
  ),
  -- Everyone who started the training set-up in this period, and how far they came by its end.
  wizard as materialized (
    select actor, at, event, props ->> 'step' as step from public.morsk_events
    where day between first_day and last_day and p_platform in ('all', platform)
      and event in ('onboarding_started', 'onboarding_step', 'intake_completed')
  ),
  starters as (
    select started.actor, max(case
      when later.event = 'intake_completed' then 7
      when later.step ~ '^[0-7]$' then later.step::integer
      else 0 end) as step
    from (select actor, min(at) as at from wizard where event = 'onboarding_started'
      group by actor) started
    join wizard later on later.actor = started.actor and later.at >= started.at
    group by started.actor
  ),
  returns as (
    select date_trunc('week', arrival)::date as week, horizon, count(*) as eligible,
      count(*) filter (where days.events & any_action <> 0) as returned
    from people cross join unnest(array[1, 7, 30]) horizon
    left join days on days.actor = people.actor and days.day = arrival + horizon
    where arrival >= first_day and arrival + horizon <= last_day
    group by 1, 2
  )
  select json_build_object(
    'schemaVersion', 2,
    'generatedAt', now(),
    'range', json_build_object('from', first_day, 'to', last_day, 'days', p_days),
    'totals', (select counts from totals where period = 'current'),
    'previous', (select counts from totals where period = 'previous'),
    'quality', (select json_build_object(
      'comparisonCovered', coalesce(min(day) <= first_day - p_days, false),
      'firstEventDay', min(day),
      'lastEventAt', max(received_at),
      'emailLastAt', (select max(at) from public.morsk_email_events)) from counted),
    'measurement', json_build_object(
      'optedIn', (select count(*) from public.morsk_usage_consent where granted),
      'accounts', (select count(*) from auth.users),
      'effectiveAt', (select measuring_since from public.morsk_usage_settings)),
    'daily', (select json_agg(row order by row.day) from (
      select calendar.day::date as day, coalesce(actors, 0) as actors,
        coalesce(engaged, 0) as engaged, coalesce("newActors", 0) as "newActors"
      from generate_series(first_day::timestamp, last_day, interval '1 day') calendar (day)
      left join (select day, count(*) filter (where events & any_action <> 0) as actors,
        count(*) filter (where events & any_use <> 0) as engaged
        from days group by day) person on person.day = calendar.day
      left join (select arrival, count(*) as "newActors" from people group by arrival) arrivals
        on arrival = calendar.day) row),
    'onboarding', (select json_agg(row order by row.step) from (
      select step, (select count(*) from starters where starters.step >= place.step) as actors
      from generate_series(0, 7) place (step)) row),
    'retention', (select json_agg(row order by row.horizon) from (
      select horizon, round(100.0 * sum(returned) / sum(eligible)) as pct,
        coalesce(sum(returned), 0) as returned, coalesce(sum(eligible), 0) as eligible
      from unnest(array[1, 7, 30]) horizon left join returns using (horizon)
      group by horizon) row),
    'cohorts', (select coalesce(json_agg(row order by row.week desc, row.horizon), '[]') from (
      select week, horizon, round(100.0 * returned / eligible) as pct, returned, eligible
      from returns) row),
    'modules', (select coalesce(json_agg(row order by row.actors desc, row.module), '[]') from (
      select module, count(*) as actors
      from people join (values
        ('training', public.morsk_usage_bits(array['workout_started', 'workout_finished',
          'workout_exercise_swapped', 'sport_logged', 'checkin_answered', 'benchmarks_set',
          'intake_completed'])),
        ('recipes', public.morsk_usage_bits(array[
          'recipe_opened', 'cooking_started', 'cooking_finished'])),
        ('diary', public.morsk_usage_bits(array['diary_entry_added', 'water_added'])),
        ('agenda', public.morsk_usage_bits(array['agenda_task_scheduled'])),
        ('progress', public.morsk_usage_bits(array['weight_logged', 'measurement_logged']))
      ) action (module, bits) on events & bits <> 0
      group by module) row),
    'views', (select coalesce(json_agg(row order by row.count desc, row.view), '[]') from (
      select view, (select count(*) from people where views & (1::bigint << (place - 1)::integer) <> 0)
        as actors, sum(count) as count
      from counted
      join unnest(public.morsk_usage_views()) with ordinality known (view, place) using (view)
      where day >= first_day group by view, place) row),
    'features', (select coalesce(json_agg(row order by row.count desc, row.event), '[]') from (
      select event, (select count(*) from people
          where events & (1::bigint << (place - 1)::integer) <> 0) as actors, sum(count) as count
      from counted
      join unnest(public.morsk_usage_events()) with ordinality known (event, place) using (event)
      where day >= first_day and event not in ('error', 'view') group by event, place) row),
    'platforms', (select coalesce(json_agg(row order by row.actors desc, row.platform), '[]') from (
      select platform, count(distinct actor) as actors
      from devices where events & any_action <> 0 group by 1) row),
    'versions', (select coalesce(json_agg(row order by row.actors desc, row.version), '[]') from (
      select platform, app_version as version,
        count(*) filter (where events & any_action <> 0) as actors,
        count(*) filter (where events & any_error <> 0) as "errorActors",
        (select coalesce(sum(count), 0) from counted where day >= first_day and event = 'error'
          and counted.platform = devices.platform
          and counted.app_version = devices.app_version) as errors
      from devices group by platform, app_version) row),
    'weekly', (select coalesce(json_agg(row order by row.week desc), '[]') from (
      select * from (
        select week, count(*) filter (where events & any_action <> 0) as "activeActors",
          count(*) filter (where events & weighing <> 0) as "weightLogged"
        from (select date_trunc('week', day)::date as week, bit_or(events) as events
          from days where day >= first_day group by actor, 1) person
        group by week) person
      join (
        select date_trunc('week', day)::date as week,
          coalesce(sum(count) filter (where event = 'workout_finished'), 0) as workouts,
          coalesce(sum(count) filter (where event = 'sport_logged'), 0) as sports,
          coalesce(sum(count) filter (where event = 'diary_entry_added'), 0) as "diaryEntries",
          coalesce(sum(count) filter (where event = 'cooking_finished'), 0) as "cookingSessions",
          coalesce(sum(count) filter (where event = 'checkin_answered'), 0) as checkins
        from counted where day >= first_day group by 1) action using (week)) row),
    'email', (select coalesce(json_agg(row order by row.week desc), '[]') from (
      select date_trunc('week', day)::date as week,
        count(*) filter (where type = 'sent') as sent,
        count(*) filter (where type = 'delivered') as delivered,
        count(*) filter (where type = 'bounced') as bounced,
        count(*) filter (where type = 'complained') as complained,
        nullif(count(*) filter (where type = 'opened'), 0) as opened,
        nullif(count(*) filter (where type = 'clicked'), 0) as clicked
      from (select type, (at at time zone 'Europe/Amsterdam')::date as day
        from public.morsk_email_events) mail
      where day between first_day and last_day group by 1) row)
  ) into report;
  return report;
end
$$;

revoke execute on function public.morsk_usage_events(), public.morsk_usage_views(),
  public.morsk_usage_bits(text[]), public.morsk_usage_total() from public, anon, authenticated;
