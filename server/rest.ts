import type { Caller } from './auth';
import { sessionEnded } from './auth';
import type { Database } from './database';
import { type Answer, isBearable, parseRecord, Refusal } from './http';

interface Procedure {
  /** The database's type of each parameter. */
  parameters: Map<string, string>;
  required: string[];
  silent: boolean;
}

/** The data interface: every statement runs with the caller's role and rights. */
export class Rest {
  private constructor(
    readonly database: Database,
    readonly procedures: Map<string, Procedure>,
  ) {}

  static async open(database: Database): Promise<Rest> {
    const { rows } = await database.query<{
      name: string;
      names: string[] | null;
      types: string[];
      optional: number;
      silent: boolean;
    }>(
      `select proname as name, proargnames as names, pronargdefaults as optional,
          array(select format_type(type, null) from unnest(proargtypes::oid[]) type) as types,
          prorettype = 'void'::regtype as silent
        from pg_proc
        where pronamespace = 'public'::regnamespace
          and has_function_privilege('authenticated', oid, 'execute')`,
    );
    return new Rest(
      database,
      new Map(
        rows.map(({ name, names, types, optional, silent }) => {
          const parameters = new Map(types.map((type, place) => [names![place]!, type]));
          const required = [...parameters.keys()].slice(0, types.length - optional);
          return [name, { parameters, required, silent }];
        }),
      ),
    );
  }

  async call(caller: Caller, name: string, body: string): Promise<Answer> {
    const procedure = this.procedures.get(name);
    if (!procedure) throw new Refusal(404, 'PGRST202', `There is no procedure ${name}`);
    const { parameters, required, silent } = procedure;
    const given = Object.keys(parseRecord(body));
    const unknown = given.find((key) => !parameters.has(key));
    const missing = required.find((key) => !given.includes(key));
    if (unknown ?? missing)
      throw new Refusal(400, '22023', `Parameter ${unknown ?? missing} of ${name} does not fit`);

    // The database takes the parameters from the text itself, which keeps records as they came.
    const values = given.map((key) => `${key} => given.${key}`).join(', ');
    const columns = given.map((key) => `${key} ${parameters.get(key)}`).join(', ');
    const source = given.length > 0 ? `from json_to_record($1::json) as given (${columns})` : '';
    const ask = (answer: string) =>
      this.#run(caller, `select ${answer}::text as json ${source}`, given.length > 0 ? [body] : []);
    let made: string | undefined;
    if (name === 'save_morsk_logbook_changes') {
      // Many small changes could build what is refused as a whole.
      made = await ask(`public.morsk_changed_logbook(${values})`);
      if (made && !isBearable(made)) throw new Refusal(400, 'bad_json');
    }
    const answer = `public.${name}(${values})`;
    const json = await ask(silent ? answer : `to_json(${answer})`);
    return silent ? {} : { json: json ?? 'null', ...(made && { made }) };
  }

  async table(caller: Caller, method: string, name: string, query: string): Promise<Answer> {
    const filter = new URLSearchParams(query);
    if (method === 'GET' && name === 'morsk_logbooks') {
      const columns = /^(payload,)?revision$/.exec(filter.get('select') ?? '')?.[0];
      if (filter.size !== 2 || !columns || filter.get('limit') !== '1') throw unknownQuery();
      const json = await this.#run(
        caller,
        `select coalesce(json_agg(book), '[]')::text as json
          from (select ${columns} from public.morsk_logbooks limit 1) book`,
      );
      return { json: json! };
    }
    if (method === 'DELETE' && name === 'morsk_push_subscriptions') {
      const endpoint = filter.get('endpoint');
      if (filter.size !== 1 || !endpoint?.startsWith('eq.')) throw unknownQuery();
      await this.#run(caller, 'delete from public.morsk_push_subscriptions where endpoint = $1', [
        endpoint.slice(3),
      ]);
      return {};
    }
    throw new Refusal(404, 'PGRST205', `There is no table ${name} to ${method}`);
  }

  async #run(
    caller: Caller,
    statement: string,
    values: string[] = [],
  ): Promise<string | undefined> {
    try {
      return await this.database.transaction(async (queries) => {
        const session = await queries.query(
          `select set_config('request.jwt.claims', $1, true), set_config('role', $2, true)
            from auth.sessions where id = $3`,
          [JSON.stringify(caller), 'authenticated', caller.session_id],
        );
        if (session.rows.length === 0) throw sessionEnded();
        const { rows } = await queries.query<{ json: string | null }>(statement, values);
        return rows[0]?.json ?? undefined;
      });
    } catch (error) {
      throw refusalOf(error) ?? error;
    }
  }
}

const unknownQuery = () => new Refusal(400, 'PGRST100', 'This query is not supported');

/** What the database itself refused; anything else is a fault. */
function refusalOf(error: unknown): Refusal | undefined {
  if (error instanceof Refusal || !(error instanceof Error)) return undefined;
  const { code = '', detail = '', message } = error as Error & { code?: string; detail?: string };
  if (code === 'PGRST') {
    const told = JSON.parse(message) as { code: string; message: string };
    return new Refusal((JSON.parse(detail) as { status: number }).status, told.code, told.message);
  }
  const status = code === '42501' ? 403 : /^2[23]/.test(code) ? 400 : undefined;
  return status ? new Refusal(status, code, message) : undefined;
}
