-- Whether progress is still in use and nobody weighed in on the last seven days. Somebody who is pregnant,
-- recovers, breastfeeds, is under 18 or told of a condition or an eating disorder is not asked to weigh:
-- the application keeps the same rule.
create or replace function public.morsk_weigh_in_due(p_payload json, p_today date) returns boolean
language plpgsql stable set search_path = '' as $$
begin
  return (
    select coalesce(("modulePreferences" -> 'enabled')::text like '%"progress"%', true)
      and coalesce("healthProfile" ->> 'situation', 'none') = 'none'
      and coalesce("healthProfile" ->> 'breastfeeding', 'none') = 'none'
      and not exists (
        select from (values (coaching -> 'intake'), (onboarding #> '{training,intake}'),
          (onboarding #> '{nutrition,answers}')) told (answers)
        where answers ->> 'medical' = 'true' or answers ->> 'age' in ('16', '17')
          or (answers ->> 'pregnant' = 'true' and "healthProfile" is null))
      and not exists (
        select from json_array_elements(case json_typeof(weights) when 'array' then weights end) weight
        where (weight -> 'date')::text between to_json(p_today - 6)::text and to_json(p_today)::text)
    from json_to_record(public.morsk_readable(coalesce(p_payload, '{}')))
      as part (weights json, "modulePreferences" json, "healthProfile" json, coaching json, onboarding json));
exception when data_exception or program_limit_exceeded then
  -- A logbook that can't be read, nested too deep for one, counts as an empty one.
  return true;
end
$$;
