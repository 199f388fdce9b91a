import { createRandom } from '../../world/createRandom';
import { perWorld } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';

export interface Breach {
  id: string;
  db_id: number;
  store: Store;
  employee_id: number | null;
  employee_code: string | null;
  employee_name: string | null;
  employee_avatar: string | null;
  reporter_id: number;
  reporter_name: string;
  description: string;
  report_time: string;
  created_at: string;
  images: string[];
  breach_type: string;
  patrol: string;
  place: string | null;
}

export const TIME = 'YYYY-MM-DD HH:mm';

const choices = (labels: readonly string[]) =>
  labels.map((label, index) => ({ id: String(index + 1), value: index + 1, label }));

export const breachTypes = choices([
  'Tác phong, đồng phục',
  'Giờ giấc làm việc',
  'An toàn phòng cháy chữa cháy',
  'Bảo quản thuốc',
  'Vệ sinh cửa hàng',
  'Sử dụng điện thoại trong ca',
]);
export const patrols = choices([
  'Tuần tra ca sáng',
  'Tuần tra ca chiều',
  'Tuần tra ca tối',
  'Kiểm tra đột xuất',
]);
export const places = choices([
  'Quầy tư vấn',
  'Kho thuốc',
  'Khu vực thu ngân',
  'Tủ mát bảo quản',
  'Bãi giữ xe',
]);

/** What is found, by its type. */
const findings = [
  'Không đeo bảng tên và áo blouse khi tư vấn cho khách',
  'Vào ca trễ 25 phút, không báo cửa hàng trưởng',
  'Thùng hàng che lối thoát hiểm và bình chữa cháy',
  'Nhiệt độ tủ mát 11°C, không ghi sổ theo dõi',
  'Quầy còn bụi, thùng rác chưa đổ từ hôm trước',
  'Xem điện thoại khi đang có khách chờ ở quầy',
];

/** What patrols of the last weeks have found at the first stores, the latest first. */
export const breachesOf = perWorld((world) => {
  const random = createRandom(107);
  const breaches: Breach[] = [];

  function add(found: {
    store: Store;
    reporter: Employee;
    offender: Employee | null;
    type: number;
    patrol: number;
    place: number | null;
    time: string;
    description: string;
    images: string[];
  }) {
    const { store, reporter, offender, time, description, images } = found;
    const labelIn = (list: typeof breachTypes, wanted: number | null) =>
      list.find(({ value }) => value === wanted)?.label;
    const breach: Breach = {
      ...world.newId('Breach'),
      store,
      employee_id: offender?.db_id ?? null,
      employee_code: offender?.employee_id ?? null,
      employee_name: offender?.name ?? null,
      employee_avatar: offender?.avatar ?? null,
      reporter_id: reporter.db_id,
      reporter_name: reporter.name,
      description,
      report_time: time,
      created_at: world.now().format(TIME),
      images,
      breach_type: labelIn(breachTypes, found.type) ?? '',
      patrol: labelIn(patrols, found.patrol) ?? '',
      place: labelIn(places, found.place) ?? null,
    };
    breaches.unshift(breach);
    return breach;
  }

  for (let index = 69; index >= 0; index--) {
    const store = world.stores[index % 3 === 2 ? random.whole(1, 9) : 0]!;
    const type = random.whole(1, breachTypes.length);
    const time = world
      .now()
      .subtract(1 + Math.floor(index / 3), 'day')
      .startOf('day')
      .add(20 - (index % 3) * 5, 'hour')
      .add(random.whole(0, 59), 'minute')
      .format(TIME);
    const staff = world.staffOf(store, 'pharmacist');
    // Some things are found in an area, and nobody knows whose fault they are.
    const offender = type === 3 || type === 5 ? null : random.oneOf(staff);
    const breach = add({
      store,
      reporter: world.people.warehouse,
      offender,
      type,
      patrol: 1 + (index % patrols.length),
      place: offender && random.next() < 0.5 ? null : random.whole(1, places.length),
      time,
      description: findings[type - 1]!,
      images: ['Hiện trường', 'Cận cảnh'].slice(0, random.whole(1, 2)).map(world.picture),
    });
    breach.created_at = time;
  }
  return { breaches, add };
});
