import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';
import { findProduct, stockOf, type Product } from '../../world/products';
import type { Store } from '../../world/stores';
import { countLinesOf } from './countLinesOf';

interface WantedLine {
  id?: number | null;
  sku?: string | null;
}

const WHOLE_CHAIN = 0;

export default defineFeature((world) => {
  const linesOf = countLinesOf(world);
  const storeWith = (db_id: number) => world.stores.find((store) => store.db_id === db_id);
  const today = world.now();

  const discount = (number: number, name: string) => ({
    db_id: number,
    erp_id: `KM${String(number).padStart(4, '0')}`,
    name,
    start_time: today.subtract(5, 'day').format('YYYY-MM-DD'),
    end_time: today.add(20, 'day').format('YYYY-MM-DD'),
  });
  const discounts = [discount(1, 'Mua 2 giảm 10%'), discount(2, 'Tặng khẩu trang khi mua từ 200.000đ')];

  /** Most products have one place in a store, some have two, and a few none. */
  const placesOf = (product: Product, store: Store) =>
    Array.from({ length: [1, 1, 2, 1, 0][product.db_id % 5]! }, (_, place) => ({
      pog_code: `POG-${1 + ((store.db_id + product.db_id) % 8)}`,
      shelf_row: 1 + ((product.db_id + place * 2) % 5),
      shelf_column: 1 + ((product.db_id * 3 + place) % 9),
      facing: 1 + (product.db_id % 3),
    }));

  function inStores(product: Product, stores: readonly Store[]) {
    const stock = (unit: Product['units'][number]) =>
      stores.reduce((sum, store) => sum + stockOf(store, product, unit), 0);
    return {
      ...product,
      out_stock_days: 0,
      productDisplays: stores.length === 1 ? placesOf(product, stores[0]!) : null,
      productVariants: product.units.map((unit, position) => ({
        ...unit,
        stock_quantity: stock(unit),
        sale_quantity_in_30_days: stock(unit) * 2.5,
        min: position === 0 ? 2 : null,
        max: position === 0 ? 12 : null,
        retailDiscounts: discounts.filter(({ db_id }) => (product.db_id + position) % 3 === db_id),
      })),
    };
  }

  const find = (store: Store | undefined, { id, sku }: WantedLine) =>
    store &&
    linesOf(store).filter(
      (line) => (id == null || line.db_id === id) && (!sku || line.product.erp_sku === sku),
    );

  return {
    query: {
      appProductStock({ store_id, sku_or_barcode }: { store_id: number; sku_or_barcode: string }) {
        const product = findProduct(world, sku_or_barcode);
        if (!product) return null;
        if (store_id === WHOLE_CHAIN) return inStores(product, world.stores);
        const store = storeWith(store_id);
        const isThere = store && product.units.some((unit) => stockOf(store, product, unit) > 0);
        return isThere ? inStores(product, [store]) : null;
      },
      storeCheckInventoryItem: ({ check_id, ...wanted }: WantedLine & { check_id: number }) =>
        find(storeWith(check_id), wanted) ?? [],
    },
    mutation: {
      getStoreCheckInventoryItem({
        item_id,
        sku,
        store_id,
      }: {
        item_id?: number;
        sku?: string;
        store_id: number;
      }) {
        const store = storeWith(store_id);
        if (!store) throw new Refusal('Không tìm thấy cửa hàng');
        if (item_id == null && !sku) throw new Refusal('Chưa chọn sản phẩm để kiểm');
        return find(store, { id: item_id, sku })?.[0] ?? null;
      },
    },
  };
});
