import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert, type AlertButton } from 'react-native';

import { createAppStore } from '@/data/createAppStore';
import { LocationFailure } from '@/platform/LocationFailure';
import { locate } from '@/platform/locator';
import { actions } from '@/store/actions';

import { inStore } from '../../../jest/inStore';
import { withBackend } from '../../../jest/withBackend';
import { Button } from '../buttons/Button';
import { useFormStore } from './useFormStore';

jest.mock('@/platform/locator');

const current = withBackend();
const sent = jest.fn();

function Form() {
  const { storeLine, isSearching, storeToSend } = useFormStore();
  return (
    <>
      {storeLine}
      <Button text="Gửi" disabled={isSearching} onPress={() => sent(storeToSend()?.code)} />
    </>
  );
}

const stand = (index: number) => {
  const { latitude, longitude } = current.backend.world.stores[index]!;
  jest.mocked(locate).mockResolvedValue({ coords: { latitude, longitude } });
};
const standNowhere = () =>
  jest.mocked(locate).mockResolvedValue({ coords: { latitude: 10, longitude: 105 } });

/** The form, opened by somebody whose last store was another one. */
function openForm() {
  sent.mockClear();
  const store = createAppStore();
  store.dispatch(actions.userSelectStore({ data: current.backend.world.people.pharmacist.stores[0] }));
  render(<Form />, inStore(store));
  return store;
}

test('nobody can send to the store of the place before', async () => {
  stand(4);
  openForm();
  fireEvent.press(screen.getByText('Gửi'));
  expect(sent).not.toHaveBeenCalled();
  await screen.findByText(/Lê Văn Sỹ/);
  fireEvent.press(screen.getByText('Gửi'));
  expect(sent).toHaveBeenCalledWith('HCM005');
});

test('a position found at the second try leaves no error', async () => {
  jest.mocked(locate).mockRejectedValue(new LocationFailure(2));
  openForm();
  await screen.findByText('Lỗi định vị cửa hàng');
  stand(4);
  fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText(/Lê Văn Sỹ/);
  expect(screen.queryByText('Thử lại')).toBeNull();
});

test('where no store stands nothing is sent, and the employee may search again', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  standNowhere();
  const store = openForm();
  await screen.findByText('Không tìm thấy cửa hàng');
  expect(store.getState().app.locationError?.title).toBe('Vị trí không chính xác');
  fireEvent.press(screen.getByText('Gửi'));
  expect(sent).toHaveBeenCalledWith(undefined);

  stand(4);
  const buttons = alert.mock.lastCall?.[2] as AlertButton[];
  act(() => buttons.find(({ text }) => text === 'Cập nhật')?.onPress?.());
  await screen.findByText(/Lê Văn Sỹ/);
});

test('a search that failed keeps the store, says so, and can be repeated', async () => {
  stand(4);
  current.backend.fail('getStoreQuery', 'errors');
  const store = openForm();
  await waitFor(() => expect(store.getState().app.locationError?.title).toBe('Chưa cập nhật được cửa hàng'));
  screen.getByText(/Nguyễn Trãi/);
  current.backend.mend();
  fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText(/Lê Văn Sỹ/);
});
