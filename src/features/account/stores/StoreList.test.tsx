import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RouteContext } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { createAppStore } from '@/data/createAppStore';

import { withBackend } from '../../../../jest/withBackend';
import { StoreList, type StoreListParams } from './StoreList';

const context = withBackend('areaManager');

async function open(params: StoreListParams) {
  const [first, second] = context.backend.world.stores;
  const store = createAppStore();
  store.dispatch(
    actions.userresetStateByKey({ store: second, storeSelected: [{ db_id: 0, code: first?.code }] }),
  );
  render(
    <Provider store={store}>
      <RouteContext value={{ route: { key: 'stores', routeName: 'StoreList', params }, isOnTop: true }}>
        <StoreList />
      </RouteContext>
    </Provider>,
  );
  await screen.findByText(first?.code ?? '', {}, { timeout: 10_000 });
}

const search = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Nhập mã cửa hàng cần tìm'), text);

test('finds stores of the whole chain by code, and hands over all that are marked', async () => {
  const onSelected = jest.fn();
  await open({ onSelected });

  search('vta0');
  fireEvent.press(await screen.findByText('VTA001'));
  search('nguyen hue');
  await screen.findByText('Không tìm thấy kết quả');

  fireEvent.press(screen.getByLabelText('Xong'));
  expect(onSelected.mock.calls[0][0].map(({ code }: { code: string }) => code)).toEqual(['HCM001', 'VTA001']);
});

test("with a type, the employee's own store stands first and one touch chooses", async () => {
  const onSelected = jest.fn();
  await open({ type: 'pog', onSelected });
  expect(screen.getAllByText(/^HCM/)[0]).toHaveTextContent('HCM002');
  fireEvent.press(screen.getByText('HCM003'));
  expect(onSelected).toHaveBeenCalledWith(expect.objectContaining({ code: 'HCM003' }));
});
