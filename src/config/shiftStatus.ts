import { Colors } from './theme/Colors';

interface StatusLook {
  color?: string;
  /** The colour, thinned. */
  tint: string;
  /** A glyph of the Material Community set. */
  icon?: 'information' | 'check-circle' | 'close-circle';
}

const open: StatusLook = { color: Colors.orange, tint: 'rgba(249, 153, 48, 0.1)', icon: 'information' };
const done: StatusLook = {
  color: Colors.primaryKeyColor,
  tint: 'rgba(0, 113, 187, 0.1)',
  icon: 'check-circle',
};
const missed: StatusLook = { color: Colors.red, tint: 'rgba(255, 0, 0, 0.1)', icon: 'close-circle' };

export const NEW = 0;
export const CHECKED_IN = 1;

/** What becomes of a shift: its value and name at the services, and how the screens say and draw it. */
const statuses = [
  { value: NEW, name: 'New', label: 'Chưa vào ca', look: open },
  { value: CHECKED_IN, name: 'Checked_In', label: 'Đang trong ca', look: open },
  { value: 2, name: 'Checked_Out', label: 'Đã kết thúc ca', look: open },
  { value: 3, name: 'Completed', label: 'Hoàn thành', look: done },
  { value: 4, name: 'Absent', label: 'Vắng mặt', look: missed },
  { value: 5, name: 'Partially_Completed', label: 'Chưa hoàn thành', look: open },
];

type StatusValue = number | null | undefined;

export const lookOfStatus = (status: StatusValue): StatusLook =>
  statuses.find(({ value }) => value === status)?.look ?? { tint: done.tint };

/** For records that come without the service's own words. */
export const labelOfStatus = (status: StatusValue) => statuses.find(({ value }) => value === status)?.label;

export const convertStatusToColor = (status: StatusValue) => lookOfStatus(status).color;

export const convertValueStatusToDdID = (name: string | null | undefined) =>
  statuses.find((status) => status.name === name)?.value;

/** What a tracked event of a shift is: its start, or else its end. */
export const isStartEvent = (dbStatus: StatusValue) => dbStatus === 1 || dbStatus === 7;
