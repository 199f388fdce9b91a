/*
 * Opens the shift named in a notification and lets the manager approve it on its card. The id from
 * the params is checked first; a usable one goes to the query, and the rows go to ShiftCards with
 * the shared approval action. Each card is headed by its date, as nothing else here tells the day.
 */
import type { DetailWorkingShiftManagerScreenQuery } from '@/__generated__/DetailWorkingShiftManagerScreenQuery.graphql';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { useTellNewer } from '@/components/lists/useTellNewer';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { NoShifts } from '@/features/shifts/shared/NoShifts';
import { ShiftCards } from '@/features/shifts/shared/ShiftCards';
import { shiftNews } from '@/features/shifts/shared/shiftNews';
import { useRoute } from '@/navigation/useRoute';

import { staffShiftQuery } from './approveShift';
import { dayOfShift, noticedShift } from './noticedShift';
import { approval } from './approval';

/** One shift of the staff, which a notification asks its manager to approve. */
export function DetailWorkingShiftManagerScreen() {
  const id = noticedShift(useRoute<'DetailWorkingShiftManagerScreen'>().params);
  // Skipped without an id, because the service would then answer with every shift.
  const shifts = useWholeQuery<DetailWorkingShiftManagerScreenQuery>(staffShiftQuery, { id }, { skip: !id });
  // The first row is the only one expected, and undefined until it has loaded.
  useTellNewer(shiftNews, {}, shifts.rows[0]);
  return (
    <ScreenFrame title="Duyệt ca làm việc">
      {id ? (
        <ShiftCards isOfStaff shifts={shifts} action={approval} headingOf={dayOfShift} />
      ) : (
        <NoShifts text="Không tìm thấy ca làm việc" />
      )}
    </ScreenFrame>
  );
}
