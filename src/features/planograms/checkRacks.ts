import { findListed } from '@/data/once/findListed';
import { resultOf, sendOnce } from '@/data/once/sendOnce';
import type { StoreRecord } from '@/store/user/Employee';

import type { Rack, RackService } from './Rack';

async function areChecked<Key extends Rack['key']>(
  { loadPage }: RackService<Key>,
  store: StoreRecord,
  keys: readonly Key[],
) {
  const racks = await findListed<Rack, Rack['key']>(
    (place) => loadPage(store, place),
    ({ key }) => key,
    keys,
  );
  return racks.length === keys.length && racks.every(({ isChecked }) => isChecked);
}

/** Reports racks that look as they are drawn. */
export const checkRacks = async <Key extends Rack['key']>(
  service: RackService<Key>,
  store: StoreRecord,
  keys: readonly Key[],
) =>
  resultOf(
    await sendOnce({
      name: `racks ${keys.join()} of store ${store.db_id}`,
      content: null,
      send: async () => (await service.check(store, keys)) || null,
      findDone: async () => (await areChecked(service, store, keys)) || null,
    }),
  );
