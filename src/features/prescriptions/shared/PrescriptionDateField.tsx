import dayjs, { type Dayjs } from 'dayjs';

import { DateField } from '@/components/dates/DateField';
import { useToday } from '@/platform/useToday';

interface Props {
  value: Dayjs;
  onChange: (day: Dayjs) => void;
}

/** The day that stands on the prescription. */
export const PrescriptionDateField = (field: Props) => (
  <DateField title="Ngày kê đơn" format="DD-MM-YYYY" maxDate={dayjs(useToday())} {...field} />
);
