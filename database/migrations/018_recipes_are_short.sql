-- Without consent a logbook holds some hundred thousand bytes at most: a thousand replaced ingredients. To
-- look into one of two megabytes, made of empty records, took seconds, for which everybody else waited.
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
  if consent is null
    or (consent = 'withdrawn' and (octet_length(p_payload::text) > 600000
      or not public.morsk_recipes_only(p_payload::jsonb))) then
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
