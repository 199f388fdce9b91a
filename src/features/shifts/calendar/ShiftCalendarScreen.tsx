import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { ShiftCalendar } from '../shared/ShiftCalendar';

export function ShiftCalendarScreen() {
  const dispatch = useAppDispatch();
  return (
    <ShiftCalendar
      title="Lịch sử làm việc 2"
      openFilter={(params) => dispatch(actions.navFilterCheckInWorkingShiftScreen(params))}
      onDayPress={(day, filterData) =>
        dispatch(
          actions.navHistoryDetail({
            working_date_greater_than_equal: day,
            working_date_less_than_equal: day,
            filterData,
          }),
        )
      }
    />
  );
}
