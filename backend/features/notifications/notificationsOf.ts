import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';

const texts: readonly [action_type: number, title: string, content: string][] = [
  [0, 'Lịch nghỉ lễ', 'Cửa hàng mở cửa đến 20:00 trong ngày lễ.'],
  [2, 'Yêu cầu bảo trì đã được tiếp nhận', 'Kỹ thuật viên sẽ đến cửa hàng trong hôm nay.'],
  [11, 'Ca làm việc đã được duyệt', 'Quản lý đã xác nhận ca làm việc của bạn.'],
  [4, 'Đơn nghỉ phép đã được duyệt', 'Bạn được nghỉ theo đơn đã gửi.'],
  [12, 'Lớp đào tạo mới', 'Lớp tư vấn sản phẩm cho da đang mở đăng ký.'],
  [8, 'Yêu cầu kho đã hoàn thành', 'Kho đã xử lý yêu cầu của cửa hàng.'],
];

const NOTIFICATIONS_EACH = 26;

/** Each employee's own notifications, the newest first. */
export const notificationsOf = perWorld((world: World) => {
  const byEmployee = new Map<Employee, ReturnType<typeof create>[]>();

  function create(_: unknown, index: number) {
    const [action_type, title, content] = texts[index % texts.length]!;
    return {
      ...world.newId('Notification'),
      notification_id: `notification-${index + 1}`,
      action_type,
      action_id: index + 1,
      title,
      content,
      read: index >= 3,
      pushed_at: world
        .now()
        .subtract(index * 7, 'hour')
        .format('YYYY-MM-DD HH:mm:ss'),
    };
  }

  return (employee: Employee) => {
    const own = byEmployee.get(employee) ?? Array.from({ length: NOTIFICATIONS_EACH }, create);
    byEmployee.set(employee, own);
    return own;
  };
});
