import { appTest } from './harness/appTest';

appTest('forms and lists bring into sight what matters on the smallest phone', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist', isSmall: true });
  const isInSight = (text: string) =>
    app.find(text).evaluate((element) => {
      const { top, bottom } = element.getBoundingClientRect();
      return top >= 0 && bottom <= window.innerHeight;
    });

  await app.open('VIOLATE_CREATE_SCREEN');
  await app.type('Nội dung vi phạm, bắt buộc', 'Hút thuốc trong kho');
  expect(await isInSight('Chụp ảnh vi phạm')).toBe(false);
  await app.tap('Lưu');
  await app.tap('OK');
  while (!(await isInSight('Chưa có hình'))) await app.page.waitForTimeout(50);
  await app.goBack();
  await app.tap('Đồng ý');

  await app.open('DayOffContainer');
  const list = app.page.getByTestId('paged-list').locator('visible=true');
  const scrolled = () => list.evaluate(({ scrollTop }) => scrollTop);
  await app.see('Phép năm');
  await list.evaluate((element) => (element.scrollTop = 600));
  expect(await scrolled()).toBeGreaterThan(300);
  await app.tap('Tạo đơn nghỉ phép');
  await app.tap('Loại nghỉ phép, bắt buộc: Chọn loại nghỉ phép');
  await app.tap('Nghỉ ốm');
  await app.tap('Gửi đơn');
  await app.tap('OK');
  await app.see('Nghỉ ốm');
  while ((await scrolled()) > 0) await app.page.waitForTimeout(50);
});
