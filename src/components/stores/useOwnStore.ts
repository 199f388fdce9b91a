import { useOverlay } from '@/navigation/useOverlay';
import { useAppSelector } from '@/store/hooks';

/** Gives the store that the employee works in. Without one it says so, and there is nothing to send. */
export function useOwnStore() {
  const store = useAppSelector((state) => state.user.store);
  const { tell } = useOverlay();
  return () => {
    if (!store) tell({ message: 'Bạn chưa chọn cửa hàng' });
    return store;
  };
}
