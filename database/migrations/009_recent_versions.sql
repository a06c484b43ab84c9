-- A device whose last write was never answered has to know it again, also when another one went on from
-- it. So beside a logbook stand the digests of its last twenty versions.

alter table public.morsk_logbooks add column recent text[] not null default '{}';

create function public.morsk_note_version() returns trigger
language plpgsql set search_path = '' as $$
begin
  new.recent := array[encode(sha256(convert_to(new.payload::text, 'UTF8')), 'hex')];
  -- Of what was withdrawn nothing stays.
  if tg_op = 'UPDATE' and not exists (select from public.morsk_privacy
    where user_id = new.user_id and status = 'withdrawn') then
    new.recent := new.recent || old.recent[1:19];
  end if;
  return new;
end
$$;

create trigger note_version before insert or update of payload on public.morsk_logbooks
  for each row execute function public.morsk_note_version();

-- The revision of the logbook when one of those versions was exactly this, and nothing otherwise.
create function public.morsk_logbook_holds(p_digest text) returns bigint
language sql stable set search_path = '' as $$
  select revision from public.morsk_logbooks
    where user_id = auth.uid() and p_digest = any (recent)
$$;

revoke execute on function public.morsk_note_version(), public.morsk_logbook_holds(text)
  from public, anon, authenticated;
grant execute on function public.morsk_logbook_holds(text) to authenticated;
