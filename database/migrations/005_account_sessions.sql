-- What people take along also tells where they are signed in.

create or replace function public.morsk_export_privacy() returns json
language sql stable security definer set search_path = '' as $$
  select json_build_object(
    'account', (select json_build_object('id', id, 'email', email, 'createdAt', created_at,
      'lastSignInAt', last_sign_in_at)
      from auth.users where id = auth.uid()),
    'sessions', (select coalesce(json_agg(json_build_object(
      'startedAt', session.created_at,
      'lastRenewedAt', (select max(token.created_at) from auth.refresh_tokens token
        where token.session_id = session.id)) order by session.created_at), '[]')
      from auth.sessions session where session.user_id = auth.uid()),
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
