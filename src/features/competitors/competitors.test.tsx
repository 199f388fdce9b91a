/*
 * Runs the competitor screens against a simulated backend. The first test takes one store through
 * a failed and a lost sending, the second checks the question before leaving, and the third lets
 * the service give short pages. Stores are read and changed directly in the backend's world, which
 * also serves to play a colleague.
 */
import { waitFor } from '@testing-library/react-native';

import { competitors, competitorStoresOf } from '../../../backend/features/competitors/competitorStoresOf';
import { openScreen } from '../../../jest/openScreen';
import { givePhotos, moveMapTo } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';

const context = withBackend();

test("a competitor's new store is recorded once, with its photos in their places", async () => {
  // The competitors can't be loaded from the start, so the choice has to offer 'Thử lại' until the
  // backend is mended.
  context.backend.fail('CompetitorQuery', 'offline');
  const app = await openScreen('COMPETITOR_STORE_LIST_SCREEN');
  await app.tap('Thêm cửa hàng đối thủ');
  await moveMapTo({ latitude: 21.03, longitude: 105.81 });
  await app.tap('Lưu');
  await waitFor(() => expect(app.topRoute().routeName).toBe('COMPETITOR_STORE_CREATE_SCREEN'));

  // The first try has no areas and no competitor; the address is complained about first.
  await app.tap('Tạo');
  await app.see('Vui lòng điền đầy đủ thông tin địa chỉ mặt bằng !');
  await app.tap('OK');
  const areas = { 'Thành Phố/tỉnh': 'Hà Nội', 'Quận/huyện': 'Quận Ba Đình', 'Phường/xã': 'Phường 2' };
  for (const [field, area] of Object.entries(areas)) {
    await app.tap(new RegExp(`^${field}`));
    await app.tap(area);
  }
  await app.type(/^Đường/, 'Đội Cấn');
  await app.type(/^Số nhà/, '12');
  await app.tap('Tạo');
  await app.see('Vui lòng chọn đối thủ !');
  await app.tap('OK');

  // The choice that failed to load is tried again in its own place.
  await app.tap(/^Chọn đối thủ/);
  context.backend.mend();
  await app.tap('Thử lại');
  await app.tap('Dược phẩm Hạnh Nguyên');
  givePhotos('left.jpg');
  await app.tap('Thêm hình ảnh: Bên trái');
  await app.tap('Chụp ảnh');
  await app.see('Xem ảnh: Bên trái');

  // The backend now keeps addresses in capitals. The stored text thus differs from the sent one,
  // and the store must be recognised all the same.
  const stores = competitorStoresOf(context.backend.world);
  const add = stores.unshift.bind(stores);
  stores.unshift = (...made) => add(...made.map((one) => ({ ...one, address: one.address.toUpperCase() })));
  const creation = 'createCompetitorStoreOpenNewMutation';
  const count = stores.length;
  // Offline means that the store isn't recorded: this try ends with an error and leaves the form
  // as it was.
  context.backend.fail(creation, 'offline', 1);
  await app.tap('Tạo');
  await app.see('Lỗi kết nối');
  await app.tap('Đóng');
  // A colleague has seen it, too, but has no photos of it.
  stores.unshift({
    ...stores[0]!,
    id: 'CompetitorStore-900',
    db_id: 900,
    address: '12, Đội Cấn, Quận Ba Đình, Phường 2, Hà Nội',
    competitor: competitors[1]!,
    opened_at: null,
    description: null,
    images: [],
  });
  // Lost means that the store is recorded but its answer doesn't arrive. The hook has to find it
  // in the list, and must not take the colleague's for it, which has the same address but 0
  // photos, not 2.
  context.backend.fail(creation, 'lost');
  await app.tap('Tạo');
  await app.see('Tạo mới thành công');
  // One of the two is the colleague's, the other the form's own.
  expect(stores).toHaveLength(count + 2);
  // The first call is the offline one, skipped here; the second is the lost one, and a third would
  // have made a duplicate.
  const [, sent, ...more] = context.backend.calls(creation);
  expect(more).toHaveLength(0);
  expect(sent).toMatchObject({
    variables: {
      address: '12, Đội Cấn, Quận Ba Đình, Phường 2, Hà Nội',
      competitor_id: 2,
      latitude: 21.03,
      opened_at: '',
    },
    fileNames: ['map.jpg', 'left.jpg'],
  });

  // Closing the message leads back to the list, which shows the address as the service keeps it
  // and so must have been loaded again.
  await app.tap('OK');
  await app.see('12, ĐỘI CẤN, QUẬN BA ĐÌNH, PHƯỜNG 2, HÀ NỘI');
  expect(stores[0]!.images).toHaveLength(2);
});

test('a form with a choice alone is not left without a question', async () => {
  const app = await openScreen('COMPETITOR_STORE_CREATE_SCREEN', {});
  await app.see('Chọn địa điểm');
  // This closes the map, which opens with the form; the next goBack meets the form itself.
  await app.goBack();
  await app.tap(/^Chọn đối thủ/);
  await app.tap('Dược phẩm Hạnh Nguyên');
  await app.goBack();
  await app.see(/^Nội dung chưa lưu sẽ mất/);
});

test('a service that gives fewer stores at once than it is asked for does not end the list there', async () => {
  // Rewrites the limit in each request's text, so the service gives 20 stores where 256 were asked
  // for.
  const online = global.fetch;
  global.fetch = (address, options) => {
    const body = options?.body;
    const heard = typeof body === 'string' ? body.replace('"limit":256', '"limit":20') : body;
    return online(address, { ...options, body: heard });
  };
  // The last store stands beyond the first short page. It is found only if the list goes on
  // loading after 20 rows.
  const last = competitorStoresOf(context.backend.world).at(-1)!;
  const app = await openScreen('COMPETITOR_STORE_LIST_SCREEN');
  await app.type('Nhập địa chỉ, khu vực để tìm kiếm mặt bằng…', last.address);
  await app.see(last.address);
});
