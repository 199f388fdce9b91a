import { resultOf, sendOnce } from '@/data/once/sendOnce';
import type { StoreRecord } from '@/store/user/Employee';

import type { Rack, RackService } from './Rack';

const limit = 20;

async function areChecked<Key extends Rack['key']>(
  { loadPage }: RackService<Key>,
  store: StoreRecord,
  keys: readonly Key[],
) {
  const open = new Set<Rack['key']>(keys);
  for (let page = 1; open.size > 0; page++) {
    const racks = await loadPage(store, { page, limit });
    for (const { key, isChecked } of racks) if (isChecked) open.delete(key);
    if (racks.length < limit) break;
  }
  return open.size === 0;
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
