import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';

export interface RevenueInput {
  date: string;
  offlineRevenue: number;
  onlineRevenue: number;
  payoo: number;
  other: number;
}

export interface CashInput {
  storeCode: string;
  storeAddress?: string;
  asmId?: string | null;
  asmName?: string;
  note?: string;
  revenueDetails: RevenueInput[];
  revenuedenomination: Record<string, number>;
}

const OLD_ORDERS = 23;
const LARGE_NOTE = 500_000;

/** What the service adds to a day's takings: the total, and how it compares with the ERP. */
function compared(revenue: RevenueInput, difference: number) {
  const { offlineRevenue, onlineRevenue, payoo, other } = revenue;
  return {
    ...revenue,
    total: offlineRevenue + onlineRevenue + payoo + other,
    axRevenue: offlineRevenue + onlineRevenue - difference,
    axDifference: difference,
    axRetrieveFailed: false,
    payooDB: payoo,
    payooDifference: 0,
    totalDifference: difference,
  };
}

/** The hand-overs of the stores' takings, the newest first. */
export const cashCollectionsOf = perWorld((world: World) => {
  const random = createRandom(22);
  const partners = ['Giao Nhanh 24', 'An Tín Express', 'Bưu cục Quận 1'].map((name, index) => ({
    id: index + 1,
    name,
  }));
  const drivers = ['Nguyễn Văn Tài', 'Lê Quang Vinh', 'Phan Thành Công', 'Đỗ Hữu Nghĩa'].map(
    (name, index) => ({
      id: index + 1,
      name,
      phone: `090${1234567 + index * 1111}`,
      partnerId: partners[index % partners.length]!.id,
    }),
  );

  function create(input: CashInput, employee: Employee, difference = 0, daysAgo = 0) {
    const details = input.revenueDetails.map((revenue) => compared(revenue, difference));
    return {
      id: 1000 + world.newId('CashCollection').db_id,
      store: input.storeCode,
      storeCode: input.storeCode,
      storeAddress: input.storeAddress ?? '',
      asmId: input.asmId ?? null,
      asmName: input.asmName ?? '',
      employeeName: employee.name,
      note: input.note ?? '',
      status: 'new',
      partner: null as (typeof partners)[number] | null,
      driver: null as object | null,
      images: [] as { url: string }[],
      revenueDetails: details,
      revenuedenomination: Object.entries(input.revenuedenomination).map(([name, number]) => ({
        name,
        number,
      })),
      cashDifference: details.map(({ date, total, axRevenue, axDifference }) => ({
        date,
        revenue: total,
        axRevenue,
        axCashDelivery: 0,
        axCashPas: axRevenue,
        revenueDifference: axDifference,
      })),
      createdAt: world.now().subtract(daysAgo, 'day').toISOString(),
      completeAt: null as string | null,
      canceledAt: null as string | null,
      canceledReason: null as string | null,
    };
  }

  function createOld(_: unknown, index: number) {
    const store: Store = world.stores[index % 4 === 3 ? 1 : 0]!;
    const manager = world.staffOf(store, 'areaManager')[0];
    const notes = random.whole(8, 40);
    const daysAgo = index + 2;
    const input: CashInput = {
      storeCode: store.code,
      storeAddress: `${store.code} - ${store.address}, ${store.district}`,
      asmId: manager?.employee_id ?? null,
      asmName: manager ? `${manager.name} - ${manager.employee_id}` : '',
      revenueDetails: [
        {
          date: world
            .now()
            .subtract(daysAgo + 1, 'day')
            .format('YYYY-MM-DD'),
          offlineRevenue: notes * LARGE_NOTE,
          onlineRevenue: 0,
          payoo: 0,
          other: 0,
        },
      ],
      revenuedenomination: { numOf500kNotes: notes },
    };
    const order = create(input, world.people.storeManager, index % 5 === 4 ? 50_000 : 0, daysAgo);
    const driver = drivers[index % drivers.length]!;
    if (index % 6 === 5) {
      Object.assign(order, {
        status: 'canceled',
        canceledAt: order.createdAt,
        canceledReason: 'Nhập sai số tiền',
      });
    } else if (index > 2) {
      Object.assign(order, {
        status: 'completed',
        partner: partners.find(({ id }) => id === driver.partnerId),
        driver,
        images: [{ url: world.picture('Biên bản giao tiền') }],
        completeAt: order.createdAt,
      });
    }
    return order;
  }

  const orders = Array.from({ length: OLD_ORDERS }, createOld);
  return { orders, partners, drivers, create };
});
