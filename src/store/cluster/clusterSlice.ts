/*
 * Holds the list of clusters and how its loading stands. A request raises isLoading and clears the
 * last error, then success replaces the whole list or failure records a message.
 */
import { createActionGroup, payload } from '../kit/createActionGroup';
import type { OutcomeRecord } from '../OutcomeRecord';

export interface Cluster {
  label: string;
}

export interface ClusterState {
  clusterList: readonly Cluster[];
  isLoading: boolean;
  error: OutcomeRecord | null;
}

export const clusterGroup = createActionGroup('Cluster', {
  clusterGetListRequest: ['CLUSTER_GET_LIST_REQUEST'],
  clusterGetListSuccess: ['CLUSTER_GET_LIST_SUCCESS', payload<{ data: readonly Cluster[] }>],
  clusterGetListFailure: ['CLUSTER_GET_LIST_FAILURE', payload<{ data: string }>],
});

export const clusterReducer = clusterGroup.createSlice<ClusterState>(
  { clusterList: [], isLoading: false, error: null },
  {
    CLUSTER_GET_LIST_REQUEST: (state) => ({ ...state, isLoading: true, error: null }),
    CLUSTER_GET_LIST_SUCCESS: (state, { data }) => ({ ...state, isLoading: false, clusterList: data }),
    // The failure's text travels under data and is renamed to message here. Clusters from an
    // earlier load stay in the list.
    CLUSTER_GET_LIST_FAILURE: (state, { data: message }) => ({
      ...state,
      isLoading: false,
      error: { hasError: true, message },
    }),
  },
);
