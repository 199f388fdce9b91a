import { agrees } from '@/data/once/agrees';
import { findListed } from '@/data/once/findListed';
import { MovedOnError } from '@/data/once/MovedOnError';
import { isSame } from '@/data/once/isSame';
import { resultOf, sendOnce } from '@/data/once/sendOnce';
import type { StoreRecord } from '@/store/user/Employee';

import type { Rack, RackService } from './Rack';

/** What a rack is compared with. A service may sign the address anew at each answer. */
const drawingOf = ({ key, fileName, file }: Rack) => ({ key, fileName, file: file?.split('?')[0] });

/** Reports racks that look as they are drawn, unless one has another drawing than the employee saw. */
export async function checkRacks<Key extends Rack['key']>(
  service: RackService<Key>,
  store: StoreRecord,
  keys: readonly Key[],
  /** Those of them that are in sight, as they are shown. */
  seen: readonly Rack[],
  employee_id: string | undefined,
) {
  const findNow = () =>
    findListed<Rack, Rack['key']>(
      (place) => service.loadPage(store, place),
      ({ key }) => key,
      keys,
    );

  return resultOf(
    await sendOnce({
      name: `racks ${keys.join()} of store ${store.db_id}`,
      content: null,
      begin: async () => {
        const now = seen.length > 0 ? await findNow() : [];
        const redrawn = seen.filter((rack) => !now.some((one) => isSame(drawingOf(one), drawingOf(rack))));
        if (redrawn.length === 0) return null;
        const codes = redrawn.map(({ code }) => code).join(', ');
        throw new MovedOnError(
          now,
          `Sơ đồ của kệ ${codes} vừa thay đổi. Vui lòng so lại với sơ đồ mới trước khi gửi.`,
        );
      },
      send: () => service.check(store, keys),
      findDone: async () => {
        const now = await findNow();
        const isOwn = ({ isChecked, checkedBy }: Rack) => isChecked && agrees(checkedBy, employee_id);
        return (now.length === keys.length && now.every(isOwn)) || null;
      },
    }),
  );
}
