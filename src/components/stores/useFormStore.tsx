import { useEffect, useEffectEvent } from 'react';

import { systemAlert } from '@/platform/systemAlert';
import { useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { StoreLine } from './StoreLine';
import { useRealStore } from './useRealStore';
import { useStoreUpdate } from './useStoreUpdate';

interface Options {
  /** What the form is about belongs to the employee's store: it is searched for only when there is none. */
  isGiven?: boolean;
}

/**
 * The store that a form is about: the one where the phone stands when the form opens.
 *
 *     const { storeLine, isSearching, storeToSend } = useFormStore();
 *
 * Draw `storeLine`, and let nobody send while `isSearching`: it might go to the store of the place before.
 */
export function useFormStore({ isGiven = false }: Options = {}) {
  const store = useRealStore();
  const errorGetStore = useAppSelector((state) => state.user.errorGetStore);
  const { error, isSearching, locate } = useStoreUpdate({ isQuiet: true });
  const search = () => void locate();
  const begin = useEffectEvent(() => {
    if (!isGiven || !store) search();
  });
  useEffect(() => begin(), [isGiven]);

  return {
    isSearching,
    storeLine: (
      <StoreLine
        store={store}
        isSearching={isSearching}
        hasNoPosition={error !== null}
        onRetry={!store || error !== null || (errorGetStore && errorGetStore.hasError) ? search : undefined}
      />
    ),
    /** The store; without one it offers to search again, and there is nothing to send. */
    storeToSend(): StoreRecord | null {
      if (!store) {
        void systemAlert(
          'Thông báo',
          'Vui lòng cập nhật cửa hàng',
          [{ text: 'Bỏ qua' }, { text: 'Cập nhật', onPress: search }],
          { cancelable: false },
        );
      }
      return store;
    },
  };
}
