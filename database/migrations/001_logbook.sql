-- One logbook per account, kept only with the account's consent for health data.

-- Changes together with the text that people agree to; choices made for an older text count as none.
create function public.morsk_consent_version() returns text
language sql immutable set search_path = '' as $$
  select 'health-logbook-2026-09-10'
$$;

create table public.morsk_privacy (
  user_id uuid primary key references auth.users on delete cascade,
  version text not null,
  status text not null check (status in ('granted', 'withdrawn')),
  chosen_at timestamptz not null default now()
);

-- Plain json: the order of the keys carries meaning (the order of the plans), which jsonb loses.
create table public.morsk_logbooks (
  user_id uuid primary key references auth.users on delete cascade,
  payload json not null,
  revision bigint not null default 1 check (revision >= 1),
  saved_at timestamptz not null default now()
);

alter table public.morsk_privacy enable row level security;
alter table public.morsk_logbooks enable row level security;
revoke all on public.morsk_privacy, public.morsk_logbooks from anon, authenticated;
grant select on public.morsk_privacy, public.morsk_logbooks to authenticated;

create policy "own choice" on public.morsk_privacy for select to authenticated
  using (user_id = (select auth.uid()));
create policy "own logbook" on public.morsk_logbooks for select to authenticated
  using (user_id = (select auth.uid()));

create function public.morsk_privacy_status() returns json
language sql stable set search_path = '' as $$
  select json_build_object(
    'version', public.morsk_consent_version(),
    'status', coalesce(
      (select status from public.morsk_privacy
        where user_id = auth.uid() and version = public.morsk_consent_version()),
      'pending'))
$$;

-- True when a logbook holds recipe data and nothing else that a person entered.
create function public.morsk_recipes_only(p_payload jsonb) returns boolean
language sql immutable set search_path = '' as $$
  select coalesce(
    jsonb_typeof(p_payload) = 'object'
    and p_payload - array['recipeFavorites', 'mealHousehold', 'recipePreferences',
      'recipeReplacements', 'modulePreferences', 'rewards', 'tracker', 'profile']
      = '{"version": 2, "sessions": [], "weights": [], "runs": [], "drafts": {}, "weekly": {},
          "reminderDay": ""}'
    and (p_payload -> 'profile') - 'startDate' = '{"startWeight": null, "milestones": []}'
    and coalesce(p_payload -> 'tracker' = '{"version": 1, "goals": {"kcal": null, "water": 2000},
          "foods": [], "entries": [], "water": []}', true),
    false)
$$;

-- What stays of a logbook without consent. An absent diary is completed by every reader.
create function public.morsk_recipes_of(p_payload json) returns json
language sql stable set search_path = '' as $$
  select json_object_agg(key, value) from (values
    ('version', '2'::json),
    ('profile', json_build_object(
      'startDate', to_char(now() at time zone 'Europe/Amsterdam', 'YYYY-MM-DD'),
      'startWeight', null,
      'milestones', '[]'::json)),
    ('sessions', '[]'), ('weights', '[]'), ('runs', '[]'),
    ('drafts', '{}'), ('weekly', '{}'), ('reminderDay', '""'),
    ('modulePreferences', '{"version": 1, "status": "configured", "enabled": ["recipes"],
      "legacyNoticeDismissed": true}'),
    ('recipeFavorites', case json_typeof(p_payload -> 'recipeFavorites')
      when 'array' then p_payload -> 'recipeFavorites' else '[]' end),
    ('mealHousehold', case json_typeof(p_payload -> 'mealHousehold')
      when 'object' then p_payload -> 'mealHousehold'
      else '{"adults": 2, "children": 0, "childPortion": 0.5}' end),
    ('recipePreferences', case json_typeof(p_payload -> 'recipePreferences')
      when 'object' then p_payload -> 'recipePreferences' end),
    ('recipeReplacements', case json_typeof(p_payload -> 'recipeReplacements')
      when 'array' then p_payload -> 'recipeReplacements' end)
  ) field (key, value) where value is not null
$$;

-- Runs with its owner's rights: the table itself is closed to writing, so that nobody passes by
-- the consent and the revision.
create function public.save_morsk_logbook(p_payload json, p_expected_revision bigint) returns bigint
language plpgsql security definer set search_path = '' as $$
declare
  consent text;
  saved bigint;
begin
  if json_typeof(p_payload) is distinct from 'object' or coalesce(p_expected_revision, -1) < 0 then
    raise exception 'invalid_logbook' using errcode = '22023';
  end if;
  if octet_length(p_payload::text) > 1900000 then
    raise exception 'logbook_too_large' using errcode = '54000';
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
    raise exception 'stale_revision' using errcode = '40001';
  end if;
  return saved;
end
$$;

revoke execute on function public.morsk_consent_version(), public.morsk_privacy_status(),
  public.morsk_recipes_only(jsonb), public.morsk_recipes_of(json),
  public.save_morsk_logbook(json, bigint) from public, anon, authenticated;
grant execute on function public.morsk_consent_version(), public.morsk_privacy_status(),
  public.save_morsk_logbook(json, bigint) to authenticated;
