import { act, waitFor } from '@testing-library/react-native';

import { leaveOf } from '../../backend/features/leave/createLeave';
import { maintenancesOf } from '../../backend/features/maintenance/createMaintenances';
import { checkIn, shiftsOf } from '../../backend/features/shifts/createShifts';
import { countPeriodsOf } from '../../backend/features/stockCount/countPeriodsOf';
import { auditsOf } from '../../backend/features/storeAudit/auditsOf';
import { ticketsOf } from '../../backend/features/tickets/createTickets';
import { openScreen } from '../../jest/openScreen';
import { leaveAndReturn } from '../../jest/phone';
import { setToday } from '../../jest/setToday';
import { withBackend } from '../../jest/withBackend';

beforeEach(() => setToday('2026-03-04T08:00:00+07:00'));
afterEach(() => jest.useRealTimers());
const current = withBackend();

const request = () => {
  const { world } = current.backend;
  return ticketsOf(world).tickets.find(
    ({ kind, store }) => kind === 'maintenance' && store === world.stores[0],
  )!;
};
const ticket = () => {
  const { world } = current.backend;
  return maintenancesOf(world).find(({ store }) => store === world.stores[0])!;
};

test.each([
  ['a list', ticket, () => openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN')],
  ['a list of the store', request, () => openScreen('ListRequest')],
  ['a page', ticket, () => openScreen('STORE_MAINTAIN_DETAIL_NEW_SCREEN', { item: { id: ticket().id } })],
  ['a request', request, () => openScreen('RequestDetail', { db_id: request().db_id })],
])('%s is loaded again after an hour in a pocket', async (_, find, open) => {
  const record = find();
  record.description = 'Máy lạnh chảy nước';
  const app = await open();
  await app.see(/Máy lạnh chảy nước/);
  record.description = 'Đã hết chảy';
  await leaveAndReturn(() => setToday('2026-03-04T09:00:00+07:00'));
  await app.see(/Đã hết chảy/);
});

const pharmacist = () => current.backend.world.people.pharmacist;

test.each([
  [
    'the current shift',
    'WorkingShiftTab',
    'BẮT ĐẦU',
    () => {
      const { world } = current.backend;
      const today = world.now().format('YYYY-MM-DD');
      checkIn(
        shiftsOf(world)(pharmacist()).find((shift) => shift.working_date === today)!,
        world.now(),
      );
    },
    'KẾT THÚC',
  ],
  [
    'the days of leave that are left',
    'DayOffContainer',
    'phép năm nay',
    () => (pharmacist().remain_leave = 47 + leaveOf(current.backend.world).lastYearOf(pharmacist())),
    '47',
  ],
  [
    'a stock count',
    'CheckSumTest',
    '38.46%',
    () => {
      const [period] = countPeriodsOf(current.backend.world).of(current.backend.world.stores[0]!);
      period!.lines[0]!.db_status = 1;
    },
    '42.31%',
  ],
  [
    'an audit',
    'CHECK_SUM_NEW_SCREEN',
    '50.00 %',
    () => {
      const { lines } = auditsOf(current.backend.world).currentOf(current.backend.world.stores[0]!)!;
      const counted = lines.find(({ lastResult }) => lastResult)!;
      lines.find((line) => line.isRequired && !line.lastResult)!.lastResult = counted.lastResult;
    },
    '55.00 %',
  ],
] as const)('%s, above its lists, follows too', async (_, route, before, change, after) => {
  const app = await openScreen(route);
  await app.see(before);
  change();
  await leaveAndReturn(() => setToday('2026-03-04T09:00:00+07:00'));
  await app.see(after);
});

test.each([
  ['cash', 'CASH_CREATE_NEW_SCREEN', undefined, '2026/03/03', '2026/03/04'],
  ['a delivery', 'CREATE_NEW_DELIVERY_SCREEN', undefined, '04/03/2026, 09:00', '05/03/2026, 09:00'],
  ['leave', 'CreateDayOffRequest', { type: 'employee' }, '04-03-2026', '05-03-2026'],
  ['a violation', 'VIOLATE_CREATE_SCREEN', undefined, '04/03/2026, 08:00', '05/03/2026, 07:30'],
  [
    'a repair',
    'MAINTAIN_INFORMED_CONTRACTOR_SCREEN',
    { item: { id: 45, status: 0 } },
    '04/03/2026, 08:00',
    '05/03/2026, 07:30',
  ],
] as const)(
  'a form for %s that nobody has begun is for today the next morning, too',
  async (_, route, params, before, after) => {
    const app = await openScreen(route, params);
    await app.see(before);
    await leaveAndReturn(() => setToday('2026-03-05T07:30:00+07:00'));
    await app.see(after);
    expect(app.sees(before)).toBe(false);
  },
);

test('the days for which cash is counted stay as they were chosen', async () => {
  const app = await openScreen('CASH_CREATE_NEW_SCREEN');
  await app.tap('Thêm ngày doanh thu');
  await app.see('2026/03/02');
  await leaveAndReturn(() => setToday('2026-03-05T07:30:00+07:00'));
  await app.see('2026/03/02');
  await app.see('2026/03/03');
});

test('a page stays as it is after a moment, and while something typed waits there', async () => {
  const app = await openScreen('STORE_MAINTAIN_DETAIL_NEW_SCREEN', { item: { id: ticket().id } });
  await app.see('Chưa có bình luận');
  const loads = () => current.backend.calls('GET /maintenances/maintenances/:id');
  await leaveAndReturn(() => setToday('2026-03-04T08:01:00+07:00'));
  await app.type('Nhận xét…', 'Bao giờ đến?');
  await leaveAndReturn(() => setToday('2026-03-04T09:00:00+07:00'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(loads()).toHaveLength(1);
  await app.type('Nhận xét…', '');
  await leaveAndReturn(() => setToday('2026-03-04T10:00:00+07:00'));
  await waitFor(() => expect(loads()).toHaveLength(2));
});
