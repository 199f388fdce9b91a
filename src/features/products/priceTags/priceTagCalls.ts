import { ifLost } from '@/data/NoAnswerError';
import { productClient } from '@/data/rest/clients';
import { restResult, saysCode200, saysOk } from '@/data/rest/restResult';
import type { StoreRecord } from '@/store/user/Employee';

import type { StoreProduct } from '../shared/StoreProduct';

/** A product whose tag may take another's place. */
export interface Replacement {
  erp_sku: string;
  name: string;
  images?: readonly string[] | null;
  units: readonly { unit: string }[];
}

interface SelectedProduct {
  sku: string;
  name: string;
  images?: readonly string[] | null;
  variants?: readonly { unit: string }[] | null;
}

interface TagPlace {
  shelf?: string | null;
  pog_code?: string | null;
  level?: string | number | null;
  location?: string | number | null;
}

async function select(wanted: { keyword: string } | { sku_or_barcode: string }): Promise<Replacement[]> {
  const call = productClient.get({
    query: '/product-svc/api/v1/products/selects',
    variables: { ...wanted, limit: 1, gql_variant: true, lang: 'vi' },
  });
  const { records = [] } = await restResult<SelectedProduct>(call, saysOk);
  return records.map(({ sku, variants, ...product }) => ({
    ...product,
    erp_sku: sku,
    units: variants ?? [],
  }));
}

export const searchReplacements = (keyword: string) => select({ keyword });

export const findReplacement = async (sku_or_barcode: string) => (await select({ sku_or_barcode }))[0];

async function findTag(store_code: string | null | undefined, sku: string | null | undefined) {
  const call = productClient.get({
    query: '/erp-svc/api/v1/price-tag-pogs/pog-by-products',
    variables: { store_code, sku, lang: 'vi' },
  });
  return (await restResult<TagPlace>(call, saysOk)).record;
}

interface TagChange {
  store: StoreRecord;
  product: StoreProduct;
  replacement: Replacement;
  unit?: string;
}

/** Has the tag of one product replaced by that of another, wherever it hangs. */
export async function replaceTag({ store, product, replacement, unit }: TagChange) {
  const place = await findTag(store.code, product.erp_sku);
  const level = parseInt(String(place?.level), 10);
  const call = productClient.post({
    query: '/store-svc/api/v1/price-tag-replacements',
    variables: {
      store_code: store.code,
      shelf: place?.shelf,
      pog_code: place?.pog_code,
      level: Number.isNaN(level) ? null : level,
      position: place?.location,
      current_sku: product.erp_sku,
      current_name: product.name,
      replacement_sku: replacement.erp_sku,
      replacement_name: replacement.name,
      replacement_unit: unit,
      lang: 'vi',
    },
  });
  await restResult(call, saysCode200).catch(
    ifLost(
      'Mất kết nối nên chưa rõ tem đã được thay thế hay chưa. Vui lòng kiểm tra lại tem trên kệ trước khi gửi lần nữa.',
    ),
  );
}
