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
});
