import type { Dayjs } from 'dayjs';

import type { PickerFieldProps } from '../inputs/PickerField';
import { PickerField } from '../inputs/PickerField';
import type { Bounds } from './bounds';
import { DateSheet } from './DateSheet';

interface DateFieldProps extends PickerFieldProps, Bounds {
  value: Dayjs | null;
  onChange: (day: Dayjs) => void;
  format?: string;
}

/** A day of a form. */
export const DateField = ({
  value,
  onChange,
  minDate,
  maxDate,
  format = 'DD/MM/YYYY',
  ...field
}: DateFieldProps) => (
  <PickerField
    materialIcon="calendar-month-outline"
    placeholder="Chọn ngày"
    {...field}
    value={value?.format(format)}
    renderPicker={(close) => (
      <DateSheet
        title={field.title}
        value={value}
        minDate={minDate}
        maxDate={maxDate}
        onPick={onChange}
        onClose={close}
      />
    )}
  />
);
