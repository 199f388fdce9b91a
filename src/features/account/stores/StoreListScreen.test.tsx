import { screen } from '@testing-library/react-native';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';
import type { StoreRecord } from '@/store/user/Employee';

import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';
import type { StoreListParams } from './StorePicker';

const context = withBackend('areaManager');

async function open(params: StoreListParams) {
  const [first, second] = context.backend.world.stores;
  const store = createAppStore();
  store.dispatch(
    actions.userresetStateByKey({ store: second, storeSelected: [{ db_id: 0, code: first?.code }] }),
  );
  const app = await openScreen('StoreList', params, store);
  await app.see(first?.code ?? '');
  return app;
}

const SEARCH = 'Nhập mã cửa hàng cần tìm';

test('finds stores of the whole chain by code, and hands over all that are marked', async () => {
  const onSelected = jest.fn();
  const app = await open({ onSelected });

  await app.type(SEARCH, 'vta0');
  await app.tap('VTA001');
  await app.type(SEARCH, 'nguyen hue');
  await app.see('Không tìm thấy kết quả');

  await app.tap('Xong');
  expect(onSelected.mock.calls[0][0].map(({ code }: { code: string }) => code)).toEqual(['HCM001', 'VTA001']);
  expect(app.openRoutes()).toEqual(['Home']);
});

test('ticks the stores that its caller gives, and says how many are ticked', async () => {
  const [, second, third] = context.backend.world.stores as StoreRecord[];
  const onSelected = jest.fn();
  const app = await open({ picked: [third!, second!], onSelected });
  await app.tap('Bỏ chọn (2)');
  screen.getByRole('checkbox', { name: /HCM002/, checked: false });
  await app.tap('HCM003');
  await app.tap('Xong');
  expect(onSelected).toHaveBeenCalledWith([expect.objectContaining({ code: 'HCM003' })]);
});

test("with a type, the employee's own store stands first and one touch chooses", async () => {
  const onSelected = jest.fn();
  const app = await open({ type: 'pog', onSelected });
  expect(screen.getAllByText(/^HCM/)[0]).toHaveTextContent('HCM002');
  await app.tap('HCM003');
  expect(onSelected).toHaveBeenCalledWith(expect.objectContaining({ code: 'HCM003' }));
});

test('the chain is loaded once a session, and a store that is newer is found all the same', async () => {
  const { world, calls } = context.backend;
  const first = await open({ type: 'pog', onSelected: jest.fn() });
  await first.type(SEARCH, world.stores.at(-1)!.code);
  await first.see(world.stores.at(-1)!.code);
  // On a busy machine the store was also asked for by itself.
  const pages = () => calls('StoreListQuery').filter(({ variables }) => !variables.code_like).length;
  const asked = pages();

  const newest = { ...world.stores[0]!, db_id: 99_999, code: 'MOI001' };
  // In the place of a store without its id, the service gives none.
  world.stores.push({ ...newest, id: undefined } as unknown as typeof newest, newest);
  const onSelected = jest.fn();
  const next = await open({ type: 'pog', onSelected });
  expect(pages()).toBe(asked);
  context.backend.fail('StoreListQuery', 'offline', 1);
  await next.type(SEARCH, 'moi');
  await next.tap('Thử lại');
  await next.tap('MOI001');
  expect(onSelected).toHaveBeenCalledWith(expect.objectContaining({ db_id: 99_999 }));
});

test('the picker of the planograms has all stores from one answer', async () => {
  const onSelected = jest.fn();
  const app = await openScreen('StoreListPog', { type: 'pog', onSelected });
  await app.type(SEARCH, 'hcm003');
  await app.tap('HCM003');
  expect(onSelected).toHaveBeenCalledWith(
    expect.objectContaining({ code: 'HCM003', open_time: expect.anything() }),
  );
  expect(context.backend.calls('StoreListPogQuery')).toMatchObject([{ variables: {} }]);
});
