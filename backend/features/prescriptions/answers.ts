import type { NewPrescription } from '../../../src/features/prescriptions/prescriptionApi';
import { defineFeature } from '../../defineFeature';
import { pageFrom1, record, records, Refusal } from '../../replies';
import { isCodeOf } from '../../world/products';
import { includes, isBetween } from '../orders/matches';
import { doctors, prescriptionsOf } from './prescriptionsOf';

interface Search {
  page?: string;
  limit?: string;
  store_code?: string;
  order_number?: string;
  from_created_at?: string;
  to_created_at?: string;
  from_prescription_date?: string;
  to_prescription_date?: string;
  sku?: string;
  employee_id?: string;
  search?: string;
}

/** Of a prescription that brings nothing sold, no receipt exists. */
const NOTHING_SOLD = 5;

/** What the service's reader makes of any photo: a number that can be told, and one that can't. */
const readProducts = [
  { name: 'Paracetamol 500mg', quantity: '20 viên' },
  { name: 'Amoxicillin 500mg', quantity: 'ngày 2 lần, 10 viên' },
];

function refuseFaults({ image, products, order_number, type, prescription_date }: NewPrescription) {
  if (!image) throw new Refusal('Đơn thuốc chưa có ảnh');
  if (!products?.length) throw new Refusal('Đơn thuốc chưa có sản phẩm');
  if (products.some(({ quantity, unit }) => !(Number(quantity) > 0) || !unit))
    throw new Refusal('Số lượng hoặc đơn vị của sản phẩm không hợp lệ');
  if (type !== NOTHING_SOLD && !order_number.trim()) throw new Refusal('Đơn thuốc chưa có mã đơn hàng');
  if (!/^\d{4}-\d\d-\d\d$/.test(prescription_date)) throw new Refusal('Ngày kê đơn không hợp lệ');
}

/** The service that keeps prescriptions, checks doctors and reads photos. */
export default defineFeature((world) => {
  const { prescriptions, add } = prescriptionsOf(world);

  return {
    rest: {
      'GET /order/prescriptions': (search: Search) => {
        const found = prescriptions.filter(
          (one) =>
            (!search.store_code || one.store_code === search.store_code) &&
            (!search.employee_id || one.employee_id === search.employee_id) &&
            (!search.sku || one.products.some(({ sku }) => isCodeOf(world, sku, search.sku!))) &&
            includes(one.order_number, search.order_number) &&
            includes(`${one.customer.name} ${one.customer.phone} ${one.order_number}`, search.search) &&
            isBetween(one.created_at, search.from_created_at, search.to_created_at) &&
            isBetween(one.prescription_date, search.from_prescription_date, search.to_prescription_date),
        );
        return records(pageFrom1(found, search.page, search.limit));
      },

      'GET /order/prescriptions/:uid': ({ uid }: { uid: string }) => {
        const found = prescriptions.find((one) => one.uid === uid);
        if (!found) throw new Refusal('Không tìm thấy đơn thuốc', 404);
        return record(found);
      },

      'GET /order/prescriptions/doctor/:id': ({ id }: { id: string }) => {
        const doctor = doctors.find(({ doctor_id, phone }) => [doctor_id, phone].includes(id.trim()));
        if (!doctor) throw new Refusal('Không tìm thấy bác sĩ', 404);
        return record({ doctor_id: doctor.doctor_id, name: doctor.name, status: doctor.status });
      },

      'GET /order/prescriptions/reader': () => record({ products: readProducts }),

      'POST /order/prescriptions': (given: NewPrescription, { employee }) => {
        if (!world.stores.some(({ code }) => code === given.store_code))
          throw new Refusal('Không tìm thấy cửa hàng');
        refuseFaults(given);
        return record(add(given, employee));
      },
    },
  };
});
