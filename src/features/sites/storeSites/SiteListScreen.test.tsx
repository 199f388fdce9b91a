import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

withBackend();

test('premises at every step are listed as long as nobody has chosen one', async () => {
  const app = await openScreen('SiteListScreen');
  await app.see(/^MB\d+ ● /);
});
