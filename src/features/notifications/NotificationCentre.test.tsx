import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';
import { createAppStore } from '@/data/createAppStore';
import { screensOf } from '@/store/nav/router';

import { notificationsOf } from '../../../backend/features/notifications/notificationsOf';
import { openScreen } from '../../../jest/openScreen';
import { withBackend } from '../../../jest/withBackend';

const current = withBackend();

async function openCentre(route: 'NotificationScreen' | 'NOTIFICATION_NEW_SCREEN') {
  const store = createAppStore();
  store.dispatch(actions.notificationCountSuccess({ data: 3 }));
  await openScreen(route, undefined, store);
  return store;
}

const tap = (text: string) => fireEvent.press(screen.getAllByText(text)[0]!);
const own = () => notificationsOf(current.backend.world).all(current.backend.world.people.pharmacist);
const unread = () => own().filter(({ read }) => !read).length;

test.each([
  ['main service', 'NotificationScreen', 'NotificationMarkReadMutation'],
  ['notification service', 'NOTIFICATION_NEW_SCREEN', 'PATCH /notification/notifications/mark-read'],
] as const)('%s: all are marked read each time it is asked for', async (_, route, call) => {
  current.backend.fail(call, 'nothing', 1);
  const store = await openCentre(route);
  await screen.findAllByText('Lịch nghỉ lễ');
  for (const round of [1, 2]) {
    own()[round]!.read = false;
    act(() => void store.dispatch(actions.notificationCountSuccess({ data: 1 })));
    fireEvent.press(screen.getByLabelText('Đánh dấu đã xem tất cả'));
    tap('Đồng ý');
    await waitFor(() => expect(store.getState().notification.count).toBe(0));
    expect(unread()).toBe(0);
  }
});

test.each([
  ['main service', 'NotificationScreen', 'NotificationMarkReadMutation'],
  ['notification service', 'NOTIFICATION_NEW_SCREEN', 'PATCH /notification/notifications/mark-read'],
] as const)('%s: what could not be marked stays unread', async (_, route, call) => {
  current.backend.fail(call, 'errors');
  const store = await openCentre(route);
  await screen.findAllByText('Lịch nghỉ lễ');
  fireEvent.press(screen.getByLabelText('Đánh dấu đã xem tất cả'));
  tap('Đồng ý');
  await screen.findByText('Đóng');
  expect(store.getState().notification.count).toBe(3);
});

test.each([
  ['main service', 'NotificationScreen', 'NotificationMarkReadMutation'],
  ['notification service', 'NOTIFICATION_NEW_SCREEN', 'PATCH /notification/notifications/mark-read'],
] as const)(
  '%s: home’s bell hears of all that were marked though the answer got lost',
  async (_, route, call) => {
    current.backend.fail(call, 'lost', 1);
    const store = await openCentre(route);
    await screen.findAllByText('Lịch nghỉ lễ');
    fireEvent.press(screen.getByLabelText('Đánh dấu đã xem tất cả'));
    tap('Đồng ý');
    await screen.findByText('Lỗi kết nối');
    expect(unread()).toBe(0);
    await waitFor(() => expect(store.getState().notification.count).toBe(0));
  },
);

test('home’s bell follows what was read on another phone', async () => {
  own().forEach((notification) => (notification.read = true));
  const store = await openCentre('NOTIFICATION_NEW_SCREEN');
  await waitFor(() => expect(store.getState().notification.count).toBe(0));
});

test('a notification is marked read once, and opens each time', async () => {
  const store = await openCentre('NOTIFICATION_NEW_SCREEN');
  await screen.findAllByText('Lịch nghỉ lễ');
  for (let round = 1; round <= 2; round++) {
    tap('Lịch nghỉ lễ');
    await waitFor(() =>
      expect(store.getState()).toMatchObject({ app: { busy: [] }, notification: { count: 2 } }),
    );
    tap('Đóng');
  }
  expect(current.backend.calls('PATCH /notification/notifications/mark-read')).toHaveLength(1);
  expect(unread()).toBe(2);
});

test('a notification that is opened again before it is known as read counts once', async () => {
  const store = await openCentre('NOTIFICATION_NEW_SCREEN');
  await screen.findAllByText('Lịch nghỉ lễ');
  tap('Lịch nghỉ lễ');
  tap('Đóng');
  tap('Lịch nghỉ lễ');
  await act(() => new Promise((done) => setTimeout(done, 300)));
  expect(store.getState().notification.count).toBe(2);
});

test('the next page is asked for once, however often the end of the list is reached', async () => {
  const { send } = notificationsOf(current.backend.world);
  const { pharmacist } = current.backend.world.people;
  while (own().length < 101) send(pharmacist, { title: 'Tin ngắn', content: '' });
  await openCentre('NOTIFICATION_NEW_SCREEN');
  await screen.findAllByText('Tin ngắn');

  act(() => {
    const list = screen.getByTestId('paged-list');
    list.props.onEndReached();
    list.props.onEndReached();
  });
  const pages = () => current.backend.calls('GET /notification/notifications');
  await waitFor(() => expect(pages().map(({ variables }) => variables.next)).toEqual(['', '100']));
});

test('a push that arrives while the list is open stands on top, opens and is marked read', async () => {
  const store = await openCentre('NotificationScreen');
  await screen.findAllByText('Lịch nghỉ lễ');
  const sent = own()[2]!;
  const newNotify = {
    notificationId: sent.notification_id,
    title: 'Tin nóng',
    additionalData: { action_type: '11', action_id: 5 },
  };
  act(() => void store.dispatch(actions.notificationReset({ newNotify })));
  tap('Tin nóng');
  expect(screensOf(store.getState().nav).at(-1)).toMatchObject({
    routeName: 'DetailWorkingShiftScreen',
    params: { db_id: 5 },
  });
  await waitFor(() => expect(sent.read).toBe(true));
  expect(unread()).toBe(2);
});
