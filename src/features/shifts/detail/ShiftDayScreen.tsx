import { useState } from 'react';

import type { HistoryDetailTrackingsQuery } from '@/__generated__/HistoryDetailTrackingsQuery.graphql';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { EmptyView } from '@/components/states/EmptyView';
import { dateText } from '@/components/utils/dateText';
import { convertValueStatusToDdID } from '@/config/shiftStatus';
import { useRoute } from '@/navigation/useRoute';

import { ShiftCardFrame } from '../shared/ShiftCardFrame';
import { ModalReason } from './ModalReason';
import { dayShiftsQuery, requestConfirmation, type DayShift } from './requestConfirmation';
import { ShiftDetailCard } from './ShiftDetailCard';

/** One shift of a day, or all of them: then both bounds are that day, as "YYYY-MM-DD". */
export interface ShiftDayParams {
  id?: number | null;
  working_date_greater_than_equal?: string | null;
  working_date_less_than_equal?: string | null;
  /** The filter of the list behind: a shift that no longer fits it leaves this screen too. */
  filterData?: { statusSelected?: { value?: string | null } | null } | null;
}

/** An employee's shifts of a day, each with its starts and ends; a manager can be asked to confirm one. */
export function ShiftDayScreen() {
  const { filterData, ...asked } = useRoute<'HistoryDetail'>().params;
  const shifts = useWholeQuery<HistoryDetailTrackingsQuery>(dayShiftsQuery, asked);
  const [disputedId, setDisputedId] = useState<number | null>(null);

  function takeOver(shiftId: number, changes: Partial<DayShift>) {
    const wanted = filterData?.statusSelected;
    const fits = !wanted || convertValueStatusToDdID(wanted.value) === changes.db_status;
    if (fits) shifts.changeRow(shiftId, changes);
    else shifts.removeRow(shiftId);
  }

  return (
    <ScreenFrame title={dateText(asked.working_date_less_than_equal, 'DD-MM-YYYY')}>
      <PagedList
        source={shifts}
        empty={
          <ShiftCardFrame>
            <EmptyView text="Bạn không có ca làm việc" />
          </ShiftCardFrame>
        }
        renderItem={(shift) => (
          <ShiftDetailCard item={shift} onPressRequest={() => setDisputedId(shift.db_id ?? null)} />
        )}
      />
      {disputedId !== null ? (
        <ModalReason
          onClose={() => setDisputedId(null)}
          send={(reason) => requestConfirmation(disputedId, reason)}
          onSent={(changes) => takeOver(disputedId, changes)}
          // Somebody may have been faster: below the dialog, the shift is shown as it is now.
          onFailed={shifts.refresh}
          failure={{ fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' }}
        />
      ) : null}
    </ScreenFrame>
  );
}
