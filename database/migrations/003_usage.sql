-- Optional usage statistics: pseudonymous events, kept only for accounts that agreed.

create table public.morsk_usage_settings (
  only_row boolean primary key default true check (only_row),
  -- Turns account ids into codes that can't be turned back without it.
  salt text not null default gen_random_uuid() || '-' || gen_random_uuid(),
  measuring_since timestamptz not null default now()
);
insert into public.morsk_usage_settings default values;

create table public.morsk_usage_consent (
  user_id uuid primary key references auth.users on delete cascade,
  granted boolean not null,
  chosen_at timestamptz not null default now()
);

create table public.morsk_opens (
  event_id uuid primary key,
  user_id uuid not null references auth.users on delete cascade,
  opened_at timestamptz not null default now()
);
create index on public.morsk_opens (user_id);

create table public.morsk_events (
  actor text not null,
  event text not null,
  props jsonb not null,
  platform text not null,
  app_version text not null,
  at timestamptz not null,
  day date not null,
  received_at timestamptz not null default now(),
  -- A batch whose answer was lost is sent again.
  unique (actor, at, event, props)
);
create index on public.morsk_events (day);

-- Filled by the mail provider's webhook, where there is one.
create table public.morsk_email_events (
  id text primary key,
  type text not null
    check (type in ('sent', 'delivered', 'bounced', 'complained', 'opened', 'clicked')),
  at timestamptz not null default now()
);

create table public.morsk_admins (
  user_id uuid primary key references auth.users on delete cascade
);

alter table public.morsk_usage_settings enable row level security;
alter table public.morsk_usage_consent enable row level security;
alter table public.morsk_opens enable row level security;
alter table public.morsk_events enable row level security;
alter table public.morsk_email_events enable row level security;
alter table public.morsk_admins enable row level security;
revoke all on public.morsk_usage_settings, public.morsk_usage_consent, public.morsk_opens,
  public.morsk_events, public.morsk_email_events, public.morsk_admins from anon, authenticated;
grant select, insert, update on public.morsk_usage_consent to authenticated;
grant select, insert on public.morsk_opens to authenticated;
grant select on public.morsk_admins to authenticated;

create policy "own choice" on public.morsk_usage_consent to authenticated
  using (user_id = (select auth.uid())) with check (user_id = (select auth.uid()));
create policy "own visits" on public.morsk_opens to authenticated
  using (user_id = (select auth.uid())) with check (user_id = (select auth.uid()));
create policy "own role" on public.morsk_admins for select to authenticated
  using (user_id = (select auth.uid()));

create function public.morsk_metrics_consent() returns json
language sql stable set search_path = '' as $$
  select json_build_object('granted', coalesce(
    (select granted from public.morsk_usage_consent where user_id = auth.uid()), false))
$$;

create function public.morsk_set_metrics_consent(p_granted boolean) returns json
language plpgsql set search_path = '' as $$
begin
  if p_granted is null then
    raise exception 'invalid_consent' using errcode = '22023';
  end if;
  insert into public.morsk_usage_consent (user_id, granted) values (auth.uid(), p_granted)
    on conflict (user_id) do update set granted = excluded.granted, chosen_at = now();
  return json_build_object('granted', p_granted);
end
$$;

-- Sent again until it is answered, so the same visit may arrive more than once.
create function public.record_morsk_open(p_event_id uuid) returns void
language plpgsql set search_path = '' as $$
begin
  if p_event_id is null then
    raise exception 'invalid_visit' using errcode = '22023';
  end if;
  insert into public.morsk_opens (event_id, user_id)
    select p_event_id, user_id from public.morsk_usage_consent
      where user_id = auth.uid() and granted
    on conflict do nothing;
end
$$;

create function public.morsk_actor(p_account uuid) returns text
language sql stable set search_path = '' as $$
  select encode(sha256(convert_to(salt || p_account, 'UTF8')), 'hex')
    from public.morsk_usage_settings
$$;

-- Owner's rights: callers add events, but nobody reads or changes them through the interface.
create function public.morsk_track_events(p_events jsonb) returns integer
language plpgsql security definer set search_path = '' as $$
declare
  added integer;
begin
  if not exists (
    select from public.morsk_usage_consent where user_id = auth.uid() and granted) then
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
      and item ->> 'event' in ('app_open', 'view', 'intake_completed', 'module_set',
        'workout_started', 'workout_finished', 'workout_abandoned', 'workout_exercise_swapped',
        'sport_logged', 'weight_logged', 'measurement_logged', 'checkin_answered',
        'diary_entry_added', 'water_added', 'recipe_opened', 'cooking_started', 'cooking_finished',
        'cooking_reminder_used', 'agenda_task_scheduled', 'reward_unlocked', 'benchmarks_set',
        'settings_changed', 'language_set', 'notifications_enabled', 'pwa_installed',
        'invite_activated', 'error', 'onboarding_started', 'onboarding_step')
    on conflict do nothing;
  get diagnostics added = row_count;
  return added;
end
$$;

create function public.morsk_is_admin() returns boolean
language sql stable set search_path = '' as $$
  select exists (select from public.morsk_admins where user_id = auth.uid())
$$;

-- Owner's rights, because it reads over all accounts; only counts leave it.
create function public.morsk_admin_metrics_v2(p_days integer, p_platform text) returns json
language plpgsql stable security definer set search_path = '' as $$
declare
  -- Only days that are over, in the time zone of the people.
  last_day date := (now() at time zone 'Europe/Amsterdam')::date - 1;
  first_day date := last_day - p_days + 1;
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
    select *, date_trunc('week', day)::date as week, event <> 'error' as active,
      event in ('workout_finished', 'sport_logged', 'diary_entry_added', 'water_added',
        'recipe_opened', 'cooking_finished', 'agenda_task_scheduled', 'weight_logged',
        'measurement_logged') as engaged
    from public.morsk_events
    where day between last_day - 399 and last_day and p_platform in ('all', platform)
  ),
  selected as (select * from stored where day >= first_day),
  arrivals as (select actor, min(day) as day from stored where active group by actor),
  periods as (
    select period, from_day, to_day
    from (values ('current', first_day, last_day),
      ('previous', first_day - p_days, first_day - 1)) value (period, from_day, to_day)
  ),
  totals as (
    select period, json_build_object(
      'actors', count(distinct actor) filter (where active),
      'engaged', count(distinct actor) filter (where engaged),
      'newActors', (select count(*) from arrivals where day between from_day and to_day),
      'workouts', count(*) filter (where event = 'workout_finished'),
      'errorActors', count(distinct actor) filter (where event = 'error'),
      'errors', count(*) filter (where event = 'error'),
      'events', count(actor)) as counts
    from periods left join stored on stored.day between from_day and to_day
    group by period, from_day, to_day
  ),
  -- Everyone who started the training set-up in this period, and how far they came by its end.
  starters as (
    select started.actor, max(case
      when later.event = 'intake_completed' then 7
      when later.props ->> 'step' ~ '^[0-7]$' then (later.props ->> 'step')::integer
      else 0 end) as step
    from (select actor, min(at) as at from selected where event = 'onboarding_started'
      group by actor) started
    left join selected later on later.actor = started.actor and later.at >= started.at
      and later.event in ('onboarding_step', 'intake_completed')
    group by started.actor
  ),
  returns as (
    select date_trunc('week', arrival.day)::date as week, horizon, count(*) as eligible,
      count(*) filter (where exists (select from stored
        where stored.actor = arrival.actor and active and stored.day = arrival.day + horizon)
      ) as returned
    from arrivals arrival cross join unnest(array[1, 7, 30]) horizon
    where arrival.day >= first_day and arrival.day + horizon <= last_day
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
      'emailLastAt', (select max(at) from public.morsk_email_events)) from stored),
    'measurement', json_build_object(
      'optedIn', (select count(*) from public.morsk_usage_consent where granted),
      'accounts', (select count(*) from auth.users),
      'effectiveAt', (select measuring_since from public.morsk_usage_settings)),
    'daily', (select json_agg(row order by row.day) from (
      select calendar.day::date as day,
        count(distinct actor) filter (where active) as actors,
        count(distinct actor) filter (where engaged) as engaged,
        (select count(*) from arrivals where arrivals.day = calendar.day::date) as "newActors"
      from generate_series(first_day::timestamp, last_day, interval '1 day') calendar (day)
      left join selected on selected.day = calendar.day::date
      group by calendar.day) row),
    'onboarding', (select json_agg(row order by row.step) from (
      select step, (select count(*) from starters where starters.step >= wizard.step) as actors
      from generate_series(0, 7) wizard (step)) row),
    'retention', (select json_agg(row order by row.horizon) from (
      select horizon, round(100.0 * sum(returned) / sum(eligible)) as pct,
        coalesce(sum(returned), 0) as returned, coalesce(sum(eligible), 0) as eligible
      from unnest(array[1, 7, 30]) horizon left join returns using (horizon)
      group by horizon) row),
    'cohorts', (select coalesce(json_agg(row order by row.week desc, row.horizon), '[]') from (
      select week, horizon, round(100.0 * returned / eligible) as pct, returned, eligible
      from returns) row),
    'modules', (select coalesce(json_agg(row order by row.actors desc, row.module), '[]') from (
      select module, count(distinct actor) as actors
      from selected join (values
        ('training', array['workout_started', 'workout_finished', 'workout_exercise_swapped',
          'sport_logged', 'checkin_answered', 'benchmarks_set', 'intake_completed']),
        ('recipes', array['recipe_opened', 'cooking_started', 'cooking_finished']),
        ('diary', array['diary_entry_added', 'water_added']),
        ('agenda', array['agenda_task_scheduled']),
        ('progress', array['weight_logged', 'measurement_logged'])
      ) action (module, events) on event = any (events)
      group by module) row),
    'views', (select coalesce(json_agg(row order by row.count desc, row.view), '[]') from (
      select props ->> 'view' as view, count(distinct actor) as actors, count(*) as count
      from selected where event = 'view' group by 1) row),
    'features', (select coalesce(json_agg(row order by row.count desc, row.event), '[]') from (
      select event, count(distinct actor) as actors, count(*) as count
      from selected where active and event <> 'view' group by 1) row),
    'platforms', (select coalesce(json_agg(row order by row.actors desc, row.platform), '[]') from (
      select platform, count(distinct actor) as actors from selected where active group by 1) row),
    'versions', (select coalesce(json_agg(row order by row.actors desc, row.version), '[]') from (
      select platform, app_version as version,
        count(distinct actor) filter (where active) as actors,
        count(distinct actor) filter (where event = 'error') as "errorActors",
        count(*) filter (where event = 'error') as errors
      from selected group by 1, 2) row),
    'weekly', (select coalesce(json_agg(row order by row.week desc), '[]') from (
      select week, count(distinct actor) filter (where active) as "activeActors",
        count(*) filter (where event = 'workout_finished') as workouts,
        count(*) filter (where event = 'sport_logged') as sports,
        count(*) filter (where event = 'diary_entry_added') as "diaryEntries",
        count(*) filter (where event = 'cooking_finished') as "cookingSessions",
        count(distinct actor) filter (where event = 'weight_logged') as "weightLogged",
        count(*) filter (where event = 'checkin_answered') as checkins
      from selected group by week) row),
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

-- Events older than any report looks back.
create function public.morsk_forget_old_events() returns void
language sql set search_path = '' as $$
  delete from public.morsk_events where day < current_date - 400
$$;

revoke execute on function public.morsk_metrics_consent(),
  public.morsk_set_metrics_consent(boolean), public.record_morsk_open(uuid),
  public.morsk_actor(uuid), public.morsk_track_events(jsonb), public.morsk_is_admin(),
  public.morsk_admin_metrics_v2(integer, text), public.morsk_forget_old_events()
  from public, anon, authenticated;
grant execute on function public.morsk_metrics_consent(),
  public.morsk_set_metrics_consent(boolean), public.record_morsk_open(uuid),
  public.morsk_track_events(jsonb), public.morsk_is_admin(),
  public.morsk_admin_metrics_v2(integer, text) to authenticated;
grant execute on function public.morsk_forget_old_events() to service_role;
