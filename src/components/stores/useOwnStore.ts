import { useOverlay } from '@/navigation/useOverlay';

import { useRealStore } from './useRealStore';
import { useStoreChoice } from './useStoreChoice';

/**
 * Gives the store that the employee works in. Without one it offers to look for it, and there is nothing to send; nor is
 * there while one is looked for.
 */
export function useOwnStore() {
  const store = useRealStore();
  const { isSearching, search, openList } = useStoreChoice({ isOverlaid: true });
  const { ask, choose, tell } = useOverlay();
  return () => {
    if (isSearching) {
      tell({ message: 'Cửa hàng đang được cập nhật. Vui lòng thử lại sau giây lát.' });
      return null;
    }
    if (!store && openList)
      choose({
        title: 'Bạn chưa chọn cửa hàng',
        choices: [
          { text: 'Sử dụng GPS', onPress: search },
          { text: 'Danh sách cửa hàng', onPress: openList },
        ],
      });
    else if (!store)
      ask({ message: 'Bạn chưa chọn cửa hàng', yes: 'Cập nhật cửa hàng', no: 'Đóng', onYes: search });
    return store;
  };
}
