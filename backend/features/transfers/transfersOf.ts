import type { Dayjs } from 'dayjs';

import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import { productsOf } from '../../world/products';

interface Line {
  sku: string;
  product_name: string;
  product_image: string;
  quantity_shipped: number;
  unit: string;
  conversion_quantity_shipped: number;
  conversion_unit_shipped: string;
}

export interface Transfer {
  transfer_id: string;
  transfer_status: 'Created' | 'Shipped' | 'Received';
  from_store: string;
  to_store: string;
  created_at: string;
  ship_date: string | null;
  receive_date: string | null;
  receiving_date: string | null;
  images: string[] | null;
  details: Line[];
  history_status: { status: string; created_by_name: string; created_at: string }[];
}

const TRANSFERS = 90;
const DEPOT = 'KHO-HCM';

/** Goods between the first stores and the depot, a few orders a day, the newest first. */
export const transfersOf = perWorld((world: World) => {
  const random = createRandom(83);
  const products = productsOf(world);
  const [home, ...others] = world.stores.slice(0, 4);
  const sender = world.staffOf(home!, 'storeManager')[0]!.name;

  function lineOf(index: number): Line {
    const product = products[(index * 7) % products.length]!;
    const [large, small] = [product.units[0]!, product.units.at(-1)!];
    // The last line of some orders was not in stock.
    const count = index % 11 === 10 ? 0 : random.whole(1, 5);
    const isLarge = large !== small && count > 0;
    return {
      sku: product.erp_sku,
      product_name: product.name,
      product_image: product.images[0] ?? '',
      quantity_shipped: count * large.size,
      unit: small.unit,
      conversion_quantity_shipped: isLarge ? count : 0,
      conversion_unit_shipped: isLarge ? large.unit : '',
    };
  }

  return Array.from({ length: TRANSFERS }, (_, index): Transfer => {
    const isLeaving = index % 3 === 1;
    const other = index % 3 === 0 || index % 6 === 1 ? DEPOT : others[index % others.length]!.code;
    const created = world.now().subtract(index * 7 + 1, 'hour');
    const ages: [Transfer['transfer_status'], Dayjs][] = [
      ['Created', created],
      ['Shipped', created.add(5, 'hour')],
      ['Received', created.add(2, 'day')],
    ];
    const steps = ages.filter(([, time]) => !time.isAfter(world.now()));
    const timeOf = (status: string) =>
      steps.find(([name]) => name === status)?.[1].format('YYYY-MM-DD HH:mm:ss') ?? null;
    return {
      transfer_id: `ITRF${240_500 - index}`,
      transfer_status: steps.at(-1)![0],
      from_store: isLeaving ? home!.code : other,
      to_store: isLeaving ? other : home!.code,
      created_at: timeOf('Created')!,
      ship_date: timeOf('Shipped'),
      receive_date: timeOf('Received'),
      receiving_date: timeOf('Received'),
      images: isLeaving && index % 4 === 0 ? [world.picture(`TF ${index}`)] : null,
      details: Array.from({ length: 1 + (index % 5) }, (__, line) => lineOf(index + line * 3)),
      history_status: steps.map(([status]) => ({
        status,
        created_by_name: isLeaving ? sender : 'Kho trung tâm',
        created_at: timeOf(status)!,
      })),
    };
  });
});
