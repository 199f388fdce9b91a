import type { Call } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { World } from '../../world/createWorld';
import { findProduct, productsOf, type Product } from '../../world/products';
import { nearDateItemsOf } from './nearDateItemsOf';

interface Search {
  sku?: string | null;
  store_id?: number | null;
  year_month?: string | null;
  page?: number | null;
  limit?: number | null;
}

interface Change {
  store_id: number;
  product_variant_id: number;
  quantity: number;
  expired_date: string;
  id?: number | null;
  batch_number?: string | null;
}

export function nearDateAnswers(world: World) {
  const storeWith = (id?: number | null) => world.stores.find(({ db_id }) => db_id === id);

  /** One entry for each unit, with what was last written down of it. */
  function toWriteDown(product: Product, { employee }: Call) {
    const [store] = employee.stores;
    const items = store ? nearDateItemsOf(world).of(store) : [];
    return product.units.map(
      (unit) =>
        items.find(({ productVariant }) => productVariant.db_id === unit.db_id) ?? {
          id: `StoreNearDateItem-new-${unit.db_id}`,
          productVariant: { ...unit, id: `ProductVariant-${unit.db_id}`, sku: product.erp_sku, product },
        },
    );
  }

  return {
    storeNearDateItem({ sku, store_id, year_month, page, limit }: Search, call: Call) {
      if (!year_month) {
        const product = findProduct(world, sku ?? '');
        return product ? toWriteDown(product, call) : [];
      }
      const store = storeWith(store_id);
      if (!store) throw new Refusal('Không tìm thấy cửa hàng');
      const found = nearDateItemsOf(world)
        .of(store)
        .filter(
          ({ check_time, productVariant }) =>
            check_time.startsWith(year_month) &&
            productVariant.sku.toLowerCase().includes((sku ?? '').trim().toLowerCase()),
        );
      return pageFrom1(found, page, limit);
    },

    updateStoreNearDateItem(change: Change) {
      const { id, quantity } = change;
      const store = storeWith(change.store_id);
      if (!store) throw new Refusal('Không tìm thấy cửa hàng');
      if (quantity < 0) throw new Refusal('Số lượng không hợp lệ');
      // The service keeps the day alone.
      const expired_date = change.expired_date.slice(0, 10);
      if (Number.isNaN(Date.parse(expired_date))) throw new Refusal('Ngày hết hạn không hợp lệ');
      if (id == null) {
        const product = productsOf(world).find(({ units }) =>
          units.some(({ db_id }) => db_id === change.product_variant_id),
        );
        const unit = product?.units.find(({ db_id }) => db_id === change.product_variant_id);
        if (!product || !unit) throw new Refusal('Đơn vị không hợp lệ');
        const batch = { quantity, expired_date, batch_number: change.batch_number || null };
        return nearDateItemsOf(world).add(store, product, unit, batch);
      }
      const item = nearDateItemsOf(world)
        .of(store)
        .find(({ db_id }) => db_id === id);
      if (!item) throw new Refusal('Không tìm thấy hàng cận date này tại cửa hàng');
      if (!item.check_time.startsWith(world.now().format('YYYY-MM')))
        throw new Refusal('Chỉ sửa được hàng cận date đã ghi trong tháng này');
      return Object.assign(item, { quantity, expired_date });
    },
  };
}
