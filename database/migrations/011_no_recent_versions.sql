-- That a logbook equals an earlier version doesn't tell that it was sent: somebody may have gone back to it.

drop function public.morsk_logbook_holds(text);
drop trigger note_version on public.morsk_logbooks;
drop function public.morsk_note_version();
alter table public.morsk_logbooks drop column recent;
