import { prescriptionOrdersOf } from '../../../../backend/features/orders/prescriptionOrdersOf';
import { openScreen } from '../../../../jest/openScreen';
import { givePhotos } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

const before = { count: 0 };
beforeEach(() => {
  before.count = prescriptionOrdersOf(current.backend.world).orders.length;
});

/** What was recorded since the test began, the newest first. */
function recorded() {
  const { orders } = prescriptionOrdersOf(current.backend.world);
  return orders.slice(0, orders.length - before.count);
}

async function openForm(photo = 'toa-thuoc.jpg') {
  const app = await openScreen('PrescriptionOrderListScreen', { create_new_order: true });
  givePhotos(photo);
  await app.tap('Thư viện ảnh');
  await app.see('Gửi đơn thuốc');
  return app;
}

test('an order is recorded with its photo and marks, and stands first in the list', async () => {
  const app = await openForm();
  await app.type('Quét mã đơn hàng', 'HCM001-5');
  await app.type('Nhập mã hoặc số điện thoại Bác sĩ', '0903111001');
  await app.type('Họ tên', 'Nguyễn Thị Hoa');
  await app.tap('1');
  await app.tap('2');
  await app.tap('Hết hàng');
  await app.tap('3');
  // Sold already, so it can't be missing too.
  await app.tap('2');
  await app.tap('Gửi đơn thuốc');
  await app.see('Tạo đơn thuốc thành công');
  await app.tap('OK');
  await app.see('Nguyễn Thị Hoa');
  expect(recorded()).toMatchObject([
    {
      prescription: expect.stringContaining('toa-thuoc'),
      asked: {
        first_name: 'Nguyễn Thị Hoa',
        phone: '0',
        type: 1,
        receipt_id: 'HCM001-5',
        doctor_id: 'BS1001',
        doctor_status: 1,
        sold_items: [1, 2],
        fail_reasons: [{ fail_reason: 1, fail_items: [3] }],
      },
    },
  ]);
});

test('an order whose answer gets lost is not recorded twice, wherever the service lists it', async () => {
  const { orders } = prescriptionOrdersOf(current.backend.world);
  orders.reverse();
  orders.unshift = (...added) => orders.push(...added);
  const app = await openForm();
  await app.tap('Khách hỏi giá');
  current.backend.fail('OrderMutation', 'lost');
  await app.tap('Gửi đơn thuốc');
  await app.see('Tạo đơn thuốc thành công');
  expect(orders).toHaveLength(before.count + 1);
});

test.each([
  ['note', { note: 'Khách quay lại lúc 5 giờ' }],
  ['date', { prescription_date: '2026-01-05' }],
])(
  'an order with another %s, from one’s other phone, is not the one whose answer got lost',
  async (_, other) => {
    const { people } = current.backend.world;
    const app = await openForm();
    await app.tap('Khách hỏi giá');
    const online = global.fetch;
    global.fetch = (address, options) => {
      if (!(options?.body instanceof FormData)) return online(address, options);
      const order = { first_name: 'Khach', phone: '0', ...other };
      prescriptionOrdersOf(current.backend.world).add(
        order,
        people.pharmacist,
        'https://photos.example/1.jpg',
      );
      return Promise.reject(new Error('Connection reset'));
    };
    await app.tap('Gửi đơn thuốc');
    await app.see('Lỗi kết nối');
  },
);

test('the next customer’s prescription is recorded after a lost answer, though nothing differs but its photo', async () => {
  const form = await openForm();
  await form.tap('Khách hỏi giá');
  const online = global.fetch;
  global.fetch = (address, options) => {
    if (options?.body instanceof FormData) {
      current.backend.fail('OrderMutation', 'lost');
      current.backend.fail('OwnOrdersQuery', 'offline');
    }
    return online(address, options);
  };
  await form.tap('Gửi đơn thuốc');
  await form.see(/chưa rõ đã gửi được hay chưa/);
  global.fetch = online;
  current.backend.mend();

  const next = await openForm('toa-khac.jpg');
  await next.tap('Khách hỏi giá');
  await next.tap('Gửi đơn thuốc');
  await next.see('Tạo đơn thuốc thành công');
  await next.tap('OK');
  expect(recorded()).toHaveLength(2);
});

test('without the types of orders nothing is sent', async () => {
  current.backend.fail('EditOrderQuery', 'offline', 1);
  const app = await openForm();
  await app.tap('Gửi đơn thuốc');
  await app.see('Vui lòng chọn tình trạng');
  await app.tap('Đóng');
  expect(recorded()).toEqual([]);
  await app.tap('Thử lại');
  await app.see('Bán đủ đơn');
});

test('an order that does not come is not replaced by another customer’s', async () => {
  const app = await openScreen('PrescriptionOrderListScreen');
  const [first, second] = prescriptionOrdersOf(current.backend.world).orders;
  await app.tap(first!.order_number);
  await app.see(first!.hospital);
  await app.goBack();
  current.backend.fail('getOrdersQuery', 'offline');
  await app.tap(second!.order_number);
  await app.see('Lỗi kết nối');
  expect(app.sees('Thời gian tạo')).toBe(false);
  current.backend.mend();
  await app.tap('Thử lại');
  await app.see(second!.hospital);
});
