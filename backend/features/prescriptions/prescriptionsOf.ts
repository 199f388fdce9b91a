import type { NewPrescription } from '../../../src/features/prescriptions/prescriptionApi';
import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import { productsOf } from '../../world/products';
import { customers, servedAt } from '../orders/customers';

interface Prescription extends NewPrescription {
  uid: string;
  created_at: string;
  employee_id: string;
  employee_name: string;
}

const PRESCRIPTIONS = 64;
const [SOLD, NOT_SOLD] = [1, 2];

/** Two doctors whose codes are valid, and one who has retired. */
export const doctors = [
  { doctor_id: 'BS1001', phone: '0903111001', name: 'BS. Nguyễn Hữu Phúc', status: 2 },
  { doctor_id: 'BS1002', phone: '0903111002', name: 'BS. Trần Thị Kim Oanh', status: 2 },
  { doctor_id: 'BS0900', phone: '0903110900', name: 'BS. Lê Minh Đạo', status: 1 },
];

/** The prescriptions that stores have recorded, the newest first. */
export const prescriptionsOf = perWorld((world: World) => {
  const random = createRandom(67);
  const products = productsOf(world);
  const record = (given: NewPrescription, employee: Employee, created_at: string): Prescription => ({
    ...given,
    uid: `dt-${world.newId('Prescription').db_id}`,
    created_at,
    employee_id: employee.employee_id,
    employee_name: employee.name,
  });

  const prescriptions = Array.from({ length: PRESCRIPTIONS }, (_, index) => {
    const store = world.stores[index % 4 === 3 ? 1 : 0]!;
    const created = servedAt(world.now(), index);
    const isSold = index % 5 !== 4;
    const doctor = random.oneOf(doctors);
    return record(
      {
        store_code: store.code,
        store_address: store.address,
        customer: {
          name: random.oneOf(customers),
          phone: `09${random.whole(10_000_000, 99_999_999)}`,
          note: index % 3 === 0 ? 'Khách hẹn quay lại lấy thêm thuốc' : '',
        },
        prescription_type: 1,
        order_number: isSold ? `${store.code}-${80_000 - index}` : '',
        type: isSold ? 1 + (index % 2) : 5,
        prescription_date: created.subtract(1, 'day').format('YYYY-MM-DD'),
        doctor_id: doctor.doctor_id,
        doctor_status: doctor.status,
        products: Array.from({ length: random.whole(1, 4) }, () => {
          const { erp_sku, name, images, units } = random.oneOf(products);
          const unit = units.at(-1)!.unit;
          return {
            sku: erp_sku,
            name,
            quantity: String(random.whole(1, 3) * 10),
            status: isSold ? SOLD : NOT_SOLD,
            reason: isSold ? '' : 'Hết hàng',
            image: images[0] ?? '',
            unit,
            unit_smallest: unit,
          };
        }),
        image: world.picture(`Toa thuốc ${PRESCRIPTIONS - index}`),
        is_supplement: index % 7 === 6,
      },
      world.staffOf(store, 'pharmacist')[0]!,
      created.format(),
    );
  });

  return {
    prescriptions,
    add(given: NewPrescription, employee: Employee) {
      const added = record(given, employee, world.now().format());
      prescriptions.unshift(added);
      return added;
    },
  };
});
