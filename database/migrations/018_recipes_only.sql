-- A record that is made jsonb has its keys sorted, which takes seconds when somebody chose a bad order for
-- them, and everybody else waits. Without consent a logbook is looked into field by field: only short ones
-- are compared.

-- True when a logbook holds recipe data and nothing else that a person entered.
create function public.morsk_recipes_only(p_payload json) returns boolean
language sql immutable set search_path = '' as $$
  select coalesce(
    bool_and(case
      when key in ('recipeFavorites', 'mealHousehold', 'recipePreferences', 'recipeReplacements',
        'modulePreferences', 'rewards') then true
      when length(value::text) > 1000 then false
      when key = 'profile' then
        value::jsonb - 'startDate' = '{"startWeight": null, "milestones": []}'
      when key = 'tracker' then
        value::jsonb = '{"version": 1, "goals": {"kcal": null, "water": 2000},
          "foods": [], "entries": [], "water": []}'
      else coalesce(value::jsonb = '{"version": 2, "sessions": [], "weights": [], "runs": [],
          "drafts": {}, "weekly": {}, "reminderDay": ""}'::jsonb -> key, false)
    end)
    and array_agg(key) @> array['version', 'sessions', 'weights', 'runs', 'drafts', 'weekly',
      'reminderDay', 'profile'],
    false)
  from json_each(p_payload)
$$;

create or replace function public.save_morsk_logbook(p_payload json, p_expected_revision bigint)
returns bigint
language plpgsql security definer set search_path = '' as $$
declare
  consent text;
  saved bigint;
begin
  if json_typeof(p_payload) is distinct from 'object' or coalesce(p_expected_revision, -1) < 0 then
    raise exception 'invalid_logbook' using errcode = '22023';
  end if;
  if octet_length(p_payload::text) > 1900000 then
    perform public.morsk_refuse(413, '54000', 'logbook_too_large');
  end if;

  -- Locked, so that a withdrawal at this moment waits and then also reduces what is saved here.
  select status into consent from public.morsk_privacy
    where user_id = auth.uid() and version = public.morsk_consent_version() for share;
  if consent is null or (consent = 'withdrawn' and not public.morsk_recipes_only(p_payload)) then
    raise exception 'health_consent_required' using errcode = '42501';
  end if;

  if p_expected_revision = 0 then
    insert into public.morsk_logbooks (user_id, payload) values (auth.uid(), p_payload)
      on conflict (user_id) do nothing returning revision into saved;
  else
    update public.morsk_logbooks set payload = p_payload, revision = revision + 1, saved_at = now()
      where user_id = auth.uid() and revision = p_expected_revision returning revision into saved;
  end if;
  if saved is null then
    perform public.morsk_refuse(409, '40001', 'stale_revision');
  end if;
  return saved;
end
$$;

drop function public.morsk_recipes_only(jsonb);
revoke execute on function public.morsk_recipes_only(json) from public, anon, authenticated;
