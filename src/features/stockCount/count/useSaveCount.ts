import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { CountLine } from '@/store/stockCount/CountLine';

import { useAskToReplaceCount } from '../shared/useAskToReplaceCount';
import { saveCount } from './saveCount';

/**
 * Saves a count and then closes its screen. Where a colleague was faster and the employee leaves it at that, what was
 * entered stays. The screens below take over the line either way.
 */
export function useSaveCount(close: () => void) {
  const { employee_id, store } = useAppSelector((state) => state.user);
  const period = useAppSelector((state) => state.checksum.currentInventory);
  const dispatch = useAppDispatch();
  const askToReplace = useAskToReplaceCount();
  const submit = useSubmit();
  const { notice, tell } = useOverlay();

  function save(line: CountLine, replaces = line.check_time) {
    if (!store || !period) {
      tell({ message: store ? 'Hiện chưa có đợt kiểm kê' : 'Bạn chưa chọn cửa hàng' });
      return;
    }
    void submit({
      send: () => saveCount({ line, store: store.db_id, check_id: period.db_id, employee_id, replaces }),
      failure: { fallback: 'Thao tác thất bại, xảy ra lỗi' },
      async onSent({ line: current, isOthers }) {
        if (isOthers) {
          const { user, check_time } = current;
          if (await askToReplace({ name: user?.name, time: check_time })) save(line, check_time);
          else dispatch(actions.checksumUpdateStockSuccess(current));
          return;
        }
        close();
        dispatch(actions.checksumUpdateStockSuccess(current));
        notice('Cập nhật thành công');
      },
    });
  }

  return (line: CountLine) => save(line);
}
