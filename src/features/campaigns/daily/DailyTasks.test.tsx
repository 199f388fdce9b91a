/*
 * Checks how the checklist deals with time and with failed loads, as seen by an area manager: days
 * passing, coming back to the app, and figures that must belong to the day shown. Moving the clock
 * is not enough by itself; the tests also leave the app and return so that it notices.
 */
import { waitFor } from '@testing-library/react-native';

import { dailyTasksOf } from '../../../../backend/features/campaigns/createDailyTasks';
import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

beforeEach(() => setToday('2026-03-04T10:00:00+07:00'));
const current = withBackend('areaManager');
const STATISTICS = 'GET /checklist/store-tasks/statistics';

test('the figures of one day never stand under another', async () => {
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.tap('Thống kê');
  await app.see('HCM001');
  // The load for the other day fails, which would expose rows kept from the day before.
  current.backend.fail(STATISTICS, 500, 1);
  await app.tap('03');
  await app.see('Thử lại');
  expect(app.sees('HCM001')).toBe(false);
  await app.tap('Thử lại');
  await app.see('HCM001');
});

test('a task that was open at midnight can still be completed', async () => {
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.tap(/Gọi cho cửa hàng/);
  // The card was unfolded before midnight, which pins its date and keeps it usable on the next
  // day.
  setToday('2026-03-05T08:00:00+07:00');
  await leaveAndReturn();
  await app.tap('Hoàn thành');
  await app.see('Cập nhật thành công');
  expect(current.backend.calls('PATCH /checklist/store-tasks/:uid/complete')).toHaveLength(1);
  await app.tap('OK');
  await app.goBack();
});

test('the number of completed tasks follows the list after a while away', async () => {
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.see('Hoàn thành 1/3');
  const { world } = current.backend;
  const tasks = dailyTasksOf(world).ofAreaManager('2026-03-04', world.people.areaManager);
  // The world changes without the app's doing, so 2/3 can appear only if returning reloads the
  // count.
  tasks.find(({ completed_at }) => !completed_at)!.completed_at = '2026-03-04T10:30:00+07:00';
  await leaveAndReturn(() => setToday('2026-03-04T11:00:00+07:00'));
  await app.see('Hoàn thành 2/3');
});

test('the list follows the calendar until a day is chosen', async () => {
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.see(/Gọi cho cửa hàng/);
  // No day was tapped and no card unfolded, so the list still follows today.
  setToday('2026-03-05T08:00:00+07:00');
  await leaveAndReturn();
  await waitFor(() =>
    expect(current.backend.calls('GET /checklist/store-tasks').at(-1)?.variables).toMatchObject({
      date: '2026-03-05',
    }),
  );
});

test('an employee whom the user service could not find yet can be looked for again', async () => {
  current.backend.fail('GET /me/user-svc/api/v1/users/me', 500, 1);
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.tap('Thử lại');
  await app.see('ASM');
});
