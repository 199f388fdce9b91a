import { takeLatest } from 'redux-saga/effects';

import { actions, types } from '@/store/actions';
import type { TrackedRack } from '@/store/cluster/pogSlice';

import { requestTrackingList } from '../calls/requestTrackingList';
import { isAuthStatus } from '../AlreadyShownError';
import { authFailure } from '../authFailure';
import { ServiceError } from '../ServiceError';
import { serve } from './serve';

async function findRacks(page: { page: number; limit: number }): Promise<TrackedRack[]> {
  const { status, data } = await requestTrackingList(page);
  if (isAuthStatus(status)) throw authFailure(status);
  const items = (data as { data?: { items?: TrackedRack[] } } | undefined)?.data?.items;
  if (!items) throw new ServiceError();
  return items;
}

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
