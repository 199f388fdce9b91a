import { useStore } from 'react-redux';
import { graphql } from 'relay-runtime';

import type { StoreNowQuery } from '@/__generated__/StoreNowQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import type { AppAction } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import type { StoreRecord } from '@/store/user/Employee';
import { isStandIn } from '@/store/user/fallbackStore';

/**
 * Asks how the employee's store stands now. The phone may have found it months ago: its manager, whom delivery orders
 * name, and what is said of an epidemic around it change.
 */
export function useRenewStore() {
  const { getState, dispatch } = useStore<RootState, AppAction>();
  const whenOnTop = useWhenOnTop();

  return async function renewStore() {
    const { store } = getState().user;
    if (!store?.code || isStandIn(store)) return;
    const answer = await runOperation<StoreNowQuery>(query, { code: store.code }).catch(() => null);
    const now = answer?.store?.find((found) => found?.db_id === store.db_id);
    if (!now) return;
    // Screens above home take a new store for another choice.
    whenOnTop(() => {
      if (getState().user.store === store)
        dispatch(actions.userresetStateByKey({ store: now as StoreRecord }));
    });
  };
}

const query = graphql`
  query StoreNowQuery($code: String!) {
    store(code: $code, app: Employee) {
      ...StoreFields @relay(mask: false)
    }
  }
`;
