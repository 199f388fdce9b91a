import type { DayMark } from '@/components/dates/DayCell';
import { convertStatusToColor } from '@/config/shiftStatus';
import { Colors } from '@/config/theme/Colors';

interface DayShift {
  readonly working_date?: string | null;
  readonly status?: string | null;
  readonly db_status?: number | null;
}

/** Days to come can't be opened yet. */
const FADED = 'rgba(50, 104, 173, 0.45)';

/** A circle for each day with shifts, and a dot for each colour among their statuses, in the order they come. */
export function staffMarksOf(shifts: readonly DayShift[], today: string): Record<string, DayMark> {
  const days: Record<string, DayShift[]> = {};
  for (const shift of shifts) if (shift.working_date) (days[shift.working_date] ??= []).push(shift);
  return Object.fromEntries(
    Object.entries(days).map(([day, ofDay]) => {
      const known = ofDay.filter(({ db_status }) => db_status != null);
      return [
        day,
        {
          color: day > today ? FADED : Colors.blue,
          textColor: Colors.whiteColor,
          dots: [...new Set(known.map(({ db_status }) => convertStatusToColor(db_status)))],
          label: `${ofDay.length} ca, ${[...new Set(known.map(({ status }) => status))].join(', ')}`,
        },
      ];
    }),
  );
}
