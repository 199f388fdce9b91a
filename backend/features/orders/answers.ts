import { defineFeature } from '../../defineFeature';
import { pageFrom1 } from '../../replies';
import { prescriptionOrdersOf } from './prescriptionOrdersOf';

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

const includes = (text: string | null, part: string | null | undefined) =>
  !part || (text ?? '').toLowerCase().includes(part.trim().toLowerCase());

const isBetween = (day: string, from: string | null | undefined, to: string | null | undefined) =>
  day.slice(0, 10) >= (from ?? '') && day.slice(0, 10) <= (to ?? '9999');

export default defineFeature((world) => {
  const orders = prescriptionOrdersOf(world);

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
              order.prescriptionOrderItems.some(({ product }) => product.erp_sku === search.sku)) &&
            isBetween(order.created_at, search.created_at_greater_than, search.created_at_less_than) &&
            isBetween(
              order.prescription_date,
              search.prescription_date_greater_than,
              search.prescription_date_less_than,
            ),
        );
        return pageFrom1(found, search.page, search.limit);
      },
      countPrescriptionOrder: ({ status }: { status?: string | null }) => ({
        count: orders.filter(({ statusName }) => !status || statusName === status).length,
      }),
    },
  };
});
