/*
 * Shows an employee the shift that a notification names. It works like the manager's screen for a
 * notified shift, but asks through the employee's own field and gives the cards no action, so
 * there is nothing to approve. An id that is missing or no positive whole number leads to a text
 * in place of the cards.
 */
import { graphql } from 'relay-runtime';

import type { DetailWorkingShiftScreenQuery } from '@/__generated__/DetailWorkingShiftScreenQuery.graphql';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { useTellNewer } from '@/components/lists/useTellNewer';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { NoShifts } from '@/features/shifts/shared/NoShifts';
import { ShiftCards } from '@/features/shifts/shared/ShiftCards';
import { shiftNews } from '@/features/shifts/shared/shiftNews';
import { useRoute } from '@/navigation/useRoute';

import { dayOfShift, noticedShift } from './noticedShift';

/**
 * Asks for confirmed_reason too, which the manager's query for a single shift leaves out.
 */
const query = graphql`
  query DetailWorkingShiftScreenQuery($id: Int) {
    storeUserWorkingShift(id: $id) {
      ...WorkedShift @relay(mask: false)
      confirmed_reason
      storeUserWorkingConfirmation {
        description
      }
    }
  }
`;

/** The employee's own shift, once a notification has told that it was approved. */
export function DetailWorkingShiftScreen() {
  const id = noticedShift(useRoute<'DetailWorkingShiftScreen'>().params);
  // A null id must not reach the service, which would take it as no restriction.
  const shifts = useWholeQuery<DetailWorkingShiftScreenQuery>(query, { id }, { skip: !id });
  useTellNewer(shiftNews, {}, shifts.rows[0]);
  return (
    <ScreenFrame title="Ca làm việc được duyệt của bạn">
      {id ? (
        <ShiftCards shifts={shifts} headingOf={dayOfShift} />
      ) : (
        <NoShifts text="Không tìm thấy ca làm việc" />
      )}
    </ScreenFrame>
  );
}
