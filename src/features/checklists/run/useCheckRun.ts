import { useEffect, useEffectEvent, useState } from 'react';

import { useOnChange } from '@/components/utils/useOnChange';
import { useOverlay } from '@/navigation/useOverlay';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { runActions } from '@/store/checklists/checkRuns';
import { draftFor, isOfUse } from '@/store/checklists/drafts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { finishedCheckOf } from './finishedCheckOf';
import type { CheckKind } from '../CheckKind';

/** Starts a check with its screen, or goes on with an interrupted one, and closes the screen when it has ended. */
export function useCheckRun(kind: CheckKind) {
  const { slice, marks } = kind;
  const actions = runActions(slice);
  const run = useAppSelector((state) => state[slice]);
  const currentStore = useAppSelector((state) => state.user.store);
  /** The check stays with its store, wherever the phone is taken meanwhile. */
  const [store] = useState(currentStore);
  const dispatch = useAppDispatch();
  const { goBack } = useRoute();
  const { ask, notice, tell } = useOverlay();
  const whenOnTop = useWhenOnTop();

  function start() {
    if (!store) return;
    const store_id = store.db_id;
    dispatch(actions.startRequest({ store_id, store_code: store.code, draft: draftFor(run, store_id) }));
  }
  const startFirst = useEffectEvent(start);
  useEffect(() => {
    startFirst();
    return () => void dispatch(actions.resetStateByKey({ key: 'state' }));
  }, [dispatch, actions]);
  useReturn(() => {
    if (run.cacheStore === null || isOfUse(run)) return;
    dispatch(actions.resetStateByKey({ key: 'state' }));
    start();
    tell({
      message: `Lượt kiểm tra ngày ${run.checkDate} chưa được gửi. Hôm nay bạn kiểm tra lại từ đầu.`,
      button: 'OK',
    });
  });

  useOnChange(run.errorStart, (failure) => {
    if (failure?.hasError) tell({ message: failure.message, button: 'OK', onClose: goBack });
  });
  useOnChange(run.isAnew, (isAnew) => {
    if (!isAnew) return;
    ask({
      message:
        'Lượt kiểm tra đang làm dở đã kết thúc, có thể từ một máy khác. Bạn giữ lại những gì đã ghi ở máy này để gửi thành một lượt mới, hay xoá đi?',
      yes: 'Xoá',
      no: 'Giữ lại',
      suggests: 'no',
      onYes() {
        dispatch(actions.resetStateByKey({ key: 'cache' }));
        goBack();
      },
    });
  });
  useOnChange(run.error, (ended) => {
    if (ended?.hasError) tell({ message: ended.message });
    if (ended?.hasError !== false) return;
    notice('QAQC Thành công');
    whenOnTop(goBack);
  });

  return {
    run,
    store,
    actions,
    showSaving: (showModal: boolean) => dispatch(actions.resetStateByKey({ showModal })),
    describe: (text: string) => dispatch(actions.describe({ text })),
    end() {
      if (!store || !run.curentCheck) return;
      const missing = marks.save.missingIn?.(run.data);
      if (missing) return tell({ message: missing, button: 'OK' });
      const check = finishedCheckOf(kind, {
        dataCache: run.data,
        racksCache: run.racks,
        description: run.description,
        cacheStore: store.db_id,
        cacheCheck: run.curentCheck.db_id,
      });
      if (check) dispatch(actions.endRequest(check));
    },
  };
}
