-- What people may always do with an account of their own: take everything along, and end it.

create function public.morsk_export_privacy() returns json
language sql stable security definer set search_path = '' as $$
  select json_build_object(
    'account', (select json_build_object('id', id, 'email', email, 'createdAt', created_at)
      from auth.users where id = auth.uid()),
    'healthConsent', (select json_build_object(
      'version', version, 'status', status, 'chosenAt', chosen_at)
      from public.morsk_privacy where user_id = auth.uid()),
    'logbook', (select json_build_object(
      'payload', payload, 'revision', revision, 'savedAt', saved_at)
      from public.morsk_logbooks where user_id = auth.uid()),
    'pushSubscriptions', (select coalesce(json_agg(json_build_object(
      'endpoint', endpoint, 'weekly', weekly, 'savedAt', saved_at)), '[]')
      from public.morsk_push_subscriptions where user_id = auth.uid()),
    'timerPushes', (select coalesce(json_agg(json_build_object(
      'timerId', timer_id, 'title', title, 'body', body, 'dueAt', due_at)), '[]')
      from public.morsk_timer_pushes where user_id = auth.uid()),
    'usageConsent', (select json_build_object('granted', granted, 'chosenAt', chosen_at)
      from public.morsk_usage_consent where user_id = auth.uid()),
    'visits', (select coalesce(json_agg(opened_at order by opened_at), '[]')
      from public.morsk_opens where user_id = auth.uid()),
    'usageEvents', (select coalesce(json_agg(json_build_object('event', event, 'props', props,
      'platform', platform, 'appVersion', app_version, 'at', at) order by at), '[]')
      from public.morsk_events where actor = public.morsk_actor(auth.uid())),
    'administrator', (select exists (
      select from public.morsk_admins where user_id = auth.uid())))
$$;

-- The confirmation is a word the application always sends: it keeps a stray call from ending an
-- account. All other rows go with the login.
create function public.morsk_delete_account(p_confirmation text) returns void
language plpgsql security definer set search_path = '' as $$
begin
  if p_confirmation is distinct from 'DELETE_MY_ACCOUNT' then
    raise exception 'confirmation_required' using errcode = '22023';
  end if;
  delete from public.morsk_events where actor = public.morsk_actor(auth.uid());
  delete from auth.users where id = auth.uid();
end
$$;

revoke execute on function public.morsk_export_privacy(), public.morsk_delete_account(text)
  from public, anon, authenticated;
grant execute on function public.morsk_export_privacy(), public.morsk_delete_account(text)
  to authenticated;
