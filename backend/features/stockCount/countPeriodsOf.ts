import type { Dayjs } from 'dayjs';

import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import { findProduct, productsOf, stockOf, type Product, type Unit } from '../../world/products';
import type { Store } from '../../world/stores';

interface UnitLine {
  db_id: number;
  /** What the ERP holds. */
  stock_quantity: number;
  count_stock_quantity: number;
  productVariant: Unit;
}

export const NOT_COUNTED = 0;
export const COUNTED = 1;
/** A manager has confirmed that stock is missing. */
export const REPORTED = 2;

export interface CountLine {
  db_id: number;
  store: Store;
  db_status: typeof NOT_COUNTED | typeof COUNTED | typeof REPORTED;
  check_time: string | null;
  user: Employee | null;
  product: Product;
  /** The difference has been seen to. */
  isSettled: boolean;
  storeCheckInventoryUnits: UnitLine[];
}

export interface CountPeriod {
  db_id: number;
  code: string;
  store: Store;
  start: Dayjs;
  end: Dayjs;
  people: Employee[];
  lines: CountLine[];
}

const PAST_PERIODS = 24;
/** Differences of older periods have all been settled. */
const UNSETTLED_PERIODS = 8;
/** A period begins with most of what the store sells; the rest joins it when it is scanned. */
const LISTED_PRODUCTS = 26;
/** In the current period, those before the first are still to be counted, and so are those after the last. */
const COUNTED_PRODUCTS = { first: 13, last: 22 };
const DAYS = 14;

const timeText = (time: Dayjs) => time.format('YYYY-MM-DD HH:mm:ss');

/** In the smallest unit, so that ten strips are as good as a box. */
export const totalOf = (line: CountLine, field: 'stock_quantity' | 'count_stock_quantity') =>
  line.storeCheckInventoryUnits.reduce((sum, unit) => sum + unit[field] * unit.productVariant.size, 0);

export const isRight = (line: CountLine) =>
  totalOf(line, 'stock_quantity') === totalOf(line, 'count_stock_quantity');

/** The count periods of the stores, the current one first. That one has its store's own number. */
export const countPeriodsOf = perWorld((world: World) => {
  const byStore = new Map<Store, CountPeriod[]>();

  const newLine = (store: Store, product: Product): CountLine => ({
    db_id: world.newId('StoreCheckInventoryItem').db_id,
    store,
    db_status: NOT_COUNTED,
    check_time: null,
    user: null,
    product,
    isSettled: false,
    storeCheckInventoryUnits: product.units.map((unit) => ({
      db_id: world.newId('StoreCheckInventoryUnit').db_id,
      stock_quantity: stockOf(store, product, unit),
      count_stock_quantity: 0,
      productVariant: unit,
    })),
  });

  /** Every fifth product has one too few. */
  function count(line: CountLine, user: Employee, time: Dayjs, age: number) {
    const [unit] = line.storeCheckInventoryUnits;
    for (const each of line.storeCheckInventoryUnits) each.count_stock_quantity = each.stock_quantity;
    if (unit && (line.product.db_id + age) % 5 === 0 && unit.stock_quantity > 0) unit.count_stock_quantity--;
    const isReported = !isRight(line) && line.product.db_id % 2 === 0;
    const isSettled = age > UNSETTLED_PERIODS;
    Object.assign(line, {
      db_status: isReported && !isSettled ? REPORTED : COUNTED,
      check_time: timeText(time),
      user,
      isSettled,
    });
  }

  function createPeriod(store: Store, age: number): CountPeriod {
    const now = world.now();
    const start = now.subtract(age * 30 + 6, 'day').startOf('day');
    const people = [...world.staffOf(store, 'pharmacist'), ...world.staffOf(store, 'storeManager')];
    const lines = productsOf(world)
      .slice(0, LISTED_PRODUCTS)
      .map((product) => newLine(store, product));
    const { first, last } = age === 0 ? COUNTED_PRODUCTS : { first: 1, last: LISTED_PRODUCTS - (age % 3) };
    const countedDays = age === 0 ? 5 : DAYS - 1;
    lines.slice(first - 1, last).forEach((line, index, counted) => {
      const day = Math.floor((index * countedDays) / counted.length);
      const time = start.add(day, 'day').add(8 * 60 + index * 11, 'minute');
      count(line, people[index % people.length]!, time, age);
    });
    return {
      db_id: age === 0 ? store.db_id : store.db_id * 100 + age,
      code: `KK${start.format('YYMMDD')}`,
      store,
      start,
      end: start.add(DAYS - 1, 'day').endOf('day'),
      people,
      lines,
    };
  }

  const of = (store: Store) => {
    const periods =
      byStore.get(store) ?? Array.from({ length: PAST_PERIODS + 1 }, (_, age) => createPeriod(store, age));
    byStore.set(store, periods);
    return periods;
  };
  const storeWith = (id: number) => world.stores.find(({ db_id }) => db_id === id);

  return {
    of,
    find(id: number) {
      const store = storeWith(id) ?? storeWith(Math.floor(id / 100));
      return store && of(store).find(({ db_id }) => db_id === id);
    },
    /** Every line of the stores that anybody has asked for. */
    knownLines: () => [...byStore.values()].flat().flatMap(({ lines }) => lines),
    /** The line of a product in the current period; one that the store sells joins it now. */
    openLine(store: Store, skuOrBarcode: string) {
      const product = findProduct(world, skuOrBarcode);
      const { lines } = of(store)[0]!;
      const known = lines.find((line) => line.product === product);
      if (known || !product) return known;
      const line = newLine(store, product);
      lines.push(line);
      return line;
    },
    timeText,
  };
});
