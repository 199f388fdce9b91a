import { takeLatest } from 'redux-saga/effects';

import { APIConstants } from '@/config/settings';
import { actions, types } from '@/store/actions';
import type { Cluster } from '@/store/cluster/clusterSlice';

import { askWithToken } from '../askWithToken';
import { isAuthStatus } from '../AlreadyShownError';
import { authFailure, currentSession } from '../authFailure';
import { callService } from '../callService';
import { parseResult } from '../graphql/graphqlFetch';
import { ServiceError } from '../ServiceError';
import { serve } from './serve';

async function getClusterList(): Promise<Cluster[]> {
  const session = currentSession();
  const answer = await askWithToken((token) =>
    callService(APIConstants.API_GET_CLUSTER_URL, {
      headers: {
        Authorization: `Bearer ${token}`,
        Accept: 'application/json',
        'content-type': 'application/json',
      },
    }),
  );
  if (isAuthStatus(answer.status)) throw authFailure(answer.status, session);
  const { data } = parseResult<unknown>(answer);
  if (!Array.isArray(data)) throw new ServiceError();
  return data as Cluster[];
}

export const clusterWorkers = [
  takeLatest(
    types.CLUSTER_GET_LIST_REQUEST,
    serve({
      call: getClusterList,
      success: (data) => actions.clusterGetListSuccess({ data }),
      failure: (data) => actions.clusterGetListFailure({ data }),
    }),
  ),
];
