import { perWorld } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';

interface DailyTask {
  id: number;
  uid: string;
  name: string;
  start_time: string;
  end_time: string;
  completed_at: string | null;
  images: string[];
  note: string | null;
  is_required_image: number;
}

/** Whose work a list holds: the store's own, that of its manager, or that of the area manager. */
type Doer = 'store' | 'manager' | 'area';

/** Name, first hour, last hour, whether it needs a photo. */
type Plan = readonly [name: string, from: number, to: number, needsPhoto: number];

const plans: Record<Doer, readonly Plan[]> = {
  store: [
    ['Vệ sinh quầy và kệ thuốc', 7, 9, 1],
    ['Ghi nhiệt độ tủ mát buổi sáng', 8, 9, 1],
    ['Sắp xếp hàng khuyến mãi', 9, 11, 0],
    ['Kiểm tra hạn dùng kệ số 3', 13, 15, 0],
    ['Ghi nhiệt độ tủ mát buổi chiều', 14, 15, 1],
    ['Khoá tủ thuốc kê đơn cuối ngày', 21, 22, 1],
  ],
  manager: [
    ['Họp đầu ca với nhân viên', 7, 8, 0],
    ['Đối chiếu tiền quầy hôm trước', 8, 10, 1],
    ['Kiểm tra tác phong nhân viên', 9, 10, 0],
    ['Duyệt lịch làm việc tuần sau', 15, 17, 0],
  ],
  area: [
    ['Xem báo cáo doanh số khu vực', 8, 9, 0],
    ['Thăm một cửa hàng trong khu vực', 9, 16, 1],
    ['Gọi cho cửa hàng chưa đạt chỉ tiêu', 16, 18, 0],
  ],
};

/** What is to be done on one day, made up when somebody first asks for it. */
export const dailyTasksOf = perWorld((world) => {
  const lists = new Map<string, DailyTask[]>();
  const today = () => world.now().format('YYYY-MM-DD');

  function plan(day: string, owner: string, doer: Doer) {
    // Some stores are further than others.
    const ahead = doer === 'area' ? 0 : (Number(owner.slice(3)) - 1) % 3;
    return plans[doer].map(([name, from, to, is_required_image], index): DailyTask => {
      const at = (hour: number) => `${day}T${String(hour).padStart(2, '0')}:00:00+07:00`;
      // Most of what was due on earlier days was done.
      const isDone = day < today() ? index !== 3 + ahead : day === today() && index <= ahead;
      return {
        id: world.newId('DailyTask').db_id,
        uid: `${owner}-${day}-${doer}-${index + 1}`,
        name,
        start_time: at(from),
        end_time: at(to),
        completed_at: isDone ? `${day}T${String(from).padStart(2, '0')}:25:00+07:00` : null,
        images: isDone && is_required_image ? [world.picture(name)] : [],
        note: isDone ? 'Đã làm xong đúng giờ' : null,
        is_required_image,
      };
    });
  }

  function listOf(day: string, owner: string, doer: Doer) {
    const key = `${owner} ${day} ${doer}`;
    const list = lists.get(key) ?? plan(day, owner, doer);
    lists.set(key, list);
    return list;
  }

  return {
    today,
    ofStore: (day: string, store: Store, doer: 'store' | 'manager') => listOf(day, store.code, doer),
    ofAreaManager: (day: string, { employee_id }: Employee) => listOf(day, employee_id, 'area'),
    find: (uid: string) => [...lists.values()].flat().find((task) => task.uid === uid),
  };
});
