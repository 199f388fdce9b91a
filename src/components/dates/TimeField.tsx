import type { Dayjs } from 'dayjs';

import type { PickerFieldProps } from '../inputs/PickerField';
import { PickerField } from '../inputs/PickerField';
import { TimeSheet } from './TimeSheet';

interface TimeFieldProps extends PickerFieldProps {
  value: Dayjs | null;
  onChange: (time: Dayjs) => void;
}

/** A time of day of a form; the value keeps its day. No screen uses it. */
export const TimeField = ({ value, onChange, ...field }: TimeFieldProps) => (
  <PickerField
    materialIcon="clock-outline"
    placeholder="Chọn giờ"
    {...field}
    value={value?.format('HH:mm')}
    renderPicker={(close) => (
      <TimeSheet title={field.title} value={value} onPick={onChange} onClose={close} />
    )}
  />
);
