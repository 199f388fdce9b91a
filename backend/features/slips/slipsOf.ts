import type { Dayjs } from 'dayjs';

import { STATUS_EXPORT_DELIVERY } from '../../../src/config/slipStatus';
import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';
import { driversOf, type Driver } from './driversOf';

export interface Load {
  quantity: number;
  large_plastic_quantity: number;
  small_plastic_quantity: number;
}

export interface Slip extends Load {
  id: string;
  db_id: number;
  code: string;
  db_status: number;
  description: string | null;
  store: Store;
  /** The run that it belongs to; a run itself has none. */
  parent: Slip | null;
  childrenWarehouseReceiveTransferTrackings: Slip[];
  user: Employee;
  shipper: Driver | null;
  created_at: string;
}

export interface Order {
  store: Store;
  user: Employee;
  shipper: Driver | null;
  description?: string | null;
  loads: readonly (Load & { store: Store })[];
}

const { NEW, ACCEPTED, SHIPPING, DELIVERED, PARTIALLY_COMPLETED, COMPLETED, CANCELLED } =
  STATUS_EXPORT_DELIVERY;

const EARLIER_RUNS = 60;
const unitNames = ['quantity', 'large_plastic_quantity', 'small_plastic_quantity'] as const;

/** The runs from the warehouse to stores, and a few that bring empty totes back, the newest first. */
export const slipsOf = perWorld((world: World) => {
  const random = createRandom(18);
  const drivers = driversOf(world);
  const runs: Slip[] = [];

  /** Writes what goes to which store: as one slip for each, below that of the run. */
  function load(run: Slip, { shipper, loads }: Pick<Order, 'shipper' | 'loads'>) {
    run.shipper = shipper;
    run.childrenWarehouseReceiveTransferTrackings = loads.map((part, index) => ({
      ...run,
      ...part,
      ...world.newId('Slip'),
      code: `${run.code}-${index + 1}`,
      parent: run,
      childrenWarehouseReceiveTransferTrackings: [],
    }));
    for (const unit of unitNames) run[unit] = loads.reduce((sum, part) => sum + part[unit], 0);
    return run;
  }

  function create({ store, user, description = null, ...order }: Order, created: Dayjs = world.now()) {
    const run: Slip = {
      ...world.newId('Slip'),
      code: `PX${created.format('DDMMYYYY.HHmm')}`,
      db_status: NEW,
      description,
      quantity: 0,
      large_plastic_quantity: 0,
      small_plastic_quantity: 0,
      store,
      parent: null,
      childrenWarehouseReceiveTransferTrackings: [],
      user,
      shipper: null,
      created_at: created.format('YYYY-MM-DD HH:mm:ss'),
    };
    runs.unshift(load(run, order));
    return run;
  }

  /** Every second run comes to the first store, so that it has pages of them. */
  function destinations(index: number) {
    const count = 1 + (index % 5);
    return Array.from({ length: count }, (_, place) =>
      place === 0 && index % 2 === 0 ? world.stores[0]! : world.stores[1 + ((index * 5 + place) % 40)]!,
    );
  }

  function writeRun(index: number, created: Dayjs, status: number) {
    const isReturn = index % 6 === 5;
    const loads = (isReturn ? [world.depot] : destinations(index)).map((store) => ({
      store,
      quantity: isReturn ? 0 : random.whole(1, 12),
      large_plastic_quantity: random.whole(0, 6),
      small_plastic_quantity: random.whole(0, 8),
    }));
    const sender = isReturn ? world.stores[0]! : world.depot;
    const run = create(
      {
        store: sender,
        user: world.staffOf(sender, 'storeManager')[0] ?? world.people.warehouse,
        shipper: status === NEW && index % 2 === 1 ? null : random.oneOf(drivers),
        loads,
      },
      created,
    );
    run.db_status = status;
    run.childrenWarehouseReceiveTransferTrackings.forEach((part, place) => {
      part.db_status = status === PARTIALLY_COMPLETED ? (place === 0 ? COMPLETED : DELIVERED) : status;
    });
  }

  const earlier = [COMPLETED, COMPLETED, PARTIALLY_COMPLETED, COMPLETED, CANCELLED, DELIVERED];
  for (let index = EARLIER_RUNS; index > 0; index--) {
    const day = world
      .now()
      .subtract(Math.ceil(index / 3), 'day')
      .startOf('day');
    const time = day.add(8 + ((3 - (index % 3)) % 3) * 4, 'hour').add(random.whole(0, 59), 'minute');
    writeRun(index, time, index < 4 ? SHIPPING : earlier[index % earlier.length]!);
  }
  const minutesToday = world.now().diff(world.now().startOf('day'), 'minute');
  [SHIPPING, ACCEPTED, NEW, NEW].forEach((status, index) => {
    const created = world
      .now()
      .startOf('day')
      .add(Math.floor((minutesToday * (index + 1)) / 5), 'minute');
    writeRun(index, created, status);
  });

  return { runs, create, load };
});
