import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import { productsOf } from '../../world/products';
import { customers, servedAt } from './customers';

const ORDERS = 46;

/** The names that the lists filter by; an order shows its status with a blank. */
const statuses = ['Pending_Approve', 'Checked', 'Approved', 'Completed', 'Cancelled'];
const hospitals = ['Bệnh viện Quận 1', 'Phòng khám Đa khoa An Bình', 'Bệnh viện Nhân dân'];
const doctors = ['BS. Nguyễn Hữu Phúc', 'BS. Trần Thị Kim Oanh', 'BS. Lê Minh Đạo'];

export interface NewOrder {
  first_name: string;
  phone: string;
  note?: string | null;
  source?: string | null;
  employee_store_id?: number | null;
  not_prescription?: boolean | null;
  type?: number | null;
  receipt_id?: string | null;
  prescription_date?: string | null;
  doctor_id?: string | null;
  sold_items?: number[] | null;
  fail_reasons?: { fail_reason: number; fail_items: number[] }[] | null;
}

/** The prescriptions that stores have recorded, the newest first. */
export const prescriptionOrdersOf = perWorld((world: World) => {
  const random = createRandom(16);
  const products = productsOf(world);

  const orders = Array.from({ length: ORDERS }, (_, index) => {
    const identity = world.newId('PrescriptionOrder');
    const store = world.stores[index % 4 === 3 ? 1 : 0]!;
    const created = servedAt(world.now(), index);
    const statusName = index < 4 ? statuses[0]! : random.oneOf(statuses);
    return {
      ...identity,
      statusName,
      status: statusName.replace('_', ' '),
      name: random.oneOf(customers),
      phone: `09${random.whole(10_000_000, 99_999_999)}`,
      order_number: `DT${100_000 + identity.db_id}`,
      receipt_id: index % 3 === 0 ? null : `${store.code}-${70_000 + identity.db_id}`,
      prescription: world.picture(`Toa thuốc ${identity.db_id}`),
      created_at: created.format('YYYY-MM-DD HH:mm:ss'),
      prescription_date: created.subtract(1, 'day').format('YYYY-MM-DD'),
      prescription_type: 'Toa thuốc',
      source: index % 2 ? 'IOS' : 'Android',
      fulfillment_type: 1,
      note: '',
      type: 1,
      hospital: random.oneOf(hospitals),
      hospital_province: 'TP. Hồ Chí Minh',
      hospital_district: store.district,
      doctor: random.oneOf(doctors),
      employee: world.staffOf(store, 'pharmacist')[0]!,
      employeeStore: store,
      prescriptionOrderItems: Array.from({ length: random.whole(1, 4) }, () => {
        const product = random.oneOf(products);
        return {
          ...world.newId('PrescriptionOrderItem'),
          product,
          medicine: product.name,
          api: product.name.split(' ')[0],
          strength: /\d+mg/.exec(product.name)?.[0] ?? null,
          quantity: random.whole(1, 3) * 10,
          description: 'Ngày uống 2 lần sau ăn',
        };
      }),
    };
  });

  type Order = (typeof orders)[number];

  function add(order: NewOrder, employee: Employee, prescription: string) {
    const identity = world.newId('PrescriptionOrder');
    const store = world.stores.find(({ db_id }) => db_id === order.employee_store_id) ?? employee.stores[0]!;
    const added: Order & { asked: NewOrder } = {
      ...identity,
      statusName: statuses[0]!,
      status: statuses[0]!.replace('_', ' '),
      name: order.first_name,
      phone: order.phone,
      order_number: `DT${100_000 + identity.db_id}`,
      receipt_id: order.receipt_id || null,
      prescription,
      created_at: world.now().format('YYYY-MM-DD HH:mm:ss'),
      prescription_date: order.prescription_date ?? world.now().format('YYYY-MM-DD'),
      prescription_type: order.not_prescription ? 'Ảnh sản phẩm' : 'Toa thuốc',
      source: order.source ?? '',
      fulfillment_type: 1,
      note: order.note ?? '',
      type: order.type ?? 0,
      hospital: '',
      hospital_province: '',
      hospital_district: '',
      doctor: order.doctor_id ?? '',
      employee,
      employeeStore: store,
      prescriptionOrderItems: [],
      asked: order,
    };
    orders.unshift(added);
    return added;
  }

  return { orders, add };
});
