import { waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';
import type { NewCashCollection } from '@/store/cash/CashCollection';

import { createAppStore } from '../../createAppStore';
import { cashCollectionsOf } from '../../../../backend/features/cash/cashCollectionsOf';
import { withBackend } from '../../../../jest/withBackend';

const context = withBackend('storeManager');
const LIST = 'GET /cash-collection/cash-collections';
const CREATE = 'POST /cash-collection/cash-collections';
const CANCEL = 'POST /cash-collection/cash-collections/:id/cancel';

const input: NewCashCollection = {
  storeCode: 'HCM001',
  storeAddress: '',
  asmId: null,
  asmName: '',
  note: '',
  revenueDetails: [{ date: '2026-01-05', offlineRevenue: 500_000, onlineRevenue: 0, payoo: 0, other: 0 }],
  revenuedenomination: { numOf500kNotes: 1 },
};

function open() {
  const { dispatch, getState } = createAppStore();
  const onCheckResult = jest.fn();
  return {
    dispatch,
    getState,
    onCheckResult,
    told: () => waitFor(() => expect(onCheckResult).toHaveBeenCalled()),
  };
}

test('the list goes on page by page, and asks only for what the filter holds', async () => {
  const { dispatch, getState } = open();
  const filter = {
    status: ['new', 'completed'],
    search: '',
    store: 'HCM001',
    createdAt: { gte: '2020-01-01' },
  };
  for (const page of [1, 2, 99]) {
    dispatch(actions.cashGetListRequest({ page, limit: 5, filter }));
    await waitFor(() => expect(getState().cashReducer).toMatchObject({ isLoading: false, page }));
  }
  expect(getState().cashReducer.data).toHaveLength(10);
  expect(context.backend.calls(LIST)[1]?.variables).toEqual({
    page: '2',
    pageSize: '5',
    storeCode: 'HCM001',
    statuses: 'new,completed',
    createdFrom: '2020-01-01',
  });
});

test('a refused change tells the screen why, once, and lowers the overlay', async () => {
  const { dispatch, getState, onCheckResult, told } = open();
  const cancel = { id: 1001, input: { reason: 'Nhập sai' } };
  dispatch(actions.cashCancelRequest({ ...cancel, onCheckResult }));
  expect(getState().app.busy).toHaveLength(1);
  await told();
  expect(getState().cashReducer.order).toMatchObject({ id: 1001, status: 'canceled' });

  onCheckResult.mockClear();
  dispatch(actions.cashCancelRequest({ ...cancel, onCheckResult }));
  await told();
  expect(onCheckResult.mock.calls).toEqual([[expect.objectContaining({ status: 400 }), 'Đơn đã bị huỷ']]);
  expect(getState().app.busy).toEqual([]);
});

test('without an answer the screen hears that it was not done', async () => {
  context.backend.fail(CANCEL, 'offline');
  const { dispatch, onCheckResult, told } = open();
  dispatch(actions.cashCancelRequest({ id: 1001, input: { reason: 'Nhập sai' }, onCheckResult }));
  await told();
  expect(onCheckResult.mock.calls).toEqual([[null, 'Lỗi kết nối']]);
});

const driver = { name: 'Trần Văn Bảo', phone: '0912345678', partnerId: 1 };

test.each([
  ['a new order', CREATE, (told: object) => actions.cashCreateRequest({ input, ...told })],
  [
    'a new order with its completion',
    'completeOrderMutation',
    (told: object) => actions.cashCreateCompleteRequest({ input, ...told }),
  ],
  [
    'a cancellation',
    CANCEL,
    (told: object) => actions.cashCancelRequest({ id: 1001, input: { reason: 'Nhập sai' }, ...told }),
  ],
  [
    'a completion',
    'PATCH /cash-collection/cash-collections/:id',
    (told: object) =>
      actions.cashContinueCompleteRequest({
        id: 1001,
        input: { status: 'completed', partner: 1, driver, images: [{ url: 'https://photos.example/1.jpg' }] },
        ...told,
      }),
  ],
  [
    'an issue',
    'markIssuedOrderMutation',
    (told: object) => actions.markIssuedOrderRequest({ id: 1001, input: { reason: 'Thiếu' }, ...told }),
  ],
  [
    'a new driver',
    'POST /cash-collection/drivers',
    (told: object) => actions.addDriverRequest({ input: driver, ...told }),
  ],
])('%s whose answer got lost is told as done, and is done once', async (_, call, request) => {
  context.backend.fail(call, 'lost');
  const { dispatch, getState, onCheckResult, told } = open();
  dispatch(request({ onCheckResult }));
  await told();
  expect(onCheckResult.mock.calls).toEqual([[expect.anything(), undefined]]);
  expect(context.backend.calls(call)).toHaveLength(1);
  expect(getState().app.busy).toEqual([]);
});

test('an order that was created, but whose completion failed, is not created again', async () => {
  context.backend.fail('completeOrderMutation', 'errors', 1);
  const { dispatch, onCheckResult, told } = open();
  dispatch(actions.cashCreateCompleteRequest({ input, onCheckResult }));
  await told();
  onCheckResult.mockClear();
  dispatch(actions.cashCreateCompleteRequest({ input, onCheckResult }));
  await told();
  expect(onCheckResult).toHaveBeenCalledWith(expect.anything(), undefined);
  expect(context.backend.calls('createBilledOrderMutation')).toHaveLength(1);
});

test('a colleague’s order of the same takings is neither completed nor taken for one’s own', async () => {
  const { orders, create } = cashCollectionsOf(context.backend.world);
  const hers = create(input, context.backend.world.people.pharmacist);
  orders.unshift(hers);
  const { dispatch, onCheckResult, told } = open();
  dispatch(actions.cashCreateCompleteRequest({ input, onCheckResult }));
  await told();
  expect(hers.status).toBe('new');
  expect(orders[0]).toMatchObject({
    status: 'completed',
    employeeName: context.backend.world.people.storeManager.name,
  });
});

test('an order that a session’s end kept from being created raises the dialog', async () => {
  context.backend.fail(CREATE, 401);
  const { dispatch, getState, onCheckResult, told } = open();
  dispatch(actions.cashCreateRequest({ input, onCheckResult }));
  await told();
  expect(onCheckResult.mock.calls).toEqual([[null, undefined]]);
  expect(getState().app.error?.buttons).toEqual([{ text: 'Đăng nhập', status: 401 }]);
});

test('an order that the service forbids is a refusal with its reason', async () => {
  context.backend.fail(CREATE, 403);
  const { dispatch, getState, onCheckResult, told } = open();
  dispatch(actions.cashCreateRequest({ input, onCheckResult }));
  await told();
  expect(onCheckResult.mock.calls).toEqual([[expect.objectContaining({ status: 403 }), 'Lỗi 403']]);
  expect(getState().app.error).toBeNull();
});

test('an order that was created but not completed is no success', async () => {
  context.backend.fail('completeOrderMutation', 'errors');
  const { dispatch, getState, onCheckResult, told } = open();
  dispatch(actions.cashCreateCompleteRequest({ input, onCheckResult }));
  await told();
  const message = 'Hệ thống đang bận, vui lòng thử lại sau';
  expect(onCheckResult).toHaveBeenCalledWith(expect.anything(), message);
  expect(getState().cashReducer).toMatchObject({ error: { hasError: true, message } });
  expect(getState().cashReducer.order).toBeUndefined();
});

test('couriers that do not come end their loading with a reason', async () => {
  context.backend.fail('GET /cash-collection/partners', 'html');
  const { dispatch, getState } = open();
  dispatch(actions.cashGetPartnersRequest({}));
  await waitFor(() =>
    expect(getState().cashReducer).toMatchObject({
      isLoadingPartners: false,
      errorPartners: { hasError: true, message: 'Xảy ra lỗi không xác định' },
    }),
  );
});

test('a screen that breaks on its result leaves the workers running', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { dispatch, getState, onCheckResult, told } = open();
  onCheckResult.mockImplementation(() => {
    throw new Error('The screen is gone');
  });
  dispatch(actions.cashCreateRequest({ input, onCheckResult }));
  await told();
  dispatch(actions.cashGetPartnersRequest({}));
  await waitFor(() => expect(getState().cashReducer.partners).toHaveLength(3));
  log.mockRestore();
});
