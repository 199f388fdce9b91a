/*
 * Exports the date, time, month and action sheets as separate components in their open state, with
 * fixed values and handlers that do nothing.
 */
import dayjs from 'dayjs';
import type { ComponentType } from 'react';

import { DateSheet } from '@/components/dates/DateSheet';
import { MonthSheet } from '@/components/dates/MonthSheet';
import { TimeSheet } from '@/components/dates/TimeSheet';
import { ActionSheet } from '@/components/sheets/ActionSheet';

const nothing = () => undefined;
/**
 * Shared by the three date sheets, which add their own limits. The date sheet may go two days past
 * this value, to 20 March, while the month sheet has it as its last month.
 */
const picker = { value: dayjs('2026-03-18T09:47'), onPick: nothing, onClose: nothing };

export const PickDate: ComponentType = () => <DateSheet {...picker} maxDate={dayjs('2026-03-20')} />;
export const PickTime: ComponentType = () => <TimeSheet {...picker} />;
export const PickMonth: ComponentType = () => <MonthSheet {...picker} maxMonth={picker.value} />;
export const PickAction: ComponentType = () => (
  <ActionSheet
    visible
    title="Ảnh đại diện"
    onClose={nothing}
    actions={[
      { text: 'Chụp ảnh', onPress: nothing },
      { text: 'Chọn ảnh từ thư viện', onPress: nothing },
    ]}
  />
);
