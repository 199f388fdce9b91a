import type { AppPage } from './harness/AppPage';
import { appTest } from './harness/appTest';

/** Opens the scanner and gives the code that it hands back. */
async function scan(app: AppPage) {
  await app.page.evaluate('globalThis.scanned = null');
  await app.open('ReceiptScanScreen', '{ onScanReceipt: ({ sku }) => (globalThis.scanned = sku) }');
  const scanned = await app.page.waitForFunction('globalThis.scanned');
  return scanned.jsonValue();
}

appTest('the camera reads the codes of products, totes and receipts', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist' });

  await app.showToCamera('8934588063053');
  expect(await scan(app)).toBe('8934588063053');

  await app.showToCamera('S0012345', 'Code128');
  expect(await scan(app)).toBe('S0012345');

  await app.showToCamera('ITRF0042;2;Kho Tân Bình');
  expect(await scan(app)).toBe('ITRF0042');
});

appTest('the camera rests under another screen, and reads again after it', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.showToCamera();
  await app.open('ReceiptScanScreen', '{ onScanReceipt: ({ sku }) => (globalThis.scanned = sku) }');
  await app.page.waitForSelector('video');

  await app.open('ImageBrowser');
  await app.page.waitForSelector('video', { state: 'detached' });

  await app.showToCamera('BS0007');
  await app.goBack();
  await app.page.waitForFunction('globalThis.scanned === "BS0007"');
});

appTest(
  'a scanner handset types one label after the other, each read as a phone reads it',
  async ({ openApp }) => {
    const app = await openApp({ signedInAs: 'pharmacist', isHandset: true });
    await app.open('SearchTFByScanScreen');
    await app.see('Bấm nút quét trên máy, hoặc nhập mã vào ô trên');
    for (const label of ['ITRF1;2;Kho', 'ITRF2;2;Kho']) {
      await app.page.keyboard.type(label);
      await app.page.keyboard.press('Enter');
      await app.see(`Không có dữ liệu về ${label.slice(0, 5)}`);
      await app.tap('OK');
      // No finger gets from there to the scanner's trigger sooner.
      await app.page.waitForTimeout(200);
    }
  },
);

appTest('a list is searched by one code after the other on a scanner handset', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist', isHandset: true });
  await app.open('LIST_CHECK_SUM_NORMAL_ADMIN_SCREEN');
  await app.tap('Nhập mã SKU cần tìm');
  // No finger gets from there to the scanner's trigger sooner.
  await app.page.waitForTimeout(200);
  for (const [sku, name] of [
    ['P00003', 'Amoxicillin 500mg'],
    ['P00004', 'Cetirizin 10mg'],
    ['P00003', 'Amoxicillin 500mg'],
  ] as const) {
    await app.page.keyboard.type(sku);
    await app.page.keyboard.press('Enter');
    // Whoever has looked at what was found scans on.
    await app.tap(name);
    await app.see('Kiểm kê sản phẩm');
    await app.goBack();
    await app.page.getByText('Kiểm kê sản phẩm').waitFor({ state: 'detached' });
  }
});

appTest('a handset that enters whole codes has each of them listed', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'warehouse', isHandset: true });
  await app.open('TabBarcodeWHScreen');
  await app.see('nhập barcode');
  for (const code of ['S100', 'S1001', 'S10012']) {
    await app.page.keyboard.insertText(code);
    await app.page.keyboard.press('Enter');
    await app.see(code);
  }
});

appTest('a refused camera says how to get it back, and lets the user leave', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist', camera: false });
  await app.open('ReceiptScanScreen', '{ onScanReceipt: () => {} }');
  await app.tap('Hủy');
  await app.see('Mở cài đặt');
  await app.tap('Quay lại');
  await app.see('Danh mục Employee App');
});

appTest('the camera takes a picture, which is seen before it is used', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.open('CashCamera', '{ onSelectImage: (image) => (globalThis.picked = image) }');
  await app.tap('Chụp ảnh');
  await app.tap('Chụp lại');
  await app.tap('Chụp ảnh');
  await app.tap('Dùng ảnh này');
  await app.see('Danh mục Employee App');
  expect(await app.page.evaluate('picked.filename')).toMatch(/\.png$/);
});
