import { ShiftCalendar } from '@/features/shifts/shared/ShiftCalendar';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

/** The month of the attendance screens. The HR service has no totals: they are those of the shifts. */
export function AttendanceCalendarScreen() {
  const dispatch = useAppDispatch();
  return (
    <ShiftCalendar
      title="Lịch sử làm việc"
      openFilter={({ onFilter }) =>
        dispatch(actions.navChangeScreen({ screenName: 'FILTER_CHECKIN_WORKING_SHIFT_SCREEN', onFilter }))
      }
    />
  );
}
