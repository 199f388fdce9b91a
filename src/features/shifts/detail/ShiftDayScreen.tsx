import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { CreateStoreUserWorkingConfirmationMutation } from '@/__generated__/CreateStoreUserWorkingConfirmationMutation.graphql';
import type { HistoryDetailTrackingsQuery } from '@/__generated__/HistoryDetailTrackingsQuery.graphql';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { EmptyView } from '@/components/states/EmptyView';
import { dateText } from '@/components/utils/dateText';
import { runOperation } from '@/data/graphql/runOperation';

import { convertValueStatusToDdID } from '../shared/shiftStatuses';
import { ShiftDetailCard } from './ShiftDetailCard';
import { ModalReason } from './ModalReason';
import { ShiftCardFrame } from './ShiftCardFrame';

const query = graphql`
  query HistoryDetailTrackingsQuery(
    $id: Int
    $working_date_greater_than_equal: String
    $working_date_less_than_equal: String
  ) {
    storeUserWorkingShift(
      id: $id
      working_date_greater_than_equal: $working_date_greater_than_equal
      working_date_less_than_equal: $working_date_less_than_equal
    ) {
      db_id
      total_working_time
      status
      db_status
      store {
        address
        district
        code
      }
      storeWorkingShift {
        db_id
        name
        start_time
        end_time
      }
      storeUserWorkingConfirmation {
        description
      }
      confirmed_reason
      apiPermissions
      storeUserWorkingShiftTrackings {
        status
        db_status
        created_at
      }
    }
  }
`;

const mutation = graphql`
  mutation CreateStoreUserWorkingConfirmationMutation($working_shift_id: Int!, $description: String!) {
    createStoreUserWorkingConfirmation(working_shift_id: $working_shift_id, description: $description) {
      ...ShiftRow @relay(mask: false)
      storeWorkingShift {
        db_id
        type
      }
      user {
        db_id
        name
        employee_id
      }
      storeUserWorkingShiftTrackings {
        status
        db_status
        created_at
      }
      apiPermissions
    }
  }
`;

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
  const shifts = useWholeQuery<HistoryDetailTrackingsQuery>(query, asked);
  const [disputedId, setDisputedId] = useState<number | null>(null);
  const overlay = useOverlay();

  async function requestConfirmation(description: string) {
    setDisputedId(null);
    if (disputedId === null) return;
    try {
      const { createStoreUserWorkingConfirmation: changed } = await overlay.busy(
        runOperation<CreateStoreUserWorkingConfirmationMutation>(mutation, {
          working_shift_id: disputedId,
          description,
        }),
      );
      const wanted = filterData?.statusSelected;
      if (!changed) return;
      if (wanted && convertValueStatusToDdID(wanted.value) !== changed.db_status)
        shifts.removeRow(disputedId);
      else shifts.changeRow(disputedId, { ...changed, storeUserWorkingConfirmation: { description } });
    } catch (error) {
      // Its answer may have got lost: then the shift shows the request all the same.
      shifts.refresh();
      overlay.tellFailure(error, { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' });
    }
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
        <ModalReason onPressCloseModal={() => setDisputedId(null)} onPressConfirm={requestConfirmation} />
      ) : null}
    </ScreenFrame>
  );
}
