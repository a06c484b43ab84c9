import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { pageHeaders } from './headers';
import { readsPacked } from './http';
import { Turns } from './limits';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.glb': 'model/gltf-binary',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
};
const compressible = /^(text|model)\/|json|javascript|svg|wasm/;
/** A digest of the content is part of these names, so it never changes. */
const lasting = /^\/assets\/([^/]+-[\w-]{8}|.+-[\da-f]{10,12}(-small)?)\.\w+$/;

interface File {
  content: Buffer;
  compressed: Buffer | undefined;
  tag: string;
  type: string;
}

export class Pages {
  /**
   * Each is read once, also when many ask for it at the same moment, and kept: who asks again and again and
   * never takes the answer would fill the memory with copies.
   */
  readonly #files = new Map<string, { changed: number; file: Promise<File> }>();
  /** So many are open at once. */
  readonly #reading = new Turns(20);

  constructor(
    readonly folder: string,
    /** The classic script that tells every page where it belongs. */
    readonly configuration: string,
  ) {}

  async send(request: IncomingMessage, response: ServerResponse, path: string): Promise<void> {
    const file = path === '/config.js' ? this.#script() : await this.#find(path);
    const headers = pageHeaders();
    if (!file) {
      response.writeHead(404, {
        ...headers,
        'Content-Type': 'text/plain',
        'Cache-Control': 'no-store',
      });
      response.end('Not found');
      return;
    }
    const small = file.compressed && readsPacked(request);
    const body = small ? file.compressed! : file.content;
    const known = request.headers['if-none-match'] === file.tag;
    response.writeHead(known ? 304 : 200, {
      ...headers,
      'Cache-Control': lasting.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      ETag: file.tag,
      Vary: 'Accept-Encoding',
      ...(!known && {
        'Content-Type': file.type,
        'Content-Length': body.length,
        ...(small && { 'Content-Encoding': 'gzip' }),
      }),
    });
    response.end(known || request.method === 'HEAD' ? undefined : body);
  }

  #script(): File {
    const content = Buffer.from(this.configuration);
    return { content, compressed: undefined, tag: tagOf(content), type: types['.js']! };
  }

  async #find(path: string): Promise<File | undefined> {
    const name = normalize(path.endsWith('/') ? `${path}index.html` : path);
    if (name.includes('\0') || name.split(sep).some((part) => part.startsWith('.')))
      return undefined;
    for (const place of [join(this.folder, name), join(this.folder, `${name}.html`)]) {
      const status = await stat(place).catch(() => undefined);
      if (status?.isFile()) return this.#read(place, status.mtimeMs);
    }
    return undefined;
  }

  #read(place: string, changed: number): Promise<File> {
    // Where capitals don't count, one file answers to thousands of names.
    const name = place.toUpperCase();
    const known = this.#files.get(name);
    if (known?.changed === changed) return known.file;
    const file = this.#reading.take('', () => read(place));
    this.#files.set(name, { changed, file });
    file.catch(() => this.#files.delete(name));
    return file;
  }
}

async function read(place: string): Promise<File> {
  const content = await readFile(place);
  const type = types[extname(place).toLowerCase()] ?? 'application/octet-stream';
  const compressed = compressible.test(type) ? await promisify(gzip)(content) : undefined;
  return { content, compressed, tag: tagOf(content), type };
}

const tagOf = (content: Buffer): string =>
  `"${createHash('sha256').update(content).digest('base64url').slice(0, 22)}"`;
