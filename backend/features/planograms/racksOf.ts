import { perWorld } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';

const groups = [
  'Thuốc không kê đơn',
  'Thực phẩm chức năng',
  'Chăm sóc da',
  'Mẹ và bé',
  'Thiết bị y tế',
  'Chăm sóc răng miệng',
  'Vitamin và khoáng chất',
  'Khuyến mãi',
];

export interface Rack {
  db_id: number;
  code: string;
  file_name: string | null;
  file: string | null;
  updated_at: string;
  checkedBy: Employee | null;
}

/** How many racks a store has: more than a page shows. */
const RACKS = 27;

/** The racks of every store, made up when somebody first asks for them. */
export const racksOf = perWorld((world) => {
  const byStore = new Map<Store, Rack[]>();

  function plan(store: Store): Rack[] {
    const [checker = null] = world.staffOf(store, 'storeManager');
    return Array.from({ length: RACKS }, (_, index) => {
      const code = `K${String(index + 1).padStart(2, '0')}`;
      const group = groups[index % groups.length]!;
      // The drawing of a new rack is still to come.
      const isDrawn = index !== 4;
      return {
        db_id: store.db_id * 100 + index + 1,
        code,
        file_name: isDrawn ? `${code} ${group} - ${store.code}.pdf` : null,
        file: isDrawn ? world.picture(`${code} ${group}`) : null,
        updated_at: world
          .now()
          .subtract(3 + index * 2, 'day')
          .format('YYYY-MM-DD HH:mm:ss'),
        checkedBy: index % 6 === 3 ? checker : null,
      };
    });
  }

  return (store: Store) => {
    const racks = byStore.get(store) ?? plan(store);
    byStore.set(store, racks);
    return racks;
  };
});
