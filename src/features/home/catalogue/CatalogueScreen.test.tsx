import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

test('the catalogue begins with the permissions that home knows, and asks for them again', async () => {
  const app = await openScreen('Home');
  await app.see('POG');

  current.backend.fail('ListModuleScreenQuery', 'errors');
  await app.tap('Xem thêm');
  expect(app.sees('POG')).toBe(true);
  await app.see('Thử lại');
  expect(app.sees('POG')).toBe(true);

  await app.type('Tìm kiếm tính năng..', 'máy bay');
  await app.see('Không tìm thấy tính năng');
});

test('changed favourites are given up only after a yes, and saved ones are no loss', async () => {
  const app = await openScreen('Home');
  await app.tap('Điều chỉnh');
  await app.tap('POG');
  await app.tap('Quay lại');
  await app.see(/^Nội dung chưa lưu sẽ mất/);
  await app.tap('Hủy');
  await app.tap('Lưu');
  await app.tap('OK');
  await app.tap('Quay lại');
  expect(app.openRoutes()).toEqual(['Home']);
});
