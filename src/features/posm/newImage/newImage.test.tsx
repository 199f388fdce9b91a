import { codedPlacesOf } from '../../../../backend/features/posmCodes/codedPlacesOf';
import { givePhotos, showCode } from '../../../../jest/phone';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';
import { findCodedPlace } from '../codes/findCodedPlace';

const current = withBackend('pharmacist');

test('only a place without material gets a first one, and the form closes with it', async () => {
  const app = await openScreen('SCAN_QR_CODE_POSM_POSITION_SCREEN');
  await showCode('HCM001-VT01');
  await app.tap('Đồng ý');
  expect(app.openRoutes().at(-1)).toBe('SCAN_QR_CODE_POSM_POSITION_SCREEN');

  const posm = (await findCodedPlace(101, 'HCM001-VT03'))!;
  const form = await openScreen('CREATE_IMAGE_POSM_SCREEN', { posm, code: 'HCM001-VT03' });
  await form.tap('Lưu');
  await form.see('Bạn chưa chọn hình');
  await form.tap('Đồng ý');
  givePhotos('poster.jpg', 'other.jpg');
  await form.tap('Chạm vào đây để thêm ảnh POSM');
  await form.tap('Thư viện');
  await form.see('Xem ảnh 1');
  expect(form.sees('Xem ảnh 2')).toBe(false);
  await form.type(/^Tên/, 'Poster Tết');
  await form.tap('Lưu');
  await form.see('Bạn tạo hình posm thành công');
  expect(form.openRoutes()).not.toContain('CREATE_IMAGE_POSM_SCREEN');
  expect((await findCodedPlace(101, 'HCM001-VT03'))?.position.latestMarketingPOSM?.name).toBe('Poster Tết');
});

test("a colleague's first material is shown, and no second one is sent", async () => {
  const { world } = current.backend;
  const places = codedPlacesOf(world)(world.stores[0]!);
  const posm = (await findCodedPlace(101, 'HCM001-VT03'))!;
  const app = await openScreen('CREATE_IMAGE_POSM_SCREEN', { posm, code: 'HCM001-VT03' });
  givePhotos('poster.jpg');
  await app.tap('Chạm vào đây để thêm ảnh POSM');
  await app.tap('Thư viện');
  await app.type(/^Tên/, 'Poster Tết');
  const place = places.find(({ place: { code } }) => code === 'HCM001-VT03')!;
  place.material = { ...places[0]!.material!, name: 'Poster mùa xuân', vn_name: 'Poster mùa xuân' };
  await app.tap('Lưu');
  await app.see(/vừa được cập nhật ở nơi khác/);
  await app.tap('Đóng');
  await app.see('Vị trí này đã có hình POSM: Poster mùa xuân');
  await app.tap('Lưu');
  await app.see('Đã có hình POSM');
  expect(current.backend.calls('CreateMarketingPOSMMutation')).toHaveLength(0);
});
