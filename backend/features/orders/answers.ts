import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { isCodeOf } from '../../world/products';
import { includes, isBetween } from './matches';
import { failReasons, orderTypes } from './orderChoices';
import { prescriptionOrdersOf, type NewOrder } from './prescriptionOrdersOf';

interface Search {
  id?: number | null;
  page?: number | null;
  limit?: number | null;
  status?: string | null;
  name_like?: string | null;
  employee_store_id?: number | null;
  employee_id?: number | null;
  receipt_id_like?: string | null;
  created_at_greater_than?: string | null;
  created_at_less_than?: string | null;
  prescription_date_greater_than?: string | null;
  prescription_date_less_than?: string | null;
  sku?: string | null;
}

export default defineFeature((world) => {
  const { orders, add } = prescriptionOrdersOf(world);
  const countOf = (status: string) => () => ({
    count: orders.filter(({ statusName }) => statusName === status).length,
  });

  return {
    query: {
      appPrescriptionOrder(search: Search) {
        const found = orders.filter(
          (order) =>
            (search.id == null || order.db_id === search.id) &&
            (!search.status || order.statusName === search.status) &&
            (!search.employee_store_id || order.employeeStore.db_id === search.employee_store_id) &&
            (search.employee_id == null || order.employee.db_id === search.employee_id) &&
            includes(`${order.name} ${order.phone} ${order.order_number}`, search.name_like) &&
            includes(order.receipt_id, search.receipt_id_like) &&
            (!search.sku ||
              order.prescriptionOrderItems.some(({ product }) =>
                isCodeOf(world, product.erp_sku, search.sku!),
              )) &&
            isBetween(order.created_at, search.created_at_greater_than, search.created_at_less_than) &&
            isBetween(
              order.prescription_date,
              search.prescription_date_greater_than,
              search.prescription_date_less_than,
            ),
        );
        return pageFrom1(found, search.page, search.limit);
      },
      countAll: () => ({ count: orders.length }),
      countPending: countOf('Pending_Approve'),
      countChecked: countOf('Checked'),
      countApproved: countOf('Approved'),
      countCompleted: countOf('Completed'),
      countCancelled: countOf('Cancelled'),
      prescriptionOrderType: () => orderTypes,
      prescriptionOrderFailReason: () => failReasons,
    },
    mutation: {
      placePrescriptionOrder(order: NewOrder, { employee, files }) {
        const photo = files.find(({ field }) => field === 'prescription');
        if (!photo) throw new Refusal('Vui lòng chọn ảnh');
        const type = orderTypes.find(({ value }) => value === order.type);
        if (!type) throw new Refusal('Tình trạng đơn thuốc không hợp lệ');
        if (type.with_receipt_id && !order.receipt_id) throw new Refusal('Vui lòng nhập mã đơn hàng');
        return add(order, employee, photo.url);
      },
    },
  };
});
