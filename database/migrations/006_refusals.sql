-- The data interface takes a raised 40001 for a passing failure and repeats the call without end, and
-- answers 54000 as a fault of its own. It answers with exactly what a raised PGRST tells.

create function public.morsk_refuse(p_status integer, p_code text, p_message text) returns void
language plpgsql immutable set search_path = '' as $$
begin
  raise sqlstate 'PGRST' using
    message = json_build_object('code', p_code, 'message', p_message)::text,
    detail = json_build_object('status', p_status, 'headers', json_build_object())::text;
end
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
  if consent is null
    or (consent = 'withdrawn' and not public.morsk_recipes_only(p_payload::jsonb)) then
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

create or replace function public.morsk_schedule_timer_push(
  p_timer_id text, p_title text, p_body text, p_due_at timestamptz) returns void
language plpgsql security definer set search_path = '' as $$
begin
  if coalesce(length(p_timer_id) not between 1 and 400, true) or p_due_at is null
    or p_due_at > now() + interval '31 days' then
    raise exception 'invalid_timer' using errcode = '22023';
  end if;
  if (select count(*) >= 100 from public.morsk_timer_pushes
    where user_id = auth.uid() and timer_id <> p_timer_id) then
    perform public.morsk_refuse(413, '54000', 'too_many_timers');
  end if;
  insert into public.morsk_timer_pushes (user_id, timer_id, title, body, due_at)
    values (auth.uid(), p_timer_id, left(coalesce(p_title, ''), 80), left(coalesce(p_body, ''), 200),
      p_due_at)
    on conflict (user_id, timer_id) do update
      set title = excluded.title, body = excluded.body, due_at = excluded.due_at;
end
$$;

revoke execute on function public.morsk_refuse(integer, text, text)
  from public, anon, authenticated;
