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
  /** The store whose thing the form is about, wherever the phone is taken. */
  store?: StoreRecord | null;
}

/**
 * The store that a form is about: the one where the phone stands when the form opens.
 *
 *     const { storeLine, isSearching, storeToSend } = useFormStore();
 *
 * Draw `storeLine`, and let nobody send while `isSearching`: it might go to the store of the place before.
 */
export function useFormStore({ isGiven = false, store: owner }: Options = {}) {
  const ownStore = useRealStore();
  const store = owner ?? ownStore;
  const errorGetStore = useAppSelector((state) => state.user.errorGetStore);
  const { error, isSearching, locate } = useStoreUpdate({ isQuiet: true });
  const search = () => void locate();
  const begin = useEffectEvent(() => {
    if (!isGiven || !store) search();
  });
  useEffect(() => begin(), [isGiven]);
  const hasFailed = error !== null || (errorGetStore && errorGetStore.hasError);

  return {
    isSearching,
    storeLine: (
      <StoreLine
        store={store}
        isSearching={isSearching}
        hasNoPosition={error !== null}
        onRetry={!store || (!owner && hasFailed) ? search : undefined}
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
