import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';

import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

const DAY = 'YYYY-MM-DD';

/** The events of one day, as the services are asked for them. */
export const boundsOf = (day: Dayjs) => ({
  created_at_greater_than: day.format(DAY),
  created_at_less_than: day.add(1, 'day').format(DAY),
});

/** The day that a screen shows: one that was chosen, or else today, also after midnight. */
export function useShownDay() {
  const dispatch = useAppDispatch();
  const today = useToday();
  const [chosen, setChosen] = useState<string | null>(null);
  const day = dayjs(chosen ?? today);

  function show(next: Dayjs) {
    const text = next.format(DAY);
    setChosen(text === today ? null : text);
  }

  return {
    day,
    isToday: day.format(DAY) === today,
    show,
    openCalendar: () =>
      dispatch(
        actions.navASMCalendarScreen({
          dateSelect: day,
          onSelectDateFromCalendar: ({ dateSelect }) => dateSelect && show(dateSelect),
        }),
      ),
  };
}
