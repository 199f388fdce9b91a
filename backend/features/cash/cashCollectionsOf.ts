/*
 * Builds a world's cash hand-over orders, along with the couriers and drivers that they refer to.
 * A CashInput goes through create, which runs each day of revenue through compared and turns the
 * result into a full order. The old orders take the same path in createOld and are then moved on
 * to their later states by overwriting fields. Callers get the live orders array together with
 * create, which returns an order but does not put it into that array.
 */
import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';

interface RevenueInput {
  date: string;
  offlineRevenue: number;
  onlineRevenue: number;
  payoo: number;
  other: number;
}

interface Driver {
  id?: number;
  name: string;
  phone: string;
  partnerId?: number;
}

/**
 * The part of an order that names who took the money. All of it may be left out when an order is
 * created, but checkHandOver demands a partner, a named driver and at least one image.
 */
export interface HandOverInput {
  partner?: number | null;
  driver?: Driver | null;
  images?: { url: string }[];
}

/**
 * The counts in revenuedenomination are keyed by note name, such as numOf500kNotes, and hold the
 * number of notes, not their worth. checkOrder multiplies them by the face values and compares the
 * sum with the revenue.
 */
export interface CashInput extends HandOverInput {
  storeCode: string;
  storeAddress?: string;
  asmId?: string | null;
  asmName?: string;
  note?: string;
  revenueDetails: RevenueInput[];
  revenuedenomination: Record<string, number>;
}

interface Courier {
  partner_id: number;
  partner_name: string;
  tracking_id: number;
  is_sync: number;
  status: number;
}

const OLD_ORDERS = 23;
const DRIVERS = 30;
const LARGE_NOTE = 500_000;
/**
 * Revenue from exactly 60 days ago can still be compared. From 61 days on, compared sets
 * axRetrieveFailed, though it fills in the ERP figures all the same.
 */
const DAYS_IN_ERP = 60;

/** The outside courier company. It is no choice of the stores: head office gives it to some of them. */
export const GHTK = { id: 9, name: 'GHTK' };

const families = ['Nguyễn', 'Lê', 'Phan', 'Đỗ', 'Trần', 'Huỳnh', 'Vũ'];
const givenNames = ['Văn Tài', 'Quang Vinh', 'Thành Công', 'Hữu Nghĩa', 'Đức Thắng', 'Minh Trí'];

/** What was taken that day, all sources together. */
export const totalOf = ({ offlineRevenue, onlineRevenue, payoo, other }: RevenueInput) =>
  offlineRevenue + onlineRevenue + payoo + other;

/** The hand-overs of the stores' takings, the newest first. */
export const cashCollectionsOf = perWorld((world: World) => {
  const random = createRandom(22);
  const partners = ['Giao Nhanh 24', 'An Tín Express', 'Bưu cục Quận 1'].map((name, index) => ({
    id: index + 1,
    name,
  }));
  // Orders and drivers look partners up here, so GHTK's id 9 resolves like the ids 1 to 3. The
  // shorter partners list is returned as well, for uses that must leave GHTK out.
  const couriers = [...partners, GHTK];
  // Drivers with an even index go to partner 1. The odd indexes 1, 3, 5 and 7 go to partners 1, 2,
  // 3 and 9, and then the round repeats, so partner 1 ends up with 19 of the 30. Seven family
  // names against six given names repeat only after 42 drivers, which keeps all 30 names distinct.
  const drivers = Array.from({ length: DRIVERS }, (_, index) => ({
    id: index + 1,
    name: `${families[index % families.length]} ${givenNames[index % givenNames.length]}`,
    phone: `090${1234567 + index * 1111}`,
    // Half of them work for the first partner, so that its list has several pages.
    partnerId: couriers[index % 2 === 0 ? 0 : ((index - 1) / 2) % couriers.length]!.id,
  }));

  /**
   * What the service adds to a day's takings: the total, and how it compares with the ERP, which books whole
   * thousands and soon lays old days away.
   */
  function compared(revenue: RevenueInput, difference: number) {
    // Only offline and online sales are compared with the ERP; payoo and other count towards the
    // total alone.
    const sold = revenue.offlineRevenue + revenue.onlineRevenue;
    // The part below a thousand always goes into the difference. Sales of 1,234,567 with a
    // difference of 0 give axDifference 567 and axRevenue 1,234,000; with a difference of 50,000
    // they give 50,567 and 1,184,000.
    const axDifference = difference + (sold % 1000);
    return {
      ...revenue,
      total: totalOf(revenue),
      axRevenue: sold - axDifference,
      axDifference,
      axRetrieveFailed: world.now().diff(revenue.date, 'day') > DAYS_IN_ERP,
      payooDB: revenue.payoo,
      payooDifference: 0,
      totalDifference: axDifference,
    };
  }

  // An order with a driver starts as collected, one without as new. A partner id that no courier
  // has becomes null. In cashDifference, revenue is the total with payoo and other, while
  // revenueDifference covers sales only, so it equals revenue minus axRevenue only when those two
  // are 0.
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
      status: input.driver ? 'collected' : 'new',
      partner: couriers.find(({ id }) => id === input.partner) ?? null,
      driver: input.driver ?? null,
      images: input.images ?? null,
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
        axCashPas: 0,
        revenueDifference: axDifference,
      })),
      ghtk: undefined as Courier | undefined,
      createdAt: world.now().subtract(daysAgo, 'day').toISOString(),
      completeAt: null as string | null,
      canceledAt: null as string | null,
      canceledReason: null as string | null,
    };
  }

  const withGhtk = (tracking_id: number, is_sync: number, status: number): Courier => ({
    partner_id: GHTK.id,
    partner_name: GHTK.name,
    tracking_id,
    is_sync,
    status,
  });

  // Serves as the mapper of Array.from, so only the index matters. It decides the store, the age,
  // the difference and the final state, which gives the list a fixed mix of cases.
  function createOld(_: unknown, index: number) {
    const store: Store = world.stores[index % 4 === 3 ? 1 : 0]!;
    const manager = world.staffOf(store, 'areaManager')[0];
    const notes = random.whole(8, 40);
    // Index 0 was created two days ago for the revenue of three days ago, index 22 was created 24
    // days ago. A higher index is older, which puts the newest order first.
    const daysAgo = index + 2;
    const input: CashInput = {
      storeCode: store.code,
      storeAddress: `${store.code} - ${store.address},${store.district}`,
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
    // Every fifth order is 50,000 off. The revenue is a multiple of 500,000, so nothing is left
    // below a thousand and axDifference is exactly 0 or 50,000.
    const order = create(input, world.people.storeManager, index % 5 === 4 ? 50_000 : 0, daysAgo);
    const driver = drivers[index % drivers.length]!;
    if (index === 1) order.ghtk = withGhtk(0, 2, 0);
    if (index === 2) order.ghtk = withGhtk(884_120_517, 1, 12);
    // The canceled case has to come first, since 5, 11 and 17 are also greater than 2. Indexes 0
    // to 2 match neither branch and stay new, two of them with a GHTK record, and the other 17
    // become completed.
    if (index % 6 === 5) {
      Object.assign(order, {
        status: 'canceled',
        canceledAt: order.createdAt,
        canceledReason: 'Nhập sai số tiền',
      });
    } else if (index > 2) {
      Object.assign(order, {
        status: 'completed',
        partner: couriers.find(({ id }) => id === driver.partnerId),
        driver,
        images: [{ url: world.picture('Biên bản giao tiền') }],
        completeAt: order.createdAt,
      });
    }
    return order;
  }

  const orders = Array.from({ length: OLD_ORDERS }, createOld);
  return { orders, partners, couriers, drivers, create, withGhtk };
});

/**
 * Derived from what create returns, so a field added there shows up here. The casts on its
 * undefined and null fields keep the type wide enough for later values.
 */
export type CashOrder = ReturnType<typeof cashCollectionsOf>['orders'][number];
