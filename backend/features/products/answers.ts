import { defineFeature } from '../../defineFeature';
import { record } from '../../replies';
import { findProduct, productsOf, type Product } from '../../world/products';
import type { Store } from '../../world/stores';
import { nearDateAnswers } from './nearDateAnswers';
import { isHeldBy, placesOf, promotionsOn, stockIn } from './onShelves';
import { priceTagAnswers } from './priceTags';
import { storesWithStock, type Basket } from './storesWithStock';
import { activateVoucher } from './vouchersOf';

const WHOLE_CHAIN = 0;

export default defineFeature((world) => {
  const holds = (text: string, part: string) => text.toLowerCase().includes(part.trim().toLowerCase());

  const search = (part: string) =>
    productsOf(world).filter(({ erp_sku, name }) => holds(`${erp_sku} ${name}`, part));

  /** As the counts and the requests of the main service see a product. */
  const inStores = (product: Product, stores: readonly Store[]) => ({
    ...product,
    out_stock_days: 0,
    productDisplays: stores.length === 1 ? placesOf(world, product, stores[0]!) : null,
    productVariants: product.units.map((unit, position) => ({
      ...unit,
      stock_quantity: stockIn(stores, product, unit),
      sale_quantity_in_30_days: stockIn(stores, product, unit) * 2.5,
      min: position === 0 ? 2 : null,
      max: position === 0 ? 12 : null,
      retailDiscounts: promotionsOn(world, product, unit),
    })),
  });

  /** The same as the product service tells it, with the one place where a customer finds it. */
  function storeProduct(product: Product, store?: Store) {
    const stores = store ? [store] : world.stores;
    const place = store && placesOf(world, product, store)[0];
    const isInStoreroom = store && !place && product.db_id % 2 === 0;
    return {
      id: product.db_id,
      name: product.name,
      erp_sku: product.erp_sku,
      images: product.images,
      productDisplay: place ?? null,
      // Nothing for what stands on a shelf, and the word "null" where nobody knows.
      warehouse_location_code: place ? null : isInStoreroom ? `KHO-A${product.db_id % 7}` : 'null',
      variants: product.units.map((unit) => ({
        db_id: unit.db_id,
        unit: unit.unit,
        price: unit.price,
        stock_quantity: stockIn(stores, product, unit),
        store_stock_quantity: store ? stockIn(stores, product, unit) : 0,
        sale_quantity_in_30_days: stockIn(stores, product, unit) * 2 + 3,
        retail_discounts: promotionsOn(world, product, unit),
      })),
    };
  }

  const { storeNearDateItem, updateStoreNearDateItem } = nearDateAnswers(world);

  return {
    query: {
      storeNearDateItem,
      storeWithStock: (basket: Basket) => storesWithStock(world, basket),
      appProductStock({ store_id, sku_or_barcode }: { store_id: number; sku_or_barcode: string }) {
        const product = findProduct(world, sku_or_barcode);
        if (!product) return null;
        if (store_id === WHOLE_CHAIN) return inStores(product, world.stores);
        const store = world.stores.find(({ db_id }) => db_id === store_id);
        return store && isHeldBy(store, product) ? inStores(product, [store]) : null;
      },
      appProduct: (wanted: { search: string; limit?: number | null }) =>
        search(wanted.search).slice(0, wanted.limit ?? 20),
    },
    mutation: {
      updateStoreNearDateItem,
      createStoreActiveVoucher: (voucher: Parameters<typeof activateVoucher>[1]) =>
        activateVoucher(world, voucher),
    },
    rest: {
      ...priceTagAnswers(world),
      'GET /product/store-svc/api/v1/stores/product'(wanted: {
        store_code?: string;
        sku_or_barcode: string;
      }) {
        const product = findProduct(world, wanted.sku_or_barcode);
        const store = world.stores.find(({ code }) => code === wanted.store_code);
        const isThere = product && (!wanted.store_code || (store && isHeldBy(store, product)));
        return record(isThere ? storeProduct(product, store) : {});
      },
    },
    types: {
      Store: {
        phone: ({ db_id }: Store) => `028 3${8_000_000 + db_id * 3_701}`,
        internal_phone: ({ db_id }: Store) => String(db_id),
      },
      Product: {
        productVariants: ({ units }: Product) => units,
        smallest_unit({ units }: Product) {
          const unit = units.at(-1);
          return unit && { db_id: unit.db_id, name: unit.unit, web_name: unit.unit };
        },
      },
    },
  };
});
