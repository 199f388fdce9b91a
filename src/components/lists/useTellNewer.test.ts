import { act, screen, waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';
import type { ScreenRequest } from '@/store/nav/navActions';
import type { RouteName } from '@/store/nav/RouteParams';

import { biRequestsOf } from '../../../backend/features/biRequests/biRequestsOf';
import { cashCollectionsOf } from '../../../backend/features/cash/cashCollectionsOf';
import { deliveriesOf } from '../../../backend/features/deliveries/deliveriesOf';
import { leaveOf } from '../../../backend/features/leave/createLeave';
import { maintenancesOf, RECEIVED } from '../../../backend/features/maintenance/createMaintenances';
import { COMPLETED, PARTIALLY_COMPLETED, shiftsOf } from '../../../backend/features/shifts/createShifts';
import { ticketsOf, type Ticket } from '../../../backend/features/tickets/createTickets';
import { openScreen } from '../../../jest/openScreen';
import { withBackend } from '../../../jest/withBackend';

const current = withBackend('storeManager');

const world = () => current.backend.world;
const ticketOf = (wanted: Ticket['kind']) =>
  ticketsOf(world()).tickets.find(({ kind, store }) => kind === wanted && store === world().stores[0])!;

type Found = [code: string, colleagueGoesOn: () => unknown];

const lists: [RouteName, status: string, find: () => Found][] = [
  [
    'ReportOOSRequestList',
    'Hoàn Thành',
    () => {
      const ticket = ticketOf('outOfStock');
      return [ticket.code, () => Object.assign(ticket, { db_status: 2, status: 'Hoàn Thành' })];
    },
  ],
  [
    'STORE_MAINTAIN_LIST_NEW_SCREEN',
    'Tiếp nhận',
    () => {
      const ticket = maintenancesOf(world()).find(({ store }) => store === world().stores[0])!;
      return [ticket.code, () => Object.assign(ticket, { status: RECEIVED })];
    },
  ],
  [
    'HOTLINE_REQUEST_LIST_NEW_SCREEN',
    'Hoàn Thành',
    () => {
      const ticket = ticketOf('hotline');
      return [ticket.code, () => Object.assign(ticket, { db_status: 2, status: 'Hoàn Thành' })];
    },
  ],
  [
    'CASH_COLLECT_LIST_SCREEN',
    'Đã huỷ',
    () => {
      const order = cashCollectionsOf(world()).orders.find(({ status }) => status === 'new')!;
      return [`#${order.id}`, () => Object.assign(order, { status: 'canceled', note: 'Khách đổi ý' })];
    },
  ],
  [
    'DELIVERY_LIST_SCREEN',
    'Đã huỷ',
    () => {
      const order = deliveriesOf(world()).find(
        ({ status, store }) => status === 'NEW' && store.code === 'HCM001',
      )!;
      const cancelled = { status: 'CANCELLED', canceled_reason: 'Khách đổi ý' };
      return [`#${order.id}`, () => Object.assign(order, cancelled)];
    },
  ],
  [
    'BI_LIST_REQUEST_SCREEN',
    'TỪ CHỐI',
    () => {
      const [request] = biRequestsOf(world()).of(world().people.storeManager);
      return [request!.code, () => Object.assign(request!, { status: 'DENIED', content: 'Khách đổi ý' })];
    },
  ],
];

test.each(lists)('%s follows what a page has found out: %s', async (route, status, find) => {
  const [code, colleagueGoesOn] = find();
  const count = () => screen.queryAllByText(status).length;
  const app = await openScreen(route);
  await app.see(code);
  const before = count();
  colleagueGoesOn();
  await app.tap(code);
  await app.see(/ gửi yêu cầu|Khách đổi ý/);
  await app.goBack();
  await waitFor(() => expect(count()).toBe(before + 1));
});

type Noticed = [shown: string, page: ScreenRequest, colleagueGoesOn: () => unknown];

const noticed: [RouteName, status: string, find: () => Noticed][] = [
  [
    'STORE_MAINTAIN_LIST_NEW_SCREEN',
    'Tiếp nhận',
    () => {
      const ticket = maintenancesOf(world()).find(({ store }) => store === world().stores[0])!;
      return [
        ticket.code,
        { screenName: 'STORE_MAINTAIN_DETAIL_NEW_SCREEN', item: { id: ticket.id } },
        () => Object.assign(ticket, { status: RECEIVED }),
      ];
    },
  ],
  [
    'DayOffContainer',
    'Từ chối',
    () => {
      const request = leaveOf(world())
        .requestsOf(world().people.storeManager)
        .find(({ db_status }) => db_status === 0)!;
      return [
        'HUỶ',
        { screenName: 'DayOffDetailScreen', db_id: request.db_id },
        () => Object.assign(request, { db_status: 2 }),
      ];
    },
  ],
];

test.each(noticed)(
  '%s follows the page that a notification has opened above it',
  async (route, status, find) => {
    const [shown, page, colleagueGoesOn] = find();
    const count = () => screen.queryAllByText(status).length;
    const app = await openScreen(route);
    await app.see(shown);
    const before = count();
    colleagueGoesOn();
    act(() => void app.store.dispatch(actions.navChangeScreen(page)));
    await app.see(status);
    await app.goBack();
    await waitFor(() => expect(count()).toBe(before + 1));
  },
);

test('the history of shifts follows a notification too', async () => {
  const shift = shiftsOf(world())(world().people.storeManager).findLast(
    ({ db_status }) => db_status === COMPLETED,
  )!;
  const app = await openScreen('WorkingShiftTab');
  await app.tap('Lịch sử');
  await app.see('Hoàn thành');
  shift.db_status = PARTIALLY_COMPLETED;
  const page = { screenName: 'DetailWorkingShiftScreen', db_id: shift.db_id } as const;
  act(() => void app.store.dispatch(actions.navChangeScreen(page)));
  await app.see('Chưa hoàn thành');
  await app.goBack();
  await app.see('Lịch sử');
  await app.see('Chưa hoàn thành');
});
