import type { Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import { useState } from 'react';

import { PickerSheet } from '../sheets/PickerSheet';
import { TabBar } from '../tabs/TabBar';
import type { Bounds } from './bounds';
import { within } from './bounds';
import { DayPicker } from './DayPicker';
import type { PickerProps } from './PickerProps';
import { TimeColumns } from './TimeColumns';

/** Asks for a day and a time of it; draw it while the question is open. */
export function DateTimeSheet({
  title = 'Chọn ngày và giờ',
  value,
  onPick,
  onClose,
  ...bounds
}: PickerProps & Bounds) {
  const allowed = (wanted: Dayjs) => within(wanted, bounds, 'minute');
  const [opening] = useState(() => dayjs());
  const [chosen, setChosen] = useState(value);
  const [tab, setTab] = useState(0);
  const time = allowed(chosen ?? opening);
  const choose = (next: Dayjs) => setChosen(allowed(next));
  // Who agrees with the present means the minute in which they agree.
  const take = () =>
    onPick(
      allowed(chosen ?? dayjs())
        .second(0)
        .millisecond(0),
    );
  return (
    <PickerSheet title={title} onClose={onClose} onConfirm={take}>
      <TabBar
        titles={[`Ngày ${time.format('DD/MM/YYYY')}`, `Lúc ${time.format('HH:mm')}`]}
        value={tab}
        onChange={setTab}
      />
      {tab === 0 ? (
        <DayPicker
          {...bounds}
          value={time}
          onChange={(day) => choose(day.hour(time.hour()).minute(time.minute()))}
        />
      ) : (
        <TimeColumns {...bounds} value={time} onChange={choose} />
      )}
    </PickerSheet>
  );
}
