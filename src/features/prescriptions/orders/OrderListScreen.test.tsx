/*
 * Checks on the rendered list that search and filter work together, and that one reset lifts both.
 */
import { prescriptionsOf } from '../../../../backend/features/prescriptions/prescriptionsOf';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

test('the list narrows to what is searched for and filtered by, and widens again', async () => {
  const { people } = current.backend.world;
  const { prescriptions } = prescriptionsOf(current.backend.world);
  const own = prescriptions.find(({ employee_id }) => employee_id === people.pharmacist.employee_id)!;
  // It must have an order number, because the test finds it on the screen and searches for it by
  // that number.
  const other = prescriptions.find(
    ({ employee_id, order_number }) => order_number && employee_id !== people.pharmacist.employee_id,
  )!;

  const app = await openScreen('ORDER_LIST_NEW_SCREEN');
  await app.see(other.order_number);
  await app.tap('Bộ lọc');
  await app.tap('Của tôi');
  await app.tap('Áp dụng');
  await app.see(own.order_number);
  expect(app.sees(other.order_number)).toBe(false);

  // The "mine" filter is still on, so the search for somebody else's prescription has to find
  // nothing.
  await app.type('Tìm kiếm', other.order_number);
  await app.see('Không có đơn thuốc');
  await app.tap('Bộ lọc');
  await app.tap('Thiết lập lại');
  await app.see(other.order_number);
  // Seeing both again shows that the reset emptied the search too; otherwise only the other one
  // would be listed.
  expect(app.sees(own.order_number)).toBe(true);
});
