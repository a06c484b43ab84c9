// What a person waits for: the size of the first load, and how soon Home stands on a slow phone.
import { gzipSync } from 'node:zlib';
import { day } from '../../src/ground/days';
import { TrainingCore } from '../../src/logbook';
import { FULL_DAYS, sampleLogbook } from '../../src/logbook/sample';
import { PASSWORD, settledLogbook, signIn } from '../../tests/support/app';
import { years } from '../../tests/support/years';
import { openMeasured, SLOWER, worked } from './measured';

const OPENINGS = 7;

const { server, browser, close } = await openMeasured();

/** What the page names itself: all that has to be there before anything runs. */
async function firstLoad(): Promise<number> {
  const page = await (await fetch(server.url)).text();
  const files = [...page.matchAll(/(?:src|href)="(\/[^"]+\.(?:js|css))"/g)].map(
    ([, file]) => file!,
  );
  const bodies = await Promise.all(
    files.map(async (file) => (await fetch(server.url + file)).arrayBuffer()),
  );
  return bodies.reduce((sum, body) => sum + gzipSync(new Uint8Array(body)).length, 0);
}

/**
 * Tells once the frame that shows Home was drawn. The page watches itself, because questions from
 * outside would slow down what they measure.
 */
function tellHome(): void {
  const seen = new MutationObserver(() => {
    if (!document.querySelector('#main:not([hidden]) #view-home:not([hidden]) > *')) return;
    seen.disconnect();
    // Before what the page itself left for after this frame.
    requestAnimationFrame(
      () =>
        void scheduler.postTask(() => console.log('home', performance.now()), {
          priority: 'user-blocking',
        }),
    );
  });
  seen.observe(document, { subtree: true, childList: true, attributes: true });
}

interface Opening {
  /** Milliseconds from opening the page to a drawn Home. */
  waited: number;
  /** What of it the page's own thread worked: a busy machine changes that much less. */
  worked: number;
}

/** Opens Home again and again with one logbook. */
async function openings(email: string, logbook: object): Promise<Opening[]> {
  await server.account(email, PASSWORD, { consent: 'granted', logbook });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const first = await context.newPage();
  await first.goto(server.url);
  await signIn(first, email);
  await first.close();

  const times: Opening[] = [];
  for (let opening = 0; opening < OPENINGS; opening++) {
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    // A new tab keeps the browser itself busy for a moment.
    await page.waitForTimeout(1000);
    await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
    await page.addInitScript(tellHome);
    const told = page.waitForEvent('console', (message) => message.text().startsWith('home'));
    await page.goto(server.url, { waitUntil: 'commit' });
    const waited = Number((await told).text().split(' ')[1]);
    times.push({ waited, worked: await worked(devtools) });
    await page.close();
  }
  await context.close();
  return times;
}

const logbooks = {
  'logbook as large as they get': settledLogbook(sampleLogbook(FULL_DAYS, day())),
  'year of everything': { ...TrainingCore.fresh(), ...years(365) },
};

try {
  const size = await firstLoad();
  console.log(`first load to the sign-in screen   ${(size / 1000).toFixed(0)} kB compressed`);
  console.log(`opening Home, on a processor ${SLOWER} times slower:`);
  for (const [name, logbook] of Object.entries(logbooks)) {
    const times = await openings(`${name.replaceAll(' ', '-')}@example.com`, logbook);
    const sorted = (part: keyof Opening) =>
      times.map((time) => time[part]).sort((one, other) => one - other);
    const [waited, work] = [sorted('waited'), sorted('worked')];
    const middle = OPENINGS >> 1;
    console.log(
      `with a ${name.padEnd(25)} ${waited[middle]!.toFixed(0)} ms median, ${waited.at(-1)!.toFixed(0)} ms slowest of ${OPENINGS}; the page itself works ${work[middle]!.toFixed(0)} ms`,
    );
  }
} finally {
  await close();
}
