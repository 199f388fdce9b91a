import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { ticketsOf } from '../../../../backend/features/tickets/createTickets';
import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

afterEach(() => jest.useRealTimers());
const current = withBackend('warehouse');

const asked = (name: string) => current.backend.calls(name).map(({ variables }) => variables);

test('a filter is chosen over the list, and taken back', async () => {
  const [category] = ticketsOf(current.backend.world).categories.warehouse;
  const store = createAppStore();
  store.dispatch(actions.saveDataFilter({ cateSelected_wh: category }));
  const app = await openScreen('WHRequestList', undefined, store);
  await app.tap('Bộ lọc');
  await app.see('Lọc dữ liệu WH');
  await app.see(category!.name);
  await app.tap('Lọc dữ liệu');
  await waitFor(() =>
    expect(asked('getListRequestWHQuery').at(-1)).toMatchObject({ page: 1, category_id: category!.db_id }),
  );

  await app.tap('Bộ lọc');
  await app.tap('Xoá lọc');
  await waitFor(() => expect(asked('getListRequestWHQuery').at(-1)).toMatchObject({ category_id: 0 }));
  expect(app.sees('Lọc dữ liệu WH')).toBe(false);
});

test('a filter of last week that hides everything is not taken for an empty list', async () => {
  const store = createAppStore();
  store.dispatch(actions.saveDataFilter({ created_at_less_than_equal_wh: '2020-01-01' }));
  const app = await openScreen('WHRequestList', undefined, store);
  await app.see('Không có yêu cầu nào phù hợp với bộ lọc');
  await app.tap('Bộ lọc');
  await app.tap('Xoá lọc');
  await app.see(/^WH1/);
});

test('a text is searched for when the search key is pressed, and not before', async () => {
  const app = await openScreen('WHRequestList');
  const hint = 'Nhập mã bảo trì cần tìm';
  await app.type(hint, 'WH1000');
  await app.tap('Yêu Cầu Mới');
  await waitFor(() =>
    expect(asked('getListRequestWHQuery').at(-1)).toMatchObject({ status: 'New', code_like: '' }),
  );
  await act(async () => void fireEvent(screen.getByPlaceholderText(hint), 'submitEditing'));
  await waitFor(() => expect(asked('getListRequestWHQuery').at(-1)).toMatchObject({ code_like: 'WH1000' }));
});

test('a suggestion takes the place of what was typed, also when it is searched for already', async () => {
  const app = await openScreen('ListRequest');
  const hint = 'Nhập mã hoặc nội dung bảo trì cần tìm';
  const field = () => screen.getByPlaceholderText(hint);
  for (const typed of ['tủ', 'tủ lạnh']) {
    await app.type(hint, typed);
    fireEvent(field(), 'focus');
    await app.tap('Máy lạnh');
    expect(field().props.value).toBe('máy lạnh');
  }
});

test('a maintainer begins with what their stores ask of the department', async () => {
  const app = await openScreen('ListRequest');
  await waitFor(() =>
    expect(asked('getListRequestQuery').at(-1)).toMatchObject({
      category_id: 2,
      store_id: current.backend.world.stores.slice(0, 6).map(({ db_id }) => db_id),
    }),
  );
  await app.tap('Bộ lọc');
  await app.tap('Trễ hạn');
  await app.tap('Lọc dữ liệu');
  await waitFor(() => expect(asked('getListRequestQuery').at(-1)).toMatchObject({ is_expired: true }));
});

test('says how long ago a request was made, for as long as it is on the screen', async () => {
  setToday('2026-03-04T09:00:00+07:00');
  const [ticket] = ticketsOf(current.backend.world).tickets.filter(({ kind }) => kind === 'warehouse');
  ticket!.created_at = '2026-03-04 08:55:00';
  const app = await openScreen('WHRequestList');
  await app.see('5 phút trước');
  setToday('2026-03-04T09:03:00+07:00');
  await leaveAndReturn();
  await app.see('8 phút trước');
});
