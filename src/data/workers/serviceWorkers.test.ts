import { storage } from '@/platform/storage';
import { actions } from '@/store/actions';

import { createAppStore } from '../createAppStore';
import { lostTries } from '../once/lostTries';

jest.mock('@/platform/storage');

interface Call {
  name: string;
  variables: unknown;
  /** Answers the call; nothing comes back before. */
  answer: (body: object | string, status?: number) => Promise<void>;
}

/** Lets an answer go all the way: it is read, checked and put away in turns of their own. */
async function settle() {
  for (let turn = 0; turn < 10; turn += 1) await new Promise((resolve) => setTimeout(resolve));
}

/** The whole store with its workers, and a service that answers when the test says so. */
function openApp() {
  const calls: Call[] = [];
  global.fetch = jest.fn((_, { body }: { body: string }) => {
    const { query, variables } = JSON.parse(body) as { query: string; variables: unknown };
    return new Promise((resolve) => {
      calls.push({
        name: /(?:query|mutation) (\w+)/.exec(query)![1]!,
        variables,
        answer: (data, status = 200) => {
          const text = typeof data === 'string' ? data : JSON.stringify(data);
          resolve(new Response(text, { status }));
          return settle();
        },
      });
    });
  }) as unknown as typeof fetch;
  // An earlier test's store saves itself a moment after its last change.
  storage.remove('root');
  const store = createAppStore();
  return { ...store, calls };
}

const page = (number: number) => ({ page: number, limit: 20, status: null, category_id: 0, store_id: [] });
const ticket = (db_id: number) => ({ db_id, code: `BT${db_id}`, description: '', images: [] });
const refused = (root: string) => ({ data: { [root]: null }, errors: [{ message: 'Yêu cầu đã đóng' }] });
const edit = { request: 1, category: null, promise_time: '2026-02-01 08:00:00', note: '', priority: 1 };
const check = { store: 4, check_id: 9, questions: [], racks: [], description: '' };

describe('request tickets', () => {
  afterEach(() => lostTries.forgetAll());

  test('of an overtaken load and the one after it, only the later answer counts', async () => {
    const { dispatch, getState, calls } = openApp();
    dispatch(actions.getListRequestWH(page(1)));
    dispatch(actions.refreshDataHandleWH());
    dispatch(actions.getListRequestWH(page(1)));
    await calls[1]!.answer({ data: { warehouseIssueRequest: [ticket(2)] } });
    await calls[0]!.answer({ data: { warehouseIssueRequest: [ticket(1)] } });
    expect(getState().requestWH).toMatchObject({ page: 1, data: [ticket(2)] });
  });

  test('a row that the service could not give costs the page none of the others, nor the page after', async () => {
    const { dispatch, getState, calls } = openApp();
    dispatch(actions.getListRequest(page(1)));
    const rows = Array.from({ length: 19 }, (_, index) => ticket(index + 1));
    await calls[0]!.answer({
      data: { storeMaintenanceRequest: [null, ...rows] },
      errors: [{ message: 'Mất cửa hàng' }],
    });
    expect(getState().request).toMatchObject({ page: 1, data: rows, outOfStock: false });
  });

  test('a list that the employee may not see stops loading beneath the dialog', async () => {
    const { dispatch, getState, calls } = openApp();
    dispatch(actions.getListRequest(page(1)));
    dispatch(actions.getDetailRequest({ id: 3 }));
    await calls[0]!.answer({}, 403);
    await calls[1]!.answer({}, 403);
    expect(getState().request).toMatchObject({ isLoading: false, initComponent: false });
    expect(getState().app.error?.buttons).toEqual([{ text: 'Đồng ý', status: 403 }]);
  });

  test('who signs out during a fetch leaves nothing to the next employee', async () => {
    const { dispatch, getState, calls } = openApp();
    dispatch(actions.getListRequest(page(1)));
    dispatch(actions.removeUser());
    await calls[0]!.answer({ data: { storeMaintenanceRequest: [ticket(1)] } });
    expect(getState().request.data).toEqual([]);
  });

  test.each([
    ['a refusal', refused('editStoreSupportHotlineRequest'), 'Yêu cầu đã đóng'],
    ['an answer without the ticket', { data: { editStoreSupportHotlineRequest: null } }, 'Xảy ra lỗi'],
    ['a page that is not JSON', '<html>', 'Xảy ra lỗi'],
  ])('%s is a failed edit', async (note, body, message) => {
    const { dispatch, getState, calls } = openApp();
    const unchanged = { data: { storeSupportHotlineRequest: [ticket(1)] } };
    dispatch(actions.editRequestRequestCS({ ...edit, note }));
    await settle();
    await calls[0]!.answer(unchanged);
    expect(calls[1]).toMatchObject({ name: 'CSEditWarehouseIssueRequest', variables: { ...edit, note } });
    await calls[1]!.answer(body);
    await calls[2]!.answer(unchanged);
    expect(getState().requestCS.errorProgress).toEqual({ db_id: edit.request, hasError: true, message });
  });

  test('an edit whose answer got lost is done when the ticket holds it', async () => {
    const { dispatch, getState, calls } = openApp();
    dispatch(actions.editRequestRequestCS(edit));
    await settle();
    await calls[0]!.answer({ data: { storeSupportHotlineRequest: [ticket(1)] } });
    await calls[1]!.answer('<html>');
    const { note, priority, promise_time } = edit;
    const edited = { ...ticket(1), note, priority, promise_time };
    await calls[2]!.answer({ data: { storeSupportHotlineRequest: [edited] } });
    expect(getState().requestCS.errorProgress).toMatchObject({ db_id: 1, hasError: false });
  });

  test('a ticket that is gone is no failure, and a missing list is an empty page', async () => {
    const { dispatch, getState, calls } = openApp();
    dispatch(actions.getDetailRequestReportOOS({ id: 3 }));
    dispatch(actions.getListRequestReportOOS(page(1)));
    await calls[0]!.answer({ data: { storeReportOOSRequest: [] } });
    await calls[1]!.answer({ data: { storeReportOOSRequest: null } });
    expect(getState().requestReportOOS).toMatchObject({
      initComponent: false,
      detail: null,
      errorDetail: null,
      emptyData: true,
      error: { hasError: false },
    });
  });

  test('the store filter of the check history is the one of the maintenance list', () => {
    const { dispatch, getState } = openApp();
    const storeSelected = [{ db_id: 4, code: 'HCM004' }];
    dispatch(actions.qaqcGetHistoryonFilter({ storeSelected, store_id: [4] }));
    expect(getState().user).toMatchObject({ storeSelected, store_id: [4] });
  });
});

describe('checklists', () => {
  test('the check of a new store’s tasks ends with ten criteria to fill in', async () => {
    const { dispatch, getState, calls } = openApp();
    dispatch(actions.nsoQaqcStartRequest({ store_id: 4 }));
    const question = { db_id: 1, name: 'Biển hiệu', storeQualityControlCategory: { name: 'Mặt tiền' } };
    await calls[0]!.answer({
      data: {
        startStoreNSOTaskQualityControl: {
          db_id: 9,
          storeQualityControlQuestions: [question],
          storeQualityControlRacks: [],
        },
      },
    });
    const { data, curentCheck } = getState().nsoQaqc;
    expect(curentCheck).toEqual({ db_id: 9 });
    expect(data.map(({ db_id }) => db_id)).toEqual([1, -1, -2, -3, -4, -5, -6, -7, -8, -9, -10]);
  });

  test.each([
    ['refuses', refused('endStoreQualityControl'), 'Yêu cầu đã đóng'],
    ['does not confirm', { data: { endStoreQualityControl: null } }, 'Xảy ra lỗi'],
  ])('a check that the service %s is not called saved, and its answers stay', async (_, body, message) => {
    const { dispatch, getState, calls } = openApp();
    const running = { data: [{ db_id: 1 } as never], curentCheck: { db_id: check.check_id } };
    dispatch(actions.qaqcResetStateByKey(running));
    dispatch(actions.qaqcEndRequest(check));
    expect(getState().app.busy).toHaveLength(1);
    await calls[0]!.answer(body);
    // Without a clear word, the worker asks whether the check has ended.
    await calls[1]?.answer({ data: { storeQualityControl: [] } });
    expect(getState().qaqc).toMatchObject({ dataCache: [{ db_id: 1 }], error: { hasError: true, message } });
    expect(getState().app.busy).toEqual([]);
  });

  test('a check that ends with the session leaves only the session’s dialog', async () => {
    const { dispatch, getState, calls } = openApp();
    dispatch(actions.aspQaqcEndRequest(check));
    await calls[0]!.answer({}, 401);
    expect(getState().aspQaqc.error).toBeNull();
    expect(getState().app.error?.buttons).toEqual([{ text: 'Đăng nhập', status: 401 }]);
  });

  test.each([
    ['yesterday', '31-01-2025', []],
    ['today', '01-02-2025', [{ db_id: 1 }]],
    ['never', null, [{ db_id: 1 }]],
  ])('opening the history keeps or drops answers edited %s', (_, checkDate, left) => {
    jest.useFakeTimers({ now: new Date(2025, 1, 1, 8) });
    const { dispatch, getState } = openApp();
    dispatch(actions.qaqcResetStateByKey({ dataCache: [{ db_id: 1 } as never] }));
    dispatch(actions.navHistoryQAQC({ checkDate }));
    expect(getState().qaqc.dataCache).toEqual(left);
    jest.useRealTimers();
  });
});
