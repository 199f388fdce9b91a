import { totesOf } from '../backend/features/totes/totesOf';
import { AppPage } from './harness/AppPage';
import { appTest } from './harness/appTest';

const codes = Array.from({ length: 40 }, (_, index) => `S${7000 + index}`);

/** A scanner handset types a code and the key behind it in an instant, three times a second. */
async function scan({ page }: AppPage, scanned: readonly string[]) {
  for (const code of scanned) {
    await page.keyboard.type(code);
    await page.keyboard.press('Enter');
    await page.waitForTimeout(300);
  }
}

/** Home leads to the list, with its field waiting for the first code. */
async function openOutList(app: AppPage) {
  await app.tap('Quét nhà kho');
  await app.tap('Đổi chiều nhập, xuất');
  await app.see('Barcode Xuất Kho');
  // A browser gives what was tapped the focus a moment later; no hand is back at the scanner's trigger by then.
  await app.page.waitForTimeout(300);
}

appTest(
  'totes scanned out reach the service once, over a dead network and a closed app',
  async ({ backend, openApp }) => {
    const first = await openApp({ signedInAs: 'warehouse', isHandset: true });
    const phone = first.page.context();
    await first.tap('Xem thêm');
    await openOutList(first);
    await scan(first, codes.slice(0, 15));
    await phone.setOffline(true);
    await scan(first, codes.slice(15, 25));
    await first.see('Danh sách đã quét (25)');
    await first.tap('Xác nhận tất cả');
    await first.tap('Ok');
    await first.see('Lỗi kết nối');
    await first.tap('Đồng ý');
    await first.page.waitForTimeout(300);
    await scan(first, codes.slice(25, 26));
    await first.see('Danh sách đã quét (26)');
    await first.page.close();
    await phone.setOffline(false);

    const app = new AppPage(await phone.newPage());
    await app.page.goto(backend.url);
    await app.tap('Xem thêm');
    await openOutList(app);
    await app.see('Danh sách đã quét (26)');
    await scan(app, codes.slice(26));
    await app.tap('Xác nhận tất cả');
    await app.see('Bạn đã quét được 40 thùng');
    await app.tap('Ok');
    await app.see('Bạn đã xác nhận thành công');
    expect(totesOf(backend.world).trackings).toEqual(
      codes.map((tote_id) => expect.objectContaining({ tote_id, action: 'Out' })),
    );
    expect(app.errors).toEqual([]);
  },
);
