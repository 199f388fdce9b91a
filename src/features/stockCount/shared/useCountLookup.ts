/*
 * Gives a function that takes a scanned or chosen code, finds its line with `findCountLine` and
 * opens the matching screen through the Redux actions. It needs the store and the current period
 * from the state and stops with a message when either is missing. An unknown code and a failed
 * request end in an overlay message instead of a screen.
 */
import { useRounds } from '@/components/utils/useRounds';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { findCountLine } from './findCountLine';

const NOT_COUNTED = 0;
const UNKNOWN_CODE = 'Mã QR không hợp lệ. Vui lòng cung cấp lại mã QR';
const button = 'Quét mã QR khác';

/**
 * Opens the product with a code or SKU to be counted. What it gives is what a scanner does with a code, or a search
 * with a choice.
 */
export function useCountLookup(onOpened?: () => void) {
  const store = useAppSelector((state) => state.user.store);
  const period = useAppSelector((state) => state.checksum.currentInventory);
  const dispatch = useAppDispatch();
  const whenOnTop = useWhenOnTop();
  const beginRound = useRounds();
  const { busy, tell, tellFailure } = useOverlay();

  return async function lookUp(sku: string) {
    if (!store || !period) {
      tell({ message: 'Thao tác thất bại. Vui lòng thử lại' });
      return;
    }
    const isLatest = beginRound();
    try {
      const found = await busy(findCountLine({ sku, store: store.db_id, check_id: period.db_id }));
      // Checked again after the wait, so that an outdated look-up neither opens a screen nor shows
      // a message.
      if (!isLatest()) return;
      if (!found) {
        tell({ message: UNKNOWN_CODE, button });
        return;
      }
      const { line, isNew } = found;
      whenOnTop(() => {
        // A listed line with status 0 is opened by its id alone. A line that was just added goes
        // to the detail screen as a whole object even if its status is 0, and so does a line with
        // any other status.
        dispatch(
          line.db_status === NOT_COUNTED && !isNew
            ? actions.navCheckSumUpdateStore({ id: line.db_id })
            : actions.navCheckSumScanDetail({ data: line }),
        );
        onOpened?.();
      });
    } catch (error) {
      if (isLatest()) tellFailure(error, { fallback: UNKNOWN_CODE, button });
    }
  };
}
