-- Where an account's devices receive messages, and the cooking timers that ring there.

create table public.morsk_push_subscriptions (
  endpoint text primary key check (endpoint ~ '^https://' and length(endpoint) <= 2048),
  user_id uuid not null references auth.users on delete cascade,
  subscription jsonb not null,
  -- One subscription serves cooking timers and the weekly reminder; only this tells them apart.
  weekly boolean not null default false,
  reminded_on date,
  saved_at timestamptz not null default now()
);
create index on public.morsk_push_subscriptions (user_id);

create table public.morsk_timer_pushes (
  user_id uuid not null references auth.users on delete cascade,
  timer_id text not null check (length(timer_id) between 1 and 400),
  title text not null,
  body text not null,
  due_at timestamptz not null,
  primary key (user_id, timer_id)
);
create index on public.morsk_timer_pushes (due_at);

alter table public.morsk_push_subscriptions enable row level security;
alter table public.morsk_timer_pushes enable row level security;
revoke all on public.morsk_push_subscriptions, public.morsk_timer_pushes from anon, authenticated;
grant select, delete on public.morsk_push_subscriptions, public.morsk_timer_pushes to authenticated;

create policy "own devices" on public.morsk_push_subscriptions to authenticated
  using (user_id = (select auth.uid()));
create policy "own timers" on public.morsk_timer_pushes to authenticated
  using (user_id = (select auth.uid()));

-- Owner's rights: a device that changes hands takes its row along from the previous account.
-- Without p_weekly the account's earlier choice for this device stays.
create function public.save_morsk_subscription(p_subscription jsonb, p_weekly boolean default null)
returns void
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
      jsonb_build_object('endpoint', p_subscription -> 'endpoint', 'keys', p_subscription -> 'keys'),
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

-- Owner's rights: written straight into the table, a timer would pass by these limits.
create function public.morsk_schedule_timer_push(
  p_timer_id text, p_title text, p_body text, p_due_at timestamptz) returns void
language plpgsql security definer set search_path = '' as $$
begin
  if coalesce(length(p_timer_id) not between 1 and 400, true) or p_due_at is null
    or p_due_at > now() + interval '31 days' then
    raise exception 'invalid_timer' using errcode = '22023';
  end if;
  if (select count(*) >= 100 from public.morsk_timer_pushes
    where user_id = auth.uid() and timer_id <> p_timer_id) then
    raise exception 'too_many_timers' using errcode = '54000';
  end if;
  insert into public.morsk_timer_pushes (user_id, timer_id, title, body, due_at)
    values (auth.uid(), p_timer_id, left(coalesce(p_title, ''), 80), left(coalesce(p_body, ''), 200),
      p_due_at)
    on conflict (user_id, timer_id) do update
      set title = excluded.title, body = excluded.body, due_at = excluded.due_at;
end
$$;

create function public.morsk_cancel_timer_push(p_timer_id text default null) returns void
language sql set search_path = '' as $$
  delete from public.morsk_timer_pushes
    where user_id = auth.uid() and timer_id = coalesce(nullif(p_timer_id, ''), timer_id)
$$;

-- Owner's rights, as for saving. A withdrawal raises the revision: devices that still hold the
-- whole logbook find theirs outdated.
create function public.morsk_set_privacy(p_granted boolean, p_version text) returns json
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
    update public.morsk_logbooks set payload = public.morsk_recipes_of(payload),
      revision = revision + 1, saved_at = now() where user_id = auth.uid();
    delete from public.morsk_push_subscriptions where user_id = auth.uid();
    delete from public.morsk_timer_pushes where user_id = auth.uid();
  end if;
  return json_build_object('version', p_version, 'status', choice);
end
$$;

-- Devices that asked for the weekly reminder, whose account has weighed in on none of the last
-- seven days and still uses the progress module; each at most once a day.
create function public.morsk_weekly_reminders(p_today date)
returns table (endpoint text, subscription jsonb)
language sql stable set search_path = '' as $$
  select device.endpoint, device.subscription
  from public.morsk_push_subscriptions device
  join public.morsk_privacy consent on consent.user_id = device.user_id
    and consent.version = public.morsk_consent_version() and consent.status = 'granted'
  left join public.morsk_logbooks book on book.user_id = device.user_id
  where device.weekly and device.reminded_on is distinct from p_today
    and coalesce((book.payload #> '{modulePreferences,enabled}')::text like '%"progress"%', true)
    -- Compared in their quotes: taking text out of a record fails on characters text can't hold.
    and not exists (
      select from json_array_elements(
        case json_typeof(book.payload -> 'weights') when 'array' then book.payload -> 'weights' end
      ) weight
      where (weight -> 'date')::text between to_json(p_today - 6)::text and to_json(p_today)::text)
$$;

revoke execute on function public.save_morsk_subscription(jsonb, boolean),
  public.morsk_schedule_timer_push(text, text, text, timestamptz),
  public.morsk_cancel_timer_push(text), public.morsk_set_privacy(boolean, text),
  public.morsk_weekly_reminders(date) from public, anon, authenticated;
grant execute on function public.save_morsk_subscription(jsonb, boolean),
  public.morsk_schedule_timer_push(text, text, text, timestamptz),
  public.morsk_cancel_timer_push(text), public.morsk_set_privacy(boolean, text) to authenticated;
grant execute on function public.morsk_weekly_reminders(date) to service_role;
