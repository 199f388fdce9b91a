import { act, waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { codedPlacesOf } from '../../../../backend/features/posmCodes/codedPlacesOf';
import { givePhotos, showCode } from '../../../../jest/phone';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';
import { findCodedPlace } from './findCodedPlace';

const current = withBackend('pharmacist');

async function open(code: string) {
  const place = (await findCodedPlace(101, code))!;
  return openScreen('TAB_POSM_SCREEN', { marketingPOSMQRCode: place, code, index: 0 });
}

test('codes are looked up in small letters, and lead to the tab that they are about', async () => {
  const app = await openScreen('ScanQrCodePosmScreen');
  await showCode('HCM001-PM01');
  await app.see('Trạng thái QR code:');
  expect(current.backend.calls('MarketingPOSMQRCodeQuery').at(-1)?.variables).toEqual({
    qrcode: 'hcm001-pm01',
    store_id: 101,
  });
  expect(app.topRoute().params).toMatchObject({ index: 1 });
});

test('a scanner says that a code holds nothing, and for which one a lookup was refused', async () => {
  const blank = await openScreen('ScanQrCodePosmScreen');
  await showCode('');
  await blank.see('QRcode không đúng');

  const app = await openScreen('ScanQrCodePosmScreen');
  current.backend.fail('MarketingPOSMQRCodeQuery', 'errors', 1);
  await showCode('HCM001-VT01');
  await app.see(/^Api lỗi: Hệ thống đang bận.*với sku: hcm001-vt01 và store_id: 101$/);
});

test('material can be put up once the code hangs, and one lookup shows its photo in all tabs', async () => {
  const app = await open('HCM001-VT02');
  await app.tap('Dán posm');
  expect(app.sees('Đăng ảnh POSM đã dán')).toBe(false);
  await app.tap('Dán qrcode');
  await app.tap('OK');
  await app.tap('Dán posm');
  givePhotos('stuck.jpg');
  await app.tap('Chụp ảnh');
  const before = current.backend.calls('MarketingPOSMQRCodeQuery').length;
  current.backend.fail('AddMarketingPOSMMutation', 'lost', 1);
  await app.tap('Đăng');
  await app.see('Bạn đã dán POSM thành công');
  await app.tap('OK');
  await app.see('Thông tin hình đã dán');
  await app.tap('Ảnh thực tế');
  await app.see(/Nguyễn Thị Thu Hà/);
  expect(current.backend.calls('AddMarketingPOSMMutation')).toHaveLength(1);
  // Before the sending, and after the lost answer, for the tabs too.
  expect(current.backend.calls('MarketingPOSMQRCodeQuery')).toHaveLength(before + 2);
});

test('older material that hangs there is not what was to be put up', async () => {
  const app = await open('HCM001-VT05');
  givePhotos('stuck.jpg');
  await app.tap('Dán posm');
  await app.tap('Chụp ảnh');
  current.backend.fail('AddMarketingPOSMMutation', 'offline', 1);
  await app.tap('Đăng');
  await app.see('Lỗi kết nối');
  await app.tap('Đóng');
  await app.tap('Đăng');
  await app.see('Bạn đã dán POSM thành công');
});

test('material that was taken down since a lost try does not pass for the new one', async () => {
  const { backend } = current;
  const { world } = backend;
  const coded = codedPlacesOf(world)(world.stores[0]!).find(({ place }) => place.code === 'HCM001-VT07')!;
  coded.next = coded.material;
  const app = await open('HCM001-VT07');
  async function putUp(photo: string) {
    await app.tap('Dán posm');
    givePhotos(photo);
    await app.tap('Chụp ảnh');
    await app.tap('Đăng');
  }

  backend.fail('AddMarketingPOSMMutation', 'offline', 1);
  await putUp('first.jpg');
  await waitFor(() => expect(backend.calls('AddMarketingPOSMMutation')).toHaveLength(1), { interval: 1 });
  backend.fail('MarketingPOSMQRCodeQuery', 'offline');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  // Opened, looked at before the sending, and twice in vain since.
  await waitFor(() => expect(backend.calls('MarketingPOSMQRCodeQuery')).toHaveLength(4));
  backend.mend();
  await app.tap('Đóng');
  await app.tap('Hủy');
  await app.tap('Đồng ý');
  // Until then, nobody knows whether what is shown still holds.
  await app.tap('Thử lại');
  await app.gone('Thử lại');
  await app.tap('Gỡ posm');
  await app.see('Bạn đã gỡ POSM thành công');
  await app.tap('OK');

  await putUp('second.jpg');
  await app.see('Bạn đã dán POSM thành công');
  expect(coded.tracking).not.toBeNull();
});

test('a refused change keeps the place as it is, and says why', async () => {
  const app = await open('HCM001-VT01');
  current.backend.fail('RemoveMarketingPOSMMutation', 'errors', 1);
  await app.tap('Gỡ posm');
  await app.see(/Hệ thống đang bận/);
  await app.tap('Đóng');
  await app.see('Thông tin hình đã dán');
  await app.tap('Gỡ posm');
  await app.see('Bạn đã gỡ POSM thành công');
});

test('a place is changed in the store whose it is, though the phone is in another by then', async () => {
  const app = await open('HCM001-VT02');
  const data = current.backend.world.stores[1]!;
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data })));
  await app.tap('Dán qrcode');
  await app.see('Bạn đã dán QRCode thành công');
});
