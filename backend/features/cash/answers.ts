import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { cashCollectionsOf, type CashInput } from './cashCollectionsOf';

interface Search {
  page?: string;
  pageSize?: string;
  storeCode?: string;
  asmId?: string;
  statuses?: string;
  createdFrom?: string;
  createdTo?: string;
  revenueDateFrom?: string;
  revenueDateTo?: string;
  id?: string;
}

interface Completion {
  id: string;
  partner?: number;
  driver?: { id?: number; name: string; phone: string };
  images?: { url: string }[];
}

const isBetween = (day: string, from = '', to = '9999') => day.slice(0, 10) >= from && day.slice(0, 10) <= to;

export default defineFeature((world) => {
  const { orders, partners, drivers, create } = cashCollectionsOf(world);

  function find(id: string | number) {
    const order = orders.find((other) => other.id === Number(id));
    if (!order) throw new Refusal('Không tìm thấy đơn thu tiền', 404);
    return order;
  }

  function findOpen(id: string | number) {
    const order = find(id);
    if (order.status === 'canceled') throw new Refusal('Đơn đã bị huỷ');
    if (order.status === 'completed') throw new Refusal('Đơn đã hoàn tất');
    return order;
  }

  function add(input: CashInput, { employee }: Call) {
    if (!input.revenueDetails?.length) throw new Refusal('Vui lòng nhập doanh thu');
    const order = create(input, employee);
    orders.unshift(order);
    return order;
  }

  function complete(id: string | number, { partner, driver, images }: Omit<Completion, 'id'> = {}) {
    return Object.assign(findOpen(id), {
      status: 'completed',
      partner: partners.find((other) => other.id === partner) ?? null,
      driver: driver ?? null,
      images: images ?? [],
      completeAt: world.now().toISOString(),
    });
  }

  return {
    rest: {
      'GET /cash-collection/cash-collections': (search: Search, { employee: { stores } }) => {
        const { page, pageSize, statuses, storeCode, asmId, id } = search;
        const found = orders.filter(
          (order) =>
            (stores.length === 0 || stores.some(({ code }) => code === order.store)) &&
            (!storeCode || order.storeCode === storeCode) &&
            (!asmId || order.asmId === asmId) &&
            (!id || String(order.id).includes(id)) &&
            (!statuses || statuses.split(',').includes(order.status)) &&
            isBetween(order.createdAt, search.createdFrom, search.createdTo) &&
            order.revenueDetails.some(({ date }) =>
              isBetween(date, search.revenueDateFrom, search.revenueDateTo),
            ),
        );
        return {
          data: {
            cashCollections: pageFrom1(found, page, pageSize),
            pagination: { currentPage: Number(page ?? 1), total: found.length },
          },
        };
      },
      'POST /cash-collection/cash-collections': (input: CashInput, call) => ({
        data: { cashCollection: add(input, call) },
      }),
      'PATCH /cash-collection/cash-collections/:id': ({ id, ...completion }: Completion) => ({
        data: { cashCollection: complete(id, completion) },
      }),
      'POST /cash-collection/cash-collections/:id/cancel': ({
        id,
        reason,
      }: {
        id: string;
        reason: string;
      }) => ({
        data: {
          cashCollection: Object.assign(findOpen(id), {
            status: 'canceled',
            canceledAt: world.now().toISOString(),
            canceledReason: reason,
          }),
        },
      }),
      'GET /cash-collection/partners': () => ({ data: { partners } }),
      'GET /cash-collection/drivers': ({
        search = '',
        partnerId,
        page,
        pageSize,
      }: Record<string, string | undefined>) => {
        const found = drivers.filter(
          (driver) =>
            (!partnerId || driver.partnerId === Number(partnerId)) &&
            `${driver.name} ${driver.phone}`.toLowerCase().includes(search.toLowerCase()),
        );
        return { data: { drivers: pageFrom1(found, page, pageSize) } };
      },
      'POST /cash-collection/drivers': (driver: { name: string; phone: string; partnerId: number }) => {
        if (drivers.some(({ phone }) => phone === driver.phone)) {
          throw new Refusal('Số điện thoại này đã có tài xế');
        }
        const added = { id: drivers.length + 1, ...driver };
        drivers.push(added);
        return { driver: added };
      },
    },
    query: {
      cashOrder: ({ id }: { id: number }) => find(id),
    },
    mutation: {
      createBilledOrder: ({ input }: { input: CashInput }, call) => ({ order: add(input, call) }),
      completeOrder: ({ id }: { id: number }) => complete(id),
      markIssuedOrder: ({ id }: { id: number }) => Object.assign(findOpen(id), { status: 'has_issue' }),
    },
  };
});
