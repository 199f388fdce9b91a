import type { Dayjs } from 'dayjs';

import type { PickerFieldProps } from '../inputs/PickerField';
import { PickerField } from '../inputs/PickerField';
import type { Bounds } from './bounds';
import { DateTimeSheet } from './DateTimeSheet';

interface DateTimeFieldProps extends PickerFieldProps, Bounds {
  value: Dayjs | null;
  onChange: (time: Dayjs) => void;
}

/** A moment of a form: day and time are one value, so that a minute added at 23:59 leads into the next day. */
export const DateTimeField = ({ value, onChange, minDate, maxDate, ...field }: DateTimeFieldProps) => (
  <PickerField
    materialIcon="calendar-clock-outline"
    placeholder="Chọn ngày và giờ"
    {...field}
    value={value?.format('DD/MM/YYYY, HH:mm')}
    renderPicker={(close) => (
      <DateTimeSheet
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
