import type { Dayjs } from 'dayjs';

import { perWorld } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Position, Store } from '../../world/stores';

interface Answer {
  id: string;
  db_id: number;
  status: string;
  db_status: number;
  description: string | null;
  created_at: string;
  user: Employee;
}

/** One coming (1) or leaving (2) of somebody who visits stores. */
export interface VisitEvent extends Position {
  id: string;
  db_id: number;
  db_status: number;
  status: string;
  created_at: string;
  store: Store;
  user: Employee;
  distance: number;
  ip: string;
  user_agent: string;
  storeUserTrackingConfirmation: Answer | null;
}

const TIME = 'YYYY-MM-DD HH:mm:ss';
const DAYS_BACK = 90;

/** The comings and leavings of all who visit stores; those of the past are made when first asked for. */
export const visitsOf = perWorld((world) => {
  const visitors = world.employees.filter(({ role }) => role === 'areaManager');
  const events = new Map<Employee, VisitEvent[]>();

  function create(user: Employee, store: Store, db_status: number, time: Dayjs): VisitEvent {
    return {
      ...world.newId('VisitEvent'),
      db_status,
      status: db_status === 1 ? 'Check in' : 'Check out',
      created_at: time.format(TIME),
      store,
      user,
      latitude: store.latitude,
      longitude: store.longitude,
      distance: 12,
      ip: '10.0.0.7',
      user_agent: 'talvenoria-employee',
      storeUserTrackingConfirmation: null,
    };
  }

  /** Where somebody goes on a day: the area's first store, one of its others, and the first store of the next area. */
  function routeOf(visitor: Employee, day: number) {
    const next = visitors[(visitors.indexOf(visitor) + 1) % visitors.length]!;
    const { stores } = visitor;
    return [stores[0], stores[1 + (day % (stores.length - 1))], next.stores[0]];
  }

  function past(visitor: Employee) {
    const made: VisitEvent[] = [];
    const now = world.now();
    for (let day = DAYS_BACK; day >= 0; day--) {
      const date = now.subtract(day, 'day').startOf('day');
      if (date.day() === 0) continue;
      routeOf(visitor, day).forEach((store, stop) => {
        const comes = date.add(8 * 60 + stop * 180 + ((visitor.db_id + day * 7) % 25), 'minute');
        const leaves = comes.add(70 + ((day * 11) % 50), 'minute');
        if (!store || leaves.isAfter(now)) return;
        made.push(create(visitor, store, 1, comes), create(visitor, store, 2, leaves));
      });
    }
    return made;
  }

  function by(employee: Employee) {
    const own = events.get(employee) ?? (visitors.includes(employee) ? past(employee) : []);
    events.set(employee, own);
    return own;
  }

  return {
    /** An employee's own, the earliest first. */
    by,

    /** Everybody's at a store, the earliest first. */
    at: (store: Store) =>
      [...new Set([...visitors.filter((visitor) => comesTo(visitor, store)), ...events.keys()])]
        .flatMap(by)
        .filter((event) => event.store === store)
        .sort((a, b) => a.created_at.localeCompare(b.created_at)),

    /** Somebody comes to a store, or leaves it. */
    record(employee: Employee, store: Store, time = world.now()) {
      const today = time.format('YYYY-MM-DD');
      const last = by(employee).findLast((event) => event.store === store);
      const isThere = last?.db_status === 1 && last.created_at.startsWith(today);
      const event = create(employee, store, isThere ? 2 : 1, time);
      by(employee).push(event);
      return event;
    },

    find: (db_id: number) => [...events.values()].flat().find((event) => event.db_id === db_id),
  };

  function comesTo(visitor: Employee, store: Store) {
    return visitor.stores.includes(store) || routeOf(visitor, 0)[2] === store;
  }
});
