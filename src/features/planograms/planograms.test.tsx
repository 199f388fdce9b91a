import { act } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { racksOf } from '../../../backend/features/planograms/racksOf';
import { openScreen } from '../../../jest/openScreen';
import { withBackend } from '../../../jest/withBackend';

const current = withBackend();

const racks = () => racksOf(current.backend.world)(current.backend.world.stores[0]!);

test.each(['POG_SCREEN', 'PogNewScreen'] as const)('%s reports the ticked racks, once', async (route) => {
  const app = await openScreen(route);
  await app.tap('Chọn K01');
  await app.tap('Chọn K03');
  const report =
    route === 'POG_SCREEN' ? 'MarkAsDoneStoreQualityControlRackMutation' : 'SeenRackPOGMMutation';
  current.backend.fail(report, 'ignored', 1);
  await app.tap('Check POG');
  await app.see(/^App đang có lỗi/);
  await app.tap('Đóng');
  current.backend.fail(report, 'lost', 1);
  await app.tap('Check POG');
  await app.tap('OK');
  await app.see('K01 đã kiểm tra');
  const checked = racks().filter(({ checkedBy }) => checkedBy === current.backend.world.people.pharmacist);
  expect(checked.map(({ code }) => code)).toEqual(['K01', 'K03']);
  await app.goBack();
});

test('where nobody can tell whether it arrived, the racks are shown as they are now', async () => {
  const app = await openScreen('POG_SCREEN');
  await app.tap('Chọn K01');
  current.backend.fail('MarkAsDoneStoreQualityControlRackMutation', 'lost', 1);
  await app.tap('Check POG');
  while (current.backend.calls('MarkAsDoneStoreQualityControlRackMutation').length === 0)
    await new Promise(setImmediate);
  current.backend.fail('PogListFragmentRefetchQuery', 'offline', 1);
  await app.see(/chưa rõ đã gửi được hay chưa/);
  await app.tap('Đóng');
  await app.see('K01 đã kiểm tra');
});

test("a rack that a colleague has checked is not the employee's own report", async () => {
  const { calls, fail, mend, world } = current.backend;
  const sent = () => calls('MarkAsDoneStoreQualityControlRackMutation');
  const app = await openScreen('POG_SCREEN');
  await app.tap('Chọn K01');
  fail('MarkAsDoneStoreQualityControlRackMutation', 'offline', 1);
  await app.tap('Check POG');
  while (sent().length === 0) await new Promise(setImmediate);
  fail('PogListFragmentRefetchQuery', 'offline');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  await app.tap('Đóng');
  mend();
  racks()[0]!.checkedBy = world.people.storeManager;
  await app.tap('Check POG');
  await app.see('Cập nhật thành công');
  expect(sent()).toHaveLength(2);
});

test('a rack that was drawn anew since is not reported before it was compared again', async () => {
  const app = await openScreen('POG_SCREEN');
  await app.tap('Chọn K01');
  await app.tap('Chọn K03');
  racks().find(({ code }) => code === 'K03')!.file_name = 'K03 từ tháng 4.pdf';
  await app.tap('Check POG');
  await app.see(/^Sơ đồ của kệ K03 vừa thay đổi/);
  await app.tap('Đóng');
  await app.see('K03 từ tháng 4.pdf');
  expect(current.backend.calls('MarkAsDoneStoreQualityControlRackMutation')).toHaveLength(0);
  await app.tap('Check POG');
  await app.tap('OK');
  await app.see('K03 đã kiểm tra');
});

test('a report without a tick goes out, and is not taken for one', async () => {
  const app = await openScreen('POG_SCREEN');
  await app.see('Chọn K01');
  await app.tap('Check POG');
  await app.see('Bạn chưa đánh dấu kệ nào');
  expect(app.sees('Cập nhật thành công')).toBe(false);
  expect(current.backend.calls('MarkAsDoneStoreQualityControlRackMutation')).toHaveLength(1);
});

test('ticks do not follow to another store', async () => {
  const app = await openScreen('POG_SCREEN');
  await app.tap('Chọn K01');
  await app.tap('Chọn cửa hàng');
  await app.tap(/HCM002/);
  await app.see('POG - HCM002');
  await app.see('Chọn K01');
  await app.tap('Check POG');
  await app.see(/không phụ trách/);
  const [sent] = current.backend.calls('MarkAsDoneStoreQualityControlRackMutation');
  expect(sent?.variables).toMatchObject({ rack_list: [] });
});

test('the racks are those of the store to which the employee has moved', async () => {
  const app = await openScreen('POG_SCREEN');
  await app.see('K01 Thuốc không kê đơn - HCM001.pdf');
  const data = current.backend.world.stores[4]!;
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data })));
  await app.see('POG - HCM005');
  await app.see('K01 Thuốc không kê đơn - HCM005.pdf');
});

test('an unknown user sees the racks all the same, unless the session has ended', async () => {
  current.backend.fail('GetMeQuery', 500);
  const app = await openScreen('PogNewScreen');
  await app.see('Chọn K01');
  current.backend.fail('GetMeQuery', 401);
  await openScreen('PogNewScreen');
  await app.see(/Phiên làm việc hết hạn/);
});
