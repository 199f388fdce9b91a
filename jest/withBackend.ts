import { runInThisContext } from 'node:vm';

import { ROOT_LINK } from '@/config/settings';
import { endSession } from '@/data/authFailure';
import { lostTries } from '@/data/once/lostTries';
import { storage } from '@/platform/storage';

import { startBackend, type Backend, type BackendSettings } from '../backend/startBackend';
import type { Employee, Role } from '../backend/world/employees';
import { standAt } from './phone';

/** React Native's stand-in for tests reaches nothing; this is Node's own. */
const nodeFetch = runInThisContext('fetch') as typeof fetch;

/** What the phone keeps of an employee who signed in, works in a store, and has answered home's one question. */
const savedSession = ({ stores, ...employee }: Employee, token: string) => ({
  token,
  root: JSON.stringify({
    user: { ...employee, token, access_token: token, store: stores[0] ?? null },
    permissionOverlay: { isEnableOverlay: false },
  }),
});

/**
 * Lets a file's tests call the services as the app does: each test has a fresh local back end,
 * with an employee signed in who stands in the first store. Read `backend` inside a test, not before.
 * `{ awkward: 1 }` has the services do all that their schema allows: see `createOddities`.
 */
export function withBackend(role: Role = 'pharmacist', settings: Pick<BackendSettings, 'awkward'> = {}) {
  const current = {} as { backend: Backend };
  /** Some tests go on with the back end of somebody else. */
  let backend: Backend;

  // Answers come when they come, and are drawn then: React needn't be told to expect it.
  beforeAll(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));
  beforeEach(async () => {
    backend = await startBackend(settings);
    const { people, sessions, stores } = backend.world;
    current.backend = backend;
    global.fetch = ((address: string, options?: RequestInit) =>
      nodeFetch(address.replace(`${ROOT_LINK.API_URL}/`, `${backend.url}/`), options)) as typeof fetch;
    // Nothing is on its way from the test before.
    endSession();
    lostTries.forgetAll();
    storage.set(savedSession(people[role], sessions.open(people[role])));
    standAt(stores[0]!);
  });
  afterEach(async () => {
    await backend.close();
    const unused = backend.unusedFailures();
    if (unused.length > 0) throw new Error(`These calls were to fail, and never came: ${unused.join(', ')}`);
  });

  return current;
}
