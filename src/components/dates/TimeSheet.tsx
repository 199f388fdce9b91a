import dayjs from 'dayjs';
import { useState } from 'react';

import { PickerSheet } from '../sheets/PickerSheet';
import type { PickerProps } from './PickerProps';
import { TimeColumns } from './TimeColumns';

/** Asks for an hour and a minute of the value's day; draw it while the question is open. */
export function TimeSheet({ title = 'Chọn giờ', value, onPick, onClose }: PickerProps) {
  const [time, setTime] = useState(value ?? dayjs());
  return (
    <PickerSheet title={title} onClose={onClose} onConfirm={() => onPick(time.second(0).millisecond(0))}>
      <TimeColumns value={time} onChange={setTime} />
    </PickerSheet>
  );
}
