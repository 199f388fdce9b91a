/*
 * Defines the maintenance service's tickets and statuses, and fills the list from the main
 * service's tickets of kind maintenance. Each ticket taken over keeps its id and gets a history
 * and comments made up to fit its status. Later changes work on these same objects, so the shape
 * built here has to suit the steps that employees take afterwards.
 */
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';
import { ticketsOf, type Ticket } from '../tickets/createTickets';
import type { Comment } from './commentAnswers';
import { requestTypesOf, type Department, type RequestType } from './requestTypes';

/**
 * The numbers have gaps, and their order matters: the overdue check counts every status up to
 * RECEIVED as still waiting.
 */
export const [NEW, RECEIVED, RESOLVED, CANCELLED, CONFIRMED, REJECTED] = [0, 1, 2, 3, 6, 8] as const;

export const statusLabels: Record<number, string> = {
  [NEW]: 'Mới tạo',
  [RECEIVED]: 'Tiếp nhận',
  [RESOLVED]: 'Đã giải quyết',
  [CANCELLED]: 'Đã hủy',
  [CONFIRMED]: 'Cửa hàng xác nhận',
  [REJECTED]: 'Từ chối',
};

interface Tracking {
  status: number;
  created_at: string;
  employee: Employee;
  description: string;
  images: readonly string[];
}

export interface Maintenance {
  id: number;
  code: string;
  status: number;
  author: Employee;
  store: Store;
  description: string;
  images: readonly string[];
  priority_id: number | null;
  department: Department;
  request_type: RequestType;
  order_number: string | null;
  products: readonly { sku: string; quantity: number }[];
  employee_id: string | null;
  contractor?: { name: string };
  promise_time: string | null;
  feedback?: { user: Employee; rate: number; description: string };
  created_at: string;
  need_completed_at: string;
  trackings: Tracking[];
  comments: Comment[];
}

/** The steps that lead to a status. */
const waysTo: Record<number, readonly number[]> = {
  [NEW]: [NEW],
  [RECEIVED]: [NEW, RECEIVED],
  [RESOLVED]: [NEW, RECEIVED, RESOLVED],
  [CANCELLED]: [NEW, CANCELLED],
  [CONFIRMED]: [NEW, RECEIVED, RESOLVED, CONFIRMED],
  [REJECTED]: [NEW, RECEIVED, RESOLVED, REJECTED],
};

/**
 * NEW has no entry, so its tracking gets an empty description.
 */
const said: Record<number, string> = {
  [RECEIVED]: 'Kỹ thuật viên sẽ đến cửa hàng trong ngày',
  [RESOLVED]: 'Đã sửa xong, cửa hàng kiểm tra giúp',
  [CANCELLED]: 'Cửa hàng tự xử lý được',
  [CONFIRMED]: 'Thiết bị chạy tốt',
  [REJECTED]: 'Vẫn còn chảy nước',
};

/**
 * Order matters: the ticket's author says the first, the maintainer the second.
 */
const questions = ['Mấy giờ kỹ thuật viên đến ạ?', 'Khoảng 14 giờ, cửa hàng dọn giúp lối vào nhé.'];

/**
 * The tickets of the maintenance service. It has taken over those of the main service, ids included, so that a
 * notification leads to the same request in both.
 */
export const maintenancesOf = perWorld((world: World) => {
  const { departments, requestTypes } = requestTypesOf(world);
  // The main service's times carry no zone and are read as UTC+7: "2025-03-04 08:00:00" becomes
  // "2025-03-04T08:00:00+07:00".
  const isoOf = (time: string) => `${time.replace(' ', 'T')}+07:00`;
  // Gives UTC: two hours after 08:00 at +07:00 comes out as 03:00Z, the same instant as 10:00
  // there.
  const later = (time: string, hours: number) =>
    new Date(Date.parse(isoOf(time)) + hours * 3_600_000).toISOString();

  function takeOver(ticket: Ticket, index: number): Maintenance {
    // The main service's 4 is split in two here: indexes 0, 3, 6 and so on become REJECTED, the
    // others CONFIRMED. Other statuses keep their number, which must have an entry in waysTo.
    const status = ticket.db_status === 4 ? (index % 3 === 0 ? REJECTED : CONFIRMED) : ticket.db_status;
    // Departments are built from the main service's maintenance categories under the same ids,
    // hence the assertion.
    const department = departments.find(({ id }) => id === ticket.storeMaintenanceCategory.db_id)!;
    const { user, store, created_at } = ticket;
    const handler = world.people.warehouse;
    // The type is the first one whose category is this very department object, or else the general
    // one. Trackings lie two hours apart, so a CONFIRMED ticket has four, at 0, 2, 4 and 6 hours
    // after its creation.
    return {
      id: ticket.db_id,
      code: String(240_000 + ticket.db_id),
      status,
      author: user,
      store,
      description: ticket.description,
      images: ticket.images,
      priority_id: ticket.priority,
      department,
      request_type:
        requestTypes.find(({ category }) => category === department) ??
        requestTypes.find(({ name }) => name === 'Yêu cầu khác')!,
      order_number: null,
      products: [],
      employee_id: null,
      contractor: ticket.promise_time ? ticketsOf(world).contractors[index % 4] : undefined,
      promise_time: ticket.promise_time && isoOf(ticket.promise_time),
      created_at: isoOf(created_at),
      need_completed_at: isoOf(ticket.need_completed_at),
      trackings: waysTo[status]!.map((step, at) => ({
        status: step,
        created_at: later(created_at, at * 2),
        employee: step === RECEIVED || step === RESOLVED ? handler : user,
        description: said[step] ?? '',
        images: step === RESOLVED ? [world.picture('Sau khi sửa')] : [],
      })),
      comments:
        status === NEW
          ? []
          : questions.map((content, at) => ({
              author: at === 0 ? user : handler,
              content,
              created_at: later(created_at, at + 1),
            })),
    };
  }

  // Filtered first, so the index that picks contractors and splits status 4 counts maintenance
  // tickets only.
  return ticketsOf(world)
    .tickets.filter(({ kind }) => kind === 'maintenance')
    .map(takeOver);
});
