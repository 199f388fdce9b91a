import type { SagaIterator } from 'redux-saga';
import { put, select, takeEvery, takeLatest } from 'redux-saga/effects';

import type { QaqcHistoryDetailQuery } from '@/__generated__/QaqcHistoryDetailQuery.graphql';
import type { storeQualityControlQuery } from '@/__generated__/storeQualityControlQuery.graphql';
import { actions, types } from '@/store/actions';
import { isOfUse } from '@/store/checklists/drafts';
import type { ActionRecord } from '@/store/kit/createSliceKit';
import type { RootState } from '@/store/rootReducer';

import { serve } from '../serve';
import { getHistory, getHistoryDetail } from './storeCheckService';

/** Answers of an earlier day are not for today's check. */
function* dropOldDraft({ payload }: ActionRecord<{ checkDate?: string | null }>): SagaIterator<void> {
  const { checkDate } = payload;
  const { isFinished } = (yield select((state: RootState) => state.qaqc)) as RootState['qaqc'];
  if (checkDate && !isOfUse({ checkDate, isFinished }))
    yield put(actions.qaqcResetStateByKey({ key: 'cache' }));
}

export const checkHistoryWorkers = [
  takeEvery(types.NAV_HISTORY_QAQC, dropOldDraft),
  takeLatest(
    types.QAQC_GET_HISTORY_REQUEST,
    serve({
      call: (page: storeQualityControlQuery['variables']) => getHistory(page),
      success: (data) => actions.qaqcGetHistorySuccess({ data: data ?? [] }),
      failure: (data) => actions.qaqcGetHistoryFailure({ data }),
      unknownError: 'Xảy ra lỗi',
    }),
  ),
  takeLatest(
    types.QAQC_GET_HISTORY_DETAIL_REQUEST,
    serve({
      call: (check: QaqcHistoryDetailQuery['variables']) => getHistoryDetail(check),
      success: (data) => actions.qaqcGetHistoryDetailSuccess({ data: data?.[0] ?? null }),
      failure: (data) => actions.qaqcGetHistoryDetailFailure({ data }),
      unknownError: 'Xảy ra lỗi',
    }),
  ),
];
