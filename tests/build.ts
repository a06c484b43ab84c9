import { build } from 'vite';

/** The journeys use the same bundle that people get. */
export default async function setup(): Promise<void> {
  await build({ logLevel: 'error' });
}
