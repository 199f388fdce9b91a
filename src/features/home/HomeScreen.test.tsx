import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { checkDevice } from '@/components/utils/checkDevice';
import { createAppStore } from '@/data/createAppStore';
import { LocationFailure } from '@/platform/LocationFailure';
import { locate } from '@/platform/locator';
import { actions } from '@/store/actions';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';
import type { StoreRecord } from '@/store/user/Employee';

import { quizTakers } from '../../../backend/features/home/quizPrograms';
import { openScreen } from '../../../jest/openScreen';
import { leaveAndReturn, leaveOut } from '../../../jest/phone';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';

jest.mock('@/platform/locator');
jest.mock('@/components/utils/checkDevice', () => ({ checkDevice: jest.fn(async () => false) }));

const current = withBackend();

interface Changes {
  is_outsider?: number;
  store?: StoreRecord | null;
  /** What the employee was allowed last time. */
  granted?: string[];
  favourites?: MenuHomeEntry[];
}

/** Home as it starts for the pharmacist, who works in the first store. */
async function openHome({ granted, favourites, ...changes }: Changes = {}) {
  const store = createAppStore();
  store.dispatch(actions.userresetStateByKey(changes));
  if (granted) store.dispatch(actions.saveLastHome({ granted }));
  if (favourites) store.dispatch(actions.menuSaveRequest({ data: favourites }));
  const app = await openScreen('Home', undefined, store);
  return { ...app, cover: () => act(() => void store.dispatch(actions.navTabPlaceScreen())) };
}

const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

const placeholders = () => screen.queryAllByTestId('tile-placeholder', { includeHiddenElements: true });

test('draws at once, and keeps places free until it knows what the employee may use', async () => {
  const { store } = await openHome();
  screen.getByText('HCM001 - 23 Nguyễn Trãi, Quận 1');
  expect(placeholders()).toHaveLength(8);
  await screen.findByText('POG');
  expect(placeholders()).toEqual([]);
  expect(store.getState().lastHome.granted).not.toEqual([]);
});

test('greets somebody new without a failure, though nobody knows their store yet', async () => {
  const { store, see, sees } = await openHome({ store: null });
  await see('VP001 - Văn phòng Talvenoria, Quận 10');
  await see('Chưa có thông tin');
  expect(sees('Chưa tải được')).toBe(false);
  expect(store.getState().app.error).toBeNull();
});

test('no tile moves under a finger: new ones wait until home is seen again, lost ones leave a gap', async () => {
  const { store, cover, goBack } = await openHome({ granted: ['storePosmNewPermission'] });
  const granted = () => store.getState().lastHome.granted;
  await waitFor(() => expect(granted()).toContain('storeQualityControlRack'));
  screen.getByText('POSM new');
  expect(screen.queryByText('POG')).toBeNull();

  act(() => void store.dispatch(actions.saveLastHome({ granted: ['storeQualityControlRack'] })));
  expect(placeholders()).toHaveLength(1);
  cover();
  await goBack();
  expect(placeholders()).toEqual([]);
  screen.getByText('POG');
});

test('a favourite has the name of its feature, and needs its permission, whenever it was chosen', async () => {
  const report = { type: 8, name: 'Tên của bản cũ', icon: 'icon_report', width: 40 };
  const { store, cover, goBack } = await openHome({ granted: ['biReport'], favourites: [report] });
  screen.getByText('Báo cáo');
  act(() => void store.dispatch(actions.saveLastHome({ granted: [] })));
  expect(screen.queryByText('Báo cáo')).toBeNull();
  cover();
  await goBack();
  expect(screen.queryByText('Báo cáo')).toBeNull();
  expect(placeholders()).toEqual([]);
});

test.each([
  ['after a while', async () => {}],
  ['at once when it is taken up again', leaveAndReturn],
])('a scanner handset that started without a network is known %s', async (_, next) => {
  const LIST = 'GET /employee_app/appDataCheck.json';
  jest.mocked(checkDevice).mockResolvedValue(true);
  current.backend.fail(LIST, 'offline', 1);
  const { store } = await openHome();
  await waitFor(() => expect(current.backend.calls(LIST)).toHaveLength(1));
  await next();
  await waitFor(() => expect(store.getState().app.isDeviceScaner).toBe(true));
});

test('home is loaded anew when it is seen on another day, and no figure of yesterday stays', async () => {
  setToday('2026-03-31');
  const { cover, goBack } = await openHome();
  await screen.findByText('82% KPI');
  cover();
  setToday('2026-04-01');
  current.backend.fail('StoreKpiRevenueBiQuery', 500);
  await goBack();
  await screen.findByText('Chưa tải được');
  expect(screen.queryByText('82% KPI')).toBeNull();
  expect(current.backend.calls('HomeScreenPermissionQuery')).toHaveLength(2);
});

test('the earnings of today are those of now after a while away', async () => {
  setToday('2026-03-31T08:00:00+07:00');
  await openHome();
  await screen.findByText('82% KPI');
  await leaveAndReturn(() => setToday('2026-03-31T11:00:00+07:00'));
  await waitFor(() => expect(current.backend.calls('StoreKpiRevenueBiQuery')).toHaveLength(2));
});

test('whoever comes back to another screen does not wait for the earnings, which home asks for once', async () => {
  setToday('2026-03-31T08:00:00+07:00');
  const { cover, goBack } = await openHome();
  await screen.findByText('82% KPI');
  cover();
  await leaveAndReturn(() => setToday('2026-03-31T11:00:00+07:00'));
  await leaveAndReturn(() => setToday('2026-04-01T08:00:00+07:00'));
  const asked = () => current.backend.calls('StaffCommissionGraphqlListCommissionQuery').length;
  expect(asked()).toBe(1);
  await goBack();
  await screen.findByText('82% KPI');
  expect(asked()).toBe(2);
});

test('the store is known as it is now, however long ago the phone was in it last', async () => {
  const { stores } = current.backend.world;
  const [here] = stores;
  const { store, see, cover, goBack } = await openHome({
    store: { ...here!, covidLevel: null, areaManagers: [] },
  });
  here!.covidLevel = stores.find(({ covidLevel }) => covidLevel)!.covidLevel;
  await see('Thông tin cảnh báo dịch bệnh Covid-19');
  expect(store.getState().user.store?.areaManagers).not.toEqual([]);

  // Another one is never put in its place.
  cover();
  act(() => void store.dispatch(actions.userresetStateByKey({ store: { db_id: 1, code: here!.code } })));
  setToday('2027-04-01');
  await goBack();
  await waitFor(() => expect(current.backend.calls('StoreNowQuery')).toHaveLength(2));
  expect(store.getState().user.store?.db_id).toBe(1);
});

test('a part that fails leaves the others alone, and can be asked for again', async () => {
  current.backend.fail('HomeScreenPermissionQuery', 500);
  current.backend.fail('GET /commissions/commissions/date-estimate', 500);
  await openHome();
  await screen.findByText('82% KPI');
  await screen.findByText('Chưa tải được');

  current.backend.mend();
  fireEvent.press(await screen.findByText('Thử lại'));
  await screen.findByText('POG');
});

describe('the way to another store', () => {
  const stand = (index: number) => {
    const { latitude, longitude } = current.backend.world.stores[index]!;
    jest.mocked(locate).mockResolvedValue({ coords: { latitude, longitude } });
  };

  test('where one store stands, it is taken, and the old store’s result goes', async () => {
    await openHome();
    await screen.findByText('82% KPI');
    current.backend.fail('StoreKpiRevenueBiQuery', 'empty');
    stand(4);
    tap('Cập nhật cửa hàng');
    await screen.findByText(/^HCM005/);
    await screen.findByText('Chưa có thông tin');
    expect(screen.queryByText('82% KPI')).toBeNull();
    // What the employee earns is the same in every store.
    expect(current.backend.calls('GET /salary/staff-salaries')).toHaveLength(1);
  });

  test('where several stand, one has to be chosen', async () => {
    await openHome();
    stand(1);
    tap('Cập nhật cửa hàng');
    await screen.findByText('Chọn một cửa hàng dưới đây');
    tap('Chọn');
    screen.getByText(/^HCM001/, { includeHiddenElements: true });

    fireEvent.press(screen.getByText('HCM003'));
    tap('Chọn');
    await screen.findByText(/^HCM003 -/);
    expect(screen.queryByText('Chọn một cửa hàng dưới đây')).toBeNull();
  });

  test('where none stands, the employee has none, and no feature that needs one opens', async () => {
    const alert = jest.spyOn(Alert, 'alert').mockImplementation();
    await openHome();
    jest.mocked(locate).mockResolvedValue({ coords: { latitude: 10, longitude: 105 } });
    tap('Cập nhật cửa hàng');
    await screen.findByText('Vị trí không chính xác');
    fireEvent.press(screen.getByText('Đóng'));
    screen.getByText('Không có cửa hàng trong khu vực');

    tap('Sản phẩm');
    expect(alert).toHaveBeenCalledWith(
      'Không tìm thấy cửa hàng',
      'Vui lòng cập nhật cửa hàng',
      expect.anything(),
      expect.anything(),
    );
  });

  test('a search that fails says why, and the store stays', async () => {
    await openHome();
    current.backend.fail('getStoreQuery', 'errors');
    stand(4);
    tap('Cập nhật cửa hàng');
    await screen.findByText('Chưa cập nhật được cửa hàng');
    screen.getByText(/^HCM001/, { includeHiddenElements: true });
  });

  test('without a position the bar says why', async () => {
    await openHome();
    jest.mocked(locate).mockRejectedValue(new LocationFailure(3));
    tap('Cập nhật cửa hàng');
    await screen.findByText('GPS - Timeout');
    fireEvent.press(screen.getByText('Đóng'));
    screen.getByText('Yêu cầu của bạn đã hết thời gian xử lý. Vui lòng thử lại');
  });
});

test('people from outside find one feature, and nothing is asked for them', async () => {
  await openHome({ is_outsider: 1, store: null });
  screen.getByText('Quảng cáo');
  await waitFor(() =>
    expect(current.backend.calls('GET /question-management/program-management/get-questions')).toHaveLength(
      1,
    ),
  );
  expect(current.backend.calls('HomeScreenPermissionQuery')).toEqual([]);
  expect(current.backend.calls('GET /salary/staff-salaries')).toEqual([]);
});

const GET_QUIZ = 'GET /question-management/program-management/get-questions';
const SEND_QUIZ = 'POST /question-management/store-question-user-answer';

const answer = async (text: string, next: string) => {
  fireEvent.press(await screen.findByText(text));
  tap(next);
};

async function answerQuiz(beforeSending = () => {}) {
  const { world } = current.backend;
  quizTakers(world).add(world.people.pharmacist.employee_id);
  await openHome();
  await answer('Giải thích và mời khách đi khám để có đơn', 'Tiếp tục');
  await answer('5 ngày', 'Tiếp tục chương trình');
  beforeSending();
  await answer('Paracetamol 500 mg', 'Hoàn thành');
}

test.each([
  ['that was refused', 'errors', '2/3'],
  ['whose answer got lost', 'lost', 'Đáp án câu hỏi'],
  ['whose answer lacks the results', 'nothing', 'Đáp án câu hỏi'],
] as const)('answers to the quiz survive a sending %s', async (_, failure, shown) => {
  current.backend.fail(SEND_QUIZ, failure, 1);
  await answerQuiz();

  if (failure === 'errors') {
    fireEvent.press(await screen.findByText('Đóng'));
    await answer('Insulin chưa mở', 'Hoàn thành');
  }
  await screen.findByText('Cảm ơn bạn đã hoàn thành câu hỏi');
  screen.getByText(shown);
});

test('a programme of the quiz that comes without questions leads on to the next', async () => {
  const { world } = current.backend;
  quizTakers(world).add(world.people.pharmacist.employee_id);
  leaveOut('questions');
  await openHome();
  await screen.findByText('(1/0)');
  tap('Tiếp tục');
  await screen.findByText('Chương trình Bảo quản thuốc lạnh');
});

test('a quiz that was closed for a customer goes on where it was, with its answers', async () => {
  const { world, calls } = current.backend;
  setToday('2026-03-31');
  quizTakers(world).add(world.people.pharmacist.employee_id);
  const { cover, goBack } = await openHome();
  await answer('Bán 1 vỉ để khách dùng tạm', 'Tiếp tục');
  await screen.findByText('(2/2)');
  tap('Đóng');
  expect(screen.queryByText('(2/2)')).toBeNull();
  cover();
  setToday('2026-04-01');
  await goBack();
  await answer('5 ngày', 'Tiếp tục chương trình');
  await answer('Insulin chưa mở', 'Hoàn thành');
  await screen.findByText('Cảm ơn bạn đã hoàn thành câu hỏi');
  expect(calls(SEND_QUIZ)[0]!.variables.user_answers).toHaveLength(2);
});

test('a quiz whose answers did arrive is over, also for who has corrected them since', async () => {
  const { calls, fail, mend } = current.backend;
  await answerQuiz(() => {
    fail(SEND_QUIZ, 'lost', 1);
    fail(GET_QUIZ, 'offline');
  });
  await screen.findByText(/chưa rõ đã gửi được hay chưa/);
  mend();
  tap('Đóng');
  await answer('Insulin chưa mở', 'Hoàn thành');
  await screen.findByText(/^Câu trả lời của lần gửi trước đã được ghi nhận/);
  tap('Đóng');
  expect(screen.queryByText('Hoàn thành')).toBeNull();
  expect(calls(SEND_QUIZ)).toHaveLength(1);
});
