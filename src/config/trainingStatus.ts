import { Colors } from './theme/Colors';

/** How far an employee is with a subject. `icon` is a glyph of the Material Community set. */
export const learningStatuses = [
  { value: 0, label: 'Chưa học', icon: 'dots-horizontal', color: Colors.red },
  { value: 1, label: 'Đã đăng ký', icon: 'check', color: Colors.primaryKeyColor },
  { value: 2, label: 'Đã học', icon: 'check', color: Colors.green },
  { value: 3, label: 'Rớt', icon: 'close', color: Colors.black },
  { value: 4, label: 'Đang hoãn', icon: 'exclamation', color: Colors.orange },
] as const;

export const [NOT_STUDIED, REGISTERED, STUDIED, FAILED, POSTPONED] = [0, 1, 2, 3, 4];

const unknown = { label: '', icon: 'check', color: Colors.white } as const;

export const learningStatusOf = (status: number | null | undefined) =>
  learningStatuses.find(({ value }) => value === status) ?? unknown;

/** Who has to say yes before an employee may come to a class: the codes that a registration carries. */
export const approvalSteps = [
  { value: 4, label: 'Approved by Supervisor' },
  { value: 6, label: 'Approved by Training' },
] as const;

export const [BY_SUPERVISOR, BY_TRAINING] = [4, 6];

/** What has become of a registration, as the services write it. */
export type CourseAttendeeTrackingStatus = 'Registered' | 'Approved' | 'Checked In' | 'Completed';
