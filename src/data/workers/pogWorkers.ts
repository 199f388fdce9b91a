import { takeLatest } from 'redux-saga/effects';

import { actions, types } from '@/store/actions';
import type { TrackedRack } from '@/store/cluster/pogSlice';

import { requestTrackingList } from '../calls/requestTrackingList';
import { isAuthStatus } from '../AlreadyShownError';
import { authFailure, currentSession } from '../authFailure';
import { answered } from '../rest/restResult';
import { present } from './present';
import { serve } from './serve';

async function findRacks(page: { page: number; limit: number }): Promise<TrackedRack[]> {
  const session = currentSession();
  const { status, data } = await answered(requestTrackingList(page));
  if (isAuthStatus(status)) throw authFailure(status, session);
  return present((data as { data?: { items?: TrackedRack[] } } | undefined)?.data?.items);
}

/** No screen sends this request. */
export const pogWorkers = [
  takeLatest(
    types.POG_GET_TRACKING_LIST,
    serve({
      call: findRacks,
      success: (data, { page, limit }) => actions.pogGetTrackingListSuccess({ data, page, limit }),
      failure: (data) => actions.pogGetTrackingListError({ data }),
    }),
  ),
];
