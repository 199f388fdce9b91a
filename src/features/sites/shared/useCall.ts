import { useOverlay } from '@/navigation/useOverlay';
import { dial } from '@/platform/dial';

/** Calls somebody from the phone, or says why that can't be. */
export function useCall() {
  const { tell } = useOverlay();
  return async (phone?: string | null) => {
    if (!phone) tell({ message: 'Không có thông tin sđt' });
    else if (!(await dial(phone))) tell({ message: `Máy này không gọi được. Số điện thoại: ${phone}` });
  };
}
