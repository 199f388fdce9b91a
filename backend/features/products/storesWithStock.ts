import { Refusal } from '../../replies';
import type { World } from '../../world/createWorld';
import { productsOf, stockOf } from '../../world/products';
import { distance } from '../../world/stores';

export interface Basket {
  store_id: number;
  items: { product_variant_id?: number | null; quantity: number }[];
}

const MOST_STORES = 20;

/** The stores that hold all of a basket, the nearest first. */
export function storesWithStock(world: World, { store_id, items }: Basket) {
  const own = world.stores.find(({ db_id }) => db_id === store_id);
  if (!own) throw new Refusal('Không tìm thấy cửa hàng');
  const wanted = items.map(({ product_variant_id, quantity }) => {
    const product = productsOf(world).find(({ units }) =>
      units.some(({ db_id }) => db_id === product_variant_id),
    );
    const unit = product?.units.find(({ db_id }) => db_id === product_variant_id);
    if (!product || !unit) throw new Refusal('Có sản phẩm chưa chọn đơn vị');
    return { product, unit, quantity };
  });
  return world.stores
    .filter(
      (store) =>
        store !== own &&
        wanted.every(({ product, unit, quantity }) => stockOf(store, product, unit) >= Math.max(quantity, 1)),
    )
    .map((store) => ({ store, distance: Math.round(distance(own, store) * 10) / 10 }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, MOST_STORES)
    .map((found) => ({
      ...found,
      items: wanted.map(({ product, unit }) => ({
        productVariant: { ...unit, id: `ProductVariant-${unit.db_id}`, sku: product.erp_sku, product },
        min: 2,
        max: 12,
        stock: stockOf(found.store, product, unit),
        safety_stock: 2,
        safety_stock_unit: unit.unit,
      })),
    }));
}
