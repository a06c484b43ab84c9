-- The weekly reminder comes once a week, also to who is ill or away and weighs in on none of the days.

create or replace function public.morsk_weekly_reminders(p_today date, p_after uuid)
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
    where device.weekly and coalesce(device.reminded_on <= p_today - 7, true)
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
