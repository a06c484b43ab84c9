-- What people take along also holds their usage records. Thousands of large ones kept everybody else
-- waiting while one account was written out.

-- No number of ours has a hundred digits, and the database writes each of them out. Records leave with
-- their day, so that its totals stay right.
delete from public.morsk_events where (actor, day) in (
  select actor, day from public.morsk_events where props::text ~ '\d{100}');

-- The consent is locked: an account that ends at this moment waits, and then takes these along too; and
-- of calls at once each counts what the one before it added.
create or replace function public.morsk_track_events(p_events jsonb) returns integer
language plpgsql security definer set search_path = '' as $$
declare
  sender text := public.morsk_actor(auth.uid());
  added integer;
begin
  perform from public.morsk_usage_consent where user_id = auth.uid() and granted for no key update;
  if not found then
    raise exception 'metrics_consent_required' using errcode = '42501';
  end if;
  if jsonb_typeof(p_events) is distinct from 'array'
    or jsonb_array_length(p_events) not between 1 and 50 then
    raise exception 'invalid_events' using errcode = '22023';
  end if;
  -- Some 600 records of the usual size within a day, more than anybody's use gives. What is too much is
  -- dropped without a word: a refusal would only be sent again. Whatever came today happened at most two
  -- days before.
  if (select sum(200 + length(props::text)) > 150000 from public.morsk_events
    where actor = sender and at > now() - interval '3 days'
      and received_at > now() - interval '1 day') then
    return 0;
  end if;

  insert into public.morsk_events (actor, event, props, platform, app_version, at, day)
    select sender, item ->> 'event', item -> 'props', item ->> 'platform',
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
      and (item -> 'props')::text !~ '\d{100}'
      and item ->> 'event' = any (public.morsk_usage_events())
    on conflict do nothing;
  get diagnostics added = row_count;
  return added;
end
$$;

-- Owner's rights: written straight into the table, visits would pass by their limit.
create or replace function public.record_morsk_open(p_event_id uuid) returns void
language plpgsql security definer set search_path = '' as $$
begin
  if p_event_id is null then
    raise exception 'invalid_visit' using errcode = '22023';
  end if;
  perform from public.morsk_usage_consent where user_id = auth.uid() and granted for no key update;
  if found and (select count(*) < 100 from public.morsk_opens
    where user_id = auth.uid() and opened_at > now() - interval '1 day') then
    insert into public.morsk_opens (event_id, user_id) values (p_event_id, auth.uid())
      on conflict do nothing;
  end if;
end
$$;
revoke insert on public.morsk_opens from authenticated;
