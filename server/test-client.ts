import type { RunningServer } from '.';

interface Reply {
  status: number;
  /** Parsed JSON; undefined without a body. */
  // biome-ignore lint/suspicious/noExplicitAny: tests look into every kind of answer
  body: any;
  headers: Headers;
}

interface Session {
  access_token: string;
  refresh_token: string;
  expires_in: number;
  user: { id: string; email: string };
}

export const PASSWORD = 'een fijn lang wachtwoord';

/** Calls a server as the application does: with its key, and with a token once signed in. */
export class Client {
  session: Session | undefined;

  constructor(readonly server: Pick<RunningServer, 'url' | 'publishableKey'>) {}

  async send(
    method: string,
    path: string,
    body?: unknown,
    more: Record<string, string> = {},
  ): Promise<Reply> {
    const response = await fetch(this.server.url + path, {
      method,
      headers: {
        apikey: this.server.publishableKey,
        'Content-Type': 'application/json',
        // On a busy machine the server may end a quiet connection at the moment that it is used again.
        Connection: 'close',
        ...(this.session && { Authorization: `Bearer ${this.session.access_token}` }),
        ...more,
      },
      ...(body !== undefined && { body: typeof body === 'string' ? body : JSON.stringify(body) }),
    });
    const text = await response.text();
    return {
      status: response.status,
      body: text ? JSON.parse(text) : undefined,
      headers: response.headers,
    };
  }

  call(procedure: string, parameters?: unknown): Promise<Reply> {
    return this.send('POST', `/rest/v1/rpc/${procedure}`, parameters);
  }

  save(payload: unknown, revision: number): Promise<Reply> {
    return this.call('save_morsk_logbook', { p_payload: payload, p_expected_revision: revision });
  }

  async logbook(more?: Record<string, string>): Promise<Reply> {
    return this.send(
      'GET',
      '/rest/v1/morsk_logbooks?select=payload,revision&limit=1',
      undefined,
      more,
    );
  }

  async signIn(email: string, password = PASSWORD): Promise<Reply> {
    const reply = await this.send('POST', '/auth/v1/token?grant_type=password', {
      email,
      password,
    });
    if (reply.status === 200) this.session = reply.body;
    return reply;
  }

  /** Opens a printed link as a browser does and answers what the page finds in its fragment. */
  async open(link: string): Promise<URLSearchParams> {
    const response = await fetch(link, { redirect: 'manual' });
    return new URLSearchParams(response.headers.get('location')?.split('#')[1]);
  }
}
