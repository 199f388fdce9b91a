import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

test('an employee without a record is told so, and can ask again', async () => {
  const send = global.fetch;
  let hasRecord = false;
  global.fetch = (address, options) =>
    !hasRecord && String(options?.body).includes('ProfileNewQuery')
      ? Promise.resolve({ status: 200, text: async () => '{"data":{"user":null}}' } as Response)
      : send(address, options);

  const app = await openScreen('ProfileScreen');
  await app.see('Chưa có thông tin của bạn');
  hasRecord = true;
  await app.tap('Thử lại');
  await app.see(current.backend.world.people.pharmacist.name);
});
