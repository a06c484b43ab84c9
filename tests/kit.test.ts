/*
 * Tries the kit's controls on kit.html: language, lists, dates, times, questions, windows, field
 * errors and theme. Each test gets a new device, and many put a small form on the page, whose
 * native fields get a tavo-control right after them. Such a test presses that control through
 * trigger, looks into the opened picker through sheet, and reads the outcome from the native field
 * or from the log that events gives. Afterwards the device is closed and must have noted no
 * errors.
 */
import type { Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { type App, type Device, openApp, speak } from './support/app';

let app: App;
let device: Device;
let page: Page;

beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());
beforeEach(async () => {
  device = await app.device('/kit.html');
  page = device.page;
  await page.waitForSelector('.tavo-control');
});
afterEach(async () => {
  // Closing comes before the check, so a test with errors doesn't leave its context open for the
  // next.
  await device.context.close();
  expect(device.errors).toEqual([]);
});

/** Puts a form of its own on the page, and notes the events of its fields. */
async function form(markup: string): Promise<void> {
  // The log is one string on the form, to which each event adds its type and the value at that
  // moment: input 2;change 2; shows the order as well as the number. Both events bubble, so
  // listening on the form is enough for all of its fields.
  await page.evaluate((markup) => {
    document
      .querySelector('main')!
      .insertAdjacentHTML('afterbegin', `<form id="mine">${markup}</form>`);
    const mine = document.querySelector<HTMLFormElement>('#mine')!;
    const note = ({ type, target }: Event) => {
      mine.dataset.events = `${mine.dataset.events ?? ''}${type} ${(target as HTMLInputElement).value};`;
    };
    mine.addEventListener('input', note);
    mine.addEventListener('change', note);
  }, markup);
}
const events = () => page.locator('#mine').getAttribute('data-events');
const trigger = (id: string) => page.locator(`#${id} + .tavo-control`);
const sheet = () => page.locator('#tavo-picker');
/**
 * Label first, then the trimmed text, then the id, so a field without words can still be told from
 * another. An empty label counts as none.
 */
const focused = () =>
  page.evaluate(() => {
    const { id, textContent, ariaLabel } = document.activeElement!;
    return ariaLabel || textContent?.trim() || id;
  });

describe('language', () => {
  const text = (selector: string) =>
    page.locator(selector).evaluate((element) => element.textContent);

  it('translates what is there and what comes, and gives the Dutch back', async () => {
    // Each element brings a case of its own: text with white space around it, something marked as
    // not to be translated, a placeholder, a textarea that keeps its content and title, a link
    // whose page depends on the language, and options without a value.
    await form(`
      <p id="a">  Later \n</p><p id="b" title="Opslaan" translate="no">Opslaan</p><input id="c" placeholder="Opslaan">
      <textarea id="d" title="Opslaan">Opslaan</textarea><a id="e" data-info-page="over-inhoud" data-info-anchor="voeding">Alles</a>
      <select id="f"><option>Ontbijt<option>Lunch</select>`);
    const dutch = await page.locator('main').evaluate((main) => main.textContent);
    await page.getByRole('button', { name: 'English' }).click();
    await page.waitForSelector('html[lang=en]');
    expect(await text('#home h1')).toBe('Ready for upper body?');
    expect(await text('#b')).toBe('Opslaan');
    expect(await page.locator('#b').getAttribute('title')).toBe('Opslaan');
    expect(await page.locator('#c').getAttribute('placeholder')).toBe('Save');
    expect(
      await page.locator('#d').evaluate((area) => [(area as HTMLElement).title, area.textContent]),
    ).toEqual(['Opslaan', 'Opslaan']);
    expect(await page.locator('#e').getAttribute('href')).toBe('over-inhoud-en.html#voeding');
    // An option without a value attribute uses its text as its value. Translating that text must
    // not turn the stored Ontbijt into Breakfast; the control alone shows the English word.
    expect(await page.locator('#f').inputValue()).toBe('Ontbijt');
    expect(await trigger('f').textContent()).toBe('Breakfast');

    // Dutch written while English is on has to be translated too. Going back must then give these
    // new words, and not what the paragraph held at the start.
    await page.evaluate(() => {
      document.querySelector('#a')!.firstChild!.nodeValue = 'Verwijderen';
      document.querySelector('#e')!.insertAdjacentHTML('afterend', '<b id="g">Opslaan</b>');
    });
    expect([await text('#a'), await text('#g')]).toEqual(['Delete', 'Save']);
    await page.getByRole('button', { name: 'Nederlands' }).click();
    expect([await text('#a'), await text('#g')]).toEqual(['Verwijderen', 'Opslaan']);
    expect(await page.locator('#e').getAttribute('href')).toBe('over-inhoud.html#voeding');
    // Takes the two changes back, so the whole text can be compared with the one read before the
    // first translation, white space included.
    await page.evaluate(() => {
      document.querySelector('#a')!.firstChild!.nodeValue = '  Later \n';
      document.querySelector('#g')!.remove();
    });
    expect(await page.locator('main').evaluate((main) => main.textContent)).toBe(dutch);
    // The choice holds on the next page too, and nothing of the Dutch is seen there first.
    await page.getByRole('button', { name: 'English' }).click();
    await page.reload();
    expect(await text('#home h1')).toBe('Ready for upper body?');
    expect(await page.locator('[data-language=en]').getAttribute('aria-pressed')).toBe('true');
  });
});

describe('lists', () => {
  const options = (count: number) =>
    Array.from({ length: count }, (_, at) => `<option value="${at}">Keuze ${at}</option>`).join('');

  it('is chosen by keyboard, and gives the focus back', async () => {
    // The small text stays out of the name, which is Sportkeuze without uitleg. The option with
    // the empty value gives the button its prompt but is not offered in the list.
    await form(`<label>Sportkeuze <small>uitleg</small><select id="a" required>
      <option value="">Kies</option>${options(3)}<optgroup label="Rustig"><option disabled>Yoga</option><option>Zwemmen</option></optgroup></select></label>`);
    const button = page.getByRole('button', { name: 'Sportkeuze: Kies' });
    await button.focus();
    await page.keyboard.press('Enter');
    const list = page.getByRole('listbox', { name: 'Sportkeuze' });
    await list.waitFor();
    expect(await list.getByRole('option').allTextContents()).toEqual([
      ...['Keuze 0', 'Keuze 1', 'Keuze 2', 'Yoga', 'Zwemmen'],
    ]);
    expect(await page.getByRole('searchbox').count()).toBe(0);
    expect(await focused()).toBe('Keuze 0');
    // Up from the first option goes round to the last. Yoga is in the list but disabled, so it
    // would not be a place to land.
    await page.keyboard.press('ArrowUp');
    expect(await focused()).toBe('Zwemmen');
    // All at once: after a pause, which a busy machine makes by itself, a new word begins.
    await page.evaluate(() => {
      // The keys are taken together as one word, with the space in it. The letters of keuze fit
      // three options, and the 2 decides.
      for (const key of 'keuze 2')
        document.activeElement!.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
    });
    expect(await focused()).toBe('Keuze 2');
    await page.keyboard.press('Enter');
    expect(await sheet().count()).toBe(0);
    expect(await focused()).toBe('Sportkeuze: Keuze 2');
    expect(await events()).toBe('input 2;change 2;');

    // The same choice again is no news, and Escape chooses nothing.
    await page.keyboard.press('Enter');
    await list.waitFor();
    await page.keyboard.press('Enter');
    await list.waitFor({ state: 'detached' });
    await page.keyboard.press('Enter');
    await list.waitFor();
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Escape');
    expect(await sheet().count()).toBe(0);
    expect(await focused()).toBe('Sportkeuze: Keuze 2');
    expect(await events()).toBe('input 2;change 2;');
  });

  it('can be searched when it is long', async () => {
    // The line lies between eight and nine options: with eight there is no search field, with nine
    // there is.
    await form(
      `<select id="a" aria-label="Kort">${options(8)}</select><select id="b" aria-label="Lang">${options(9)}</select>`,
    );
    await trigger('a').click();
    expect(await page.getByRole('searchbox').count()).toBe(0);
    await page.keyboard.press('Escape');
    await trigger('b').click();
    // Capitals and outer spaces make no difference, so this finds Keuze 7 and nothing else.
    await page.getByRole('searchbox', { name: 'Zoek een optie' }).fill(' KEUZE 7 ');
    expect(await sheet().getByRole('option').allTextContents()).toEqual(['Keuze 7']);
    await page.getByRole('searchbox').fill('niets');
    expect(await sheet().textContent()).toContain('Geen opties gevonden. Pas je zoekopdracht aan.');
    // The nine options run from Keuze 0 to Keuze 8, so one is left, and the arrow leads from the
    // field straight to it.
    await page.getByRole('searchbox').fill('8');
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Enter');
    expect(await page.locator('#b').inputValue()).toBe('8');
  });

  it('shows the first of what was found, however far down it stood', async () => {
    // Later is the fifty-third option and is selected, so a list that opens at the selection
    // stands far down. Typing w leaves the 52 weeks, and the first of them must then lie below the
    // search field and not somewhere above it.
    const weeks = Array.from({ length: 52 }, (_, week) => `<option>Week ${week + 1}</option>`);
    await form(
      `<label>Week<select id="a">${weeks.join('')}<option selected>Later</option></select></label>`,
    );
    await trigger('a').click();
    const search = page.locator('#tavo-picker input');
    // Without preventScroll the focus could move the list by itself and hide what is measured
    // here.
    await search.evaluate((field) => field.focus({ preventScroll: true }));
    await page.keyboard.type('w');
    const first = page.locator('#tavo-picker [role=option]').first();
    expect((await first.boundingBox())!.y).toBeGreaterThan((await search.boundingBox())!.y);
  });

  it('takes the only option there is by itself', async () => {
    await form(
      '<select id="a" required aria-label="Plek"><option value="">Kies</option><option value="x">Thuis</option></select>',
    );
    // The empty option is no answer to a required field, so x is the one possible choice. It comes
    // with the usual two events, so that code listening to the field hears of it.
    await expect.poll(events).toBe('input x;change x;');
    // With nothing to choose the control is a note, and pressing it opens no sheet.
    expect(await trigger('a').getAttribute('role')).toBe('note');
    await trigger('a').click();
    expect(await sheet().count()).toBe(0);
  });

  it('takes a double tap for one, also for what lies under it', async () => {
    await form(`<select id="a" aria-label="Kort">${options(3)}</select>`);
    // Lays a button over the whole window but beneath the open sheet, and lets it write an x for
    // each press. If the first tap closes the sheet and the second falls through, the x gives it
    // away.
    await page.evaluate(() => {
      const under = document.createElement('button');
      under.id = 'under';
      under.style.cssText =
        'position: fixed; inset: 0; width: 100%; z-index: 99999; max-width: none; height: 100%';
      under.onclick = () => under.append('x');
      document.querySelector<HTMLElement>('#a + .tavo-control')!.click();
      document.body.append(under);
    });
    await sheet().getByRole('option', { name: 'Keuze 2' }).dblclick({ delay: 50 });
    expect(await trigger('a').textContent()).toBe('Keuze 2');
    expect(await page.textContent('#under')).toBe('');
    // A moment later it takes a press again.
    const pressed = async () => {
      await page.click('#under');
      return page.textContent('#under');
    };
    // Each round of the poll presses once more. A press that is still held back writes nothing, so
    // the first one taken gives exactly one x.
    await expect.poll(pressed).toBe('x');
  });

  it('closes when the language changes', async () => {
    await form(`<select id="a" aria-label="Kort">${options(3)}</select>`);
    await trigger('a').click();
    // Clicked by code, because the open sheet stands in the way of a real press on the language
    // button.
    await page.evaluate(() => document.querySelector<HTMLElement>('[data-language=en]')!.click());
    await page.waitForSelector('html[lang=en]');
    expect(await sheet().count()).toBe(0);
    expect(await trigger('a').getAttribute('aria-label')).toBe('Kort: Keuze 0');
    expect(await page.getByRole('button', { name: /^Start date: Choose a date$/ }).count()).toBe(1);
  });
});

describe('dates', () => {
  const day = (name: string) => sheet().getByRole('button', { name, exact: true });

  it('offers only the days that the field takes', async () => {
    // June 2026 begins on a Monday, so the first of the 42 days shown is the 1st and the six weeks
    // run on into July. From the 10th up to and including the 20th, eleven days can be chosen.
    await form(
      '<label>Dag<input type="date" id="a" required min="2026-06-10" max="2026-06-20" value="2026-06-15"></label>',
    );
    await trigger('a').click();
    expect(await focused()).toBe('maandag 15 juni 2026');
    expect(await sheet().locator('[data-day]').count()).toBe(42);
    expect(await sheet().locator('[data-day]').first().getAttribute('data-day')).toBe('2026-06-01');
    expect(await sheet().locator('[data-day]:not(:disabled)').count()).toBe(11);
    // May and July hold no day within the bounds, so neither can be opened. The field is required,
    // so there is nothing to clear it with either.
    expect(await day('Vorige maand').isDisabled()).toBe(true);
    expect(await day('Volgende maand').isDisabled()).toBe(true);
    expect(await sheet().getByText('Datum wissen').count()).toBe(0);
    // Up would give the 8th and End the 21st, the Sunday of that week. Both lie outside the
    // bounds, so the focus stays on the 15th.
    await page.keyboard.press('ArrowUp');
    expect(await focused()).toBe('maandag 15 juni 2026');
    await page.keyboard.press('End');
    expect(await focused()).toBe('maandag 15 juni 2026');
    await page.keyboard.press('ArrowRight');
    await page.keyboard.press('Enter');
    expect(await events()).toBe('input 2026-06-16;change 2026-06-16;');
    expect(await trigger('a').textContent()).toBe('16 jun 2026');
  });

  it('moves by month and year, and can be cleared', async () => {
    await form('<label>Dag<input type="date" id="a" value="2026-01-31"></label>');
    await trigger('a').click();
    // February has no 31st, so the day becomes the 28th. A year back from there is 28 February
    // 2025, not the 31st of any month.
    await page.keyboard.press('PageDown');
    expect(await focused()).toBe('zaterdag 28 februari 2026');
    await page.keyboard.press('Shift+PageUp');
    expect(await focused()).toBe('vrijdag 28 februari 2025');
    await day('Maand en jaar kiezen').click();
    const year = sheet().getByRole('textbox', { name: 'Jaar' });
    // An emptied year becomes 1, the lowest there is, and the button for the year before is then
    // disabled.
    await year.fill('');
    await page.keyboard.press('Enter');
    expect(await year.inputValue()).toBe('1');
    expect(await day('Vorig jaar').isDisabled()).toBe(true);
    // Enter takes the year and moves on to the months. 2024 is a leap year, so 29 February is
    // there to be pressed.
    await year.fill('2024');
    await page.keyboard.press('Enter');
    expect(await focused()).toBe('jan');
    await day('feb').click();
    expect(await sheet().getByRole('group', { name: 'februari 2024' }).count()).toBe(1);
    await day('donderdag 29 februari 2024').click();
    expect(await page.locator('#a').inputValue()).toBe('2024-02-29');
    await trigger('a').click();
    await day('Datum wissen').click();
    expect(await trigger('a').textContent()).toBe('Kies een datum');
  });

  it('follows what code writes', async () => {
    await form('<label>Dag<input type="date" id="a"></label>');
    await trigger('a').waitFor();
    // Writes the value and reads the control within one call. Setting value from code fires no
    // event, so the control has to follow the writing itself, and at once.
    const shown = await page.evaluate(() => {
      const field = document.querySelector<HTMLInputElement>('#a')!;
      field.value = '2026-03-01';
      return document.querySelector('#a + .tavo-control')!.textContent;
    });
    expect(shown).toBe('1 mrt 2026');
    // A tap on the label opens the kit's sheet, never the browser's own.
    await page.locator('#mine label').click({ position: { x: 4, y: 4 } });
    expect(await focused()).toBe('zondag 1 maart 2026');
  });
});

it('chooses only times that the field takes', async () => {
  // A step of 900 seconds is a quarter of an hour. The field is empty, so the picker begins at the
  // earliest time allowed, 13:00.
  await form('<label>Tijd<input type="time" id="a" min="13:00" max="15:00" step="900"></label>');
  await trigger('a').click();
  expect(await focused()).toBe('Tijd gebruiken');
  expect(await sheet().locator('.tavo-time').textContent()).toBe('13:00');
  const enabled = (name: string) =>
    sheet().getByRole('listbox', { name }).locator('button:enabled').allTextContents();
  expect(await enabled('Uur')).toEqual(['13', '14', '15']);
  expect(await enabled('Minuten')).toEqual(['00', '15', '30', '45']);
  // Tab leads from the hours to the minutes as a whole, and End to the last of them, 45.
  await sheet().getByRole('option', { name: '13', exact: true }).first().focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('End');
  expect(await sheet().locator('.tavo-time').textContent()).toBe('13:45');
  // The minutes stood at 45, but 15:45 is past the maximum. Choosing 15 therefore brings them back
  // to 00.
  await sheet().getByRole('listbox', { name: 'Uur' }).getByText('15').click();
  expect(await sheet().locator('.tavo-time').textContent()).toBe('15:00');
  await sheet().getByText('Tijd gebruiken').click();
  expect(await events()).toBe('input 15:00;change 15:00;');
});

describe('questions', () => {
  const ask = () => page.getByRole('button', { name: 'Vraag stellen' }).click();
  const answer = () => page.locator('#kit-answer').textContent();

  it('answers yes only to "Doorgaan"', async () => {
    await ask();
    const question = page.getByRole('dialog', { name: 'Even controleren' });
    expect(await question.textContent()).toContain('Wil je deze training verwijderen?');
    // The focus begins on Annuleren, so an Enter pressed too soon removes nothing; Doorgaan is one
    // Tab further.
    expect(await focused()).toBe('Annuleren');
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    await expect.poll(answer).toBe('Ja');
    expect(await focused()).toBe('Vraag stellen');

    const ways: Record<string, () => Promise<unknown>> = {
      Escape: () => page.keyboard.press('Escape'),
      cross: () => page.getByRole('button', { name: 'Sluiten' }).click(),
      backdrop: () => page.mouse.click(20, 20),
      'another account': async () => {
        // The account on the body changes while the question is open. Even Doorgaan then gives
        // Nee, because the yes would come from somebody other than the one who was asked.
        await page.evaluate(() => {
          document.body.dataset.account = 'b';
        });
        await page.getByRole('button', { name: 'Doorgaan' }).click();
      },
      // Going through the history is imitated by its event, so the page itself stays where it is.
      history: () => page.evaluate(() => dispatchEvent(new PopStateEvent('popstate'))),
    };
    for (const [way, close] of Object.entries(ways)) {
      // Emptied in each round, as the Nee of the round before would otherwise pass for the new
      // answer.
      await page.evaluate(() => document.querySelector('#kit-answer')!.replaceChildren());
      await ask();
      await close();
      await expect.poll(answer, { message: way }).toBe('Nee');
      expect(await sheet().count(), way).toBe(0);
    }
  });

  it('stays open when a drag that began inside ends outside', async () => {
    await ask();
    // The press begins inside the sheet and is released at 20, 20, the same spot where a full
    // click on the backdrop closes it. So it counts where the press began, and selecting text with
    // a wide movement loses nothing.
    const box = (await sheet().boundingBox())!;
    await page.mouse.move(box.x + 30, box.y + 60);
    await page.mouse.down();
    await page.mouse.move(20, 20);
    await page.mouse.up();
    expect(await sheet().count()).toBe(1);
  });

  it('answers no once the window it was asked in has closed', async () => {
    await page.getByRole('button', { name: 'Venster openen' }).click();
    await page.locator('#kit-dialog').getByRole('button', { name: 'Opslaan' }).click();
    // Closing the window takes the question on top of it along. Whoever waits for the answer must
    // still get one, and that is Nee.
    await page.evaluate(() => document.querySelector<HTMLDialogElement>('#kit-dialog')!.close());
    await expect.poll(answer).toBe('Nee');
    expect(await sheet().count()).toBe(0);
  });
});

it('leaves a window by Escape, its cross and a press outside, back to what opened it', async () => {
  const open = () => page.getByRole('button', { name: 'Venster openen' }).click();
  // In this test window is the locator of the dialog, not the browser's global.
  const window = page.locator('#kit-dialog');
  const ways: Record<string, () => Promise<unknown>> = {
    Escape: () => page.keyboard.press('Escape'),
    cross: () => window.getByRole('button', { name: 'Sluiten' }).click(),
    outside: () => page.mouse.click(20, 20),
    // Closing by code passes by the keys and buttons, and still the focus has to return to the
    // button that opened the window.
    force: () => window.evaluate((dialog: HTMLDialogElement) => dialog.close()),
  };
  for (const [way, leave] of Object.entries(ways)) {
    await open();
    expect(await focused(), way).toBe('Bewaar je set');
    await leave();
    await window.waitFor({ state: 'hidden' });
    await expect.poll(focused, { message: way }).toBe('Venster openen');
  }
  // A question on top is left first.
  await open();
  await window.getByRole('button', { name: 'Opslaan' }).click();
  await page.keyboard.press('Escape');
  expect([await sheet().count(), await window.isVisible()]).toEqual([0, true]);
});

it('shows a window and a message whole at once to who wants no motion', async () => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // Opens and measures within one call in the page, so no time passes in between. An appearance
  // that fades in would still be below 1 here.
  const opacities = await page.evaluate(() =>
    Object.entries({ dialog: '#kit-dialog', toast: '#toast' }).map(([name, shown]) => {
      document.querySelector<HTMLElement>(`[data-kit=${name}]`)!.click();
      return getComputedStyle(document.querySelector(shown)!).opacity;
    }),
  );
  expect(opacities).toEqual(['1', '1']);
});

it('says under each field what is wrong, and goes to the first', async () => {
  // The first field is inside closed details. It can be seen and hold the focus only when these
  // are opened, and both are checked below. The 9 is above the maximum of 5 and so gets the other
  // message.
  await form(`<details><summary>Meer</summary><label>Naam<input id="a" required></label></details>
    <label>Dag<input type="date" id="b" required></label>
    <label>Aantal<input type="number" id="c" max="5" value="9"></label><button>Klaar</button>`);
  await page.getByRole('button', { name: 'Klaar' }).click();
  const errors = () => page.locator('#mine .tavo-field-error:visible').allTextContents();
  expect(await errors()).toEqual([
    'Vul dit veld in.',
    'Vul dit veld in.',
    'Controleer deze waarde.',
  ]);
  expect(await page.evaluate(() => document.activeElement!.id)).toBe('a');
  // What is read aloud with a field names its error.
  for (const field of ['#a', '#b + .tavo-control']) {
    const described = await page.locator(field).getAttribute('aria-describedby');
    expect(await page.locator(`[id="${described}"]`).textContent()).toBe('Vul dit veld in.');
  }
  // One letter is enough to make the field valid. Its message goes at once, without another press
  // on Klaar, and the reference to it goes too.
  await page.keyboard.type('S');
  expect(await errors()).toEqual(['Vul dit veld in.', 'Controleer deze waarde.']);
  expect(await page.locator('#a').getAttribute('aria-describedby')).toBe(null);
  await trigger('b').click();
  await page.getByRole('button', { name: 'Vandaag' }).click();
  expect(await errors()).toEqual(['Controleer deze waarde.']);
  expect(await trigger('b').getAttribute('aria-invalid')).toBe(null);
});

it('says what is wrong in the language of the moment', async () => {
  await form(`<label>Naam<input required></label>
    <label>Aantal<input type="number" max="5" value="9"></label><button>Klaar</button>`);
  await page.getByRole('button', { name: 'Klaar' }).click();
  const errors = () => page.locator('#mine .tavo-field-error:visible').allTextContents();
  // Messages already shown change along with the language, in both directions, without the form
  // being sent again.
  await speak(page, 'en');
  expect(await errors()).toEqual(['Please complete this field.', 'Please check this value.']);
  await speak(page, 'nl');
  expect(await errors()).toEqual(['Vul dit veld in.', 'Controleer deze waarde.']);
});

it('says once what is wrong with a choice, until one is made', async () => {
  // With nothing chosen both radio buttons are invalid, yet the group as a whole gets one message.
  await form(`<fieldset><legend>Maat</legend><label>S<input type="radio" name="size" required></label>
    <label>M<input type="radio" name="size" required></label></fieldset><button>Klaar</button>`);
  const errors = () => page.locator('#mine .tavo-field-error:visible').allTextContents();
  await page.getByRole('button', { name: 'Klaar' }).click();
  expect(await errors()).toEqual(['Vul dit veld in.']);
  // The two share a name, so choosing M also makes S valid, and the message of the group can go.
  await page.getByLabel('M', { exact: true }).check();
  expect(await errors()).toEqual([]);
});

describe('theme', () => {
  // The default is looked up at each call, so it is the page of the running test; a test that
  // opens another page passes it in.
  const theme = (of = page) => of.evaluate(() => document.documentElement.dataset.theme);

  it('follows the device until a theme is chosen', async () => {
    const pressed = () =>
      page.locator('[data-theme-choice][aria-pressed=true]').getAttribute('data-theme-choice');
    const stored = () => page.evaluate(() => localStorage.getItem('tavomi-theme'));
    const colour = () => page.locator('meta[name=theme-color]').getAttribute('content');
    await page.emulateMedia({ colorScheme: 'dark' });
    await expect.poll(() => theme()).toBe('dark');
    // With nothing stored the pressed choice is system, while the theme and the colour are those
    // of the device.
    expect([await pressed(), await colour(), await stored()]).toEqual(['system', '#0b1a1e', null]);
    await page.getByRole('button', { name: 'Licht' }).click();
    expect([await theme(), await pressed(), await colour(), await stored()]).toEqual([
      ...['light', 'light', '#f4f8f8', 'light'],
    ]);
    await page.getByRole('button', { name: 'Donker' }).click();
    const added = await page.evaluate(async () => {
      document.body.insertAdjacentHTML(
        'beforeend',
        '<p><img id="mark" src="icons/tavomi-logo.png"></p>',
      );
      // Gives waiting microtasks a turn, such as those of a mutation observer, but no time to
      // draw. The dark logo must be in place by then, or the light one could be seen for a moment.
      await Promise.resolve();
      return document.querySelector('#mark')!.getAttribute('src');
    });
    expect(added).toBe('icons/tavomi-logo-dark.png');
    // Going back to the system removes the stored choice instead of storing a word for it, and the
    // device, still dark, decides again.
    await page.getByRole('button', { name: 'Systeem' }).click();
    expect([await theme(), await stored()]).toEqual(['dark', null]);
  });

  it('is there before anything is drawn', async () => {
    // The address of a plain script gives a context without loading the kit, so the new page can
    // have its route ready before its first visit.
    const { context } = await app.device('/theme.js', { colorScheme: 'dark' });
    const early = await context.newPage();
    // Without the application's own scripts only the head has run.
    await early.route(/assets\/.*\.js/, (route) => route.abort());
    await early.goto(`${app.server.url}/kit.html`);
    expect(await theme(early)).toBe('dark');
    await context.close();
  });

  it('believes the phone app, and tells it what lies under its bars', async () => {
    const { context } = await app.device('/theme.js');
    const phone = await context.newPage();
    // Plays the part of the phone app and must be there before the page's scripts run. It reports
    // a dark device and keeps each value sent to the bars, in order, where the test can read them.
    await phone.addInitScript(() => {
      const bars: boolean[] = [];
      Object.assign(globalThis, {
        bars,
        PelaNative: {
          bridge: {
            systemTheme: async () => ({ dark: true }),
            systemBars: async ({ dark }: { dark: boolean }) => void bars.push(dark),
          },
        },
      });
    });
    await phone.goto(`${app.server.url}/kit.html`);
    await expect.poll(() => theme(phone)).toBe('dark');
    const bars = () => phone.evaluate(() => (globalThis as unknown as { bars: boolean[] }).bars);
    await phone.getByRole('button', { name: 'Licht' }).click();
    // A class that changes nothing about the colours. It touches the body all the same, and must
    // not lead to a repeated message.
    await phone.evaluate(() => document.body.classList.add('any'));
    await expect.poll(async () => (await bars()).at(-1)).toBe(false);
    // With the picture of Home under them the bars are told dark, although the theme chosen is
    // light.
    await phone.evaluate(() => document.body.classList.add('home-photo-top'));
    await expect.poll(async () => (await bars()).at(-1)).toBe(true);
    const sent = await bars();
    // Compares each value with the one before it, so the same value twice in a row fails. The
    // first has undefined before it and passes.
    expect(sent.every((dark, at) => dark !== sent[at - 1])).toBe(true);
    await context.close();
  });
});
