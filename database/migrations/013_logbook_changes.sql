-- After a year a glass of water would send a logbook of half a megabyte. Its text is kept as it came, so
-- what changed can be told as places in that text: so many bytes of it go, and others come there.

-- The whole text with such changes, the last place first: [[place, removed, added], …]. Nothing when the
-- account's logbook is at another revision, or when this isn't what the digest tells.
create function public.morsk_changed_logbook(
  p_changes json, p_digest text, p_expected_revision bigint)
returns text
language plpgsql stable set search_path = '' as $$
declare
  whole bytea;
  change json;
begin
  -- Each change copies the text: a logbook has fewer fields than this.
  if json_array_length(p_changes) > 50 then
    return null;
  end if;
  select convert_to(payload::text, 'UTF8') into whole from public.morsk_logbooks
    where user_id = auth.uid() and revision = p_expected_revision;
  for change in select value from json_array_elements(p_changes) loop
    whole := overlay(whole placing convert_to(change ->> 2, 'UTF8')
      from (change ->> 0)::integer + 1 for (change ->> 1)::integer);
  end loop;
  if md5(whole) = p_digest then
    return convert_from(whole, 'UTF8');
  end if;
  return null;
end
$$;

-- Answers nothing when the changes have no place: then the whole logbook has to be sent. Runs with the
-- caller's rights and saves as everybody does, so it allows and refuses exactly what that does.
create function public.save_morsk_logbook_changes(
  p_changes json, p_digest text, p_expected_revision bigint)
returns bigint
language sql set search_path = '' as $$
  select public.save_morsk_logbook(whole::json, p_expected_revision)
  from public.morsk_changed_logbook(p_changes, p_digest, p_expected_revision) whole
  where whole is not null
$$;

revoke execute on function
  public.morsk_changed_logbook(json, text, bigint),
  public.save_morsk_logbook_changes(json, text, bigint) from public, anon, authenticated;
grant execute on function
  public.morsk_changed_logbook(json, text, bigint),
  public.save_morsk_logbook_changes(json, text, bigint) to authenticated;
