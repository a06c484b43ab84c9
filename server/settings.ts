import { join, resolve } from 'node:path';

const { env } = process;

/** What whoever runs this server may choose; the README names them. */
export const settings = {
  dataDir: resolve(env.DATA_DIR || join(import.meta.dirname, '../.data')),
  host: env.HOST || '127.0.0.1',
  port: Number(env.PORT || 8090),
  publicUrl: env.PUBLIC_URL,
  contactEmail: env.CONTACT_EMAIL,
  upstream: env.PRODUCT_DATABASE,
};
