import dayjs, { type Dayjs } from 'dayjs';

import { DateField } from '@/components/dates/DateField';
import { FormHeading } from '@/components/inputs/FormHeading';
import { useToday } from '@/platform/useToday';

interface Props {
  value: Dayjs;
  onChange: (day: Dayjs) => void;
}

/** The day that stands on the prescription. */
export const PrescriptionDateField = (field: Props) => (
  <>
    <FormHeading text="Ngày kê đơn" />
    <DateField title="Ngày" format="DD-MM-YYYY" maxDate={dayjs(useToday())} {...field} />
  </>
);
