-- What one account stores or sends must not take the service from everybody else.

-- A logbook may hold zero characters and half ones, but no part of it can be taken out while it does:
-- this leaves them out. Backslashes get another spelling first, so that none passes for an escape.
create function public.morsk_readable(p_payload json) returns json
language sql immutable set search_path = '' as $$
  select case when strpos(p_payload::text, '\u') = 0 then p_payload
    else regexp_replace(replace(p_payload::text, '\\', '\u005c'),
      '(\\ud[89ab]..\\ud[c-f]..)|\\u(?:0000|d[89a-f]..)', '\1', 'gi')::json end
$$;

-- Whether progress is still in use and nobody weighed in on the last seven days.
create function public.morsk_weigh_in_due(p_payload json, p_today date) returns boolean
language plpgsql stable set search_path = '' as $$
begin
  return (
    select coalesce(("modulePreferences" -> 'enabled')::text like '%"progress"%', true)
      and not exists (
        select from json_array_elements(case json_typeof(weights) when 'array' then weights end) weight
        where (weight -> 'date')::text between to_json(p_today - 6)::text and to_json(p_today)::text)
    from json_to_record(public.morsk_readable(coalesce(p_payload, '{}')))
      as part (weights json, "modulePreferences" json));
exception when data_exception or program_limit_exceeded then
  -- A logbook that can't be read, nested too deep for one, counts as an empty one.
  return true;
end
$$;

revoke execute on function public.morsk_readable(json), public.morsk_weigh_in_due(json, date)
  from public, anon, authenticated;
grant execute on function public.morsk_readable(json), public.morsk_weigh_in_due(json, date)
  to service_role;

create or replace function public.morsk_weekly_reminders(p_today date, p_after uuid)
returns table (account uuid, devices jsonb)
language sql stable set search_path = '' as $$
  select waiting.user_id,
    case when public.morsk_weigh_in_due(book.payload, p_today) then waiting.devices else '[]' end
  from (
    select device.user_id, jsonb_agg(device.subscription) as devices
    from public.morsk_push_subscriptions device
    join public.morsk_privacy consent on consent.user_id = device.user_id
      and consent.version = public.morsk_consent_version() and consent.status = 'granted'
    where device.weekly and coalesce(device.reminded_on <= p_today - 7, true)
      and device.user_id > p_after
    group by device.user_id order by device.user_id limit 100
  ) waiting
  left join public.morsk_logbooks book on book.user_id = waiting.user_id
  order by waiting.user_id
$$;

-- Nor may such a character stand in the way of a withdrawal.
create or replace function public.morsk_set_privacy(p_granted boolean, p_version text) returns json
language plpgsql security definer set search_path = '' as $$
declare
  choice text := case when p_granted then 'granted' else 'withdrawn' end;
begin
  if p_granted is null or p_version is distinct from public.morsk_consent_version() then
    raise exception 'invalid_consent' using errcode = '22023';
  end if;
  insert into public.morsk_privacy (user_id, version, status)
    values (auth.uid(), p_version, choice)
    on conflict (user_id) do update
      set version = excluded.version, status = excluded.status, chosen_at = now();
  if not p_granted then
    update public.morsk_logbooks
      set payload = public.morsk_recipes_of(public.morsk_readable(payload)),
        revision = revision + 1, saved_at = now() where user_id = auth.uid();
    delete from public.morsk_push_subscriptions where user_id = auth.uid();
    delete from public.morsk_timer_pushes where user_id = auth.uid();
  end if;
  return json_build_object('version', p_version, 'status', choice);
end
$$;

-- Only the two keys that were checked are kept: the sender reads everybody's devices in one go, and
-- whatever stood beside those keys could be too large for that.
create or replace function public.save_morsk_subscription(
  p_subscription jsonb, p_weekly boolean default null) returns void
language plpgsql security definer set search_path = '' as $$
begin
  perform from public.morsk_privacy where user_id = auth.uid()
    and version = public.morsk_consent_version() and status = 'granted' for share;
  if not found then
    raise exception 'health_consent_required' using errcode = '42501';
  end if;
  if coalesce(p_subscription ->> 'endpoint' !~ '^https://[^/]+/'
    or length(p_subscription ->> 'endpoint') > 2048
    or p_subscription #>> '{keys,p256dh}' !~ '^[A-Za-z0-9_-]{87}=?$'
    or p_subscription #>> '{keys,auth}' !~ '^[A-Za-z0-9_-]{22}(==)?$', true) then
    raise exception 'invalid_subscription' using errcode = '22023';
  end if;

  insert into public.morsk_push_subscriptions as old (endpoint, user_id, subscription, weekly)
    values (p_subscription ->> 'endpoint', auth.uid(),
      jsonb_build_object('endpoint', p_subscription -> 'endpoint', 'keys', jsonb_build_object(
        'p256dh', p_subscription #> '{keys,p256dh}', 'auth', p_subscription #> '{keys,auth}')),
      coalesce(p_weekly, false))
    on conflict (endpoint) do update set
      user_id = excluded.user_id, subscription = excluded.subscription, saved_at = now(),
      weekly = coalesce(p_weekly, old.user_id = excluded.user_id and old.weekly),
      reminded_on = case when old.user_id = excluded.user_id then old.reminded_on end;

  -- Browsers renew their endpoints; the oldest leave when an account gathers too many.
  delete from public.morsk_push_subscriptions where endpoint in (
    select endpoint from public.morsk_push_subscriptions where user_id = auth.uid()
      order by saved_at desc offset 20);
end
$$;

update public.morsk_push_subscriptions
  set subscription = jsonb_set(subscription, '{keys}', jsonb_build_object(
    'p256dh', subscription #> '{keys,p256dh}', 'auth', subscription #> '{keys,auth}'))
  where (subscription -> 'keys') - array['p256dh', 'auth'] <> '{}';

-- A count of nothing would still tell what somebody who left did on a day.
create or replace function public.morsk_usage_total() returns trigger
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
    -- The days as a list: a join that was planned for few rows would read them again for each count.
    delete from public.morsk_usage_counts
      where count = 0 and day = any (array(select distinct day from changed));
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

delete from public.morsk_usage_counts where count = 0;

-- Events older than any report looks back; their totals go with them. Who has a time limit names how
-- many days go at once, and hears whether more are left.
drop function public.morsk_forget_old_events();
create function public.morsk_forget_old_events(p_days integer default null) returns boolean
language sql security definer set search_path = '' as $$
  delete from public.morsk_events
    where day < least(current_date - 400, (select min(day) + p_days from public.morsk_events));
  select coalesce(min(day) < current_date - 400, false) from public.morsk_events
$$;
revoke execute on function public.morsk_forget_old_events(integer) from public, anon, authenticated;
grant execute on function public.morsk_forget_old_events(integer) to service_role;

-- Anybody can make up versions and steps, so no list may read its rows again for each row of another:
-- the versions are grouped once, and the planner, which the embedded database tells nothing about the
-- size of its tables, may not choose to.
create or replace function public.morsk_admin_metrics_v2(p_days integer, p_platform text)
returns json
language plpgsql stable security definer set search_path = '' set work_mem = '64MB' set jit = off
set enable_nestloop = off as $$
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
    select actor, at, event, case
      when event = 'intake_completed' then 7
      when props ->> 'step' = any ('{1,2,3,4,5,6,7}') then (props ->> 'step')::integer
      else 0 end as step
    from public.morsk_events
    where day between first_day and last_day and p_platform in ('all', platform)
      and event in ('onboarding_started', 'onboarding_step', 'intake_completed')
  ),
  starters as (
    select started.actor, max(later.step) as step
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
        count(*) filter (where events & any_error <> 0) as "errorActors", sum(errors) as errors
      from (select platform, app_version, events, 0 as errors from devices
        union all select platform, app_version, 0, count from counted
          where day >= first_day and event = 'error') used
      group by platform, app_version) row),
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
