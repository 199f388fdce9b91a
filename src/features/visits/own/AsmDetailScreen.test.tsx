import { act, screen, waitFor } from '@testing-library/react-native';

import { visitsOf } from '../../../../backend/features/visits/visitsOf';
import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn, standAt } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';
import { isThere, recordVisit } from './recordVisit';

// Before the day's first visit.
beforeEach(() => setToday('2026-03-04T07:30:00+07:00'));
afterEach(() => jest.useRealTimers());
const current = withBackend('areaManager');

const CHECK = 'CheckInQLKVMutation';
const eventsToday = () => {
  const { world } = current.backend;
  return visitsOf(world)
    .by(world.people.areaManager)
    .filter(({ created_at }) => created_at.startsWith('2026-03-04'))
    .map(({ db_status, store }) => [db_status, store.code]);
};

test('records a coming and a leaving, each once, though answers get lost', async () => {
  const app = await openScreen('AsmDetailScreen');
  current.backend.fail(CHECK, 'lost', 1);
  await app.tap('Check in');
  await app.see('07:30');
  expect(eventsToday()).toEqual([[1, 'HCM001']]);

  await app.tap('Check out');
  await waitFor(() => expect(screen.getAllByText('07:30')).toHaveLength(2));
  expect(eventsToday()).toEqual([
    [1, 'HCM001'],
    [2, 'HCM001'],
  ]);
});

test('offers no check before it is known what was recorded last', async () => {
  const app = await openScreen('AsmDetailScreen');
  await app.see('Check in');
  current.backend.fail('AsmDetailScreenQuery', 'offline', 1);
  await app.tap('Check in');
  await app.see('Thử lại');
  expect(['Check in', 'Check out'].filter(app.sees)).toEqual([]);
  await app.tap('Thử lại');
  await app.see('Check out');
});

describe('where two stores stand', () => {
  beforeEach(() => standAt(current.backend.world.stores[1]!));

  test('each check is asked which of them it is about', async () => {
    const app = await openScreen('AsmDetailScreen');
    await app.tap('Check in');
    await app.tap('HCM002');
    await app.tap('Chọn');
    await app.see('Check out');
    expect(eventsToday()).toEqual([[1, 'HCM002']]);

    await app.tap('Check out');
    await app.tap('HCM003');
    await app.tap('Chọn');
    await app.see(/chưa check in cửa hàng này/);
    await app.tap('Đóng');
    await app.see('Check in');
    expect(eventsToday()).toHaveLength(1);
  });

  test('a visit names the store that was chosen for a new position', async () => {
    const { stores } = current.backend.world;
    standAt(stores[0]!);
    const app = await openScreen('AsmDetailScreen');
    await app.see('Check in');
    standAt(stores[1]!);
    await app.tap('Cập nhật vị trí');
    await app.tap('HCM003');
    await app.tap('Chọn');
    await app.tap('Check in');
    await app.see('Check out');
    expect(current.backend.calls(CHECK).at(-1)?.variables).toMatchObject({ store_id: stores[2]!.db_id });
  });

  test('nothing can be recorded any more from a new position without a store', async () => {
    const app = await openScreen('AsmDetailScreen');
    await app.see('Check in');
    standAt({ latitude: 10, longitude: 105 });
    await app.tap('Cập nhật vị trí');
    await app.see('Vị trí không chính xác');
    await app.tap('Đóng');
    await app.see('Chưa tìm được cửa hàng quanh bạn');
    expect(app.sees('Check in')).toBe(false);
    standAt(current.backend.world.stores[1]!);
    await app.tap('Thử lại');
    await app.tap('Check in');
    await app.see('HCM003');
  });
});

test.each([
  ['no position', { latitude: 0, longitude: 106.7 }, 'Không thể xác định được vị trí của bạn.', 'Đóng'],
  ['no store around', { latitude: 10, longitude: 105 }, 'Không tìm thấy store nào quanh bạn', 'OK'],
])('leaves with %s', async (_, position, message, button) => {
  standAt(position);
  const app = await openScreen('AsmDetailScreen');
  await app.see(message);
  await app.tap(button);
  expect(app.openRoutes()).toEqual(['Home']);
  expect(current.backend.calls(CHECK)).toEqual([]);
});

test('a new position moves the visit, and the employee, to the store that stands there', async () => {
  const { stores } = current.backend.world;
  const app = await openScreen('AsmDetailScreen');
  await app.see('Check in');
  standAt(stores[4]!);
  await app.tap('Cập nhật vị trí');
  await app.see(/Lê Văn Sỹ/);
  expect(app.store.getState().user.store?.code).toBe('HCM005');
  await app.tap('Check in');
  await app.see('Check out');
  expect(eventsToday()).toEqual([[1, 'HCM005']]);
});

test('looks again where the employee is when the phone comes out of their pocket', async () => {
  const { stores } = current.backend.world;
  const app = await openScreen('AsmDetailScreen');
  await app.tap('Check in');
  await app.see('Check out');
  standAt({ latitude: 10, longitude: 105 });
  await leaveAndReturn();
  await app.tap('Check out');
  await app.see('Check in');

  standAt(stores[4]!);
  await leaveAndReturn();
  await app.see(/Lê Văn Sỹ/);
  await app.tap('Check in');
  await app.see('Check out');
  expect(eventsToday()).toEqual([
    [1, 'HCM001'],
    [2, 'HCM001'],
    [1, 'HCM005'],
  ]);
});

test('goes on with the new day after midnight', async () => {
  setToday('2026-03-04T23:50:00');
  const app = await openScreen('AsmDetailScreen');
  await app.see('thứ tư, 4 tháng 3, hôm nay');
  setToday('2026-03-05T00:10:00');
  await leaveAndReturn();
  await app.see('thứ năm, 5 tháng 3, hôm nay');
  await app.see('Check in');
  await waitFor(() =>
    expect(current.backend.calls('AsmDetailScreenQuery').at(-1)?.variables).toMatchObject({
      created_at_greater_than: '2026-03-05',
    }),
  );
});

test('looks back at a day that the calendar leads to', async () => {
  const app = await openScreen('AsmDetailScreen');
  await app.tap('Chọn ngày');
  await act(async () => {});
  await app.tap(/^thứ hai, 2 tháng 3/);
  await waitFor(() => expect(screen.getAllByText('Check out').length).toBeGreaterThan(1));
  await app.tap(/^chủ nhật, 1 tháng 3/);
  await app.see('Opps, Bạn chưa có hành động nào trong ngày này.');
});

test('says why nothing can be recorded at a store without a position', async () => {
  const store = { db_id: 9, latitude: 0, longitude: 0 };
  await expect(recordVisit({ store, isComing: true, isOneOfSeveral: false })).rejects.toThrow(
    /chưa có vị trí/,
  );
  expect(current.backend.calls(CHECK)).toEqual([]);
});

test('the latest event says whether somebody is there, in whatever order they are listed', () => {
  const came = { db_status: 1, created_at: '2026-03-04 08:00:00' };
  const left = { db_status: 2, created_at: '2026-03-04 09:00:00' };
  expect([[came, left], [left, came], [came], []].map(isThere)).toEqual([false, false, true, false]);
});
