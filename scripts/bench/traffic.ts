// What one glass of water sends, whatever stands in the logbook already: the first one after signing in, the
// next one, and the first one after opening the application again.
import type { Page, Request } from 'playwright-core';
import { day } from '../../src/ground/days';
import { FULL_DAYS, sampleLogbook } from '../../src/logbook/sample';
import { PASSWORD, PATIENCE, settledLogbook, signIn } from '../../tests/support/app';
import { years } from '../../tests/support/years';
import { openMeasured } from './measured';

const { server, browser, close } = await openMeasured();

/** Drinks a glass, and adds up all that leaves to save it. */
async function drink(page: Page): Promise<string> {
  // Waits for earlier saving to settle, so that only what the glass causes is counted.
  await page.locator('#cloud-status[data-status=ok]').waitFor();
  const sizes: Promise<number>[] = [];
  // Waits for the response first, then counts body and headers of the request, not what comes
  // back.
  const measure = async (request: Request): Promise<number> => {
    await request.response();
    const { requestBodySize, requestHeadersSize } = await request.sizes();
    return requestBodySize + requestHeadersSize;
  };
  const hear = (request: Request) => {
    if (request.url().includes('/save_morsk_logbook')) sizes.push(measure(request));
  };
  page.on('request', hear);
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('tavomi-open-module', { detail: 'water' })),
  );
  await page.locator('[data-water-quick]').first().click();
  // The status may still say ok from before the click, so waiting for that alone could end before
  // any save has started.
  while (sizes.length === 0) await page.waitForTimeout(100);
  await page.locator('#cloud-status[data-status=ok]').waitFor();
  page.off('request', hear);
  // A glass can take more than one request: 1200 and 800 bytes together give 2.0 kB.
  const sent = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  return `${(sent / 1000).toFixed(1)} kB`;
}

const logbooks = {
  'new logbook': settledLogbook(),
  'year of everything': settledLogbook(years(365)),
  'logbook as large as they get': settledLogbook(sampleLogbook(FULL_DAYS, day())),
};

try {
  console.log('a glass of water sends, after signing in, then, and after opening again:');
  for (const [name, logbook] of Object.entries(logbooks)) {
    const email = `${name.replaceAll(' ', '-')}@example.com`;
    await server.account(email, PASSWORD, { consent: 'granted', logbook });
    // A context of its own per logbook, so no sign-in or stored data carries over from the one
    // before.
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    context.setDefaultTimeout(PATIENCE);
    const page = await context.newPage();
    await page.goto(server.url);
    await signIn(page, email);
    // The elements are awaited in order, so the second glass starts after the first is saved.
    const sent = [await drink(page), await drink(page)];
    // Reloading keeps the context and its storage, so no second sign-in follows.
    await page.reload();
    sent.push(await drink(page));
    console.log(`with a ${name.padEnd(29)} ${sent.join(', ')}`);
    await context.close();
  }
} finally {
  await close();
}
