import { day } from '../../ground/days';
import { say } from '../../language';
import type { Run } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoInjuryCore } from '../safety/injury-core';
import { type AgainstRunning, againstRunning, isLeap, runningHabit } from './running-core';

export const beginning = (): string =>
  say(
    'Begin je net met hardlopen? Start met 10 tot 15 minuten waarin je dribbelt en wandelt, en neem een rustdag tussen twee keer lopen.',
    'New to running? Start with 10 to 15 minutes of jogging and walking, and take a rest day between two runs.',
  );

/** What to do instead of running, and until when. */
export const sparing = (reason: AgainstRunning): string =>
  ({
    pain: say(
      'Hardlopen is zwaar voor een pijnlijke rug, knie, heup of enkel. Wandel of fiets liever tot je met je huisarts of fysiotherapeut hebt afgestemd dat lopen kan. Stop als de pijn toeneemt.',
      'Running is hard on a painful back, knee, hip or ankle. Walk or cycle instead until your GP or physiotherapist agrees that you can run. Stop if the pain gets worse.',
    ),
    pregnancy: say(
      'Zo ver in je zwangerschap is hardlopen zwaar voor je bekkenbodem. Wandel liever, en overleg met je verloskundige als je toch wilt lopen.',
      'This far into your pregnancy, running is hard on your pelvic floor. Walk instead, and ask your midwife if you would still like to run.',
    ),
    birth: say(
      'Begin pas met hardlopen als wandelen en krachttraining zonder klachten gaan, en niet eerder dan drie maanden na je zwangerschap.',
      'Only start running once walking and strength training go without symptoms, and not in the first three months after your pregnancy.',
    ),
  })[reason];

const withJumps: readonly string[] = ['dance', 'boxing', 'kickboxing'];

/** Jumping weighs on the pelvic floor as running does; nothing for a sport without it. */
export function aboutJumping(sport: string, reason: AgainstRunning | undefined): string {
  if (!withJumps.includes(sport)) return '';
  if (reason === 'pregnancy')
    return say(
      'Zo ver in je zwangerschap is springen zwaar voor je bekkenbodem. Sla sprongen en touwtjespringen over, en overleg met je verloskundige als je toch wilt springen.',
      'This far into your pregnancy, jumping is hard on your pelvic floor. Leave out jumps and skipping, and ask your midwife if you would still like to jump.',
    );
  return reason === 'birth'
    ? say(
        'Sla sprongen en touwtjespringen nog over. Begin er pas mee als wandelen en krachttraining zonder klachten gaan, en niet eerder dan drie maanden na je zwangerschap.',
        'Leave out jumps and skipping for now. Only start once walking and strength training go without symptoms, and not in the first three months after your pregnancy.',
      )
    : '';
}

/** For every sport: what is planned beside strength training knows no complaints. */
const withComplaints = (): string =>
  TavoInjuryCore.active(app.logbook()).length > 0
    ? say(
        'Deze activiteit houdt geen rekening met je klachten. Begin rustig en stop als de pijn toeneemt.',
        'This activity does not take your symptoms into account. Start gently and stop if the pain gets worse.',
      )
    : '';

const inMinutes = (count: number): string =>
  count === 1 ? say('1 minuut', '1 minute') : say(`${count} minuten`, `${count} minutes`);

/** How long to run today, by what was run before. */
function length(planned: number): string {
  const habit = runningHabit(app.logbook().runs, day());
  const { last, usual, rested } = habit;
  if (last?.symptoms)
    return say(
      'De vorige keer had je klachten. Loop pas weer als wandelen zonder klachten gaat, en begin dan korter.',
      'You had symptoms last time. Run again only once walking feels fine, and start with a shorter run.',
    );
  if (usual === undefined) return beginning();
  const minutes = Math.round(usual);
  const half = Math.min(minutes, Math.max(10, Math.round(usual / 2)));
  if (rested)
    return say(
      `Je hebt meer dan twee weken niet gelopen. Begin met ongeveer ${inMinutes(half)} en bouw vandaar weer op.`,
      `You have not run for over two weeks. Start with about ${inMinutes(half)} and build up again from there.`,
    );
  const used = say(
    `Je benen zijn gewend aan ongeveer ${inMinutes(minutes)}. Houd dat aan. Twee weken zonder klachten? Dan mag er 2 tot 3 minuten bij.`,
    `Your legs are used to about ${inMinutes(minutes)}. Stay with that. Two weeks without symptoms? Then add 2 to 3 minutes.`,
  );
  return isLeap(planned, habit)
    ? `${used} ${say(`Zo groei je vanzelf naar je geplande ${planned} minuten.`, `That way you grow towards the ${planned} minutes you planned.`)}`
    : used;
}

/** What to mind before a run of the planned minutes, 0 when they are open; complaints come first. */
export function beforeRun(planned: number): string {
  const reason = againstRunning(app.logbook(), day());
  return reason ? sparing(reason) : withComplaints() || length(planned);
}

/** What to mind before another sport than running. */
export const beforeSport = (sport: string): string =>
  `${aboutJumping(sport, againstRunning(app.logbook(), day()))} ${withComplaints()}`.trim();

/** What to mind after a run that is about to be kept; nothing when it went as it should. */
export function afterRun({ minutes, date, symptoms }: Pick<Run, 'minutes' | 'date' | 'symptoms'>) {
  if (symptoms)
    return say(
      'Neem rust en loop pas weer als wandelen zonder klachten gaat. Blijven de klachten? Laat ernaar kijken.',
      'Rest, and run again only once walking feels fine. If the symptoms stay, have them checked.',
    );
  return isLeap(minutes, runningHabit(app.logbook().runs, date))
    ? say(
        'Dit was een stuk langer dan je gewend bent. Loop een paar dagen niet en houd het de volgende keer weer korter.',
        'This was much longer than you are used to. Skip running for a few days and keep the next one shorter.',
      )
    : '';
}

/** Tells that something was kept, and what to mind for as long as that takes to read. */
export const tellKept = (news: string, remark = ''): void =>
  remark ? app.notify(`${news} ${remark}`, 9000) : app.notify(news);
