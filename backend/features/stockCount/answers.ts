import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';
import type { Store } from '../../world/stores';
import { countLinesOf } from './countLinesOf';

interface WantedLine {
  id?: number | null;
  sku?: string | null;
}

export default defineFeature((world) => {
  const linesOf = countLinesOf(world);
  const storeWith = (db_id: number) => world.stores.find((store) => store.db_id === db_id);

  const find = (store: Store | undefined, { id, sku }: WantedLine) =>
    store &&
    linesOf(store).filter(
      (line) => (id == null || line.db_id === id) && (!sku || line.product.erp_sku === sku),
    );

  return {
    query: {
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
