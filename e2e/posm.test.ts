import { placesOf } from '../backend/features/posm/placesOf';
import { appTest } from './harness/appTest';

appTest(
  'a store shows what hangs at a place, and reports a poster that never came',
  async ({ backend, openApp }) => {
    const place = placesOf(backend.world)(backend.world.stores[0]!)[0]!;
    const before = place.image_url;

    const app = await openApp({ signedInAs: 'pharmacist' });
    await app.tap('Xem thêm');
    await app.tap('POSM new');
    await app.showToCamera(place.code, 'QRCode');
    await app.see(place.name);
    app.givePhotos('Hộp đèn mới');
    await app.tap('Thay ảnh');
    await app.tap('Chụp ảnh mới');
    await app.see('Ảnh mới, chưa gửi');
    await app.type('Width', '255');
    await app.tap('Xác nhận');
    await app.see('Bạn đã cập nhật  thành công');
    await app.tap('OK');
    await app.see('Thay ảnh');
    expect(place).toMatchObject({ width: 255, height: 120 });
    expect(place.image_url).not.toBe(before);

    // No tile leads here.
    await app.open('TAB_POSM_TRACKING_SCREEN');
    await app.page.getByText('Chi tiết hạng mục').first().tap();
    await app.tap('Chọn Poster A1');
    await app.tap('Chưa nhận (1)');
    await app.tap('OK');
    await app.see('Bạn đã  gửi mail thành công');
    expect(backend.calls('HaveNotReceivedChecklistMutation')).toMatchObject([
      { variables: { store_name: place.store.name, items: [{ name: 'Poster A1' }] } },
    ]);
  },
);

appTest(
  'a manager confirms the material that has come, and sees which places are free',
  async ({ openApp }) => {
    const app = await openApp({ signedInAs: 'storeManager' });
    await app.tap('Xem thêm');
    await app.tap('Xác nhận POSM');
    await app.tap('Vitasona - Đề kháng khoẻ mùa lạnh');
    await app.tap('Xác nhận');
    await app.see('Chưa nhận lần nào');
    app.givePhotos('Poster A1');
    await app.tap('Chạm vào đây để thêm ảnh');
    await app.tap('Máy ảnh');
    await app.see('Xem ảnh 1');
    await app.type('Nhập số lượng vừa nhận', '2');
    await app.tap('Xác nhận');
    await app.see('Bạn đã cập nhật  thành công');
    await app.tap('OK');
    await app.see('Số lượng nhận: 2');
    await app.goBack();
    await app.goBack();
    await app.goBack();

    await app.tap('Report POSM');
    await app.tap('Hộp đèn mặt tiền');
    await app.see('Available');
  },
);
