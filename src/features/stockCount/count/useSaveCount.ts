import { useOverlay } from '@/navigation/useOverlay';
import { useAppSelector } from '@/store/hooks';
import type { CountLine, SavedCountLine } from '@/store/stockCount/CountLine';

import { useTellCount } from '../shared/useCountNews';
import { useSubmitCount } from '../shared/useSubmitCount';
import { saveCount } from './saveCount';
import type { CountPlace } from './useCountPlace';

/**
 * Saves the quantities that were entered in a line, and then closes the screen. Where a colleague was faster and the
 * employee leaves it at that, what was entered stays.
 */
export function useSaveCount(line: CountLine, { store, period }: CountPlace, close: () => void) {
  const employee_id = useAppSelector((state) => state.user.employee_id);
  const { notice, tell } = useOverlay();
  const tellCount = useTellCount();

  return useSubmitCount<CountLine, SavedCountLine>({
    send(seen) {
      if (store && period)
        return saveCount({
          line,
          store: store.db_id,
          check_id: period.db_id,
          employee_id,
          seen,
          news: { tell: tellCount },
        });
      tell({ message: store ? 'Hiện chưa có đợt kiểm kê' : 'Bạn chưa chọn cửa hàng' });
    },
    failure: { fallback: 'Thao tác thất bại, xảy ra lỗi' },
    onSent() {
      close();
      notice('Cập nhật thành công');
    },
  });
}
