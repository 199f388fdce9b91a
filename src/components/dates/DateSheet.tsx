import dayjs from 'dayjs';
import { useState } from 'react';

import { PickerSheet } from '../sheets/PickerSheet';
import type { Bounds } from './bounds';
import { within } from './bounds';
import { DayPicker } from './DayPicker';
import type { PickerProps } from './PickerProps';

/** Asks for a day; draw it while the question is open. */
export function DateSheet({ title = 'Chọn ngày', value, onPick, onClose, ...bounds }: PickerProps & Bounds) {
  const [day, setDay] = useState(() => within(value ?? dayjs(), bounds, 'day'));
  return (
    <PickerSheet title={title} onClose={onClose} onConfirm={() => onPick(day)}>
      <DayPicker value={day} onChange={setDay} {...bounds} />
    </PickerSheet>
  );
}
