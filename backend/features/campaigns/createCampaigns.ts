import { STORE_TASK } from '../../../src/config/campaignStatus';
import { perWorld } from '../../world/createWorld';
import type { Store } from '../../world/stores';

export interface StoreTask {
  /** A supervisor wants other photos of a completed one. */
  mayBeCorrected?: boolean;
  uid: string;
  task_name: string;
  store: Store;
  status: number;
  task_image: string | null;
  images: string[];
}

export interface Campaign {
  uid: string;
  name: string;
  from: string | null;
  to: string;
  department_name: string;
  section_name: string;
  tasks: StoreTask[];
}

const programmes: readonly [name: string, department: string, section: string, tasks: string[]][] = [
  [
    'Tháng chăm sóc tim mạch',
    'Marketing',
    'Trưng bày',
    ['Chụp kệ đầu quầy', 'Dán poster cửa ra vào', 'Đặt tờ rơi quầy thu ngân'],
  ],
  ['Vitamin mùa tựu trường', 'Marketing', '', ['Chụp ụ trưng bày', 'Treo bảng giá khuyến mãi']],
  [
    'Kiểm tra tủ mát định kỳ',
    'Vận hành',
    'Chất lượng',
    ['Chụp nhiệt kế tủ mát', 'Chụp sổ theo dõi nhiệt độ'],
  ],
  ['Ra mắt kem chống nắng mới', 'Ngành hàng', 'Chăm sóc da', ['Chụp kệ chăm sóc da']],
  ['Ngày hội đo huyết áp miễn phí', 'Marketing', 'Sự kiện', ['Chụp bàn đo huyết áp', 'Chụp băng rôn']],
];

/** The programmes of the season, with what each of the first stores has to do for them. */
export const campaignsOf = perWorld((world) => {
  const iso = (days: number) => world.now().add(days, 'day').startOf('day').toISOString();

  return Array.from({ length: 22 }, (_, index): Campaign => {
    const [name, department_name, section_name, tasks] = programmes[index % programmes.length]!;
    const round = Math.floor(index / programmes.length) + 1;
    const isOver = index % 7 === 5;
    const lastDay = isOver ? -1 : index + 6;
    return {
      uid: `campaign-${index + 1}`,
      name: round === 1 ? name : `${name} (đợt ${round})`,
      from: index === 3 ? null : iso(lastDay - 30),
      to: iso(lastDay),
      department_name,
      section_name,
      tasks: world.stores.slice(0, 15).flatMap((store) =>
        tasks.map((task_name, place): StoreTask => {
          const isDone = index % 4 === 2 || (place === 1 && index % 2 === 0);
          return {
            uid: `task-${index + 1}-${store.code}-${place + 1}`,
            task_name,
            store,
            status: isDone ? STORE_TASK.COMPLETED : isOver ? STORE_TASK.OVERDUE : STORE_TASK.OPEN,
            task_image: place === 2 ? null : world.picture(`Mẫu: ${task_name}`),
            images: isDone ? [world.picture(`${task_name} ${store.code}`)] : [],
          };
        }),
      ),
    };
  });
});
