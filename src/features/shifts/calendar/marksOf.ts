import type { DayMark } from '@/components/dates/DayCell';
import { convertStatusToColor } from '@/config/shiftStatus';
import { Colors } from '@/config/theme/Colors';

interface DayShift {
  readonly working_date?: string | null;
  readonly status?: string | null;
  readonly db_status?: number | null;
  readonly storeWorkingShift?: { readonly type?: number | null } | null;
}

const SPECIAL = 1;

/** Each day in the colour of its last shift, with a dot for a special one. Today's dot says that it is today. */
export function marksOf(shifts: readonly DayShift[], today: string): Record<string, DayMark> {
  const marks: Record<string, DayMark> = {};
  for (const { working_date, status, db_status, storeWorkingShift } of shifts) {
    if (!working_date) continue;
    const color = convertStatusToColor(db_status);
    const dots = storeWorkingShift?.type === SPECIAL ? [Colors.pink] : marks[working_date]?.dots;
    marks[working_date] = {
      color,
      textColor: color && Colors.white,
      label: [status, dots && 'ca đặc biệt'].filter(Boolean).join(', ') || undefined,
      dots,
    };
  }
  marks[today] = { ...marks[today], dots: [Colors.grayText] };
  return marks;
}
