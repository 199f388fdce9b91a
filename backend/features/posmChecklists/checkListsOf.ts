import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import { productsOf } from '../../world/products';
import type { Store } from '../../world/stores';

export const statuses = [
  { label: 'New', text: 'Mới' },
  { label: 'InProgress', text: 'Đang thực hiện' },
  { label: 'Completed', text: 'Hoàn thành' },
  { label: 'Canceled', text: 'Đã huỷ' },
] as const;

/** The number of a status, counted from 1, with its text. */
export const statusOf = (label: (typeof statuses)[number]['label']) => {
  const index = statuses.findIndex((status) => status.label === label);
  return { status: statuses[index]!.text, status_id: index + 1 };
};

interface Line {
  db_id: number;
  status: string;
  status_id: number;
  min: number;
  on_hand: number;
  quantity: number;
  delivery_at: string;
  run_from: string;
  run_to: string;
  item_info: object | null;
  receipt?: { received_at: string; employee_id: string; store_node: string | null; image: string | null };
}

export interface CheckList {
  db_id: number;
  store: Store;
  name: string;
  type: string;
  status: string;
  status_id: number;
  created_at: string;
  lines: Line[];
}

const LISTS = 130;
const DAY = 'YYYY-MM-DD';

const kinds = {
  POSM: {
    name: 'POSM',
    items: ['Poster A1', 'Kệ đầu dãy', 'Thẻ kệ', 'Standee 60 x 160', 'Dây treo'],
    unit: 'cái',
  },
  Promotion: { name: 'Hàng khuyến mãi', items: [], unit: 'hộp' },
  Gift: { name: 'Quà tặng', items: ['Túi vải', 'Bình nước 500ml', 'Gấu bông', 'Khăn mặt'], unit: 'phần' },
};

/** What the first stores are to receive, the newest first. */
export const checkListsOf = perWorld((world: World) => {
  const random = createRandom(411);
  const goods = productsOf(world);
  let lastLine = 0;

  function createLine(type: keyof typeof kinds, index: number, isDone: boolean): Line {
    const { items, unit } = kinds[type];
    const product = goods[index % goods.length]!;
    const name = items.length > 0 ? items[index % items.length]! : product.name;
    const start = world.now().add(index % 5, 'day');
    return {
      db_id: ++lastLine,
      ...statusOf(isDone ? 'Completed' : index % 9 === 8 ? 'Canceled' : 'New'),
      min: random.whole(2, 6),
      on_hand: random.whole(0, 12),
      quantity: random.whole(1, 20),
      delivery_at: start.subtract(2, 'day').format(DAY),
      run_from: start.format(DAY),
      run_to: start.add(30, 'day').format(DAY),
      item_info: {
        db_id: index + 1,
        name,
        unit,
        images: index % 6 === 5 ? [] : [world.picture(name), world.picture(`${name} mặt sau`)],
        productVariants:
          type === 'Promotion'
            ? [
                {
                  retailDiscounts: [
                    {
                      name: 'Mua 2 tặng 1',
                      start_time: start.format(DAY),
                      end_time: start.add(30, 'day').format(DAY),
                    },
                  ],
                },
              ]
            : [],
      },
    };
  }

  return Array.from({ length: LISTS }, (_, index): CheckList => {
    const type = (['POSM', 'POSM', 'Promotion', 'Gift'] as const)[index % 4]!;
    const created = world.now().subtract(Math.floor(index / 3) * 26, 'hour');
    const label = index < 6 ? 'New' : random.oneOf(statuses).label;
    const isDone = label === 'Completed' || label === 'Canceled';
    return {
      db_id: 5000 - index,
      store: world.stores[index % 5 === 4 ? 1 : 0]!,
      name: `${kinds[type].name} đợt ${created.format('DD/MM')} - ${index % 3 === 0 ? 'Tết' : 'tháng'} ${created.format('MM/YYYY')}`,
      type,
      ...statusOf(label),
      created_at: created.format('YYYY-MM-DD HH:mm:ss'),
      lines: Array.from({ length: 3 + (index % 5) }, (__, line) => createLine(type, index + line, isDone)),
    };
  });
});
