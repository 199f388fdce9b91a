import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

withBackend();

test('what is around premises is written out, whether the service sends words or yes and no', async () => {
  const answers = { has_tree: 'Nhiều', has_school: true, has_factory: false };
  const app = await openScreen('SiteMoreDetailScreen', { currentSite: answers as object });
  await app.see('Nhiều');
  await app.see('Có');
  await app.see('Không');
});
