import type { HistoryDetailTrackingsQuery } from '@/__generated__/HistoryDetailTrackingsQuery.graphql';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { useTellNewer } from '@/components/lists/useTellNewer';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { dateText } from '@/components/utils/dateText';
import { useRoute } from '@/navigation/useRoute';

import { ShiftCards } from '../shared/ShiftCards';
import { shiftNews } from '../shared/shiftNews';
import { dayShiftsQuery, requestConfirmation } from './requestConfirmation';

/** One shift of a day, or all of them: then both bounds are that day, as "YYYY-MM-DD". */
export interface ShiftDayParams {
  id?: number | null;
  working_date_greater_than_equal?: string | null;
  working_date_less_than_equal?: string | null;
  /** Of one shift, as the list behind shows it. */
  status?: string | null;
  /** The filter of the list behind: a shift that no longer fits it leaves this screen too. */
  filterData?: { statusSelected?: { value?: string | null } | null } | null;
}

/** An employee's shifts of a day, each with its starts and ends; a manager can be asked to confirm one. */
export function ShiftDayScreen() {
  const { filterData, status, ...asked } = useRoute<'HistoryDetail'>().params;
  const shifts = useWholeQuery<HistoryDetailTrackingsQuery>(dayShiftsQuery, asked);
  useTellNewer(shiftNews, { status }, status == null ? null : shifts.rows[0]);
  return (
    <ScreenFrame title={dateText(asked.working_date_less_than_equal, 'DD-MM-YYYY')}>
      <ShiftCards
        shifts={shifts}
        wantedStatus={filterData?.statusSelected?.value}
        action={{
          text: 'Gửi yêu cầu xác nhận',
          permission: 'createStoreUserWorkingConfirmation',
          send: requestConfirmation,
        }}
      />
    </ScreenFrame>
  );
}
