// Drives the browsers Playwright can't: Safari's engine and Firefox as the system ships them.
import { type ChildProcess, spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/**
 * The names double as the `Engine` type and as the keys by which `EnginePage.open` picks the
 * function to start.
 */
export const engines = ['webkit', 'firefox'] as const;
export type Engine = (typeof engines)[number];

/** How long a page may take on a busy machine. */
const PATIENCE = 120_000;
/** What a WebDriver calls an element. */
const ELEMENT = 'element-6066-11e4-a52e-4f735466cecf';
/**
 * An element as WebDriver passes it: an object whose one key holds the reference. It hides the DOM
 * type of the same name in this module.
 */
type Element = { [ELEMENT]: string };
type Values = Record<string, unknown>;

/** The commands used here: as Firefox names them, with their place in the protocol over HTTP. */
const commands = {
  Navigate: ['POST', 'url'],
  Refresh: ['POST', 'refresh'],
  ExecuteAsyncScript: ['POST', 'execute/async'],
  ElementClick: ['POST', 'click'],
  ElementSendKeys: ['POST', 'value'],
  PerformActions: ['POST', 'actions'],
  SetWindowRect: ['POST', 'window/rect'],
  TakeScreenshot: ['GET', 'screenshot'],
} as const;

/**
 * What both browsers have in common, so that `EnginePage` need not know which one it drives.
 * `send` gives the bare value of the answer and rejects on an error. An `id` among the values says
 * which element is meant.
 */
interface Driver {
  send(command: keyof typeof commands, values?: Values): Promise<unknown>;
  close(): Promise<void>;
}

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** Asks again until there is an answer. */
async function until<T>(
  what: string,
  ask: () => Promise<T | undefined> | T | undefined,
): Promise<T> {
  // Anything falsy counts as no answer yet, and so does a thrown error, whose message is kept for
  // the final report. The time is looked at between questions, so there is at least one and a slow
  // one is not cut short.
  const end = Date.now() + PATIENCE;
  let reason = '';
  do {
    try {
      const answer = await ask();
      if (answer) return answer;
    } catch (error) {
      reason = `: ${error instanceof Error ? error.message : error}`;
    }
    await pause(50);
  } while (Date.now() < end);
  throw new Error(`Waited in vain for ${what}${reason}`);
}

/** Programs that end with this process, whatever happens. */
function programs() {
  const running: ChildProcess[] = [];
  // Also runs on the exit event, where nothing asynchronous would still be done; hence a plain
  // kill without waiting.
  const end = () => {
    for (const program of running) program.kill('SIGKILL');
  };
  process.on('exit', end);
  return {
    start(name: string, args: string[], options: { env?: NodeJS.ProcessEnv; pipe?: boolean } = {}) {
      // The optional pipe becomes the fourth entry, which is file descriptor 3 in the started
      // program.
      const stdio = ['ignore', 'ignore', 'ignore', ...(options.pipe ? ['pipe' as const] : [])];
      const program = spawn(name, args, { env: process.env, ...options, stdio } as object);
      // Without a listener, an error event from a program that cannot be started would end this
      // process. With it, the caller's wait reports the failure.
      program.on('error', () => {});
      running.push(program);
      return program;
    },
    async close() {
      // Set up before the kill, so the listeners are there when the programs end. One that has
      // ended already will not emit its exit event again and counts as done.
      const ended = running.map(
        (program) =>
          program.exitCode !== null ||
          program.signalCode !== null ||
          new Promise((done) => program.once('exit', done)),
      );
      end();
      // The callers remove the folders of these programs next, so they must really be gone first.
      await Promise.all(ended);
      process.off('exit', end);
    },
  };
}

const freePort = () =>
  new Promise<number>((done) => {
    // Port 0 lets the system choose. The number is passed on after the server has closed, because
    // the driver has to listen on that port itself.
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address() as { port: number };
      server.close(() => done(port));
    });
  });

/** WebKit has no mode without a screen, so it gets one that nobody sees. */
async function webkit(): Promise<Driver> {
  const { start, close } = programs();
  // Xvfb picks a free display by itself and writes its number to descriptor 3, the pipe asked for
  // here.
  const screen = start(
    'Xvfb',
    ['-displayfd', '3', '-screen', '0', '1600x6000x24', '-nolisten', 'tcp'],
    {
      pipe: true,
    },
  );
  let display = '';
  screen.stdio[3]!.on('data', (part) => (display += part));
  // The number may arrive in parts; the line end tells that it is complete.
  await until('a screen', () => display.endsWith('\n'));
  const port = await freePort();
  const settings = await mkdtemp(join(tmpdir(), 'tavomi-webkit-'));
  await mkdir(join(settings, 'gtk-3.0'));
  // The window's own buttons would keep it wider than a phone.
  await writeFile(
    join(settings, 'gtk-3.0', 'gtk.css'),
    '* { min-width: 0; min-height: 0; margin: 0; padding: 0; border-width: 0; font-size: 1px; }',
  );
  await writeFile(join(settings, 'gtk-3.0', 'settings.ini'), '[Settings]\ngtk-enable-animations=0');
  // Takes the Wayland display out of the environment, so that the browser draws on the screen
  // started above.
  const { WAYLAND_DISPLAY: _, ...inherited } = process.env;
  const env = { DISPLAY: `:${display.trim()}`, GDK_BACKEND: 'x11', XDG_CONFIG_HOME: settings };
  start('WebKitWebDriver', [`--port=${port}`], {
    env: { ...inherited, ...env, NO_AT_BRIDGE: '1' },
  });
  // One request to the driver. A POST carries a JSON object even without values. The answer is
  // unwrapped from `value`, and a failing status becomes an error with the name and message found
  // there.
  const ask = async (method: string, path: string, values?: Values): Promise<unknown> => {
    const response = await fetch(`http://127.0.0.1:${port}/session${path}`, {
      method,
      ...(method === 'POST' && { body: JSON.stringify(values ?? {}) }),
    });
    const { value } = (await response.json()) as { value: { error?: string; message?: string } };
    if (!response.ok) throw new Error(`${value.error}: ${value.message}`);
    return value;
  };
  // Doubles as the wait for the driver: while it does not listen yet, fetch rejects and `until`
  // asks again.
  const { sessionId } = (await until('WebKit', () =>
    ask('POST', '', { capabilities: { alwaysMatch: {} } }),
  )) as { sessionId: string };
  return {
    // An `id` goes into the path, not the body: a click on element `e1` in session `s1` becomes a
    // POST to `/session/s1/element/e1/click`. Without one the command goes to the session itself.
    send(command, { id, ...values } = {}) {
      const [method, path] = commands[command];
      return ask(method, `/${sessionId}/${id ? `element/${id}/` : ''}${path}`, values);
    },
    async close() {
      // A failure to end the session is ignored, so that the programs are still stopped and the
      // folder removed.
      await ask('DELETE', `/${sessionId}`).catch(() => {});
      await close();
      await rm(settings, { recursive: true, force: true });
    },
  };
}

/** Firefox speaks WebDriver itself, over a plain connection. */
async function firefox(): Promise<Driver> {
  const { start, close } = programs();
  const profile = await mkdtemp(join(tmpdir(), 'tavomi-firefox-'));
  await writeFile(
    join(profile, 'user.js'),
    [
      'user_pref("marionette.port", 0);',
      'user_pref("ui.prefersReducedMotion", 1);',
      'user_pref("toolkit.legacyUserProfileCustomizations.stylesheets", true);',
    ].join('\n'),
  );
  // Firefox is wider than a phone by itself.
  await mkdir(join(profile, 'chrome'));
  await writeFile(
    join(profile, 'chrome', 'userChrome.css'),
    ':root, :root * { min-width: 0 !important; }',
  );
  start('firefox-esr', ['--headless', '--marionette', '--no-remote', '--profile', profile]);
  // Firefox chooses its port and writes it to this file. Until then reading throws or gives 0, and
  // both make `until` ask again.
  const port = await until('Firefox', () =>
    Number(readFileSync(join(profile, 'MarionetteActivePort'), 'utf8')),
  );
  const socket = connect(port, '127.0.0.1');
  // Open commands by number. An answer carries the number of its command, so answers need not come
  // in order.
  const waiting = new Map<number, (answer: [unknown, { value?: unknown } | null]) => void>();
  let received = Buffer.alloc(0);
  socket.on('error', () => {});
  // Fails the commands still open when the connection goes, which would otherwise wait forever.
  socket.on('close', () => {
    for (const answer of waiting.values()) answer([{ error: 'Firefox has ended' }, null]);
  });
  socket.on('data', (part) => {
    // A message can be cut anywhere, and one part can hold several, so bytes are collected and
    // complete messages taken off the front.
    received = Buffer.concat([received, part]);
    for (;;) {
      const colon = received.indexOf(':');
      // A message is its length in bytes, a colon and JSON. For `13:[1,7,null,{}]` the colon is at
      // 2 and the end at 16; item 1 is the command number 7, followed by error and result.
      const end = colon + 1 + Number(received.subarray(0, colon));
      if (colon < 0 || received.length < end) return;
      const message = JSON.parse(received.subarray(colon + 1, end).toString());
      received = received.subarray(end);
      // Only lists are answers to a command; other messages are read and dropped.
      if (Array.isArray(message)) waiting.get(message[1])?.([message[2], message[3]]);
    }
  });
  let last = 0;
  const ask = (name: string, values: Values): Promise<unknown> =>
    new Promise((done, fail) => {
      const number = ++last;
      waiting.set(number, ([error, result]) => {
        waiting.delete(number);
        if (error) fail(new Error(Object.values(error).slice(0, 2).join(': ')));
        else done(result?.value);
      });
      const message = JSON.stringify([0, number, `WebDriver:${name}`, values]);
      // Counts bytes, not characters, since text with accents takes more bytes than it has
      // characters.
      socket.write(`${Buffer.byteLength(message)}:${message}`);
    });
  await ask('NewSession', {});
  return {
    send: (command, values = {}) => ask(command, values),
    // Dropping the connection first fails any open command. The profile goes last, when Firefox
    // has ended and no longer writes to it.
    async close() {
      socket.destroy();
      await close();
      await rm(profile, { recursive: true, force: true, maxRetries: 5 });
    },
  };
}

/** Runs in the page: the element, once a person could see and press it, or what is in the way. */
async function pressable(selector: string, place: number): Promise<HTMLElement | string> {
  // `evaluate` sends this function to the page as text, so it can use nothing from this module;
  // its helpers are defined inside.
  const element = document.querySelectorAll<HTMLElement>(selector)[place];
  if (!element) return 'is not there';
  if (element.matches(':disabled')) return 'is disabled';
  const frame = () => new Promise(requestAnimationFrame);
  const middle = () => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return [left + width / 2, top + height / 2] as const;
  };
  const [x, y] = middle();
  // Scrolls only when the middle is outside the window, so an element already in view stays where
  // it is.
  if (x < 0 || y < 0 || x > innerWidth || y > innerHeight)
    element.scrollIntoView({ block: 'center', inline: 'center', behavior: 'instant' });
  // The middle is measured again two frames later. A difference means that it is still moving, and
  // a click could land beside it.
  const before = middle();
  await frame();
  await frame();
  const now = middle();
  if (!element.offsetWidth && !element.getClientRects().length) return 'is not shown';
  if (now[0] !== before[0] || now[1] !== before[1]) return 'is moving';
  const hit = document.elementFromPoint(...now);
  // The topmost element at that point must be the element, something inside it, or a label that
  // belongs to it, as with a checkbox covered by its label.
  if (hit && (element.contains(hit) || hit.closest('label')?.control === element)) return element;
  return `lies under ${hit?.outerHTML.slice(0, 120) ?? 'the edge of the window'}`;
}

/**
 * WebDriver has a character of its own for keys without a letter. Names not listed here are sent
 * as they are, which suits keys such as `a`.
 */
const keys: Record<string, string> = {
  ...{ Enter: '\uE007', Escape: '\uE00C', Tab: '\uE004' },
  ...{ ArrowUp: '\uE013', ArrowDown: '\uE015' },
};

/**
 * A browser with one page, which remembers nothing from before. It has the part of Playwright's page
 * that the journeys and pictures use.
 */
export class EnginePage {
  readonly #driver: Driver;

  /**
   * Private because starting a browser takes time and a constructor cannot wait; use `open`.
   */
  private constructor(driver: Driver) {
    this.#driver = driver;
  }

  static async open(engine: Engine): Promise<EnginePage> {
    return new EnginePage(await { webkit, firefox }[engine]());
  }

  close(): Promise<void> {
    return this.#driver.close();
  }

  async goto(address: string, { waitUntil }: { waitUntil?: 'networkidle' } = {}): Promise<void> {
    await this.#driver.send('Navigate', { url: address });
    // With `networkidle` the page counts as quiet when two looks, at least half a second apart,
    // find the same number of loaded resources: 12, 15, 15 ends at the third. Starting at -1 makes
    // a second look certain.
    let before = -1;
    await until('a quiet page', async () => {
      if (!waitUntil) return true;
      const loaded = await this.evaluate(() => performance.getEntriesByType('resource').length);
      if (loaded === before) return true;
      before = loaded;
      await pause(500);
      return false;
    });
  }

  async reload(): Promise<void> {
    await this.#driver.send('Refresh');
  }

  /**
   * Runs a function in the page and waits for its result. The function travels as source text, so
   * it cannot see variables around it; pass what it needs as arguments that survive JSON.
   */
  async evaluate<T, A extends unknown[]>(
    act: (...given: A) => T,
    ...given: A
  ): Promise<Awaited<T>> {
    // A result comes back inside a list and an error as a bare string, so a function that returns
    // a string is not mistaken for one that failed.
    const script = `const done = arguments[arguments.length - 1];
      const __name = (made) => made;
      Promise.resolve([...arguments].slice(0, -1)).then((given) => (${act})(...given))
        .then((value) => done([value]), (error) => done(String(error)));`;
    const answer = await this.#driver.send('ExecuteAsyncScript', { script, args: given });
    if (typeof answer === 'string') throw new Error(answer);
    return (answer as [Awaited<T>])[0];
  }

  waitForFunction(ask: () => unknown): Promise<unknown> {
    return until(String(ask), () => this.evaluate(ask));
  }

  waitForSelector(selector: string): Promise<unknown> {
    return until(selector, () =>
      this.evaluate(
        (selector) =>
          [...document.querySelectorAll(selector)].some((found) => found.getClientRects().length),
        selector,
      ),
    );
  }

  waitForTimeout = pause;

  /**
   * Waits until `pressable` gives an element and returns its reference. A text about an obstacle
   * has no such key, so the question is repeated; the last obstacle ends up in the error, as in
   * `Waited in vain for #save, which is moving`.
   */
  async #reach(selector: string, place = 0): Promise<string> {
    let way: unknown;
    try {
      return await until(selector, async () => {
        way = await this.evaluate(pressable, selector, place);
        return (way as Element)[ELEMENT];
      });
    } catch (error) {
      throw new Error(`${error instanceof Error ? error.message : error}, which ${way}`);
    }
  }

  async click(selector: string, place = 0): Promise<void> {
    await this.#driver.send('ElementClick', { id: await this.#reach(selector, place) });
  }

  /**
   * A plain click that does not look at the state, so a box that is already ticked would be
   * unticked.
   */
  check(selector: string): Promise<void> {
    return this.click(selector);
  }

  /** Types over what the field holds. */
  async fill(selector: string, text: string): Promise<void> {
    const id = await this.#reach(selector);
    // Selects the present text, so that the keys sent next replace it.
    await this.evaluate((selector) => {
      const field = document.querySelector<HTMLInputElement>(selector)!;
      field.focus();
      field.select();
    }, selector);
    await this.#driver.send('ElementSendKeys', { id, text });
  }

  readonly keyboard = {
    press: async (name: string): Promise<void> => {
      const value = keys[name] ?? name;
      const actions = ['keyDown', 'keyUp'].map((type) => ({ type, value }));
      await this.#driver.send('PerformActions', {
        actions: [{ type: 'key', id: 'keys', actions }],
      });
    },
  };

  /**
   * Looks nothing up by itself; the element is searched for when a method is called. `first` and
   * `nth` start again from the selector with another place.
   */
  locator(selector: string, place = 0) {
    // Waits only until the element exists, then acts from within the page. Unlike `click`, it also
    // reaches elements that are covered or not shown. The function is built as text because `act`
    // itself has to travel along in it.
    const act = (act: (element: HTMLElement) => void) =>
      until(selector, () =>
        this.evaluate(
          `(selector, place) => {
            const element = document.querySelectorAll(selector)[place];
            if (element) (${act})(element);
            return Boolean(element);
          }` as unknown as (selector: string, place: number) => boolean,
          selector,
          place,
        ),
      );
    return {
      first: () => this.locator(selector),
      nth: (place: number) => this.locator(selector, place),
      click: () => this.click(selector, place),
      check: () => act((element) => element.click()),
      dispatchEvent: () => act((element) => element.click()),
      scrollIntoViewIfNeeded: () => act((element) => element.scrollIntoView()),
      // Answers at once and may be 0; it does not wait for elements to appear.
      count: () =>
        this.evaluate((selector) => document.querySelectorAll(selector).length, selector),
      screenshot: async ({ path }: { path: string }) => {
        const id = await this.#reach(selector, place);
        await this.#photograph(path, { id });
      },
    };
  }

  /**
   * With an `id` the picture shows that element, otherwise what the window shows. The driver
   * returns it as base64 text.
   */
  async #photograph(path: string, what: Values = { full: false }): Promise<void> {
    // What was decoded is on the screen a moment later.
    await pause(300);
    const picture = await this.#driver.send('TakeScreenshot', what);
    await writeFile(path, Buffer.from(String(picture), 'base64'));
  }

  /** The size of what the window shows. */
  async setViewportSize({ width, height }: { width: number; height: number }): Promise<void> {
    // Only the outer size can be set, so the difference between wanted and inner size is added to
    // it: for 390 wide, with 500 inside and 520 outside, it asks for 410. The next round measures
    // again, as the window may not follow at once.
    await until(`a window of ${width} by ${height}`, async () => {
      const [wide, high, aroundWide, aroundHigh] = await this.evaluate(
        () => [innerWidth, innerHeight, outerWidth, outerHeight] as const,
      );
      if (wide === width && high === height) return true;
      await this.#driver.send('SetWindowRect', {
        width: aroundWide + width - wide,
        height: aroundHigh + height - high,
      });
      return false;
    });
  }

  screenshot({ path }: { path: string }): Promise<void> {
    return this.#photograph(path);
  }
}
