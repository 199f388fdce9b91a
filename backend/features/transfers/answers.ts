import { defineFeature } from '../../defineFeature';
import { record, records, Refusal } from '../../replies';
import { transfersOf, type Transfer } from './transfersOf';

interface Search {
  store_id?: number | null;
  date_greater_than_equal?: string | null;
  date_less_than_equal?: string | null;
  incoming?: number | null;
  sku?: string | null;
  id?: string | null;
}

interface OwnSearch {
  type?: string;
  id?: string;
  from_store?: string;
  store_code?: string;
  date_gte: string;
  date_lte: string;
}

interface Photos {
  image_urls: string[];
  codes: string[];
  store_code: string;
}

const INCOMING = '1';
const MOST_PHOTOS = 3;

/** As the main service words it. */
const inMainWords = ({ from_store, to_store, details, ...transfer }: Transfer) => ({
  ...transfer,
  from: from_store,
  to: to_store,
  details: details.map((line) => ({
    sku: line.sku,
    name: line.product_name,
    image_url: line.product_image,
    qty_shipped: line.quantity_shipped,
    unit_id: line.unit,
    conversion_qty_shipped: line.conversion_quantity_shipped,
    conversion_unit_shipped: line.conversion_unit_shipped,
  })),
});

const isOnItsWay = ({ transfer_status }: Transfer) => transfer_status !== 'Received';

/** The goods that stores and the depot send each other, at both services that know of them. */
export default defineFeature((world) => {
  const find = (code: string) =>
    transfersOf(world).find(({ transfer_id }) => transfer_id === code.toUpperCase());

  function isBetween({ created_at }: Transfer, first?: string | null, last?: string | null) {
    const time = new Date(`${created_at.replace(' ', 'T')}+07:00`);
    return (!first || time >= new Date(first)) && (!last || time <= new Date(last));
  }

  return {
    query: {
      transfer(search: Search) {
        if (search.id) {
          const found = find(search.id);
          return found ? JSON.stringify(inMainWords(found)) : null;
        }
        const store = world.stores.find(({ db_id }) => db_id === search.store_id);
        if (!store) throw new Refusal('Không tìm thấy cửa hàng');
        const found = transfersOf(world).filter(
          (transfer) =>
            (transfer.to_store === store.code || (!search.incoming && transfer.from_store === store.code)) &&
            (!search.incoming || isOnItsWay(transfer)) &&
            (!search.sku || transfer.details.some(({ sku }) => sku === search.sku)) &&
            isBetween(transfer, search.date_greater_than_equal, search.date_less_than_equal),
        );
        return JSON.stringify(found.map(inMainWords).reverse());
      },
    },
    rest: {
      'GET /transfer-orders/transfer-orders': (search: OwnSearch) =>
        records(
          transfersOf(world).filter(
            (transfer) =>
              (!search.from_store || transfer.from_store === search.from_store) &&
              (!search.store_code ||
                transfer.to_store === search.store_code ||
                (search.type !== INCOMING && transfer.from_store === search.store_code)) &&
              (search.type !== INCOMING || isOnItsWay(transfer)) &&
              transfer.transfer_id.includes(search.id ?? '') &&
              isBetween(transfer, `${search.date_gte}T00:00:00+07:00`, `${search.date_lte}T00:00:00+07:00`),
          ),
        ),

      'GET /transfer-orders/transfer-orders/:id': ({ id }: { id: string }) => record(find(id) ?? null),

      'POST /transfer-orders/transfer-orders/attach-images'({ image_urls, codes, store_code }: Photos) {
        if (image_urls.length === 0 || image_urls.length > MOST_PHOTOS)
          throw new Refusal('Mỗi phiếu cần từ 1 đến 3 hình ảnh');
        const transfers = codes.map(find);
        const isOwn = (transfer?: Transfer): transfer is Transfer => transfer?.from_store === store_code;
        if (!transfers.every(isOwn)) throw new Refusal('Chỉ cửa hàng gửi mới thêm được ảnh');
        for (const transfer of transfers) transfer.images = [...image_urls];
        return record();
      },
    },
  };
});
