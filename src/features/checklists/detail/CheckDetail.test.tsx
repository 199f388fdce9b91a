import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const context = withBackend('areaManager');

test.each([
  ['QaqcHistoryDetailScreen', 'QaqcHistoryDetailQuery', 1],
  ['AsmQAQCHistoryDetailScreen', 'AsmQAQCHistoryDetailScreenQuery', 31],
] as const)('%s shows a finished check, after a failed load too', async (screen, query, id) => {
  context.backend.fail(query, 'offline');
  const app = await openScreen(screen, { id });
  await app.see('Lỗi kết nối');
  context.backend.mend();
  await app.tap('Thử lại');
  await app.tap('Vệ sinh');
  await app.see('Cửa kính và bảng hiệu sạch');
});

test('a check that is opened after another one does not begin with it', async () => {
  const app = await openScreen('HistoryQAQCScreen');
  await app.tap(/- QC100001/);
  await app.see('Vệ sinh');
  await app.goBack();
  context.backend.fail('QaqcHistoryDetailQuery', 'offline');
  await app.tap(/- QC100002/);
  await app.see('Lỗi kết nối');
  expect(app.sees('Vệ sinh')).toBe(false);
});
