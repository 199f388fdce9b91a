import { useOnChange } from '@/components/utils/useOnChange';
import type { News } from '@/data/once/newsOf';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { LeaveRequest } from './leaveQueries';

/** Tells every open leave screen how a request stands now; without one, that there may be another or a changed one. */
export function useTellLeave(): Pick<News<LeaveRequest>, 'tell'> {
  const dispatch = useAppDispatch();
  return {
    tell: (itemResponse) =>
      dispatch(
        actions.dayOffSetProps(itemResponse ? { itemResponse } : { errorCancel: { hasError: false } }),
      ),
  };
}

/** What leave screens tell each other: how a request has changed, and that a new one may have been filed. */
export function useLeaveNews(onChanged: (request: { db_id: number }) => void, onFiled: () => void) {
  const { itemResponse, errorCancel } = useAppSelector((state) => state.dayOff);
  useOnChange(itemResponse, (request) => request && onChanged(request));
  useOnChange(errorCancel, (outcome) => outcome && !outcome.hasError && onFiled());
}
