import type { Dayjs } from 'dayjs';

import { perWorld, type World } from '../../world/createWorld';
import type { Employee, Role } from '../../world/employees';

const departments: Record<Role, string> = {
  pharmacist: 'Bán hàng',
  storeManager: 'Bán hàng',
  areaManager: 'Bán hàng',
  warehouse: 'Kho vận',
  outsider: 'Phát triển mặt bằng',
};

const wishes = [
  ['Doanh thu theo khung giờ', 'Doanh thu mỗi giờ trong 3 tháng gần nhất, để xếp ca cho hợp lý.'],
  ['Khách mua lại trong 30 ngày', 'Tỉ lệ khách quay lại, chia theo nhóm bệnh mạn tính.'],
  ['Hàng hết trước khi nhận hàng mới', 'Danh sách sản phẩm hết hàng trên 2 ngày, kèm số ngày hết hàng.'],
  ['Đơn thuốc chưa bán đủ', 'Đơn có thuốc không bán được và lý do, theo tuần.'],
  ['Hiệu quả POSM quầy thu ngân', 'So sánh doanh số trước và sau khi đặt kệ trưng bày.'],
] as const;

/** How far a request can have come. */
const roads = [
  ['WAITING_FOR_APPROVAL'],
  ['WAITING_FOR_APPROVAL', 'APPROVED', 'PROCESSING'],
  ['WAITING_FOR_APPROVAL', 'APPROVED', 'PROCESSING', 'COMPLETED'],
  ['WAITING_FOR_APPROVAL', 'DENIED'],
  ['WAITING_FOR_APPROVAL', 'APPROVED'],
] as const;

/** Two of them come on each working day. */
const REQUESTS_EACH = 60;

/** What each employee has asked for, the newest first. */
export const biRequestsOf = perWorld((world: World) => {
  const known = new Map<Employee, ReturnType<typeof create>[]>();

  function create(
    requester: Employee,
    title: string,
    content: string,
    road: readonly string[] = roads[0],
    time: Dayjs = world.now(),
  ) {
    const identity = world.newId('BiReportRequest');
    const steps = road.map((status, index) => ({
      ...world.newId('BiReportRequestTracking'),
      status,
      created_at: time.add(index, 'day').format(),
    }));
    return {
      ...identity,
      code: `BI${String(identity.db_id).padStart(5, '0')}`,
      title,
      content,
      status: road.at(-1)!,
      created_at: time.format(),
      requester: { ...requester, department: departments[requester.role] },
      statusTrackings: steps,
    };
  }

  function of(employee: Employee) {
    const requests =
      known.get(employee) ??
      Array.from({ length: REQUESTS_EACH }, (_, index) => {
        const age = REQUESTS_EACH - index;
        const [title, content] = wishes[age % wishes.length]!;
        const time = world.now().subtract(4 + Math.ceil(age / 2) * 3, 'day');
        return create(
          employee,
          title,
          content,
          roads[age % roads.length],
          time.hour(8 + (index % 2) * 6).startOf('hour'),
        );
      }).reverse();
    known.set(employee, requests);
    return requests;
  }

  return {
    of,
    add(employee: Employee, title: string, content: string) {
      const requests = of(employee);
      requests.unshift(create(employee, title, content));
      return requests[0]!;
    },
  };
});
