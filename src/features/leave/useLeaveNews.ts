import { useOnChange } from '@/components/utils/useOnChange';
import { useAppSelector } from '@/store/hooks';

/** What leave screens tell each other: how a request has changed, and that a new one was filed. */
export function useLeaveNews(
  onChanged: (request: { db_id: number }) => void,
  onFiled: () => void = () => {},
) {
  const { itemResponse, errorCancel } = useAppSelector((state) => state.dayOff);
  useOnChange(itemResponse, (request) => request && onChanged(request));
  useOnChange(errorCancel, (outcome) => outcome && !outcome.hasError && onFiled());
}
