import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { createAppStore } from '@/data/createAppStore';
import { storage } from '@/platform/storage';
import { actions } from '@/store/actions';
import { getCurrentRouteName, screensOf } from '@/store/nav/router';

import { notificationsOf } from '../../../backend/features/notifications/notificationsOf';
import { inStore } from '../../../jest/inStore';
import { leaveAndReturn } from '../../../jest/phone';
import type * as PushPhone from '../../../jest/pushPhone';
import { nameTo, push, pushPhone, receive, tapped, tapPush } from '../../../jest/pushPhone';
import { withBackend } from '../../../jest/withBackend';
import { HomeNotifications } from './HomeNotifications';

jest.mock('@/config/settings', () => ({ ...jest.requireActual('@/config/settings'), ONESIGNAL_KEY: 'app' }));
jest.mock('react-native-onesignal', () =>
  jest.requireActual<typeof PushPhone>('../../../jest/pushPhone').loadPushLibrary(),
);

const tap = (additionalData?: object) => tapPush(push(additionalData));

const current = withBackend();
beforeEach(() => {
  Object.assign(pushPhone, { id: null, isAllowed: true, isOptedIn: true, tapped: [], tray: ['sent-1'] });
});

/** The app with the pharmacist signed in, on a phone that the notification service knows as theirs. */
async function openApp({ atHome = true, isKnown = true } = {}) {
  const store = createAppStore();
  store.dispatch(actions.userresetStateByKey({ key: 'state' }));
  if (isKnown) store.dispatch(actions.userresetStateByKey({ deviceToken: 'phone-1' }));
  store.dispatch(atHome ? actions.navMain() : actions.navLogIn());
  render(<HomeNotifications />, inStore(store));
  if (atHome) await waitFor(() => expect(store.getState().notification.count).toBe(3));
  return store;
}

const registrations = () => current.backend.calls('POST /notification/user/devices');

test('the phone is registered once the push service has named it', async () => {
  const store = await openApp({ isKnown: false });
  await nameTo(null);
  expect(registrations()).toEqual([]);

  await nameTo('phone-1');
  await waitFor(() => expect(store.getState().user.deviceToken).toBe('phone-1'));
  await nameTo('phone-1');
  expect(registrations().map(({ variables }) => variables)).toEqual([
    {
      device_token: 'phone-1',
      platform: 2,
      app_version: expect.any(String),
      model_number: expect.any(String),
    },
  ]);
});

test('a phone that the service refuses is not kept as registered', async () => {
  pushPhone.id = 'phone-1';
  current.backend.fail('POST /notification/user/devices', 'errors');
  const store = await openApp({ isKnown: false });
  await waitFor(() => expect(registrations()).toHaveLength(1));
  expect(store.getState().user.deviceToken).toBeUndefined();
});

test('the next employee on this phone is registered too, and meets no pushes of the last one', async () => {
  pushPhone.id = 'phone-1';
  const store = await openApp();
  await waitFor(() => expect(registrations()).toHaveLength(1));
  await waitFor(() => expect(pushPhone.isOptedIn).toBe(true));
  act(() => void store.dispatch(actions.removeUser()));
  expect(pushPhone).toMatchObject({ isOptedIn: false, tray: [] });

  // What was under way then still came, and was tapped before anybody signed in.
  pushPhone.tray = ['sent-2'];
  pushPhone.tapped = [tapped(push({ action_type: 11, action_id: 5 }))];
  const { people, sessions } = current.backend.world;
  storage.set({ token: sessions.open(people.storeManager) });
  current.backend.fail('POST /notification/user/devices', { delay: 500 }, 1);
  act(() => void store.dispatch(actions.navMain()));
  await tap({ action_type: 11, action_id: 5 });
  await waitFor(() => expect(store.getState().user.deviceToken).toBe('phone-1'));
  expect(pushPhone).toMatchObject({ isOptedIn: true, tray: [] });
  expect(getCurrentRouteName(store.getState().nav)).toBe('Home');

  await tap({ action_type: 11, action_id: 6 });
  expect(getCurrentRouteName(store.getState().nav)).toBe('DetailWorkingShiftScreen');
});

test.each(['errors', 'lost'] as const)(
  'a phone that was not registered (%s) gets no pushes until it is, and is when it is taken up again',
  async (failure) => {
    Object.assign(pushPhone, { id: 'phone-1', isOptedIn: false });
    current.backend.fail('POST /notification/user/devices', failure, 1);
    const store = await openApp({ isKnown: false });
    await waitFor(() => expect(registrations()).toHaveLength(1));
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    expect(pushPhone.isOptedIn).toBe(false);

    await leaveAndReturn();
    await waitFor(() => expect(store.getState().user.deviceToken).toBe('phone-1'));
    await waitFor(() => expect(pushPhone.isOptedIn).toBe(true));
    await tap({ action_type: 11, action_id: 6 });
    expect(getCurrentRouteName(store.getState().nav)).toBe('DetailWorkingShiftScreen');

    await leaveAndReturn();
    expect(registrations()).toHaveLength(2);
  },
);

test('who forbids pushes is not led to the settings at each start', async () => {
  Object.assign(pushPhone, { isAllowed: false, isOptedIn: false });
  await openApp();
  expect(pushPhone.isOptedIn).toBe(false);
});

test('nobody reads an employee’s pushes while they have yet to sign in again', async () => {
  const store = await openApp();
  act(() => void store.dispatch(actions.userresetStateByKey({ token: 'mine' })));
  act(() => void store.dispatch(actions.navChangeScreen({ screenName: 'Login' })));
  screen.unmount();
  expect(pushPhone).toMatchObject({ isOptedIn: false, tray: [] });
});

test('who only leaves the app finds the pushes where they were', async () => {
  const store = await openApp();
  act(() => void store.dispatch(actions.userresetStateByKey({ token: 'mine' })));
  screen.unmount();
  expect(pushPhone.tray).toEqual(['sent-1']);
});

test('a push while the app is open raises the count', async () => {
  const store = await openApp();
  await receive(push());
  expect(store.getState().notification).toMatchObject({ count: 4, newNotify: { title: 'Lịch nghỉ lễ' } });
});

test('what came while the app was in the background is counted when it is seen again', async () => {
  const store = await openApp();
  const { world } = current.backend;
  notificationsOf(world).send(world.people.pharmacist, { title: 'Tin ngắn', content: '' });
  await leaveAndReturn();
  await waitFor(() => expect(store.getState().notification.count).toBe(4));
});

test('a push that comes while the unread are being counted is among them', async () => {
  const store = await openApp();
  const { world, fail, calls } = current.backend;
  const COUNT = 'GET /notification/notifications/count';
  fail(COUNT, { late: 500 }, 1);
  await leaveAndReturn();
  await waitFor(() => expect(calls(COUNT)).toHaveLength(2));
  notificationsOf(world).send(world.people.pharmacist, { title: 'Lịch nghỉ lễ', content: '' });
  await receive(push());
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  expect(store.getState().notification.count).toBe(4);
});

test('what everybody has to see is shown until it is read', async () => {
  const { send } = notificationsOf(current.backend.world);
  const store = await openApp();
  const news = { title: 'Khảo sát', content: 'Mời bạn tham gia.', data: { action_type: 99 } };
  const { notification_id } = send(current.backend.world.people.pharmacist, news);
  await receive({ ...push({ action_type: '99' }), notificationId: notification_id });
  fireEvent.press(await screen.findByText('Đã đọc'));
  expect(screen.queryByText('Khảo sát')).toBeNull();
  await waitFor(() => expect(store.getState().notification.count).toBe(3));

  await tapPush({ ...push({ action_type: 99 }), notificationId: notification_id });
  await waitFor(() =>
    expect(current.backend.calls('getNotificationShowWhenLoginQuery').at(-1)?.variables).toMatchObject({
      notification_id,
    }),
  );
  expect(screen.queryByText('Khảo sát')).toBeNull();
});

describe('an opened push', () => {
  const topScreen = (store: ReturnType<typeof createAppStore>) => screensOf(store.getState().nav).at(-1);

  test('leads to its record, also from the same screen with another one', async () => {
    const store = await openApp();
    await tap({ action_type: '2', action_id: 7 });
    await tap({ action_type: '2', action_id: 8 });
    expect(screensOf(store.getState().nav)).toMatchObject([
      { routeName: 'Home' },
      { routeName: 'STORE_MAINTAIN_DETAIL_NEW_SCREEN', params: { item: { id: 8 } } },
    ]);
  });

  test('that is only a text is shown over any screen', async () => {
    await openApp();
    await tap({ action_type: 0 });
    screen.getByText('Cửa hàng mở cửa đến 20:00.');
    fireEvent.press(screen.getByText('Đóng'));
    expect(screen.queryByText('Cửa hàng mở cửa đến 20:00.')).toBeNull();
  });

  test('brings the totes that wait, or says that there are none to show', async () => {
    const store = await openApp();
    await tap({ action_type: 17, action_id: 'delivery-1' });
    await waitFor(() =>
      expect(topScreen(store)).toMatchObject({
        routeName: 'TOTE_INFO',
        params: { data: { notify_action_id: 'delivery-1', data: { total_quantity: 3 } } },
      }),
    );

    current.backend.fail('transporterDeliveryTotesWaitingConfirmQuery', 'html');
    await tap({ action_type: 17, action_id: 'delivery-1' });
    await waitFor(() => expect(store.getState().app.error?.message).toBe('Không có dữ liệu'));
    expect(store.getState().app.busy).toEqual([]);
  });

  test('that started the app waits for home', async () => {
    pushPhone.tapped.push(tapped(push({ action_type: 11, action_id: 5 })));
    const store = await openApp({ atHome: false });
    act(() => void store.dispatch(actions.navMain()));
    await waitFor(() =>
      expect(topScreen(store)).toMatchObject({ routeName: 'DetailWorkingShiftScreen', params: { db_id: 5 } }),
    );
  });

  test('while the screens are being drawn anew is opened with them', async () => {
    const store = await openApp();
    screen.unmount();
    await tap({ action_type: 11, action_id: 5 });
    render(<HomeNotifications />, inStore(store));
    await waitFor(() => expect(topScreen(store)).toMatchObject({ routeName: 'DetailWorkingShiftScreen' }));
  });

  test('opens nothing after a sign-out', async () => {
    const store = await openApp();
    act(() => void store.dispatch(actions.removeUser()));
    await tap({ action_type: 11, action_id: 5 });
    expect(getCurrentRouteName(store.getState().nav)).toBe('Login');
  });
});
