import { record, records, Refusal } from '../../replies';
import { perWorld, type World } from '../../world/createWorld';
import { findProduct, productsOf, type Product } from '../../world/products';
import { placesOf } from './onShelves';

interface Replacement {
  store_code?: string;
  current_sku?: string;
  replacement_sku?: string;
  replacement_unit?: string;
}

/** The tags that stores have replaced, the newest last. */
export const replacementsOf = perWorld((): Replacement[] => []);

const inCatalogue = ({ erp_sku, name, images, units }: Product) => ({
  sku: erp_sku,
  name,
  images,
  variants: units.map(({ unit }) => ({ unit })),
});

export const priceTagAnswers = (world: World) => ({
  'GET /product/product-svc/api/v1/products/selects'(wanted: {
    keyword?: string;
    sku_or_barcode?: string;
    limit?: string;
  }) {
    const { keyword = '', sku_or_barcode, limit = 20 } = wanted;
    const text = keyword.trim().toLowerCase();
    const found = sku_or_barcode
      ? [findProduct(world, sku_or_barcode)].filter((product) => product !== undefined)
      : productsOf(world).filter(({ erp_sku, name }) => `${erp_sku} ${name}`.toLowerCase().includes(text));
    return records(found.slice(0, Number(limit)).map(inCatalogue));
  },

  'GET /product/erp-svc/api/v1/price-tag-pogs/pog-by-products'(wanted: { store_code?: string; sku: string }) {
    const store = world.stores.find(({ code }) => code === wanted.store_code);
    const product = findProduct(world, wanted.sku);
    if (!store) throw new Refusal('Không tìm thấy cửa hàng');
    const place = product && placesOf(world, product, store)[0];
    return record(
      place && {
        shelf: `KE-${place.pog_code.slice(4)}`,
        pog_code: place.pog_code,
        level: String(place.shelf_row),
        location: place.shelf_column,
      },
    );
  },

  'POST /product/store-svc/api/v1/price-tag-replacements'(replacement: Replacement) {
    const { store_code, current_sku, replacement_sku = '', replacement_unit } = replacement;
    const product = findProduct(world, replacement_sku);
    if (!world.stores.some(({ code }) => code === store_code)) throw new Refusal('Không tìm thấy cửa hàng');
    if (!product) throw new Refusal('Không tìm thấy sản phẩm thay thế');
    if (current_sku === replacement_sku) throw new Refusal('Sản phẩm thay thế phải khác sản phẩm hiện tại');
    if (!product.units.some(({ unit }) => unit === replacement_unit))
      throw new Refusal('Đơn vị không hợp lệ');
    replacementsOf(world).push(replacement);
    return record(replacement);
  },
});
