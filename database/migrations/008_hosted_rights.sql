-- A newer project opens nothing by itself. These are the rights of who sends the push messages, of the
-- mail provider's webhook and of the daily clean-up.

grant select on public.morsk_privacy, public.morsk_logbooks to service_role;
grant select, update, delete on public.morsk_push_subscriptions to service_role;
grant select, delete on public.morsk_timer_pushes to service_role;
grant select, insert on public.morsk_email_events to service_role;
grant execute on function public.morsk_consent_version(), public.morsk_forget_old_events()
  to service_role;

-- The accounts after the given one, a hundred at most, that wait for the weekly reminder: reading every
-- logbook at once kept everybody else waiting. Each comes with its devices when nobody there has weighed
-- in on the last seven days and progress is still in use.
drop function public.morsk_weekly_reminders(date);
create function public.morsk_weekly_reminders(p_today date, p_after uuid)
returns table (account uuid, devices jsonb)
language sql stable set search_path = '' as $$
  select waiting.user_id, case when coalesce(enabled::text like '%"progress"%', true)
    -- Compared in their quotes: taking text out of a record fails on characters text can't hold.
    and not exists (
      select from json_array_elements(case json_typeof(weights) when 'array' then weights end) weight
      where (weight -> 'date')::text between to_json(p_today - 6)::text and to_json(p_today)::text)
    then waiting.devices else '[]' end
  from (
    select device.user_id, jsonb_agg(device.subscription) as devices
    from public.morsk_push_subscriptions device
    join public.morsk_privacy consent on consent.user_id = device.user_id
      and consent.version = public.morsk_consent_version() and consent.status = 'granted'
    where device.weekly and device.reminded_on is distinct from p_today
      and device.user_id > p_after
    group by device.user_id order by device.user_id limit 100
  ) waiting
  left join public.morsk_logbooks book on book.user_id = waiting.user_id
  left join lateral (
    select weights, "modulePreferences" -> 'enabled' as enabled
    from json_to_record(book.payload) as part (weights json, "modulePreferences" json)
  ) part on true
  order by waiting.user_id
$$;
revoke execute on function public.morsk_weekly_reminders(date, uuid)
  from public, anon, authenticated;
grant execute on function public.morsk_weekly_reminders(date, uuid) to service_role;

-- First the consents, which every call that stores something holds on to until it is done: whoever comes
-- later is refused, and nothing is left behind or waits in a circle.
create or replace function public.morsk_delete_account(p_confirmation text) returns void
language plpgsql security definer set search_path = '' as $$
begin
  if p_confirmation is distinct from 'DELETE_MY_ACCOUNT' then
    raise exception 'confirmation_required' using errcode = '22023';
  end if;
  delete from public.morsk_privacy where user_id = auth.uid();
  delete from public.morsk_usage_consent where user_id = auth.uid();
  delete from auth.users where id = auth.uid();
  delete from public.morsk_events where actor = public.morsk_actor(auth.uid());
end
$$;

create or replace function public.record_morsk_open(p_event_id uuid) returns void
language plpgsql set search_path = '' as $$
begin
  if p_event_id is null then
    raise exception 'invalid_visit' using errcode = '22023';
  end if;
  insert into public.morsk_opens (event_id, user_id)
    select p_event_id, user_id from public.morsk_usage_consent
      where user_id = auth.uid() and granted for share
    on conflict do nothing;
end
$$;
