import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';
import { totesOf, type Tote } from './totesOf';

interface SentTote {
  tote_id: string;
  seal_number?: string;
}

interface SentList {
  store_code: string;
  tote_list: SentTote[];
}

/** Of the delivery that the store's notification tells of. */
const BROUGHT = 3;

const summary = (totes: readonly Tote[]) => {
  const count = (type: Tote['type']) => totes.filter((tote) => tote.type === type).length;
  return {
    type_l_quantity: count('L'),
    type_s_quantity: count('S'),
    type_c_quantity: count('Carton'),
    total_quantity: totes.length,
    totes: totes.map((tote) => ({ ...tote, wait_for_check: tote.place === 'road' })),
  };
};

export default defineFeature((world) => {
  const { totes, trackings, confirmed } = totesOf(world);

  function storeOf(store_code: string) {
    const store = world.stores.find(({ code }) => code === store_code);
    if (!store) throw new Refusal(`Không tìm thấy cửa hàng ${store_code}`);
    return store;
  }

  /** Every fifth store is one: it gets its totes without seals, and no list of them. */
  const isAgency = (code: string) => world.stores.indexOf(storeOf(code)) % 5 === 4;

  const totesAt = (code: string, place: Tote['place']) =>
    totes.filter(
      (tote) => tote.place === place && (place === 'road' ? tote.to_location : tote.from_location) === code,
    );

  /** Does the work on each tote, and names those that `refuse` has something against. */
  function handle<Sent>(
    list: readonly Sent[],
    idOf: (sent: Sent) => string,
    refuse: (sent: Sent) => string | null,
    accept: (sent: Sent) => void,
  ) {
    if (list.length === 0) throw new Refusal('Danh sách tote trống');
    return list.flatMap((sent) => {
      const message = refuse(sent);
      if (message) return [{ tote_id: idOf(sent), message }];
      accept(sent);
      return [];
    });
  }

  const find = (id: string) => totes.find(({ tote_id }) => tote_id === id);
  const idOf = ({ tote_id }: SentTote) => tote_id;

  function deliveryOf(id: string | undefined, stores: readonly { code: string }[]) {
    const [store] = stores;
    if (id !== 'delivery-1' || !store || confirmed.has(id)) return null;
    return totesAt(store.code, 'road').slice(0, BROUGHT);
  }

  return {
    query: {
      storeScanInToteListQuery: ({ store_code }: { store_code: string }) =>
        isAgency(store_code) ? null : { store_type: 'store', totes: totesAt(store_code, 'road') },
      storeScanOutToteListQuery: ({ store_code }: { store_code: string }) => totesAt(store_code, 'store'),
      storeTotesScanedQuery({ store_code }: { store_code: string }) {
        const scanned = totesAt(storeOf(store_code).code, 'scannedOut');
        return scanned.length > 0 ? summary(scanned) : null;
      },

      transporterDeliveryTotesWaitingConfirmQuery(
        { notify_action_id }: { notify_action_id?: string },
        { employee },
      ) {
        const brought = deliveryOf(notify_action_id, employee.stores);
        if (!brought) return null;
        return {
          notify_action_id,
          truck_id: brought[0]?.truck_id,
          to_store: employee.stores[0],
          ...summary(brought),
        };
      },
    },

    mutation: {
      createWarehouseToteTracking(
        { store_id, action, tote_ids }: { store_id: number; action: 'In' | 'Out'; tote_ids: string[] },
        { employee },
      ) {
        if (!world.stores.some(({ db_id }) => db_id === store_id))
          throw new Refusal('Không tìm thấy kho này');
        const lastOf = (id: string) => trackings.findLast(({ tote_id }) => tote_id === id);
        return handle(
          tote_ids,
          (id) => id,
          (id) => {
            if (!/^[SLCP]\d+$/.test(id)) return 'Không tìm thấy tote này trên hệ thống';
            const last = lastOf(id);
            if (action === 'Out' && last?.action === 'Out' && last.store_id !== store_id)
              return 'Tote đã được xuất từ kho khác';
            return find(id)?.place === 'road' && !last
              ? `Tote đang trên đường đến ${find(id)?.to_location}`
              : null;
          },
          (tote_id) => {
            // Whoever sends again after a lost answer has scanned nothing twice.
            const last = lastOf(tote_id);
            if (last?.action === action && last.store_id === store_id) return;
            trackings.push({ tote_id, action, store_id, employee_id: employee.employee_id });
          },
        );
      },

      StoreScanInTote: ({ store_code, tote_list }: SentList) =>
        handle(
          tote_list,
          idOf,
          ({ tote_id, seal_number }) => {
            const tote = find(tote_id);
            const isHere = tote?.place === 'store' && tote.from_location === store_code;
            if (isHere) return null;
            if (tote?.place !== 'road' || tote.to_location !== store_code)
              return 'Tote không thuộc đơn hàng giao đến cửa hàng này';
            if (isAgency(store_code) || tote.type === 'Carton') return null;
            if (!seal_number) return 'Tote chưa có mã seal';
            return seal_number === tote.seal_number ? null : 'Mã seal không khớp với tote';
          },
          ({ tote_id }) => {
            const tote = find(tote_id)!;
            if (tote.place === 'road')
              Object.assign(tote, {
                place: 'store',
                from_location: tote.to_location,
                to_location: tote.from_location,
              });
          },
        ),

      storeScanOutTote: ({ store_code, tote_list }: SentList) =>
        handle(
          tote_list,
          idOf,
          ({ tote_id }) => {
            const tote = find(tote_id);
            const isHere = tote?.place === 'store' || tote?.place === 'scannedOut';
            return isHere && tote.from_location === store_code ? null : 'Tote không có ở cửa hàng này';
          },
          ({ tote_id }) => {
            find(tote_id)!.place = 'scannedOut';
          },
        ),

      storeConfirmReceived(
        sent: {
          type_s_quantity: number;
          type_l_quantity: number;
          type_c_quantity: number;
          store_code: string;
          notify_action_id: string;
        },
        { employee },
      ) {
        const brought = deliveryOf(sent.notify_action_id, employee.stores);
        if (!brought) throw new Refusal('Đơn hàng đã được xác nhận');
        if (employee.stores[0]?.code !== sent.store_code)
          throw new Refusal('Đơn hàng được giao đến cửa hàng khác');
        const { type_s_quantity, type_l_quantity, type_c_quantity } = summary(brought);
        if (
          type_s_quantity !== sent.type_s_quantity ||
          type_l_quantity !== sent.type_l_quantity ||
          type_c_quantity !== sent.type_c_quantity
        )
          throw new Refusal('Số thùng không khớp với đơn hàng');
        confirmed.add(sent.notify_action_id);
        return true;
      },

      storeRequestReturnTotes({ truck_id, store_code, tote_list }: SentList & { truck_id: string }) {
        if (!truck_id.trim()) throw new Refusal('Vui lòng nhập biển số xe tài xế');
        if (tote_list.length === 0) throw new Refusal('Vui lòng chọn ít nhất một tote');
        const held = totesAt(store_code, 'scannedOut');
        const returned = tote_list.map(({ tote_id }) => held.find((tote) => tote.tote_id === tote_id));
        for (const tote of returned) if (!tote) throw new Refusal('Có tote không còn ở cửa hàng này');
        for (const tote of returned) Object.assign(tote!, { place: 'returning', truck_id });
        return true;
      },
    },
  };
});
