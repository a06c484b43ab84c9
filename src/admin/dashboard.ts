import { MORSK_CONFIG, safeAddress } from '../device/config';
import { html, type Markup } from '../kit/markup';
import { say } from '../language';
import { daily, isWide } from './daily';
import { bars, emptyBox, meter, most, table } from './parts';
import { change, type Report } from './report';
import {
  dayText,
  events,
  modules,
  moment,
  nameIn,
  number,
  percent,
  platformNames,
  share,
  steps,
  views,
} from './words';

/** The collector's own pages, where a deployment has them. */
function collector(page: string, label: string, className = ''): Markup | false {
  const address = MORSK_CONFIG.dashboardUrl.replace(/\/$/, '');
  return (
    safeAddress(address) &&
    html`<a class="${className}" href="${address}/d/${page}" target="_blank" rel="noopener noreferrer">${label}</a>`
  );
}

function comparison(report: Report, name: string): Markup | string {
  const changed = change(report, name);
  if (changed === 'unknown')
    return say('Vergelijking nog niet beschikbaar', 'Comparison not available yet');
  if (changed === 'none') return say('Gelijk aan vorige periode', 'Same as previous period');
  if (changed === 'from zero') return say('Vorige periode: 0', 'Previous period: 0');
  return html`<strong>${changed.percent > 0 && '+'}${percent(changed.percent)}</strong> ${say('t.o.v. vorige periode', 'vs previous period')}`;
}

const keyFigures = (report: Report): Markup => html`
  <section class="admin-figures" id="overview" aria-label="${say('Kerncijfers', 'Key figures')}">${(
    [
      ['actors', say('Actieve gebruikers', 'Active users')],
      ['engaged', say('Actief gebruikt', 'Engaged users')],
      ['newActors', say('Voor het eerst gemeten', 'First measured')],
      ['workouts', say('Trainingen afgerond', 'Workouts finished')],
    ] as const
  ).map(
    ([name, label], index) => html`
      <article class="card${!index && ' is-deep'}">
        <h2>${label}</h2>
        <p class="figure">${number(report.totals[name])}</p>
        <p class="small muted">${comparison(report, name)}</p>
      </article>`,
  )}</section>`;

function coverage({ quality, range, measurement }: Report): string {
  const since = quality.firstEventDay;
  const compared = quality.comparisonCovered
    ? say(
        `Vergelijking met de voorgaande periode van ${range.days} dagen.`,
        `Compared with the preceding period of ${range.days} days.`,
      )
    : say(
        'De vorige periode is niet volledig gedekt; daarom geen groeipercentages.',
        'The previous period is not fully covered, so growth percentages are not shown.',
      );
  const texts = [
    since
      ? `${say('Meetgegevens beschikbaar vanaf', 'Measurement data available since')} ${dayText(since)}. ${compared}`
      : say(
          'Nog geen gebruiksdata ontvangen. Lege metingen zijn geen bewijs dat niemand de app gebruikt.',
          'No usage data received yet. Empty measurements do not prove that nobody uses the app.',
        ),
  ];
  if (measurement) {
    const agreed = `${number(measurement.optedIn)} / ${number(measurement.accounts)}`;
    const from = moment(measurement.effectiveAt);
    texts.push(
      say(
        `Vrijwillige meting: ${agreed} accounts hebben nu toestemming gegeven (alle platforms). Metingen vóór ${from} kunnen van vóór deze keuze zijn. Dit is geen totaalbeeld van alle gebruikers.`,
        `Voluntary measurement: ${agreed} accounts currently opted in (all platforms). Measurements before ${from} may predate this choice. This is not a complete picture of all users.`,
      ),
    );
  }
  if (quality.lastEventAt)
    texts.push(
      `${say('Laatste eventontvangst in deze selectie:', 'Last event received in this selection:')} ${moment(quality.lastEventAt)}.`,
    );
  return texts.join(' ');
}

interface Part {
  number: string;
  kicker: string;
  title: string;
  hint?: string;
  id?: string;
  wide?: boolean;
}

const part = ({ number, kicker, title, hint, id, wide }: Part, content: Markup): Markup => html`
  <section class="card stack${wide && ' is-wide'}"${id && html` id="${id}"`}>
    <div class="stack is-tight">
      <p class="kicker">${number} / ${kicker}</p>
      <h2>${title}</h2>
      ${hint && html`<p class="muted">${hint}</p>`}
    </div>
    ${content}
  </section>`;

function funnel({ onboarding }: Report): Markup {
  const at = (wanted: number) => onboarding.find(({ step }) => step === wanted)?.actors ?? 0;
  const [started, finished] = [at(0), at(7)];
  if (!started)
    return emptyBox(
      say('Nog geen starters gemeten', 'No starters measured yet'),
      say(
        'Stapmeting start met de nieuwe onboarding. Bestaande intakes vormen geen betrouwbare funnel.',
        'Step measurement starts with the new onboarding. Historical intakes do not form a reliable funnel.',
      ),
    );
  return html`
    <p class="admin-result"><strong class="figure">${share(finished, started)}</strong> <span class="muted">${number(finished)} / ${number(started)} ${say('starters hebben hun plan bewaard', 'starters saved their plan')}</span></p>
    <ol class="admin-bars">${onboarding.map(
      ({ step, actors }) => html`
        <li><span>${step + 1}. ${nameIn(steps, step)}</span><span class="numbers"><strong>${number(actors)}</strong> ${share(actors, started)}</span>${meter(actors, started)}</li>`,
    )}</ol>
    <p class="small muted">${say(
      'Nog niet afgerond betekent niet automatisch afgehaakt. Mensen kunnen later verdergaan.',
      'Not completed does not necessarily mean dropped out. People may continue later.',
    )}</p>`;
}

function returning({ retention, cohorts }: Report): Markup {
  const weeks = [...new Set(cohorts.map(({ week }) => week))];
  const cell = (week: string, horizon: number) => {
    const found = cohorts.find((one) => one.week === week && one.horizon === horizon);
    if (!found) return '–';
    return html`${percent(found.pct)}<small>${number(found.returned)} / ${number(found.eligible)}</small>`;
  };
  const label = say('Bekijk per instroomweek', 'Show by first-seen week');
  return html`
    <ul class="admin-returns">${retention.map(
      ({ horizon, pct, returned, eligible }) => html`
        <li><span>${say('Dag', 'Day')} ${horizon}</span><strong class="figure">${percent(pct)}</strong><small>${
          eligible
            ? `${number(returned)} / ${number(eligible)} ${say('terug', 'returned')}`
            : say('Nog niet meetbaar', 'Not measurable yet')
        }</small></li>`,
    )}</ul>
    <details class="fold" data-fold="cohorts"${isWide.matches && html` open`}><summary>${label}</summary>${table(
      label,
      [say('Instroom', 'First seen'), 'D1', 'D7', 'D30'],
      weeks.map((week) => [dayText(week), cell(week, 1), cell(week, 7), cell(week, 30)]),
    )}</details>
    <p class="small muted">${say(
      'Instroom betekent voor het eerst gemeten, niet de registratiedatum. Kleine groepen geven sterk wisselende percentages.',
      'First seen means first measured, not signup date. Small groups give volatile percentages.',
    )}</p>`;
}

function behaviour({ weekly, views: seen, features }: Report): Markup {
  const times = (count: number) => `· ${number(count)} ${say('keer', 'times')}`;
  const columns = [
    ['activeActors', say('Actief', 'Active')],
    ['workouts', say('Trainingen', 'Workouts')],
    ['sports', say('Sportlogs', 'Sport logs')],
    ['diaryEntries', say('Dagboekregels', 'Diary entries')],
    ['cookingSessions', say('Kooksessies', 'Cooking sessions')],
    ['weightLogged', say('Gebruikers met weging', 'Users logging weight')],
    ['checkins', 'Check-ins'],
  ] as const;
  return html`
    ${table(
      say('Je week in echte acties', 'Your week in real actions'),
      ['Week', ...columns.map(([, label]) => label)],
      weekly.map((week) => [dayText(week.week), ...columns.map(([name]) => number(week[name]))]),
    )}
    <details class="fold" data-fold="details">
      <summary>${say('Alle schermen en functies', 'All screens and features')}</summary>
      <div class="admin-pair">
        <div class="stack"><h3>${say('Bekeken schermen', 'Viewed screens')}</h3>${bars(
          seen.map(({ view, actors, count }) => ({
            label: nameIn(views, view),
            actors,
            note: times(count),
          })),
          most(seen),
        )}</div>
        <div class="stack"><h3>${say('Gemeten acties', 'Measured actions')}</h3>${bars(
          features.map(({ event, actors, count }) => ({
            label: nameIn(events, event),
            actors,
            note: times(count),
          })),
          most(features),
        )}</div>
      </div>
    </details>`;
}

function quality({ totals, platforms, versions }: Report): Markup {
  const signals = [
    ['errorActors', say('gebruikers met een foutsignaal', 'users with an error signal')],
    ['errors', say('gemeten foutsignalen', 'measured error signals')],
    ['events', say('ontvangen events', 'received events')],
  ] as const;
  const users = say('gebruikers', 'users');
  const title = say('Versies in gebruik', 'Versions in use');
  return html`
    ${collector('tavomi-errors', say('Fouten onderzoeken in Grafana ↗', 'Investigate errors in Grafana ↗'))}
    <ul class="admin-returns">${signals.map(
      ([name, label]) =>
        html`<li><strong class="figure">${number(totals[name])}</strong><small>${label}</small></li>`,
    )}</ul>
    <p class="small muted">${say(
      'Dit zijn foutsignalen uit de gebruiksmeting, geen crashpercentage. Grafana bevat de technische foutdetails uit een aparte logger.',
      'These are errors from usage measurement, not a crash rate. Grafana contains technical details from a separate logger.',
    )}</p>
    <div class="admin-pair">
      <div class="stack"><h3>Platform</h3>${bars(
        platforms.map(({ platform, actors }) => ({
          label: nameIn(platformNames, platform),
          actors,
          note: users,
        })),
        totals.actors ?? 1,
      )}</div>
      <div class="stack"><h3>${title}</h3>${table(
        title,
        [
          say('Versie', 'Version'),
          say('Actief', 'Active'),
          say('Met fout', 'With error'),
          say('Fouten', 'Errors'),
        ],
        versions.map(({ platform, version, actors, errorActors, errors }) => [
          `${platform} · ${version}`,
          ...[actors, errorActors, errors].map((count) => number(count)),
        ]),
      )}</div>
    </div>
    <p class="small muted">${say(
      'Iemand kan meerdere platforms en versies gebruiken. iOS wordt pas vanaf deze release apart gemeten; oudere iOS-events kunnen onder Android staan.',
      'One person may use multiple platforms and versions. iOS is measured separately from this release; older iOS events may appear under Android.',
    )}</p>`;
}

function email({ email: weeks, quality: { emailLastAt } }: Report): Markup {
  const columns = [
    ['sent', say('Verzonden', 'Sent')],
    ['delivered', say('Bezorgd', 'Delivered')],
    ['bounced', say('Gebounced', 'Bounced')],
    ['complained', say('Klachten', 'Complaints')],
    ['opened', say('Geopend', 'Opened')],
    ['clicked', say('Geklikt', 'Clicked')],
  ] as const;
  if (weeks.length === 0)
    return emptyBox(
      say('Geen e-mailwebhooks in deze periode', 'No email webhooks in this period'),
      emailLastAt
        ? `${say('Laatste webhook:', 'Last webhook:')} ${moment(emailLastAt)}`
        : say(
            'Er is nog geen webhook ontvangen. Dit zegt niet dat er geen e-mails zijn verstuurd. Controleer de Resend-webhookconfiguratie.',
            'No webhook has been received. This does not mean no email was sent. Check the Resend webhook configuration.',
          ),
    );
  return table(
    say('E-mail & meetdekking', 'Email & measurement coverage'),
    ['Week', ...columns.map(([, label]) => label)],
    weeks.map((week) => [dayText(week.week), ...columns.map(([name]) => number(week[name]))]),
  );
}

/** The whole report; `tools` saves it as a file. */
export function dashboard(report: Report, tools: Markup): Markup {
  const { range, totals } = report;
  const everybody = totals.actors ?? 0;
  return html`
    <nav class="admin-nav" aria-label="Dashboard">
      <a href="#overview">${say('Overzicht', 'Overview')}</a>
      <a href="#journey">${say('Onboarding & retentie', 'Onboarding & retention')}</a>
      <a href="#reliability">${say('Platform & kwaliteit', 'Platform & quality')}</a>
      ${collector('tavomi-product', 'Open Grafana ↗')}
    </nav>
    <div class="admin-range">
      <div>
        <strong>${dayText(range.from)} – ${dayText(range.to)}</strong>
        <span class="muted">· ${say('voltooide dagen · Amsterdam', 'completed days · Amsterdam')}</span>
        <p class="small muted">${say('Bijgewerkt:', 'Updated:')} ${moment(report.generatedAt)}</p>
      </div>
      ${tools}
    </div>
    ${keyFigures(report)}
    <p class="small muted admin-coverage">${coverage(report)}</p>
    <div class="admin-parts">
      ${part(
        {
          number: '01',
          kicker: say('ACTIVITEIT', 'ACTIVITY'),
          title: say('Een ritme dat blijft.', 'A rhythm that lasts.'),
          hint: say(
            'Unieke gebruikers per dag. Een foutmelding op zichzelf telt niet als activiteit.',
            'Unique users per day. An error on its own does not count as activity.',
          ),
        },
        html`${daily(report)}`,
      )}
      ${part(
        {
          number: '02',
          kicker: say('ADOPTIE', 'ADOPTION'),
          title: say('Wat mensen echt gebruiken', 'What people actually use'),
          hint: say(
            'Gebruikers met een actie in een module, als aandeel van alle actieve gebruikers.',
            'Users taking an action in a module, as a share of all active users.',
          ),
        },
        bars(
          report.modules.map(({ module, actors }) => ({
            label: nameIn(modules, module),
            actors,
            note: everybody ? `· ${share(actors, everybody)}` : undefined,
          })),
          everybody,
        ),
      )}
      ${part(
        {
          id: 'journey',
          number: '03',
          kicker: say('EEN GOEDE START', 'A GOOD START'),
          title: say('Van eerste vraag naar plan', 'From first question to plan'),
          hint: say(
            'Dezelfde groep starters in de trainingsonboarding, gevolgd tot het einde van de gekozen periode.',
            'The same cohort of training onboarding starters, followed until the end of the selected period.',
          ),
        },
        funnel(report),
      )}
      ${part(
        {
          number: '04',
          kicker: say('TERUGKOMEN', 'RETURNING'),
          title: say('Blijft Tavomi deel van de week?', 'Is Tavomi part of their week?'),
          hint: say(
            'Op exact dag 1, 7 of 30 opnieuw actief. Alleen gebruikers voor wie die dag volledig voorbij is.',
            'Active again on exactly day 1, 7 or 30. Only users whose target day has fully elapsed.',
          ),
        },
        returning(report),
      )}
      ${part(
        {
          wide: true,
          number: '05',
          kicker: say('GEDRAG', 'BEHAVIOUR'),
          title: say('Je week in echte acties', 'Your week in real actions'),
          hint: say(
            'Tellingen binnen de gekozen periode. De eerste en laatste week kunnen onvolledig zijn.',
            'Counts within the selected period. The first and last week may be partial.',
          ),
        },
        behaviour(report),
      )}
      ${part(
        {
          wide: true,
          id: 'reliability',
          number: '06',
          kicker: say('KWALITEIT', 'QUALITY'),
          title: say('Platform, versies & foutsignalen', 'Platforms, versions & error signals'),
        },
        quality(report),
      )}
      ${part(
        {
          wide: true,
          number: '07',
          kicker: say('BEZORGING', 'DELIVERY'),
          title: say('E-mail & meetdekking', 'Email & measurement coverage'),
          hint: say(
            'E-mailwebhooks staan los van appgebruik en zijn niet gekoppeld aan de onboardinggroep. Geopend/geklikt: – betekent niet gemeten of tracking uit. Platformfilter geldt hier niet.',
            'Email webhooks are separate from app usage and not linked to the onboarding cohort. Opened/clicked: – means not measured or tracking disabled. The platform filter does not apply here.',
          ),
        },
        email(report),
      )}
    </div>
    <footer class="stack is-tight small muted">
      <p>${say(
        'Alleen samengevoegde cijfers. De bron bevat pseudonieme gebruikerscodes, geen namen, e-mailadressen of exacte gezondheidswaarden. Meten blijft afhankelijk van toestemming en bereikbaarheid.',
        'Aggregated figures only. The source contains pseudonymous user codes, no names, email addresses or exact health values. Measurement depends on consent and connectivity.',
      )}</p>
      <details class="fold" data-fold="definitions">
        <summary>${say('Hoe lees je deze cijfers?', 'How to read these figures')}</summary>
        <div class="stack is-tight">
          <p>${say(
            'Dit is een gedeeltelijke meting: uitgeschakelde analytics, offline gebruik, eventlimieten en ontbrekende webhooks zijn niet zichtbaar. ‘Voor het eerst gemeten’ gebruikt maximaal 400 dagen historie. De vergelijking gebruikt een even lange voorafgaande periode. Een ontbrekende meting wordt niet als nul gepresenteerd.',
            'This is a partial measurement: opted-out analytics, offline use, event limits and missing webhooks are not visible. First seen uses at most 400 days of history. Comparisons use an equally long preceding period. Missing measurements are not shown as zero.',
          )}</p>
          <p>${say(
            'Actief gebruikt: een training afronden, sport loggen, voeding of water invoeren, een recept openen, koken afronden, iets inplannen of een voortgangsmeting opslaan.',
            'Engaged: finish a workout, log sport, add food or water, open a recipe, finish cooking, schedule a task or log a progress measurement.',
          )}</p>
        </div>
      </details>
    </footer>`;
}
