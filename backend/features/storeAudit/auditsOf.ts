/*
 * Makes up the stock audits of each store and keeps them, so that counts entered later stay in
 * place. A store's audits are created when it is first asked for: each audit gets a line per
 * product, and the made-up counts go through the same count function as real entries. That
 * function compares a count with the ERP stock and stores the result on the line. Whether an audit
 * is current isn't stored but read from its end date and the world's clock.
 */
import type { Dayjs } from 'dayjs';

import { createRandom } from '../../world/createRandom';
import { perWorld } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import { productsOf, stockOf, type Product, type Unit } from '../../world/products';
import type { Store } from '../../world/stores';

export const [NOT_COUNTED, COUNTED, APPROVED] = [0, 1, 2];

/** How many of a unit were counted. */
export interface CountedUnit {
  product_variant_id: number;
  count_stock_quantity: number;
}

/**
 * Follows from what count returns, so a field added to the result there is known here without a
 * second declaration.
 */
type AuditResult = ReturnType<ReturnType<typeof auditsOf>['count']>;

export interface AuditLine {
  db_id: number;
  product: Product;
  /** One of those that have to be counted. */
  isRequired: boolean;
  lastResult: AuditResult | null;
}

export interface Audit {
  id: string;
  db_id: number;
  code: string;
  store: Store;
  start_time: string;
  end_time: string;
  lines: AuditLine[];
}

/**
 * The status lives on the result, so a line without one is NOT_COUNTED.
 */
export const statusOf = ({ lastResult }: AuditLine) => lastResult?.status ?? NOT_COUNTED;

/**
 * Relies on units being ordered with the smallest last; the sizes in count rest on the same order.
 */
export const smallestUnit = ({ units }: Product) => {
  const unit = units.at(-1)!;
  return { db_id: unit.db_id, name: unit.unit, web_name: unit.unit };
};

const [PAST_AUDITS, WEEKS_BETWEEN, DAYS] = [24, 4, 7];
const day = (time: Dayjs) => time.format('YYYY-MM-DD');

/** The audits of each store, the newest first: one that began four days ago, and two years of earlier ones. */
export const auditsOf = perWorld((world) => {
  // Besides saving work, this keeps one object per audit, which later changes and comparisons by
  // identity depend on.
  const byStore = new Map<Store, Audit[]>();

  const auditorsOf = (store: Store) => [
    ...world.staffOf(store, 'pharmacist'),
    ...world.staffOf(store, 'storeManager'),
  ];

  /** Takes over a count, and sets it against the stock that the ERP holds. */
  function count(
    store: Store,
    line: AuditLine,
    user: Employee,
    counted: readonly CountedUnit[],
    time: Dayjs,
  ) {
    const { product } = line;
    // How many of the smallest unit go into this one. With sizes 10 and 1, counting 3 and 5
    // against a stock of 2 and 8 gives 1 * 10 - 3 * 1, a difference of 7.
    const sizeOf = (unit: Unit) => unit.size / product.units.at(-1)!.size;
    const storeAuditItemUnits = counted.flatMap(({ product_variant_id, count_stock_quantity }) => {
      const productVariant = product.units.find(({ db_id }) => db_id === product_variant_id);
      if (!productVariant) return [];
      const { db_id } = world.newId('StoreAuditItemUnit');
      const stock_quantity = stockOf(store, product, productVariant);
      return [{ db_id, product_variant_id, count_stock_quantity, stock_quantity, productVariant }];
    });
    const result = {
      ...world.newId('StoreAuditItem'),
      status: COUNTED,
      difference_quantity: storeAuditItemUnits.reduce(
        (sum, unit) => sum + (unit.count_stock_quantity - unit.stock_quantity) * sizeOf(unit.productVariant),
        0,
      ),
      audit_time: time.format('YYYY-MM-DD HH:mm:ss'),
      audit_user: user,
      product_id: product.db_id,
      product,
      unit: smallestUnit(product),
      storeAuditItemUnits,
    };
    // Replaces any earlier result, so a recount starts again as COUNTED even if the line had been
    // approved.
    line.lastResult = result;
    return result;
  }

  function create(store: Store, begin: Dayjs, isCounted: (position: number) => boolean): Audit {
    const random = createRandom(store.db_id * 1000 + begin.month());
    const lines = productsOf(world).map((product, position): AuditLine => {
      const line = {
        db_id: world.newId('StoreAuditLine').db_id + 5000,
        product,
        isRequired: position % 3 !== 2,
        lastResult: null,
      };
      if (!isCounted(position)) return line;
      // Some counts get a small error, on the first unit only. The floor of 0 below matters when
      // the stock is low: 1 in stock with a slip of -2 is counted as 0.
      const slip = random.whole(0, 3) === 0 ? random.whole(-2, 2) : 0;
      const counted = product.units.map((unit, index) => ({
        product_variant_id: unit.db_id,
        count_stock_quantity: Math.max(stockOf(store, product, unit) + (index === 0 ? slip : 0), 0),
      }));
      // Counts spread over the first four days of the audit. The current one began four days ago,
      // so its latest made-up count is from yesterday and none lies in the future.
      const time = begin
        .add(position % 4, 'day')
        .hour(random.whole(8, 20))
        .minute(random.whole(0, 59));
      count(store, line, random.oneOf(auditorsOf(store)), counted, time);
      return line;
    });
    return {
      ...world.newId('StoreAudit'),
      code: `KK${begin.format('YYMMDD')}-${store.code}`,
      store,
      start_time: day(begin),
      end_time: day(begin.add(DAYS - 1, 'day')),
      lines,
    };
  }

  function createAll(store: Store) {
    const begin = world.now().subtract(4, 'day').startOf('day');
    const past = Array.from({ length: PAST_AUDITS }, (_, index) =>
      create(store, begin.subtract((index + 1) * WEEKS_BETWEEN, 'week'), () => true),
    );
    // Past audits were created with every position counted, so each line has a result to approve.
    past.forEach(({ lines }) => lines.forEach(({ lastResult }) => (lastResult!.status = APPROVED)));
    // Some stores have no audit now.
    if (store.db_id % 9 === 0) return past;
    // Leaves a mixture of statuses: odd positions are uncounted, positions 0, 8, 16 are approved,
    // and 2, 4, 6 are counted but await approval.
    const current = create(store, begin, (position) => position % 2 === 0);
    current.lines.forEach(({ lastResult }, position) => {
      if (lastResult && position % 8 === 0) lastResult.status = APPROVED;
    });
    return [current, ...past];
  }

  function of(store: Store) {
    const audits = byStore.get(store) ?? createAll(store);
    byStore.set(store, audits);
    return audits;
  }

  // Days as text compare in calendar order. The last day still belongs to the audit, which runs
  // for seven days including the first.
  const isCurrent = ({ end_time }: Audit) => end_time >= day(world.now());

  return {
    count,
    currentOf: (store: Store) => of(store).find(isCurrent),
    pastOf: (store: Store) => of(store).filter((audit) => !isCurrent(audit)),
    // Searches only stores whose audits have been created already, that is, after currentOf or
    // pastOf was called for them.
    withId: (id: number) => [...byStore.values()].flat().find(({ db_id }) => db_id === id),
    auditorsOf,
  };
});
