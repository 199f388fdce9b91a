import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

import { currentCall } from '../awkward/currentCall';
import { createRandom } from './createRandom';
import { createSessions } from './createSessions';
import { createEmployees, type Role } from './employees';
import { createDepot, createStores, distance, type Position, type Store } from './stores';

dayjs.extend(utc);

/** How near a store a phone must be to stand "in" it. */
const STORE_RADIUS = 100;

interface WorldSettings {
  /** Where the server is reached, for addresses in its answers. */
  url: string;
  /** What time it is when the server starts; the real time if absent. */
  now?: string;
  sessionKey?: string;
  /** Adds believable records that are hard to show; what the schema alone allows is made of the answers. */
  isAwkward?: boolean;
}

/** What all features of the back end share. Each started server has a fresh one. */
export function createWorld({ url, now, sessionKey, isAwkward = false }: WorldSettings) {
  const random = createRandom(2026);
  const shops = createStores(random);
  const depot = createDepot(shops.at(-1)!.db_id + 1);
  const stores = [...shops, depot];
  const { employees, people } = createEmployees(shops, random);
  const clockShift = now ? dayjs(now).diff(dayjs()) : 0;
  const lastIds = new Map<string, number>();

  return {
    url,
    isAwkward,
    /** The depot is the last of them: to the services, a warehouse is a store too. */
    stores,
    /** Where warehouse workers work. */
    depot,
    employees,
    /** One employee of each role, to sign in with. */
    people,
    sessions: createSessions(employees, sessionKey),
    random,

    /** The time in Vietnam, wherever the server runs. */
    now: () => dayjs().add(clockShift).utcOffset(7),

    /**
     * The identity of a new record: `{ ...world.newId('Ticket'), title }`. Where the made-up records have numbers of
     * their own, it takes the highest of them.
     */
    newId(type: string, highest = 0) {
      const db_id = Math.max(lastIds.get(type) ?? 0, highest) + 1;
      lastIds.set(type, db_id);
      const identity = { id: `${type}-${db_id}`, db_id };
      const call = currentCall.getStore();
      if (call?.isChange) call.oddities.noteCreated(identity.id, db_id);
      return identity;
    },

    findEmployee: (idOrEmail: string) =>
      employees.find(({ employee_id, email }) => employee_id === idOrEmail || email === idOrEmail),

    staffOf: (store: Store, role: Role) =>
      employees.filter((employee) => employee.role === role && employee.stores.includes(store)),

    storesAt: (position: Position) => stores.filter((store) => distance(store, position) <= STORE_RADIUS),

    /** The address of a drawn stand-in for a photo, with a word on it. */
    picture: (text: string) => `${url}/pictures/${encodeURIComponent(text)}.svg`,
  };
}

export type World = ReturnType<typeof createWorld>;

/** Data that several features share: made once for each started server, by the first who asks. */
export function perWorld<Data>(create: (world: World) => Data) {
  const made = new WeakMap<World, Data>();
  return (world: World): Data => {
    if (!made.has(world)) made.set(world, create(world));
    return made.get(world) as Data;
  };
}
