import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { Store } from '../../world/stores';
import { racksOf, type Rack } from './racksOf';

export default defineFeature((world) => {
  const racks = racksOf(world);

  function findStore(isWanted: (store: Store) => boolean) {
    const store = world.stores.find(isWanted);
    if (!store) throw new Refusal('Không tìm thấy cửa hàng');
    return store;
  }

  function check(store: Store, isMeant: (rack: Rack) => boolean, { employee }: Call) {
    if (!employee.stores.includes(store)) throw new Refusal('Bạn không phụ trách cửa hàng này');
    for (const rack of racks(store).filter(isMeant)) rack.checkedBy ??= employee;
    return true;
  }

  const trackingOf = ({ db_id, checkedBy }: Rack) =>
    checkedBy && { id: `Tracking-${db_id}`, user: checkedBy };

  return {
    query: {
      storeQualityControlRack: (wanted: { store_id: number; limit?: number; page?: number }) =>
        pageFrom1(racks(findStore(({ db_id }) => db_id === wanted.store_id)), wanted.page, wanted.limit).map(
          (rack) => ({ ...rack, tracking: trackingOf(rack) }),
        ),
      racks(wanted: { page: number; size: number; store_code?: string }) {
        const store = findStore(({ code }) => code === wanted.store_code);
        return pageFrom1(racks(store), wanted.page, wanted.size).map((rack) => ({
          id: `Rack-${rack.db_id}`,
          rack_code: rack.code,
          store_code: store.code,
          updated_at: rack.updated_at,
          currentFile: rack.file && { file_name: rack.file_name, file: { url: rack.file } },
          tracking: rack.checkedBy && {
            id: `Tracking-${rack.db_id}`,
            user_id: rack.checkedBy.db_id,
            employee: rack.checkedBy,
          },
        }));
      },
    },
    mutation: {
      markAsDoneStoreQualityControlRack: (
        { store_id, rack_list }: { store_id: number; rack_list?: number[] | null },
        call,
      ) =>
        check(
          findStore(({ db_id }) => db_id === store_id),
          ({ db_id }) => (rack_list ?? []).includes(db_id),
          call,
        ),
      seen: ({ rack_list, store_code }: { rack_list: string[]; store_code: string }, call) =>
        check(
          findStore(({ code }) => code === store_code),
          ({ code }) => rack_list.includes(code),
          call,
        ),
    },
  };
});
