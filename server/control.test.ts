import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { running } from './control';

test('a server that is only slow still has its folder, one that is gone does not', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'control-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const silent = createServer(() => {});
  await new Promise<void>((listening) => silent.listen(0, '127.0.0.1', listening));
  const found = {
    url: `http://127.0.0.1:${(silent.address() as AddressInfo).port}`,
    secret: 'secret',
  };
  writeFileSync(join(folder, 'running.json'), JSON.stringify(found));

  const soon = AbortSignal.timeout(500);
  const patience = vi.spyOn(AbortSignal, 'timeout').mockReturnValue(soon);
  expect(await running(folder)).toEqual(found);
  patience.mockRestore();
  await new Promise((closed) => {
    silent.close(closed);
    silent.closeAllConnections();
  });
  expect(await running(folder)).toBeUndefined();
});
