import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';
import { ticketKinds, transferTopic, type TicketKind } from './ticketKinds';

/** By the value that a ticket carries, and the name that the lists filter by. */
export const ticketStatuses = [
  { name: 'New', text: 'Yêu Cầu Mới' },
  { name: 'Informed_Contractor', text: 'Đã Tiếp Nhận' },
  { name: 'Completed', text: 'Hoàn Thành' },
  { name: 'Cancelled', text: 'Huỷ Bỏ' },
  { name: 'Store_Confirm', text: 'Xác nhận hoàn thành' },
  // Only the hotline checks and orders what a store asks for.
  { name: 'Checked', text: 'Đã Kiểm Tra' },
  { name: 'Store_Agreed', text: 'Cửa Hàng Xác Nhận' },
  { name: 'Ordered', text: 'Đã Đặt Hàng' },
] as const;

const hotlineStatuses = [0, 5, 6, 7, 1, 2, 3];

export const ticketPriorities = ['Bình thường', 'Gấp', 'Rất gấp'];

interface TicketCategory {
  id: string;
  db_id: number;
  name: string;
  description?: string;
}

interface TicketContractor {
  id: string;
  db_id: number;
  name: string;
}

interface TicketStep {
  /** The status that the step led to; a rating leads to none. */
  db_status: number | null;
  status: string;
  user: Employee;
  description: string;
  images: string[];
  rate?: number;
  created_at: string;
}

export interface Ticket {
  id: string;
  db_id: number;
  kind: TicketKind;
  code: string;
  db_status: number;
  status: string;
  description: string;
  note: string | null;
  priority: number;
  priority_label: string;
  images: string[];
  created_at: string;
  need_completed_at: string;
  promise_time: string | null;
  total_price: number | null;
  posm_position?: string | null;
  feedbacked: boolean;
  user: Employee;
  store: Store;
  storeMaintenanceCategory: TicketCategory;
  storeMaintenanceContractor?: TicketContractor;
  storeMaintenanceInventories?: readonly object[];
  storeMaintenanceItems: object[];
  storeMaintenanceFeedback: TicketStep | null;
  storeMaintenanceTrackings: TicketStep[];
}

const TICKETS_OF_A_KIND = 45;
export const TIME = 'YYYY-MM-DD HH:mm:ss';

const missingProducts = [
  { sku: 'P00231', name: 'Paracetamol 500mg', unit: 'Hộp' },
  { sku: 'P01187', name: 'Nước muối sinh lý 500ml', unit: 'Chai' },
  { sku: 'P00954', name: 'Vitamin C 1000mg sủi', unit: 'Tuýp' },
];

/** What departments with a wide field answer for. */
const responsibilities: Record<string, string> = { 'Bảo Trì': 'Điện, máy lạnh, cửa, kệ và bảng hiệu' };

/** How far a ticket has come after each status: the steps in its history. */
const waysTo = [[], [1], [1, 2], [3], [1, 2, 4], [5], [5, 6], [5, 6, 7]];

/** All request tickets and their categories. Most are of the first store, so that its lists have several pages. */
export const ticketsOf = perWorld((world: World) => {
  const random = createRandom(11);
  const categories = Object.fromEntries(
    Object.entries(ticketKinds).map(([kind, { topics }]) => [
      kind,
      Object.keys(topics).map((name, index) => ({
        id: `${kind}-${index + 1}`,
        db_id: name === transferTopic.name ? transferTopic.db_id : index + 1,
        name,
        description: responsibilities[name],
      })),
    ]),
  ) as Record<TicketKind, TicketCategory[]>;

  function createTicket(kind: TicketKind, identity: Pick<Ticket, 'id' | 'db_id'>, index: number): Ticket {
    const { code, topics } = ticketKinds[kind];
    const store = world.stores[index % 3 === 2 ? random.whole(1, 14) : 0]!;
    const category = random.oneOf(categories[kind]);
    const created = world.now().subtract(index * 9 + 1, 'hour');
    const statuses = kind === 'hotline' ? hotlineStatuses : [0, 1, 2, 3, 4];
    const db_status = index < 8 ? 0 : random.oneOf(statuses);
    const steps = waysTo[db_status]!.map((step, at) => ({
      db_status: step,
      status: ticketStatuses[step]!.text,
      user: world.people[step === 1 || step === 2 ? 'warehouse' : 'storeManager'],
      description: ['', 'Sẽ đến cửa hàng trong ngày', 'Đã xử lý xong', 'Cửa hàng tự xử lý được'][step] ?? '',
      images: step === 2 ? [world.picture('Sau khi sửa')] : [],
      created_at: created.add((at + 1) * 2, 'hour').format(TIME),
    }));
    const isReceived = db_status !== 0 && db_status !== 3;
    const priority = random.whole(1, ticketPriorities.length);
    return {
      ...identity,
      kind,
      code: `${code}${String(100_000 + identity.db_id)}`,
      db_status,
      status: ticketStatuses[db_status]!.text,
      description: random.oneOf(topics[category.name as keyof typeof topics] as readonly string[]),
      note: null,
      priority,
      priority_label: ticketPriorities[priority - 1]!,
      images: Array.from({ length: index % 4 }, (_, photo) => world.picture(`${category.name} ${photo + 1}`)),
      created_at: created.format(TIME),
      need_completed_at: created.add(2, 'day').format(TIME),
      promise_time: isReceived ? created.add(1, 'day').format(TIME) : null,
      total_price: isReceived && db_status > 1 ? random.whole(1, 30) * 50_000 : null,
      feedbacked: false,
      user: world.staffOf(store, 'pharmacist')[0]!,
      store,
      storeMaintenanceCategory: category,
      storeMaintenanceItems:
        kind === 'outOfStock'
          ? [{ ...random.oneOf(missingProducts), min: 5, max: 20, quantity: 0, description: 'Kệ trống' }]
          : [],
      storeMaintenanceFeedback: null,
      storeMaintenanceTrackings: steps,
    };
  }

  const tickets = (Object.keys(ticketKinds) as TicketKind[]).flatMap((kind) =>
    Array.from({ length: TICKETS_OF_A_KIND }, () => world.newId('StoreMaintenanceRequest'))
      // The newest comes first, and has the highest number.
      .toReversed()
      .map((identity, index) => createTicket(kind, identity, index)),
  );
  const contractors: TicketContractor[] = [
    'Điện lạnh Phúc An',
    'Cơ khí Tân Tiến',
    'Quảng cáo Sao Mai',
    'Xây dựng Hưng Thịnh',
  ].map((name) => ({ ...world.newId('StoreMaintenanceContractor'), name }));
  return { tickets, categories, contractors };
});
