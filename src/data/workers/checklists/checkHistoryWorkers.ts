import type { SagaIterator } from 'redux-saga';
import { put, select, takeEvery, takeLatest } from 'redux-saga/effects';
import { graphql } from 'relay-runtime';

import type { storeQualityControlQuery } from '@/__generated__/storeQualityControlQuery.graphql';
import { actions, types } from '@/store/actions';
import { isOfUse } from '@/store/checklists/drafts';
import type { ActionRecord } from '@/store/kit/createSliceKit';
import type { RootState } from '@/store/rootReducer';

import { postForField } from '../../graphql/postOperation';
import { serve } from '../serve';

const getHistory = postForField<storeQualityControlQuery>(graphql`
  query storeQualityControlQuery(
    $limit: Int
    $page: Int
    $id: Int
    $code: String
    $store_id: [Int]
    $end_time_not_null: Int
  ) {
    storeQualityControl(
      limit: $limit
      page: $page
      id: $id
      code: $code
      end_time_not_null: $end_time_not_null
      store_id: $store_id
    ) {
      ...StoreCheckRow @relay(mask: false)
    }
  }
`);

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
      call: getHistory,
      success: (data) => actions.qaqcGetHistorySuccess({ data: data ?? [] }),
      failure: (data) => actions.qaqcGetHistoryFailure({ data }),
      unknownError: 'Xảy ra lỗi',
    }),
  ),
];
