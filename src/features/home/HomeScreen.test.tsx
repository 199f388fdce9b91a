import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';

import { Overlays } from '@/app/overlays/Overlays';
import { RouteContext } from '@/navigation/useRoute';
import { LocationFailure } from '@/platform/LocationFailure';
import { locate } from '@/platform/locator';
import { actions } from '@/store/actions';
import { createAppStore } from '@/data/createAppStore';
import type { StoreRecord } from '@/store/user/Employee';

import { quizTakers } from '../../../backend/features/home/quizPrograms';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';
import { HomeScreen } from './HomeScreen';
import { StoreChooser } from './store/StoreChooser';

jest.mock('@/platform/locator');

const current = withBackend();

interface Changes {
  is_outsider?: number;
  store?: StoreRecord | null;
  /** What the employee was allowed last time. */
  granted?: string[];
}

/** Home as it starts for the pharmacist, who works in the first store. */
function openHome({ granted, ...changes }: Changes = {}) {
  const { employee_id, stores } = current.backend.world.people.pharmacist;
  const store = createAppStore();
  store.dispatch(actions.userresetStateByKey({ key: 'state' }));
  store.dispatch(actions.userresetStateByKey({ employee_id, store: stores[0], ...changes }));
  if (granted) store.dispatch(actions.saveLastHome({ granted }));
  const home = (isOnTop: boolean) => (
    <Provider store={store}>
      <RouteContext value={{ route: { key: 'home', routeName: 'Home' }, isOnTop }}>
        <HomeScreen />
        <StoreChooser />
        <Overlays />
      </RouteContext>
    </Provider>
  );
  const { rerender } = render(home(true));
  return { store, show: (isOnTop: boolean) => rerender(home(isOnTop)) };
}

const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

const placeholders = () => screen.queryAllByTestId('tile-placeholder', { includeHiddenElements: true });

test('draws at once, and keeps places free until it knows what the employee may use', async () => {
  const { store } = openHome();
  screen.getByText('HCM001 - 23 Nguyễn Trãi, Quận 1');
  expect(placeholders()).toHaveLength(8);
  await screen.findByText('POG');
  expect(placeholders()).toEqual([]);
  expect(store.getState().lastHome.granted).not.toEqual([]);
});

test('no tile moves under a finger: new ones wait until home is seen again, lost ones leave a gap', async () => {
  const { store, show } = openHome({ granted: ['storePosmNewPermission'] });
  const granted = () => store.getState().lastHome.granted;
  await waitFor(() => expect(granted()).toContain('storeQualityControlRack'));
  screen.getByText('POSM new');
  expect(screen.queryByText('POG')).toBeNull();

  act(() => void store.dispatch(actions.saveLastHome({ granted: ['storeQualityControlRack'] })));
  expect(placeholders()).toHaveLength(1);
  show(false);
  show(true);
  expect(placeholders()).toEqual([]);
  screen.getByText('POG');
});

test('home is loaded anew when it is seen on another day, and no figure of yesterday stays', async () => {
  setToday('2026-03-31');
  const { show } = openHome();
  await screen.findByText('82% KPI');
  show(false);
  setToday('2026-04-01');
  current.backend.fail('StoreKpiRevenueBiQuery', 500);
  show(true);
  await screen.findByText('Chưa tải được');
  expect(screen.queryByText('82% KPI')).toBeNull();
  expect(current.backend.calls('HomeScreenPermissionQuery')).toHaveLength(2);
});

test('a part that fails leaves the others alone, and can be asked for again', async () => {
  current.backend.fail('HomeScreenPermissionQuery', 500);
  current.backend.fail('GET /commissions/commissions/date-estimate', 500);
  openHome();
  await screen.findByText('1.914.000đ');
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
    openHome();
    await screen.findByText('82% KPI');
    current.backend.fail('StoreKpiRevenueBiQuery', 'empty');
    stand(4);
    tap('Cập nhật cửa hàng');
    await screen.findByText(/^HCM005/);
    await screen.findByText('Chưa có thông tin');
    expect(screen.queryByText('82% KPI')).toBeNull();
  });

  test('where several stand, one has to be chosen', async () => {
    openHome();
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
    openHome();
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
    openHome();
    current.backend.fail('getStoreQuery', 'errors');
    stand(4);
    tap('Cập nhật cửa hàng');
    await screen.findByText('Chưa cập nhật được cửa hàng');
    screen.getByText(/^HCM001/);
  });

  test('without a position the bar says why', async () => {
    openHome();
    jest.mocked(locate).mockRejectedValue(new LocationFailure(3));
    tap('Cập nhật cửa hàng');
    await screen.findByText('GPS - Timeout');
    expect(screen.getAllByText('Yêu cầu của bạn đã hết thời gian xử lý. Vui lòng thử lại')).toHaveLength(2);
  });
});

test('people from outside find one feature, and nothing is asked for them', async () => {
  openHome({ is_outsider: 1, store: null });
  screen.getByText('Quảng cáo');
  await waitFor(() =>
    expect(current.backend.calls('GET /question-management/program-management/get-questions')).toHaveLength(
      1,
    ),
  );
  expect(current.backend.calls('HomeScreenPermissionQuery')).toEqual([]);
  expect(current.backend.calls('GET /salary/staff-salaries')).toEqual([]);
});

test('answers to the quiz survive a failed sending', async () => {
  const { world } = current.backend;
  quizTakers(world).add(world.people.pharmacist.employee_id);
  current.backend.fail('POST /question-management/store-question-user-answer', 'errors', 1);
  openHome();

  const answer = async (text: string, next: string) => {
    fireEvent.press(await screen.findByText(text));
    tap(next);
  };
  await answer('Giải thích và mời khách đi khám để có đơn', 'Tiếp tục');
  await answer('5 ngày', 'Tiếp tục chương trình');
  await answer('Paracetamol 500 mg', 'Hoàn thành');

  fireEvent.press(await screen.findByText('Đóng'));
  await answer('Insulin chưa mở', 'Hoàn thành');
  await screen.findByText('Cảm ơn bạn đã hoàn thành câu hỏi');
  screen.getByText('2/3');
});
