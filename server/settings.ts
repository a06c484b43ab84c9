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

/** One sentence for whoever starts the server, with the setting that helps. */
export function advice(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  const {
    code = '',
    syscall,
    path,
    port,
    address,
  } = error as NodeJS.ErrnoException & {
    port?: number;
    address?: string;
  };
  if (code === 'ERR_SOCKET_BAD_PORT')
    return `PORT is "${env.PORT}", but it has to be a number up to 65535.`;
  if (code === 'EADDRINUSE')
    return `Another program uses port ${port}: choose another one with the setting PORT.`;
  if (code === 'EACCES' && syscall === 'listen')
    return `You may not use port ${port}: choose one from 1024 with the setting PORT.`;
  if (code === 'EADDRNOTAVAIL' || syscall === 'getaddrinfo')
    return `This machine has no address ${address ?? settings.host}: change the setting HOST.`;
  if (path && `${path}/`.startsWith(`${settings.dataDir}/`))
    return `Nothing can be kept in ${settings.dataDir} (${code}): name a folder of your own with the setting DATA_DIR.`;
  return error.message;
}
