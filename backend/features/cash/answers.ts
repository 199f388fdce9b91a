import { defineFeature, type Call } from '../../defineFeature';
import { html, pageFrom1, Refusal } from '../../replies';
import {
  cashCollectionsOf,
  GHTK,
  type CashInput,
  type CashOrder,
  type HandOverInput,
} from './cashCollectionsOf';
import { checkHandOver, checkOrder } from './checkOrder';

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

interface NewDriver {
  name: string;
  phone: string;
  partnerId: number;
}

type Named = { id: string };

const isBetween = (day: string, from = '', to = '9999') => day.slice(0, 10) >= from && day.slice(0, 10) <= to;

/** For a list with nothing in it, the service writes null. */
const listed = (name: string, rows: readonly object[]) => ({ [name]: rows.length > 0 ? rows : null });

const one = (cashCollection: CashOrder) => ({ data: { cashCollection } });

/** The cash-collection service: a store's takings on their way to the bank. */
export default defineFeature((world) => {
  const { orders, partners, couriers, drivers, create, withGhtk } = cashCollectionsOf(world);

  const isSeenBy = ({ store }: CashOrder, { employee: { stores } }: Call) =>
    stores.length === 0 || stores.some(({ code }) => code === store);

  function find(id: string | number, call: Call) {
    const order = orders.find((other) => other.id === Number(id));
    if (!order || !isSeenBy(order, call)) throw new Refusal('Không tìm thấy đơn thu tiền', 404);
    return order;
  }

  function findOpen(id: string | number, call: Call) {
    const order = find(id, call);
    if (order.status === 'canceled') throw new Refusal('Đơn đã bị huỷ');
    if (order.status === 'completed') throw new Refusal('Đơn đã hoàn tất');
    return order;
  }

  /** Head office has given every second store to the courier company. */
  const hasCourier = (storeCode: string) =>
    world.stores.findIndex(({ code }) => code === storeCode) % 2 === 1;

  function add(input: CashInput, { employee }: Call) {
    checkOrder(world, input, employee);
    const order = create(input, employee);
    if (hasCourier(order.store)) order.ghtk = withGhtk(0, 2, 0);
    orders.unshift(order);
    return order;
  }

  const complete = (order: CashOrder, { partner, driver, images = [] }: HandOverInput = {}) =>
    Object.assign(order, {
      status: 'completed',
      partner: couriers.find(({ id }) => id === partner) ?? order.partner,
      driver: driver ?? order.driver,
      images,
      completeAt: world.now().toISOString(),
    });

  function cancel({ id, reason }: Named & { reason?: string }, call: Call) {
    const order = find(id, call);
    if (order.status === 'canceled') throw new Refusal('Đơn đã bị huỷ');
    if (call.employee.role !== 'storeManager') throw new Refusal('Chỉ cửa hàng trưởng mới huỷ được đơn', 403);
    if (!reason?.trim()) throw new Refusal('Vui lòng nhập lý do huỷ đơn');
    return Object.assign(order, {
      status: 'canceled',
      canceledAt: world.now().toISOString(),
      canceledReason: reason,
    });
  }

  const isFound = (order: CashOrder, search: Search) =>
    (!search.storeCode || order.storeCode === search.storeCode) &&
    (!search.asmId || order.asmId === search.asmId) &&
    (!search.id || String(order.id).includes(search.id.trim().replace(/^#/, ''))) &&
    (!search.statuses || search.statuses.split(',').includes(order.status)) &&
    isBetween(order.createdAt, search.createdFrom, search.createdTo) &&
    order.revenueDetails.some(({ date }) => isBetween(date, search.revenueDateFrom, search.revenueDateTo));

  return {
    rest: {
      'GET /cash-collection/cash-collections'(search: Search, call) {
        const found = orders.filter((order) => isSeenBy(order, call) && isFound(order, search));
        return {
          data: {
            ...listed('cashCollections', pageFrom1(found, search.page, search.pageSize)),
            pagination: { currentPage: Number(search.page ?? 1), total: found.length },
          },
        };
      },
      'POST /cash-collection/cash-collections': (input: CashInput, call) => one(add(input, call)),
      'GET /cash-collection/cash-collections/:id': ({ id }: Named, call) => one(find(id, call)),
      'PATCH /cash-collection/cash-collections/:id'({ id, ...handOver }: Named & HandOverInput, call) {
        const order = findOpen(id, call);
        checkHandOver(handOver);
        return one(complete(order, handOver));
      },
      'POST /cash-collection/cash-collections/:id/cancel': (asked: Named & { reason?: string }, call) =>
        one(cancel(asked, call)),
      'GET /cash-collection/cash-collections/:id/sync-to-ghtk'({ id }: Named, call) {
        const order = findOpen(id, call);
        if (order.ghtk?.is_sync !== 2) throw new Refusal('Đơn đã được đồng bộ qua GHTK');
        order.ghtk = withGhtk(884_000_000 + order.id, 1, 1);
        return { data: { record: order.ghtk } };
      },
      'POST /cash-collection/cash-collections/scan-qrcode-ghtk'({
        tracking_id,
        qr_data,
      }: {
        tracking_id: number;
        qr_data: string;
      }) {
        const driver = drivers.find(({ id, partnerId }) => partnerId === GHTK.id && qr_data === `GHTK${id}`);
        const isKnown = orders.some(({ ghtk }) => ghtk?.tracking_id === tracking_id);
        if (!driver || !isKnown) throw new Refusal('Mã này không phải của tài xế GHTK nhận đơn');
        const url = `${world.url}/courier/drivers/${driver.id}`;
        return { data: { driverInfo: { staff_name: driver.name, url } } };
      },

      'GET /cash-collection/pharmacies': ({ store_id }: { store_id: string }) => ({
        data: {
          record: {
            pharmacies: [
              hasCourier(store_id)
                ? { partner_id: GHTK.id, partner_name: GHTK.name }
                : { partner_id: null, partner_name: '' },
            ],
          },
        },
      }),
      'GET /cash-collection/partners': () => ({ data: { partners } }),
      'GET /cash-collection/drivers'({
        search = '',
        partnerId,
        page,
        pageSize,
      }: Record<string, string | undefined>) {
        const found = drivers.filter(
          (driver) =>
            (!partnerId || driver.partnerId === Number(partnerId)) &&
            `${driver.name} ${driver.phone}`.toLowerCase().includes(search.trim().toLowerCase()),
        );
        return { data: listed('drivers', pageFrom1(found, page, pageSize)) };
      },
      'POST /cash-collection/drivers'(driver: NewDriver) {
        if (!driver.name || !/^0\d{9}$/.test(driver.phone)) throw new Refusal('Số điện thoại không hợp lệ');
        if (drivers.some(({ phone }) => phone === driver.phone))
          throw new Refusal('Số điện thoại này đã có tài xế');
        const added = { id: drivers.length + 1, ...driver };
        drivers.push(added);
        return { driver: added };
      },
    },
    publicRest: {
      'GET /courier/drivers/:id'({ id }: Named) {
        const driver = drivers.find((other) => other.id === Number(id));
        return html(`<meta name="viewport" content="width=device-width"><h1>${driver?.name ?? 'Không tìm thấy'}</h1>
          <p>Tài xế GHTK, số điện thoại ${driver?.phone ?? ''}</p>`);
      },
    },
    query: {
      order: ({ id }: { id: number }, call) => find(id, call),
    },
    mutation: {
      createBilledOrder: ({ input }: { input: CashInput }, call) => ({ order: add(input, call) }),
      completeOrder: ({ id }: { id: number }, call) => complete(findOpen(id, call)),
      markIssuedOrder: ({ id }: { id: number }, call) =>
        Object.assign(findOpen(id, call), { status: 'has_issue' }),
    },
  };
});
