import { createRandom } from '../../world/createRandom';
import { perWorld } from '../../world/createWorld';

export interface Visitor {
  id: string;
  db_id: number;
  name: string;
  checked_in_time: string;
  checked_out_time: string | null;
  company: string | null;
  instrument_name: string | null;
  contact_person: string;
  identity_number: string | null;
  place: string;
  images: string[];
  created_at: string;
}

export const TIME = 'YYYY-MM-DD HH:mm';

export const visitorPlaces = [
  'Văn phòng tầng 1',
  'Phòng họp',
  'Kho trung tâm',
  'Khu vực bốc dỡ hàng',
  'Phòng máy chủ',
].map((label, index) => ({ id: `VisitorPlace-${index + 1}`, value: index + 1, label }));

const names = [
  'Đặng Quốc Việt',
  'Lâm Thị Tuyết Nhung',
  'Trương Văn Sáng',
  'Cao Thị Mỹ Duyên',
  'Phùng Gia Khang',
  'Tạ Thị Hồng Nhung',
  'Mai Xuân Trường',
  'Lý Thanh Bình',
];
const companies = [
  'Công ty Điện lạnh Hưng Thịnh',
  'Vận tải Minh Phát',
  'Dược phẩm Sao Mai',
  'Thiết bị Y tế An Khang',
  'Nội thất Gia Định',
];
const belongings = ['Máy tính xách tay', 'Thùng dụng cụ sửa điện', 'Mẫu sản phẩm', ''];

/** Who has come over the last weeks, the latest first. Some of today's visitors are still inside. */
export const visitorsOf = perWorld((world) => {
  const random = createRandom(108);
  const visitors: Visitor[] = [];

  function add(visitor: Omit<Visitor, 'id' | 'db_id' | 'checked_out_time' | 'created_at'>) {
    const added: Visitor = {
      ...world.newId('Visitor'),
      ...visitor,
      checked_out_time: null,
      created_at: world.now().format(TIME),
    };
    visitors.unshift(added);
    return added;
  }

  for (let index = 54; index >= 0; index--) {
    // Some came within the last hour, the others on the days before, a few each.
    const came =
      index < 3
        ? world.now().subtract(10 + index * 15, 'minute')
        : world
            .now()
            .subtract(Math.ceil((index - 2) / 4), 'day')
            .startOf('day')
            .add(16 - ((index - 3) % 4) * 2, 'hour')
            .add(random.whole(0, 59), 'minute');
    const visitor = add({
      name: random.oneOf(names),
      checked_in_time: came.format(TIME),
      company: random.oneOf(companies),
      instrument_name: random.oneOf(belongings),
      contact_person: random.oneOf(world.employees).name,
      identity_number: `0790${random.whole(10_000_000, 99_999_999)}`,
      place: random.oneOf(visitorPlaces).label,
      images: [world.picture('Ảnh khách')],
    });
    visitor.created_at = visitor.checked_in_time;
    if (index > 2) visitor.checked_out_time = came.add(random.whole(20, 200), 'minute').format(TIME);
  }
  return { visitors, add };
});
