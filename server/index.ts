import { createHash } from 'node:crypto';
import { appendFileSync, existsSync, renameSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { join } from 'node:path';
import { finished } from 'node:stream/promises';
import { foodLookup, foodSearch } from '../functions/shared/products';
import { Auth } from './auth';
import { Claim, COMMAND_PATH, type Command } from './control';
import { type Database, openDatabase } from './database';
import {
  type Answer,
  answerJson,
  callerAddress,
  logFault,
  parseRecord,
  Refusal,
  readText,
  sendAnswer,
  sendRefusal,
} from './http';
import { Limiter, Turns } from './limits';
import { Pages } from './pages';
import { Pusher } from './push';
import { Rest } from './rest';
import { secrets } from './secrets';
import { Upkeep } from './upkeep';

export interface ServerOptions {
  /** Where everything is kept; absent: in memory, gone when the server closes. */
  dataDir?: string | undefined;
  /** 0 or absent: any free port. */
  port?: number;
  host?: string;
  /** The built application. */
  dist?: string;
  /** Address in printed links, when visitors reach the server by another one than its own. */
  publicUrl?: string | undefined;
  /** The product database. */
  upstream?: string | undefined;
  /** Stands in for the push services of all browsers. */
  pushService?: string | undefined;
  contactEmail?: string | undefined;
  accessTokenSeconds?: number;
  /** Receives the links that would otherwise travel by mail. */
  deliver?: (email: string, link: string) => void;
}

export interface AccountOptions {
  /** Choice about health data; absent: still to be made at the first sign-in. */
  consent?: 'granted' | 'withdrawn';
  /** What the cloud holds for the account. */
  logbook?: object;
  /** False: the e-mail address still has to be confirmed. */
  confirmed?: boolean;
}

export interface RunningServer {
  url: string;
  /** The key that every call of a client carries. */
  publishableKey: string;
  /** Makes an account without a password and answers the link that opens it, once. */
  invite(email: string): Promise<string>;
  /** Answers a link with which the account chooses a new password, once. */
  recover(email: string): Promise<string>;
  /** Makes an account that can sign in at once and answers its id. */
  account(email: string, password: string, options?: AccountOptions): Promise<string>;
  makeAdmin(email: string): Promise<void>;
  /** The database with all rights. */
  db: Database;
  close(): Promise<void>;
}

const SMALL_BODY = 64 * 1024;
/** Anybody may send these, and as slowly as they like. */
const SIGN_IN_BODY = 8 * 1024;
/** The largest logbook, with its name around it. */
const LARGEST_BODY = 1_900_000 + 1024;
const LARGEST_ERROR_LOG = 5_000_000;
const LARGEST_REPORT = 512 * 1024;
const HOUR = 3_600_000;
/** Phones ask for a few pictures before the first has come; who never waits could ask thousands. */
const MOST_ASKED = 11;

export async function startServer(options: ServerOptions = {}): Promise<RunningServer> {
  const { dataDir, host = '127.0.0.1', dist = join(import.meta.dirname, '../dist') } = options;
  /** What one address may add to the error log; a device that is refused keeps its errors for later. */
  const reports = new Limiter(2_000_000, HOUR);
  /**
   * Of each address a few calls begin in a turn of the event loop: a turn lets in a single connection, so others
   * would stay outside while all of a crowd is answered. Its connections go by turns.
   */
  const ofConnection = new Turns<Socket>(1);
  const ofAddress = new Turns(5, true);
  /** So many calls of one account are in memory at once; the others wait outside. */
  const calls = new Turns(8);
  /**
   * And one before the database, so that others are never behind more. Without a folder it may be a real
   * PostgreSQL, on which calls at once are to be tried.
   */
  const questions = new Turns(dataDir ? 1 : 8);
  /** Each asks the product database, which may take long to answer; a whole class may search at once. */
  const products = new Turns(50, true);
  /** How many answers each connection waits for. The one that asked nothing for longest stands first. */
  const connections = new Map<Socket, number>();
  let claim: Claim | undefined;
  let ready: Promise<Services>;

  const server = createServer((request, response) => {
    const { socket } = request;
    const asked = (connections.get(socket) ?? 0) + 1;
    if (asked > MOST_ASKED) return void socket.destroy();
    connections.delete(socket);
    connections.set(socket, asked);
    response.once('finish', () => {
      const due = connections.get(socket);
      if (due) connections.set(socket, due - 1);
    });
    // A body in pieces may have no end, and each piece takes time: nobody reads on after the answer.
    if (request.headers['transfer-encoding'])
      response.once('finish', () => request.complete || socket.destroySoon());
    respond(request, response).catch((error) => {
      if (response.headersSent) response.destroy();
      else if (error instanceof Refusal) sendRefusal(response, error);
      else {
        logFault(`${request.method} ${request.url?.split('?')[0]} failed:`, error);
        sendRefusal(response, new Refusal(500, 'internal_error'));
      }
    });
  });
  server.requestTimeout = 60_000;
  const most = mostConnections();
  server.on('connection', (socket: Socket) => {
    if (connections.size >= most) {
      const leaves = longestSilent(connections);
      connections.delete(leaves);
      leaves.destroy();
    }
    connections.set(socket, 0);
    socket.once('close', () => connections.delete(socket));
  });
  await new Promise<void>((listening, failed) => {
    server.once('error', failed);
    server.listen(options.port ?? 0, host, listening);
  });
  const { port } = server.address() as AddressInfo;
  const own = `http://${/^(0\.0\.0\.0|::)$/.test(host) ? '127.0.0.1' : host.includes(':') ? `[${host}]` : host}:${port}`;
  const url = (options.publicUrl ?? own).replace(/\/$/, '');

  async function respond(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const [path = '/', query = ''] = (request.url ?? '/').split(/\?(.*)/s);
    await ofConnection.take(request.socket, async () => {
      // Who left takes no more turns: what they had asked would pile up.
      if (!request.socket.destroyed)
        await ofAddress.take(callerAddress(request), () => new Promise(setImmediate));
    });
    if (request.socket.destroyed) return;
    if (path === COMMAND_PATH) return command(request, response);
    const services = await ready;
    const { method = 'GET' } = request;
    const [, family, rest = ''] =
      /^(\/auth\/v1|\/rest\/v1|\/collect|\/\.netlify\/functions)(\/.*)$/.exec(path) ?? [];
    if (!family) {
      if (method !== 'GET' && method !== 'HEAD') throw new Refusal(405, 'method_not_allowed');
      return services.pages.send(request, response, decodePath(path));
    }
    if (method === 'OPTIONS') return sendAnswer(response, {});
    if (family === '/.netlify/functions')
      return products.take(callerAddress(request), async () =>
        sendProduct(response, await product(method, rest, query)),
      );
    if (family === '/collect') return sendAnswer(response, await collect(request));

    // Links are opened by a browser that has no key yet.
    if (rest !== '/verify' && request.headers.apikey !== services.publishableKey)
      throw new Refusal(401, 'invalid_api_key', 'Invalid API key');
    const token = /^Bearer (.+)$/i.exec(request.headers.authorization ?? '')?.[1];
    if (family === '/rest/v1') {
      const caller = await services.auth.claims(token);
      return calls.take(caller.sub, async () => {
        const procedure = /^\/rpc\/(\w+)$/.exec(rest)?.[1];
        if (!procedure) {
          const table = () => services.rest.table(caller, method, rest.slice(1), query);
          sendAnswer(response, await questions.take(caller.sub, table));
          return delivered(response);
        }
        if (method !== 'POST') throw new Refusal(405, 'method_not_allowed');
        // A logbook stays text; the others are taken apart, which can cost a thousand times their size.
        const isLogbook = procedure === 'save_morsk_logbook';
        const body = await readText(request, isLogbook ? LARGEST_BODY : SMALL_BODY);
        services.upkeep.announce(procedure, body);
        let written = body;
        try {
          const call = () => services.rest.call(caller, procedure, body);
          const answer = await questions.take(caller.sub, call);
          written = answer.made ?? body;
          sendAnswer(response, answer);
        } finally {
          services.upkeep.follow(procedure, written);
        }
        if (procedure === 'morsk_schedule_timer_push') services.pusher.wake();
        return delivered(response);
      });
    }
    sendAnswer(
      response,
      await services.auth.answer({
        method,
        path: rest,
        query: new URLSearchParams(query),
        body: parseRecord(await readText(request, SIGN_IN_BODY)),
        token,
        address: callerAddress(request),
      }),
    );
  }

  /** Commands of the person who runs this server; an empty one asks whether it is there. */
  async function command(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (!claim?.allows(request)) throw new Refusal(404, 'not_found');
    const { name, email } = parseRecord(await readText(request, SMALL_BODY));
    if (!name) return sendAnswer(response, answerJson({}));
    try {
      const result = await perform(await ready, name as Command, String(email));
      sendAnswer(response, answerJson({ result }));
    } catch (error) {
      throw new Refusal(400, 'refused', error instanceof Error ? error.message : String(error));
    }
  }

  async function product(method: string, path: string, query: string): Promise<Response> {
    const request = new Request(`http://localhost${path}?${query}`);
    const operation = { '/food-lookup': foodLookup, '/food-search': foodSearch }[path];
    if (!operation) throw new Refusal(404, 'not_found');
    if (method !== 'GET') throw new Refusal(405, 'method_not_allowed');
    return operation(request, options.upstream);
  }

  async function collect(request: IncomingMessage): Promise<Answer> {
    // Counted before it is read: what nobody may send takes no memory either.
    const size = Number(request.headers['content-length'] ?? LARGEST_REPORT);
    if (!reports.take(callerAddress(request), size + 1000))
      throw new Refusal(429, 'over_request_rate_limit');
    const batch = parseRecord(await readText(request, LARGEST_REPORT));
    if (dataDir) {
      const file = join(dataDir, 'errors.log');
      if (existsSync(file) && statSync(file).size > LARGEST_ERROR_LOG)
        renameSync(file, `${file}.old`);
      appendFileSync(file, `${JSON.stringify(batch)}\n`, { mode: 0o600 });
    }
    return { status: 202 };
  }

  async function start(): Promise<Services> {
    const { publishableKey, tokenKey, vapid } = secrets(dataDir);
    const database = await openDatabase(dataDir && join(dataDir, 'database'));
    const contact = options.contactEmail ?? 'hulp@tavomi.example';
    const pusher = new Pusher(database, {
      vapid,
      contact: `mailto:${contact}`,
      pushService: options.pushService,
    });
    const collector = createHash('sha256').update(publishableKey).digest('hex').slice(0, 32);
    const settings = {
      supabasePublishableKey: publishableKey,
      vapidPublicKey: vapid.publicKey,
      ...(options.contactEmail && { contactEmail: contact }),
    };
    return {
      publishableKey,
      database,
      pusher,
      upkeep: new Upkeep(database, dataDir && join(dataDir, 'erasing')),
      rest: await Rest.open(database),
      pages: new Pages(
        dist,
        `globalThis.MORSK_CONFIG = Object.assign(${JSON.stringify(settings)}, {
  supabaseUrl: location.origin,
  faroUrl: location.origin + '/collect/${collector}',
});\n`,
      ),
      auth: new Auth(database, {
        tokenKey,
        // What lives in memory holds nobody's real password, and journeys sign in all the time.
        passwordWork: dataDir ? 2 ** 15 : 2 ** 10,
        accessTokenSeconds: options.accessTokenSeconds ?? 3600,
        deliver: options.deliver ?? ((email, link) => console.log(`Link for ${email}: ${link}`)),
        url: () => url,
      }),
    };
  }

  const stopListening = () =>
    new Promise<void>((closed) => {
      server.close(() => closed());
      server.closeIdleConnections();
      // Calls under way get their answer; a connection that hangs doesn't hold up the end.
      setTimeout(() => server.closeAllConnections(), 5000).unref();
    });

  ready = (async () => {
    if (dataDir) claim = await Claim.take(dataDir, own);
    return start();
  })();
  let services: Services;
  try {
    services = await ready;
  } catch (error) {
    await stopListening();
    claim?.release();
    throw error;
  }
  const { auth, database, pusher, upkeep, publishableKey } = services;
  pusher.wake();

  let closing: Promise<void> | undefined;
  return {
    url,
    publishableKey,
    db: database,
    invite: (email) => auth.invite(email),
    recover: (email) => auth.link(email, 'recovery'),
    makeAdmin: async (email) => void (await perform(services, 'make-admin', email)),
    async account(email, password, { consent, logbook, confirmed = true } = {}) {
      const id = await auth.addAccount(email, password, confirmed);
      if (consent)
        await database.query(
          'insert into public.morsk_privacy values ($1, public.morsk_consent_version(), $2)',
          [id, consent],
        );
      if (logbook)
        await database.query(
          'insert into public.morsk_logbooks (user_id, payload) values ($1, $2::text::json)',
          [id, JSON.stringify(logbook)],
        );
      return id;
    },
    close() {
      closing ??= (async () => {
        await stopListening();
        await pusher.stop();
        await upkeep.done();
        await database.close();
        claim?.release();
      })();
      return closing;
    },
  };
}

interface Services {
  publishableKey: string;
  database: Database;
  auth: Auth;
  rest: Rest;
  pages: Pages;
  pusher: Pusher;
  upkeep: Upkeep;
}

async function perform(
  { auth, database }: Services,
  command: Command,
  email: string,
): Promise<string | undefined> {
  if (command === 'invite') return auth.invite(email);
  if (command === 'recover') return auth.link(email, 'recovery');
  const { rows } = await database.query(
    `insert into public.morsk_admins select id from auth.users where email = lower(trim($1))
      on conflict (user_id) do update set user_id = excluded.user_id returning user_id`,
    [email],
  );
  if (rows.length === 0) throw new Error(`There is no account for ${email}`);
  return undefined;
}

/** Waits until the other side has its answer, and lets go of who stopped listening. */
async function delivered(response: ServerResponse): Promise<void> {
  response.setTimeout(60_000);
  const { socket } = response.req;
  if (socket.destroyed) return;
  // An answer that waits behind another on the same connection isn't told when that ends.
  const gone = new AbortController();
  const leave = () => gone.abort();
  socket.once('close', leave);
  await finished(response, { signal: gone.signal }).catch(() => {});
  socket.off('close', leave);
}

/**
 * Half of the files that may be open at once: a database that can't open one of its own answers nobody
 * until the next start.
 */
function mostConnections(): number {
  const { userLimits } = process.report.getReport() as {
    userLimits?: { open_files: { soft: number | 'unlimited' } };
  };
  return Number(userLimits?.open_files.soft) / 2 || 10_000;
}

/** Who holds thousands of them and says nothing makes room for who comes, rather than who waits for an answer. */
function longestSilent(connections: Map<Socket, number>): Socket {
  for (const [socket, asked] of connections) if (asked === 0) return socket;
  return connections.keys().next().value!;
}

function decodePath(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    throw new Refusal(400, 'bad_path');
  }
}

async function sendProduct(response: ServerResponse, answer: Response): Promise<void> {
  const caching = answer.headers.get('Cache-Control') ?? 'no-store';
  sendAnswer(response, {
    status: answer.status,
    json: await answer.text(),
    headers: { 'Cache-Control': caching },
  });
}
