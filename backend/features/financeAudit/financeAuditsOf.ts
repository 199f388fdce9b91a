import type { Dayjs } from 'dayjs';

import { TYPE_STATUS_PRODUCT, TYPE_STATUS_REGION } from '../../../src/config/financeAuditStatus';
import { createRandom, type Random } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import { productsOf, type Product, type Unit } from '../../world/products';
import type { Store } from '../../world/stores';

const { NOT_SUBMITTED, SUBMITTED, ACCEPTED, REJECTED } = TYPE_STATUS_REGION;

/** Where a store's stock lies, and how far each region has come. */
const regions: readonly [name: string, status: number][] = [
  ['Quầy thuốc kê đơn', SUBMITTED],
  ['Kệ thuốc không kê đơn', ACCEPTED],
  ['Kệ vitamin', SUBMITTED],
  ['Kệ chăm sóc cá nhân', REJECTED],
  ['Kệ thiết bị y tế', SUBMITTED],
  ['Kho sau quầy', NOT_SUBMITTED],
];
const PRODUCTS_IN_A_REGION = 5;

const statuses = ['Processing', 'New', 'Processing', 'Calculating'] as const;

const databaseOf = ({ code }: Store) => `finance_audit_${code.toLowerCase()}`;

type FinanceAudit = ReturnType<typeof createAudit>;

/** Three scans of a unit: some, one too many, and that one taken back. */
function scanUnit(world: World, scanner: Employee, product: Product, unit: Unit, count: number, time: Dayjs) {
  const batch = `LO${String(unit.db_id).padStart(4, '0')}`;
  const steps = count > 0 ? [count, 1, -1] : [1, -1];
  let stock = 0;
  return steps.map((step, index) => {
    const old_stock_quantity = stock;
    stock += step;
    return {
      ...world.newId('FinanceScan'),
      _rev: '1-0',
      type: 'tracking',
      created_at: time.add(index, 'minute').unix(),
      product_scan_id: product.id,
      product_variant_id: String(unit.db_id),
      old_stock_quantity,
      new_stock_quantity: stock,
      amount_change: Math.abs(step),
      type_scan: step > 0,
      // A product's own code knows neither batch nor date.
      barcode: index === 0 ? `${product.barcode};${batch};30/06/2028` : product.barcode,
      scanner_id: scanner.db_id,
    };
  });
}

function countProduct(world: World, random: Random, scanner: Employee, product: Product, time: Dayjs) {
  const counts = product.units.map((unit) => ({ ...unit, quantity: random.whole(0, 120) }));
  const scans = counts.flatMap((unit, index) =>
    scanUnit(world, scanner, product, unit, unit.quantity, time.add(index * 5, 'minute')),
  );
  const status =
    product.db_id % 7 === 2
      ? TYPE_STATUS_PRODUCT.NEED_CHECK
      : product.db_id % 7 === 4
        ? TYPE_STATUS_PRODUCT.CHECKED
        : null;
  return {
    ...world.newId('FinanceProduct'),
    _rev: '1-0',
    type: 'product',
    created_at: time.unix(),
    erp_name: product.name,
    erp_sku: product.erp_sku,
    image: product.images[0],
    productVariants: product.units,
    productCodes: [product.barcode],
    count_quantity: counts,
    status,
    note_check: status ? 'Đếm lại hàng ở ngăn dưới' : null,
    scanner_id: scanner.db_id,
    tracking_ids: scans.map(({ id }) => id),
    scans,
  };
}

function createAudit(world: World, store: Store) {
  const random = createRandom(store.db_id);
  const scanners = world.staffOf(store, 'pharmacist');
  const begin = world.now().subtract(1, 'day').startOf('day').hour(8);
  return {
    ...world.newId('FinanceCheckInventory'),
    status: statuses[world.stores.indexOf(store) % statuses.length]!,
    couchdb_db_name: databaseOf(store),
    apiPermissions: [],
    store,
    regions: regions.map(([name, status], place) => {
      const scanner = random.oneOf(scanners);
      const time = begin.add(place * 75, 'minute');
      const products = productsOf(world)
        .slice(place * PRODUCTS_IN_A_REGION, (place + 1) * PRODUCTS_IN_A_REGION)
        .map((product, index) =>
          countProduct(world, random, scanner, product, time.add(index * 12, 'minute')),
        );
      return {
        ...world.newId('FinanceRegion'),
        _rev: '1-0',
        type: 'area',
        name,
        store_id: store.db_id,
        scanner_id: scanner.db_id,
        scanner_name: scanner.name,
        created_at: time.unix(),
        status,
        quantity: products.length,
        confirmer_id: null as number | null,
        confirm_time: null as string | null,
        product_ids: products.map(({ id }) => id),
        products,
      };
    }),
  };
}

/** The finance department's audit of each store, made up when somebody first asks for it. */
export const financeAuditsOf = perWorld((world) => {
  const byStore = new Map<Store, FinanceAudit>();
  function of(store: Store) {
    const audit = byStore.get(store) ?? createAudit(world, store);
    byStore.set(store, audit);
    return audit;
  }
  return {
    of,
    named(database: string) {
      const store = world.stores.find((one) => databaseOf(one) === database);
      return store && of(store);
    },
  };
});
