-- A change that removed a negative number of bytes had what stood before it come twice: two hundred bytes
-- made a logbook of a gigabyte, for which everybody else waited.
create or replace function public.morsk_changed_logbook(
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
      from (change ->> 0)::integer + 1 for greatest(0, (change ->> 1)::integer));
  end loop;
  if md5(whole) = p_digest then
    return convert_from(whole, 'UTF8');
  end if;
  return null;
end
$$;
