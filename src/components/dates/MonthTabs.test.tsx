import { leaveAndReturn } from '../../../jest/phone';
import { openScreen } from '../../../jest/openScreen';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';

beforeEach(() => setToday('2026-12-31T21:00:00'));
afterEach(() => jest.useRealTimers());
withBackend('storeManager');

test.each([
  ['TrainingRegisterScheduleScreen', null],
  ['ScheduleTrainingCourcesScreen', null],
  ['TabBarcodeExpiredScreen', 'Danh sách đã quét'],
] as const)('%s offers the months of the new year from its first day on', async (name, tab) => {
  const app = await openScreen(name);
  if (tab) await app.tap(tab);
  await app.see(/^Tháng 12, 2026$/);
  setToday('2027-01-01T08:00:00');
  await leaveAndReturn();
  await app.see(/^Tháng 1, 2027$/);
});
