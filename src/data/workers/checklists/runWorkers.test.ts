import { waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';
import { checkRuns, runActions, type CheckSlice } from '@/store/checklists/checkRuns';
import { draftFor } from '@/store/checklists/drafts';
import { createAppStore } from '@/data/createAppStore';

import { checksOf } from '../../../../backend/features/checklists/createChecks';
import { leaveOut } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const context = withBackend('areaManager');

test.each(Object.keys(checkRuns) as CheckSlice[])(
  'a finished check (%s) whose answer got lost is finished, and its draft is gone',
  async (kind) => {
    const { startRequest: start, endRequest: end } = runActions(kind);
    const { dispatch, getState } = createAppStore();
    const run = () => getState()[kind];
    const store = context.backend.world.people.areaManager.stores[0]!.db_id;
    dispatch(start({ store_id: store }));
    await waitFor(() => expect(run().curentCheck).not.toBeNull());
    const check_id = run().curentCheck!.db_id;
    dispatch(actions.qaqcResetStateByKey({ dataCache: run().data }));

    context.backend.fail('*', 'lost', 1);
    dispatch(end({ store, check_id, questions: [], racks: [], description: 'Sạch sẽ' }));
    await waitFor(() => expect(run().error).toEqual({ hasError: false }));
    expect(run().dataCache).toEqual([]);
    const { checks } = checksOf(context.backend.world);
    expect(checks.find(({ db_id }) => db_id === check_id)).toMatchObject({ description: 'Sạch sẽ' });
  },
);

test('a check that never reached the service keeps its answers, and can be sent again', async () => {
  const { dispatch, getState } = createAppStore();
  const store = context.backend.world.people.areaManager.stores[0]!.db_id;
  dispatch(actions.qaqcStartRequest({ store_id: store }));
  await waitFor(() => expect(getState().qaqc.curentCheck).not.toBeNull());
  const [question] = getState().qaqc.data;
  dispatch(actions.qaqcCheckQuestion({ db_id: question!.db_id, value: true }));

  const check_id = getState().qaqc.curentCheck!.db_id;
  const end = () =>
    dispatch(actions.qaqcEndRequest({ store, check_id, questions: [], racks: [], description: '' }));
  context.backend.fail('EndQAQCMutation', 'offline', 1);
  end();
  await waitFor(() => expect(getState().qaqc.error).toEqual({ hasError: true, message: 'Lỗi kết nối' }));
  expect(getState().qaqc.dataCache).toHaveLength(getState().qaqc.data.length);
  end();
  await waitFor(() => expect(getState().qaqc.error).toEqual({ hasError: false }));
});

describe('an interrupted check', () => {
  async function openCheck() {
    const { dispatch, getState } = createAppStore();
    const store = context.backend.world.people.areaManager.stores[0]!.db_id;
    const run = () => getState().qaqc;
    const start = async () => {
      dispatch(actions.qaqcResetStateByKey({ key: 'state' }));
      dispatch(actions.qaqcStartRequest({ store_id: store, draft: draftFor(run(), store) }));
      await waitFor(() => expect(run().isLoading).toBe(false));
    };
    await start();
    const [question] = run().data;
    dispatch(actions.qaqcCheckQuestion({ db_id: question!.db_id, value: true }));
    const check_id = run().curentCheck!.db_id;
    const questions = [{ item_id: question!.db_id, description: '', status: 'Yes' as const }];
    const end = () =>
      dispatch(actions.qaqcEndRequest({ store, check_id, questions, racks: [], description: 'Sạch sẽ' }));
    return { store, run, start, end, check_id };
  }

  test('goes on without a network', async () => {
    const { run, start, check_id } = await openCheck();
    const { data, racks } = run();
    context.backend.fail('*', 'offline');
    await start();
    expect(run()).toMatchObject({ data, racks, curentCheck: { db_id: check_id }, errorStart: null });
  });

  test.each([
    'no field',
    'description',
    'db_status',
    'storeQualityControlQuestion',
    'storeQualityControlCheckQuestions',
  ])(
    'is not made twice if it was sent before the app closed, and the service leaves out %s',
    async (field) => {
      const { store, run, start, end } = await openCheck();
      leaveOut(field);
      context.backend.fail('*', 'lost');
      end();
      await waitFor(() => expect(run().error?.hasError).toBe(true));
      context.backend.mend();
      await start();
      expect(run()).toMatchObject({ curentCheck: null, error: { hasError: false } });
      expect(draftFor(run(), store)).toBeUndefined();
    },
  );

  describe('that another phone has ended meanwhile', () => {
    async function beOvertaken() {
      const opened = await openCheck();
      const check = checksOf(context.backend.world).checks.find(({ db_id }) => db_id === opened.check_id)!;
      check.end_time = '2026-01-05 09:00:00';
      return opened;
    }

    test('is not called saved, and its answers stay, also when it is sent again', async () => {
      const { store, run, end } = await beOvertaken();
      for (const failure of ['offline', 'lost'] as const) {
        context.backend.fail('EndQAQCMutation', failure, 1);
        end();
        await waitFor(() => expect(run().error).toMatchObject({ message: 'Lỗi kết nối' }));
        end();
        await waitFor(() =>
          expect(run().error).toMatchObject({ message: expect.stringContaining('máy khác') as string }),
        );
      }
      expect(draftFor(run(), store)).toBeDefined();
    });

    test('goes on as a new one, and says so', async () => {
      const { run, start, check_id } = await beOvertaken();
      await start();
      expect(run()).toMatchObject({ isAnew: true, data: [{ check: true }, ...Array<object>(8).fill({})] });
      expect(run().curentCheck).not.toEqual({ db_id: check_id });
    });
  });
});
