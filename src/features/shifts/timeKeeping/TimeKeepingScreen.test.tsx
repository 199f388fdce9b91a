import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

beforeEach(() => setToday('2025-03-31T21:00:00'));
afterEach(() => jest.useRealTimers());
const current = withBackend();

async function seesNewDay() {
  await screen.findByText('01-04-2025');
  await waitFor(() => expect(current.backend.calls('CheckInQuery')).toHaveLength(2));
  await waitFor(() =>
    expect(current.backend.calls('WorkingShiftNewQuery').at(-1)!.variables).toMatchObject({
      working_date_greater_than_equal: '2025-04-01',
    }),
  );
}

test('left open overnight, it shows the shifts of the new day', async () => {
  await openScreen('WorkingShiftTab');
  await screen.findByText('31-03-2025');

  setToday('2025-04-01T06:30:00');
  await leaveAndReturn();
  await seesNewDay();
});

test('it shows them from midnight on, also to somebody who looks at it then', async () => {
  setToday('2025-03-31T23:59:58');
  await openScreen('WorkingShiftTab');
  await screen.findByText('31-03-2025');
  setToday('2025-04-01T00:00:01');
  await seesNewDay();
});

test('both lists know at once what became of the shift', async () => {
  const app = await openScreen('WorkingShiftTab');
  await app.see('T2 / 31-03');
  await app.tap('Lịch sử');
  await app.see('30-03-2025');

  await app.tap('BẮT ĐẦU');
  await app.tap('Đồng ý');
  await app.see('Đang trong ca');
  await app.gone('T2 / 31-03');

  await app.tap('KẾT THÚC');
  fireEvent.press(await screen.findByLabelText('Không khỏe'));
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see('Đã kết thúc ca');
});

test('a shift that has begun still runs when another answer tells more of its store', async () => {
  const app = await openScreen('WorkingShiftTab');
  await app.tap('BẮT ĐẦU');
  await app.tap('Đồng ý');
  await app.see('Đang trong ca');
  current.backend.world.stores[0]!.address = '1 Đường Mới';
  await app.tap('Lịch sử');
  await app.see('30-03-2025');
  expect(app.sees('KẾT THÚC')).toBe(true);
});

test('a reason that is being chosen outlives an hour in a pocket', async () => {
  const app = await openScreen('WorkingShiftTab');
  await app.tap('BẮT ĐẦU');
  await app.tap('Đồng ý');
  await app.tap('KẾT THÚC');
  fireEvent.press(await screen.findByLabelText('Không khỏe'));
  await leaveAndReturn(() => setToday('2025-03-31T22:00:00'));
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see('BẮT ĐẦU');
});

test('a screen opened earlier knows what was started on another one', async () => {
  const app = await openScreen('WorkingShiftTab');
  await app.see('BẮT ĐẦU');
  act(
    () => void app.store.dispatch(actions.navChangeScreen({ screenName: 'WORKING_SHIFT_CHECK_IN_SCREEN' })),
  );
  await app.see('Chấm công 123');
  await app.tap('BẮT ĐẦU');
  await app.tap('Đồng ý');
  await app.see('Đang trong ca');
  await app.goBack();
  await app.see('Đang trong ca');
  await app.gone('T2 / 31-03');
});
