import { APPROVED } from '../../../src/config/leaveStatus';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee, Role } from '../../world/employees';
import { biRequestsOf } from '../biRequests/biRequestsOf';
import { leaveOf } from '../leave/createLeave';
import { shiftsOf } from '../shifts/createShifts';
import { isRequestWaiting } from '../shifts/findShifts';
import { ticketsOf, type Ticket } from '../tickets/createTickets';
import { sideOf } from '../tickets/ticketRights';
import { trainingOf } from '../training/createTraining';

interface Message {
  title: string;
  content: string;
  /** What the notification is about; without it, the app has nothing to open. */
  data?: {
    action_type: number | string;
    action_id?: number | string;
    action_url?: string;
    content_html?: string;
  };
  image?: string;
}

/** A request of the first store, whose people read most of these, that has come so far. */
const ticketId = (world: World, kind: Ticket['kind'], db_status: number) =>
  ticketsOf(world).tickets.find(
    (ticket) => ticket.kind === kind && ticket.db_status === db_status && ticket.store === world.stores[0],
  )?.db_id;

/** A shift of the employee that a manager has confirmed. */
const approvedShiftId = (world: World, employee: Employee) =>
  shiftsOf(world)(employee).findLast(({ confirmed_reason }) => confirmed_reason)?.db_id;

/** A shift that the first store's manager is asked to confirm. */
const waitingShiftId = (world: World) =>
  world.employees
    .filter(({ role, stores }) => role === 'pharmacist' && stores[0] === world.stores[0])
    .flatMap(shiftsOf(world))
    .findLast(isRequestWaiting)?.db_id;

const approvedLeaveId = (world: World, employee: Employee) =>
  leaveOf(world)
    .requestsOf(employee)
    .find(({ db_status }) => db_status === APPROVED)?.db_id;

const approvedRegistrationId = (world: World, employee: Employee) =>
  trainingOf(world).registrations.find(
    ({ attendee, tracking_status }) => attendee === employee && tracking_status === 'Approved',
  )?.db_id;

const finishedReportId = (world: World, employee: Employee) =>
  biRequestsOf(world)
    .of(employee)
    .find(({ status }) => status === 'COMPLETED')?.db_id;

/** What the stores hear of their requests, and those who answer for them; and how far such a request has come. */
const requestNews = {
  store: {
    maintenance: ['Yêu cầu bảo trì đã được tiếp nhận', 'Kỹ thuật viên sẽ đến cửa hàng trong hôm nay.', 1],
    warehouse: ['Yêu cầu kho đã hoàn thành', 'Kho đã xử lý yêu cầu của cửa hàng.', 2],
    hotline: ['Hotline đã tiếp nhận yêu cầu', 'Bộ phận hỗ trợ đang xử lý yêu cầu của cửa hàng.', 1],
  },
  handler: {
    maintenance: ['Cửa hàng gửi yêu cầu bảo trì mới', 'Vui lòng xem và tiếp nhận yêu cầu.', 0],
    warehouse: ['Cửa hàng gửi yêu cầu cho kho', 'Vui lòng xem và tiếp nhận yêu cầu.', 0],
    hotline: ['Cửa hàng gửi yêu cầu đến hotline', 'Vui lòng xem và tiếp nhận yêu cầu.', 0],
  },
} as const;

const requestTypes = { maintenance: 2, warehouse: 8, hotline: 16 };

const managers: readonly Role[] = ['storeManager', 'areaManager'];

function messagesOf(world: World, employee: Employee) {
  const side = sideOf(employee);
  function about(kind: keyof typeof requestTypes): Message {
    const [title, content, status] = requestNews[side][kind];
    return {
      title,
      content,
      data: { action_type: requestTypes[kind], action_id: ticketId(world, kind, status) },
    };
  }
  const messages: (Message | false)[] = [
    {
      title: 'Lịch nghỉ lễ',
      content:
        'Cửa hàng mở cửa đến 20:00 trong ngày lễ.\n\nCa tối kết thúc lúc 20:30. Quản lý cửa hàng cập nhật lịch làm việc trước thứ Sáu.',
      data: { action_type: 0 },
      image: world.picture('Nghỉ lễ'),
    },
    about('maintenance'),
    side === 'store' && {
      title: 'Có hàng chờ nhận',
      content: 'Tài xế vừa giao 3 thùng đến cửa hàng. Vui lòng kiểm tra và xác nhận.',
      data: { action_type: 17, action_id: 'delivery-1' },
    },
    {
      title: 'Ca làm việc đã được duyệt',
      content: 'Quản lý đã xác nhận ca làm việc của bạn.',
      data: { action_type: 11, action_id: approvedShiftId(world, employee) },
    },
    {
      title: 'Đơn nghỉ phép đã được duyệt',
      content: 'Bạn được nghỉ theo đơn đã gửi.',
      data: { action_type: 4, action_id: approvedLeaveId(world, employee) },
    },
    {
      title: 'Nhắc chấm công',
      content: 'Ca sáng bắt đầu sau 15 phút nữa.',
      data: { action_type: 1 },
    },
    {
      title: 'Đăng ký đào tạo đã được duyệt',
      content: 'Bạn có tên trong danh sách lớp. Nhớ điểm danh khi đến lớp.',
      data: { action_type: 12, action_id: approvedRegistrationId(world, employee) },
    },
    {
      title: 'Chính sách bảo mật mới',
      content: 'Ứng dụng vừa cập nhật chính sách bảo mật.',
      data: { action_type: 0, action_url: `${world.url}/privacy` },
    },
    {
      title: 'Bản tin tháng này',
      content: 'Sản phẩm mới và chương trình khuyến mãi trong tháng.',
      data: {
        action_type: 0,
        content_html: `<h2>Bản tin tháng này</h2><img src="${world.picture('Bản tin')}" /><p>Kem chống nắng giảm 20% đến hết tháng.</p>`,
      },
    },
    about('warehouse'),
    about('hotline'),
    managers.includes(employee.role) && {
      title: 'Có ca làm việc chờ bạn xác nhận',
      content: 'Nhân viên đã gửi lý do. Vui lòng xem và trả lời.',
      data: { action_type: 10, action_id: waitingShiftId(world) },
    },
    {
      title: 'Báo cáo bạn yêu cầu đã hoàn thành',
      content: 'Nhóm BI đã làm xong báo cáo.',
      data: { action_type: 14, action_id: finishedReportId(world, employee) },
    },
  ];
  return messages.filter((message) => message !== false).filter(hasItsRecord);
}

/** Nobody hears of a shift, leave or report that they don't have. */
const hasItsRecord = ({ data }: Message) => !data || !('action_id' in data) || data.action_id !== undefined;

const NOTIFICATIONS_EACH = 26;
const UNREAD_EACH = 3;

/** Two came each day, around this time. */
const minutesAgo = (index: number) => Math.floor(index / 2) * 24 * 60 + index * 17;

/** Each employee's own notifications, the newest first. */
export const notificationsOf = perWorld((world: World) => {
  const byEmployee = new Map<Employee, ReturnType<typeof create>[]>();

  function create({ data, ...message }: Message, age = 0) {
    const { id, db_id } = world.newId('Notification');
    const sentAt = world.now().subtract(age, 'minute');
    return { id, db_id, notification_id: `message-${db_id}`, data, ...message, read: false, sentAt };
  }

  function all(employee: Employee) {
    const messages = messagesOf(world, employee);
    const own =
      byEmployee.get(employee) ??
      Array.from({ length: NOTIFICATIONS_EACH }, (_, index) => ({
        ...create(messages[index % messages.length]!, minutesAgo(index)),
        read: index >= UNREAD_EACH,
      }));
    byEmployee.set(employee, own);
    return own;
  }

  return {
    all,
    /** Something new for the employee, as a push would announce it. */
    send(employee: Employee, message: Message) {
      const sent = create(message);
      all(employee).unshift(sent);
      return sent;
    },
  };
});
