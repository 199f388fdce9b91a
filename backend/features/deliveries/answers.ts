import type { Call } from '../../defineFeature';
import { defineFeature } from '../../defineFeature';
import { pageFrom1, record, Refusal } from '../../replies';
import type { Role } from '../../world/employees';
import { transfersOf } from '../transfers/transfersOf';
import { deliveriesOf, timeText, type Delivery } from './deliveriesOf';

interface Search {
  page?: string;
  limit?: string;
  type?: string;
  status?: string;
  created_at_gte?: string;
  created_at_lte?: string;
  store_code?: string;
  order_number?: string;
}

type Window = { delivery_time_from: string; delivery_time_to: string };

interface Sent {
  type: Delivery['type'];
  status: Delivery['status'];
  store_code: string;
  store_address: string;
  asm_eid?: string;
  asm_name?: string;
  order_number: string;
  note: string;
  transfer_order?: NonNullable<Delivery['transfer_order']> & Window;
  customer_order?: NonNullable<Delivery['customer_order']> & Window;
}

interface Finish {
  uid: string;
  image_urls: string[];
  transfer_order?: Window;
  customer_order?: Window;
}

const drivers: readonly Role[] = ['pharmacist', 'storeManager'];
const isDriver = ({ employee }: Call) => drivers.includes(employee.role);

/** Deliveries that a store's staff make themselves: transfers to other stores, and orders of customers. */
export default defineFeature((world) => {
  const ownOf = ({ employee }: Call) =>
    deliveriesOf(world).filter(
      ({ store, user }) =>
        user.name === employee.name || employee.stores.some(({ code }) => code === store.code),
    );

  function find(uid: string, call: Call) {
    const found = ownOf(call).find((delivery) => delivery.uid === uid);
    if (!found) throw new Refusal('Không tìm thấy đơn giao hàng');
    return found;
  }

  /** The delivery, for the driver who wants to move it on from this status. */
  function take(uid: string, status: Delivery['status'], call: Call) {
    if (!isDriver(call)) throw new Refusal('Chỉ nhân viên giao hàng mới thực hiện được');
    const found = find(uid, call);
    if (found.status !== status) throw new Refusal(`Đơn #${found.id} đã chuyển sang trạng thái khác`);
    return found;
  }

  function check({ order_number, transfer_order, customer_order }: Sent) {
    const part = transfer_order ?? customer_order;
    const texts = customer_order
      ? [customer_order.name, customer_order.address, customer_order.phone]
      : [transfer_order?.from_store, transfer_order?.to_store];
    if (!part || ![order_number, ...texts].every((text) => text?.trim()))
      throw new Refusal('Đơn giao hàng còn thiếu thông tin');
    checkWindow(part as Window);
  }

  function checkWindow(window?: Window) {
    if (!window || !(new Date(window.delivery_time_from) < new Date(window.delivery_time_to)))
      throw new Refusal('Khung giờ giao hàng không hợp lệ');
  }

  const contentOf = (sent: Sent) => ({
    type: sent.type,
    status: sent.status,
    order_number: sent.order_number,
    note: sent.note,
    store: { code: sent.store_code, address: sent.store_address },
    transfer_order: sent.transfer_order ?? null,
    customer_order: sent.customer_order ?? null,
  });

  const findTransfer = (code = '') =>
    transfersOf(world).find(({ transfer_id }) => transfer_id === code.toUpperCase());

  return {
    rest: {
      'GET /me/users/me': (_, call) => ({
        result: 'success',
        data: {
          name: call.employee.name,
          employee_id: call.employee.employee_id,
          portal_roles: isDriver(call) ? ['portal_delivery_driver'] : [],
        },
      }),

      'GET /delivery-man/orders'(search: Search, call) {
        const found = ownOf(call).filter(
          ({ type, status, store, order_number, created_at }) =>
            (!search.type || search.type.split(',').includes(type)) &&
            (!search.status || search.status.split(',').includes(status)) &&
            (!search.store_code || store.code === search.store_code) &&
            (!search.created_at_gte || created_at.slice(0, 10) >= search.created_at_gte) &&
            (!search.created_at_lte || created_at.slice(0, 10) <= search.created_at_lte) &&
            order_number.toLowerCase().includes((search.order_number ?? '').trim().toLowerCase()),
        );
        return {
          meta: { code: 200, message: 'Success' },
          data: {
            records: pageFrom1(found, search.page, search.limit),
            pagination: { total_records: found.length },
          },
        };
      },

      'GET /delivery-man/orders/:uid': ({ uid }: { uid: string }, call) => record(find(uid, call)),

      'POST /delivery-man/orders'(sent: Sent, call) {
        if (!isDriver(call)) throw new Refusal('Bạn không có quyền tạo đơn', 403);
        check(sent);
        const { db_id: id } = world.newId('Delivery', Math.max(...deliveriesOf(world).map((one) => one.id)));
        const created: Delivery = {
          ...contentOf(sent),
          id,
          uid: `DO-${id}`,
          erp_status: null,
          asm: sent.asm_eid ? { name: sent.asm_name ?? '', employee_id: sent.asm_eid } : null,
          user: { name: call.employee.name },
          image_urls: [],
          created_at: timeText(world.now()),
          completed_at: null,
          canceled_at: null,
          canceled_reason: null,
          delivery_commission: 0,
        };
        deliveriesOf(world).unshift(created);
        return record(created);
      },

      'PUT /delivery-man/orders/:uid'({ uid, ...sent }: Sent & { uid: string }, call) {
        const found = take(uid, 'NEW', call);
        check(sent);
        return record(Object.assign(found, contentOf(sent), { user: { name: call.employee.name } }));
      },

      'PUT /delivery-man/orders/:uid/receive'({ uid }: { uid: string }, call) {
        const found = take(uid, 'NEW', call);
        if (found.erp_status !== 'PACKED') throw new Refusal('Đơn chưa được đóng gói');
        return record(Object.assign(found, { status: 'PROCESSING', user: { name: call.employee.name } }));
      },

      'PUT /delivery-man/orders/:uid/complete'({ uid, image_urls, ...sent }: Finish, call) {
        const found = take(uid, 'PROCESSING', call);
        if (!image_urls?.length) throw new Refusal('Đơn cần ít nhất 1 hình ảnh');
        const window = found.type === 'TF' ? sent.transfer_order : sent.customer_order;
        checkWindow(window);
        Object.assign((found.type === 'TF' ? found.transfer_order : found.customer_order) ?? {}, window);
        const end = { completed_at: timeText(world.now()), delivery_commission: 10_000 };
        return record(Object.assign(found, end, { status: 'COMPLETED', image_urls }));
      },

      'PUT /delivery-man/orders/:uid/cancel'({ uid, reason }: { uid: string; reason?: string }, call) {
        const found = take(uid, 'PROCESSING', call);
        if (!reason?.trim()) throw new Refusal('Vui lòng nhập lý do huỷ đơn');
        const end = { canceled_at: timeText(world.now()), canceled_reason: reason };
        return record(Object.assign(found, end, { status: 'CANCELLED' }));
      },

      'PUT /delivery-man/orders/bulk-processing'({ ids }: { ids: number[] }, call) {
        const uids = ownOf(call).filter(({ id }) => ids.includes(id));
        const taken = uids.map(({ uid }) => take(uid, 'NEW', call));
        if (taken.length < ids.length) throw new Refusal('Không tìm thấy đơn giao hàng');
        for (const delivery of taken)
          Object.assign(delivery, { status: 'PROCESSING', user: { name: call.employee.name } });
        return record();
      },

      'GET /delivery-man/ax-api/transfer-info'({ transferId }: { transferId?: string }) {
        const found = findTransfer(transferId);
        return found
          ? { fromStore: found.from_store, toStore: found.to_store, error: null }
          : { error: { message: `Không tìm thấy mã TF ${transferId ?? ''}` } };
      },

      'GET /transfer-order/transfer-order/detail'({ transfer_id }: { transfer_id?: string }) {
        const found = findTransfer(transfer_id);
        if (!found) throw new Refusal('Không tìm thấy phiếu chuyển hàng');
        return record({ from_warehouse: found.from_store, to_warehouse: found.to_store });
      },
    },
  };
});
