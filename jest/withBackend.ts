import { runInThisContext } from 'node:vm';

import { ROOT_LINK } from '@/config/settings';
import { storage } from '@/platform/storage';

import { startBackend, type Backend } from '../backend/startBackend';
import type { Role } from '../backend/world/employees';

/** React Native's stand-in for tests reaches nothing; this is Node's own. */
const nodeFetch = runInThisContext('fetch') as typeof fetch;

/**
 * Lets a file's tests call the services as the app does: each test has a fresh local back end,
 * with an employee signed in. Read `backend` inside a test, not before.
 */
export function withBackend(role: Role = 'pharmacist') {
  const current = {} as { backend: Backend };

  beforeEach(async () => {
    const backend = await startBackend();
    current.backend = backend;
    global.fetch = ((address: string, options?: RequestInit) =>
      nodeFetch(address.replace(ROOT_LINK.API_URL, backend.url), options)) as typeof fetch;
    storage.set({ token: backend.world.sessions.open(backend.world.people[role]) });
  });
  afterEach(() => current.backend.close());

  return current;
}
