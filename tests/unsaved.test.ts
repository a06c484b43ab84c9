/*
 * Checks that half-typed forms survive a page that dies without warning. Each entry of the table
 * tells how to reach a form, what to type and how to leave it; the test first types into every
 * form in a page of its own and crashes that page. One fresh page then opens the same forms,
 * expects the typed texts, leaves each form and expects it blank. The blank values must be read
 * before typing, since they are what the later comparisons rest on. Logging out has to clear a
 * typed text as well.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { localLogbook, signIn } from './support/app';
import { app, open } from './support/journeys';

interface Form {
  view: string;
  /** Presses that lead to it. */
  way: readonly string[];
  /**
   * Selectors inside the open dialog, with the text each gets; the last one must be visible when
   * the form opens again.
   */
  texts: Readonly<Record<string, string>>;
  /**
   * Presses that close the form again, after which the same way must work without loading the
   * page.
   */
  leave: readonly string[];
}

const own = ['[data-diary-add]:visible', '[data-diary-custom]'];
const measurement: Form = {
  view: 'home',
  way: ['#dashboard-measure'],
  texts: { '#weight-kg': '81,4', '#body-input-waist': '88,5' },
  leave: ['#weight-dialog [data-dialog-leave]'],
};
const forms: readonly Form[] = [
  measurement,
  {
    view: 'plan',
    way: ['[data-coach-edit]'],
    texts: { '[name=title]': 'Zware benen', '[name=reps-0]': '17' },
    leave: ['#coach-dialog [data-dialog-leave]'],
  },
  {
    view: 'diary',
    way: [...own, '[data-custom-label]'],
    texts: { '[name=name]': 'Koek van de bakker', '[name=kcal]': '412,5', '[name=unit]': 'ml' },
    leave: ['#diary-dialog [data-dialog-leave]'],
  },
  {
    view: 'diary',
    way: [...own, '[data-custom-compose]'],
    texts: { '[name=name]': 'Ovenschotel', '[name=portions]': '6' },
    leave: ['#diary-dialog [data-dialog-leave]'],
  },
  {
    view: 'diary',
    way: ['[data-diary-quick]'],
    texts: { '[name=name]': 'Lunch onderweg', '[name=kcal]': '640' },
    leave: ['#diary-dialog [data-dialog-leave]'],
  },
  {
    view: 'plan',
    way: ['[data-strength-layout]'],
    texts: { '[name=split-minutes-0]': '55' },
    leave: ['[data-coach-close]:visible'],
  },
  {
    view: 'tasks',
    way: ['[data-injury-open]', '#injury-dialog [data-add]'],
    texts: { '[name=region]': 'knee', '[name=side]': 'left' },
    leave: ['#injury-form [data-dialog-leave]', '#injury-dialog [data-dialog-leave]'],
  },
];

/**
 * Limited to the open dialog, because names such as [name=name] belong to more than one form.
 */
const field = (page: Page, name: string) => page.locator(`dialog[open] ${name}`);
const shown = (page: Page, { texts }: Form): Promise<string[]> =>
  Promise.all(Object.keys(texts).map((name) => field(page, name).inputValue()));

async function press(page: Page, buttons: readonly string[]): Promise<void> {
  for (const button of buttons) await page.locator(button).first().click();
}

async function openForm(page: Page, { view, way }: Form): Promise<void> {
  await page.goto(`${app.server.url}/?view=${view}`);
  await press(page, way);
}

/**
 * A value set by script raises no events, so both are sent by hand for whatever listens to them.
 * Unlike typing, this works on lists and hidden fields too.
 */
async function type(page: Page, { texts }: Form): Promise<void> {
  for (const [name, text] of Object.entries(texts))
    await field(page, name).evaluate((element, value) => {
      (element as HTMLInputElement).value = value;
      for (const event of ['input', 'change'])
        element.dispatchEvent(new Event(event, { bubbles: true }));
    }, text);
}

/** Ends a page as a phone does that needs its memory: the page hears nothing of it. */
async function kill(page: Page): Promise<void> {
  // Listening starts before the crash is asked for, or the event could pass unnoticed.
  const ended = page.waitForEvent('crash');
  const session = await page.context().newCDPSession(page);
  // There is nobody left to answer.
  session.send('Page.crash').catch(() => {});
  await ended;
}

it('finds again what was being typed when the page was ended, until it is left', async () => {
  const email = 'half@example.nl';
  const device = await app.signedIn(email);
  open.push(device);
  const { context } = device;
  // The logbook before anything is typed: a text that is kept for later must not end up in it.
  const { data } = await localLogbook(device.page);
  const empty = new Map<Form, string[]>();
  for (const form of forms) {
    const page = await context.newPage();
    await openForm(page, form);
    empty.set(form, await shown(page, form));
    await type(page, form);
    await kill(page);
  }

  const page = await context.newPage();
  for (const form of forms) {
    await openForm(page, form);
    expect(await shown(page, form)).toEqual(Object.values(form.texts));
    // A value can be read from a hidden field too, so this makes sure that the form shows the part
    // in which was typed.
    await field(page, Object.keys(form.texts).at(-1)!).and(page.locator(':visible')).waitFor();
    // Leaving and opening again in the same page must give the blank form, not the text that was
    // just found.
    await press(page, [...form.leave, ...form.way]);
    expect(await shown(page, form)).toEqual(empty.get(form));
  }
  expect((await localLogbook(page)).data).toEqual(data);

  // Another half-typed form is left by a crash, and then the account logs out. The same person who
  // signs in again finds the form blank.
  const last = await context.newPage();
  await openForm(last, measurement);
  await type(last, measurement);
  await kill(last);
  await page.bringToFront();
  await page.goto(`${app.server.url}/?view=data`);
  await page.click('#logout');
  await signIn(page, email);
  await openForm(page, measurement);
  expect(await shown(page, measurement)).toEqual(empty.get(measurement));
});
