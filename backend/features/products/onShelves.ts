import { perWorld, type World } from '../../world/createWorld';
import { stockOf, type Product, type Unit } from '../../world/products';
import type { Store } from '../../world/stores';

/** Most products have one place in a store, some have two, and a few none. */
export const placesOf = (world: World, product: Product, store: Store) =>
  Array.from({ length: [1, 1, 2, 1, 0][product.db_id % 5]! }, (_, place) => {
    const pog_code = `POG-${1 + ((store.db_id + product.db_id) % 8)}`;
    return {
      pog_code,
      pog_file: world.picture(pog_code),
      shelf_row: 1 + ((product.db_id + place * 2) % 5),
      shelf_column: 1 + ((product.db_id * 3 + place) % 9),
      facing: 1 + (product.db_id % 3),
    };
  });

const promotionsOf = perWorld((world) => {
  const promotion = (db_id: number, name: string) => ({
    db_id,
    erp_id: `KM${String(db_id).padStart(4, '0')}`,
    name,
    start_time: world.now().subtract(5, 'day').format('YYYY-MM-DD'),
    end_time: world.now().add(20, 'day').format('YYYY-MM-DD'),
  });
  return [promotion(1, 'Mua 2 giảm 10%'), promotion(2, 'Tặng khẩu trang khi mua từ 200.000đ')];
});

/** What runs on one unit of a product. */
export const promotionsOn = (world: World, product: Product, unit: Unit) =>
  promotionsOf(world).filter(({ db_id }) => (product.db_id + product.units.indexOf(unit)) % 3 === db_id);

export const isHeldBy = (store: Store, product: Product) =>
  product.units.some((unit) => stockOf(store, product, unit) > 0);

export const stockIn = (stores: readonly Store[], product: Product, unit: Unit) =>
  stores.reduce((sum, store) => sum + stockOf(store, product, unit), 0);
