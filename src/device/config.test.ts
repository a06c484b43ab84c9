/*
 * Pins down which addresses and keys the settings accept, mostly with near misses. Each row gives
 * an input and the expected answer, and one case puts a page address in place, because
 * backendAddress also compares with the page's own origin.
 */
import { expect, test } from 'vitest';
import { backendAddress, publishableKey, safeAddress } from './config';

test.each([
  ['https://ab-1.supabase.co', true],
  ['https://ab-1.supabase.co/', true],
  ['http://ab-1.supabase.co', false],
  ['https://a.b.supabase.co', false],
  ['https://Ab.supabase.co', false],
  ['https://ab.supabase.co/rest', false],
  ['https://ab.supabase.co.example.org', false],
  ['http://localhost:4321', true],
  ['http://127.0.0.1:4321/', true],
  ['http://127.0.0.1:4321/rest', false],
  ['http://127.0.0.1.example.org', false],
  ['http://localhost@example.org', false],
  ['http://192.168.1.4:4321', false],
  ['', false],
])('the address %s is usable: %s', (address, usable) => {
  expect(backendAddress(address)).toBe(usable);
});

test('the server that serves the page may also be its backend', () => {
  // The address is read at each call, so setting it here is enough. It is deleted at the end,
  // since a page left behind would count in later calls as well.
  const page = globalThis as { location?: unknown };
  page.location = { origin: 'http://192.168.1.4:4321' };
  expect(backendAddress('http://192.168.1.4:4321/')).toBe(true);
  expect(backendAddress('http://192.168.1.5:4321/')).toBe(false);
  delete page.location;
});

test.each([
  ['sb_publishable_x', true],
  ['sb_publishable_', false],
  ['sb_publishable_x.y', false],
  ['sb_secret_x', false],
])('the key %s is publishable: %s', (key, publishable) => {
  expect(publishableKey(key)).toBe(publishable);
});

test('error records travel encrypted or stay on this machine', () => {
  // Any host will do over https; plain http passes only for this machine.
  expect(safeAddress('https://collector.example/collect/0a')).toBe(true);
  expect(safeAddress('http://127.0.0.1:9/collect/0a')).toBe(true);
  expect(safeAddress('http://collector.example/collect/0a')).toBe(false);
  expect(safeAddress('')).toBe(false);
});
