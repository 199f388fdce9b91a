import { createRandom } from '../../world/createRandom';
import { perWorld } from '../../world/createWorld';
import { productsOf, stockOf, type Product, type Unit } from '../../world/products';
import type { Store } from '../../world/stores';

/** How many records a store makes in the month that runs, and in each before. */
const [THIS_MONTH, EARLIER] = [130, 35];

interface Batch {
  quantity: number;
  expired_date: string;
  batch_number: string | null;
}

/** What stores have written down of stock that expires soon, the newest first. */
export const nearDateItemsOf = perWorld((world) => {
  const random = createRandom(15);
  const byStore = new Map<Store, ReturnType<typeof write>[]>();

  function write(store: Store, product: Product, unit: Unit, batch: Batch, check_time: string) {
    return {
      ...world.newId('StoreNearDateItem'),
      ...batch,
      check_time,
      created_at: check_time,
      description: null as string | null,
      productVariant: {
        ...unit,
        id: `ProductVariant-${unit.db_id}`,
        sku: product.erp_sku,
        stock_quantity: stockOf(store, product, unit),
        product,
      },
    };
  }

  /** When the records of a month were made: in working hours, and none in the time to come. */
  function timesOf(monthsAgo: number) {
    const now = world.now();
    const month = now.subtract(monthsAgo, 'month');
    const days = monthsAgo === 0 ? month.date() : month.daysInMonth();
    return Array.from({ length: monthsAgo === 0 ? THIS_MONTH : EARLIER }, (_, index) => {
      const time = month.date(random.whole(1, days)).hour(random.whole(7, 21)).minute(random.whole(0, 59));
      const latest = now.subtract(index, 'minute');
      const past = time.isAfter(latest) ? latest : time;
      return past.isBefore(month, 'month') ? month.startOf('month') : past;
    });
  }

  /** Each product has its turn, so that all have been written down whatever day it is. */
  function writeMonth(store: Store, monthsAgo: number) {
    const products = productsOf(world);
    return timesOf(monthsAgo)
      .map((time, index) => {
        const product = products[index % products.length]!;
        const unit = product.units[Math.floor(index / products.length) % product.units.length]!;
        return { time, product, unit };
      })
      .sort((a, b) => a.time.valueOf() - b.time.valueOf())
      .map(({ time, product, unit }) => {
        const expiry = time.add(random.whole(20, 170), 'day');
        const batch = {
          quantity: random.whole(1, 24),
          expired_date: expiry.format('YYYY-MM-DD'),
          batch_number: random.whole(0, 5) === 0 ? null : `LO${expiry.format('YYMM')}${random.whole(10, 99)}`,
        };
        return write(store, product, unit, batch, time.format('YYYY-MM-DD HH:mm:ss'));
      });
  }

  function of(store: Store) {
    const known = byStore.get(store);
    if (known) return known;
    const items = [3, 2, 1, 0].flatMap((monthsAgo) => writeMonth(store, monthsAgo)).reverse();
    byStore.set(store, items);
    return items;
  }

  return {
    of,
    add(store: Store, product: Product, unit: Unit, batch: Batch) {
      const item = write(store, product, unit, batch, world.now().format('YYYY-MM-DD HH:mm:ss'));
      of(store).unshift(item);
      return item;
    },
  };
});
