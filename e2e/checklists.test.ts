import { checksOf } from '../backend/features/checklists/createChecks';
import { appTest } from './harness/appTest';

const FLOOR = 'Sàn nhà, quầy và kệ sạch, không bụi';

appTest('a check that the app was closed over goes on, and is filed once', async ({ backend, openApp }) => {
  const app = await openApp({ signedInAs: 'storeManager' });
  const openHistory = async () => {
    await app.tap('Xem thêm');
    await app.tap('QAQC');
    await app.tap('Kiểm tra cửa hàng');
  };
  await openHistory();
  await app.tap('Bắt đầu');
  await app.tap(FLOOR);
  await app.type(`Ghi chú: ${FLOOR}`, 'Mới lau');

  // In the cellar there is no network.
  backend.fail('*', 'offline');
  await app.page.reload();
  await openHistory();
  await app.tap('Tiếp tục');
  await app.page.getByRole('checkbox', { name: FLOOR, checked: true }).waitFor();
  expect(await app.page.getByLabel(`Ghi chú: ${FLOOR}`).inputValue()).toBe('Mới lau');

  backend.mend();
  backend.fail('EndQAQCMutation', 'lost', 1);
  await app.tap('Lưu');
  await app.tap('Gửi kết quả');
  await app.see('QAQC Thành công');
  await app.tap('OK');

  const ended = checksOf(backend.world).checks.filter(({ user }) => user.role === 'storeManager');
  expect(ended).toMatchObject([{ end_time: expect.any(String) as string }]);
  const card = app.page.getByText(`HCM001 - ${ended[0]!.code}`);
  await card.waitFor();
  expect(await card.count()).toBe(1);
  await card.tap();
  await app.tap('Vệ sinh');
  await app.see('Ghi chú: "Mới lau"');
});

appTest('a finger on a score gives that score, however high scores go', async ({ backend, openApp }) => {
  const [first, second] = checksOf(backend.world).questions.nso;
  Object.assign(first!, { point: 15 });
  Object.assign(second!, { point: 100 });
  const app = await openApp({ signedInAs: 'areaManager' });
  await app.page.setViewportSize({ width: 320, height: 568 });
  await app.open('AUDIT_NSO_HISTORY_SURVERY_SCREEN');
  for (const { name } of [first!, second!])
    for (const score of [2, 5, 1]) {
      const button = app.page.getByRole('radio', { name: `${score} điểm: ${name}` });
      await button.tap();
      await app.page.getByRole('radio', { name: `${score} điểm: ${name}`, checked: true }).waitFor();
    }
});
