import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { actions } from '@/store/actions';
import { createAppStore } from '@/data/createAppStore';
import { getCurrentRouteName, screensOf } from '@/store/nav/router';

import { notificationsOf } from '../../../backend/features/notifications/notificationsOf';
import { leaveAndReturn } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';
import { HomeNotifications } from './HomeNotifications';

type Listener = (event: object) => void;

/** The phone's half of the push library: a push that was tapped waits there until somebody listens. */
const mockPhone = {
  id: null as string | null,
  listeners: new Map<string, Listener>(),
  tapped: [] as object[],
  tray: ['sent-1'],
};

jest.mock('@/config/settings', () => ({ ...jest.requireActual('@/config/settings'), ONESIGNAL_KEY: 'app' }));
jest.mock('react-native-onesignal', () => {
  const events = {
    addEventListener(name: string, listener: Listener) {
      mockPhone.listeners.set(name, listener);
      if (name === 'click') mockPhone.tapped.splice(0).forEach((event) => setTimeout(listener, 0, event));
    },
    removeEventListener: (name: string) => mockPhone.listeners.delete(name),
  };
  return {
    OneSignal: {
      initialize: () => {},
      Notifications: {
        ...events,
        requestPermission: async () => true,
        clearAll: () => (mockPhone.tray = []),
      },
      User: { pushSubscription: { ...events, getIdAsync: async () => mockPhone.id } },
    },
  };
});

const push = (additionalData?: object) => ({
  notificationId: 'sent-1',
  title: 'Lịch nghỉ lễ',
  body: 'Cửa hàng mở cửa đến 20:00.',
  additionalData,
});
const tell = (name: string, event: object) => act(async () => mockPhone.listeners.get(name)?.(event));
const tap = (additionalData?: object) => tell('click', { notification: push(additionalData) });
const receive = (notification: object) =>
  tell('foregroundWillDisplay', { getNotification: () => notification });

const current = withBackend();
beforeEach(() => {
  Object.assign(mockPhone, { id: null, listeners: new Map(), tapped: [], tray: ['sent-1'] });
});

/** The app with the pharmacist signed in. */
async function openApp({ atHome = true } = {}) {
  const store = createAppStore();
  store.dispatch(actions.userresetStateByKey({ key: 'state' }));
  store.dispatch(atHome ? actions.navMain() : actions.navLogIn());
  render(
    <Provider store={store}>
      <HomeNotifications />
    </Provider>,
  );
  if (atHome) await waitFor(() => expect(store.getState().notification.count).toBe(3));
  return store;
}

const registrations = () => current.backend.calls('POST /notification/user/devices');

test('the phone is registered once the push service has named it', async () => {
  const store = await openApp();
  await tell('change', { current: { id: '' } });
  expect(registrations()).toEqual([]);

  await tell('change', { current: { id: 'phone-1' } });
  await waitFor(() => expect(store.getState().user.deviceToken).toBe('phone-1'));
  await tell('change', { current: { id: 'phone-1', optedIn: true } });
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
  mockPhone.id = 'phone-1';
  current.backend.fail('POST /notification/user/devices', 'errors');
  const store = await openApp();
  await waitFor(() => expect(registrations()).toHaveLength(1));
  expect(store.getState().user.deviceToken).toBeUndefined();
});

test('the next employee on this phone is registered too, and finds no pushes of the last one', async () => {
  mockPhone.id = 'phone-1';
  const store = await openApp();
  await waitFor(() => expect(registrations()).toHaveLength(1));
  act(() => void store.dispatch(actions.removeUser()));
  expect(mockPhone.tray).toEqual([]);
  act(() => void store.dispatch(actions.navMain()));
  await waitFor(() => expect(registrations()).toHaveLength(2));
});

test('who only leaves the app finds the pushes where they were', async () => {
  const store = await openApp();
  act(() => void store.dispatch(actions.userresetStateByKey({ token: 'mine' })));
  screen.unmount();
  expect(mockPhone.tray).toEqual(['sent-1']);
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

test('what everybody has to see is shown until it is read', async () => {
  const { send } = notificationsOf(current.backend.world);
  const store = await openApp();
  const news = { title: 'Khảo sát', content: 'Mời bạn tham gia.', data: { action_type: 99 } };
  const { notification_id } = send(current.backend.world.people.pharmacist, news);
  await receive({ ...push({ action_type: '99' }), notificationId: notification_id });
  fireEvent.press(await screen.findByText('Đã đọc'));
  expect(screen.queryByText('Khảo sát')).toBeNull();
  await waitFor(() => expect(store.getState().notification.count).toBe(3));

  await tell('click', { notification: { ...push({ action_type: 99 }), notificationId: notification_id } });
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
    mockPhone.tapped.push({ notification: push({ action_type: 11, action_id: 5 }) });
    const store = await openApp({ atHome: false });
    act(() => void store.dispatch(actions.navMain()));
    await waitFor(() =>
      expect(topScreen(store)).toMatchObject({ routeName: 'DetailWorkingShiftScreen', params: { db_id: 5 } }),
    );
  });

  test('opens nothing after a sign-out', async () => {
    const store = await openApp();
    act(() => void store.dispatch(actions.removeUser()));
    await tap({ action_type: 11, action_id: 5 });
    expect(getCurrentRouteName(store.getState().nav)).toBe('Login');
  });
});
