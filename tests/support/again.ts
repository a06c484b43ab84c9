import './moment';
import { beforeEach } from 'vitest';
import { servers } from './app';

let began = new Date();

// A test that is tried again starts with the accounts it started with the first time.
beforeEach(async ({ task }) => {
  if (!task.result?.retryCount) {
    began = new Date();
    return;
  }
  for (const { db } of servers)
    await db.query('delete from auth.users where created_at >= $1', [began.toISOString()]);
});
