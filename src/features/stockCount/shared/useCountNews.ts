import { useOnChange } from '@/components/utils/useOnChange';
import { UNKNOWN_ERROR } from '@/config/UNKNOWN_ERROR';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SavedCountLine } from '@/store/stockCount/CountLine';

/** Hears how a product stands after a count; or nothing, where nobody can tell whether it was counted. */
export function useCountNews(react: (line?: SavedCountLine) => void) {
  const { error: outcome, updateStoreCheckInventoryItem: line } = useAppSelector(({ checksum }) => checksum);
  useOnChange(outcome, () => outcome && react((!outcome.hasError && line) || undefined));
}

export function useTellCount() {
  const dispatch = useAppDispatch();
  return (line?: SavedCountLine) =>
    void dispatch(
      line
        ? actions.checksumUpdateStockSuccess(line)
        : actions.checkSumResetStateByKeyOld({ error: { hasError: true, message: UNKNOWN_ERROR } }),
    );
}
