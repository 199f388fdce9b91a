import { useOverlay } from '@/navigation/useOverlay';

import { useRealStore } from './useRealStore';
import { useStoreUpdate } from './useStoreUpdate';

/** Gives the store that the employee works in. Without one it offers to look for it, and there is nothing to send. */
export function useOwnStore() {
  const store = useRealStore();
  const { locate } = useStoreUpdate();
  const { ask } = useOverlay();
  return () => {
    if (!store)
      ask({
        message: 'Bạn chưa chọn cửa hàng',
        yes: 'Cập nhật cửa hàng',
        no: 'Đóng',
        onYes: () => void locate(),
      });
    return store;
  };
}
