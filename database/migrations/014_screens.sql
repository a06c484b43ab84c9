-- The application knows its own screens: each start adds the new ones to this list, so that none needs
-- a migration. Their place here is a bit in the totals: new ones go at the end, and none ever leaves.
alter table public.morsk_usage_settings add column views text[];
update public.morsk_usage_settings set views = public.morsk_usage_views();

-- What has no bit left counts as "other", as everything does that isn't in the list.
create or replace function public.morsk_usage_views() returns text[]
language sql stable set search_path = '' as $$
  select views[:64] from public.morsk_usage_settings
$$;
