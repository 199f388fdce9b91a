import { perWorld, type World } from '../../world/createWorld';
import { productsOf, stockOf, type Product, type Unit } from '../../world/products';
import type { Store } from '../../world/stores';

export interface CountLine {
  id: string;
  db_id: number;
  check_id: number;
  status: 'Not_Count_Yet' | 'Counted';
  db_status: 0 | 1;
  product: Product;
  storeCheckInventoryUnits: {
    db_id: number;
    stock_quantity: number;
    count_stock_quantity: number;
    productVariant: Unit;
  }[];
}

/** The products that a store counts in its current period. The period has the store's own number. */
export const countLinesOf = perWorld((world: World) => {
  const byStore = new Map<Store, CountLine[]>();

  const create = (store: Store) =>
    productsOf(world).map((product): CountLine => ({
      ...world.newId('StoreCheckInventoryItem'),
      check_id: store.db_id,
      status: 'Not_Count_Yet',
      db_status: 0,
      product,
      storeCheckInventoryUnits: product.units.map((unit) => ({
        ...world.newId('StoreCheckInventoryUnit'),
        stock_quantity: stockOf(store, product, unit),
        count_stock_quantity: 0,
        productVariant: unit,
      })),
    }));

  return (store: Store) => {
    const lines = byStore.get(store) ?? create(store);
    byStore.set(store, lines);
    return lines;
  };
});
