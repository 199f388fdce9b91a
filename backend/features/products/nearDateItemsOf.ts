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

  function writeMonth(store: Store, monthsAgo: number) {
    const month = world.now().subtract(monthsAgo, 'month');
    const days = monthsAgo === 0 ? month.date() : month.daysInMonth();
    const times = Array.from({ length: monthsAgo === 0 ? THIS_MONTH : EARLIER }, () =>
      month
        .date(random.whole(1, days))
        .hour(random.whole(7, 21))
        .minute(random.whole(0, 59))
        .format('YYYY-MM-DD HH:mm:ss'),
    )
      .filter((time) => time <= world.now().format('YYYY-MM-DD HH:mm:ss'))
      .sort()
      .reverse();
    return times.map((time) => {
      const product = random.oneOf(productsOf(world));
      const expiry = month.add(random.whole(20, 170), 'day');
      const batch = {
        quantity: random.whole(1, 24),
        expired_date: expiry.format('YYYY-MM-DD'),
        batch_number: random.whole(0, 5) === 0 ? null : `LO${expiry.format('YYMM')}${random.whole(10, 99)}`,
      };
      return write(store, product, random.oneOf(product.units), batch, time);
    });
  }

  function of(store: Store) {
    const known = byStore.get(store);
    if (known) return known;
    const items = [0, 1, 2, 3].flatMap((monthsAgo) => writeMonth(store, monthsAgo));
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
