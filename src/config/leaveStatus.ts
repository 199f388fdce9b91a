import { Colors } from './theme/Colors';

const { green, primaryKeyColor, red, grayIcon, orange, transparent } = Colors;

export const [NEW, APPROVED, DECLINED, CANCELLED, FIRST_APPROVED] = [0, 1, 2, 3, 4];

/** What becomes of a leave request, in the order of the managers' filter. `edge` is the colour of their cards. */
export const leaveStatuses = [
  { value: NEW, name: 'New', label: 'Mới', color: green, edge: green },
  { value: APPROVED, name: 'Approved', label: 'Đã duyệt', color: primaryKeyColor, edge: primaryKeyColor },
  { value: DECLINED, name: 'Declined', label: 'Từ chối', color: red, edge: red },
  {
    value: FIRST_APPROVED,
    name: 'First_Approved',
    label: 'Duyệt lần 1',
    color: primaryKeyColor,
    edge: grayIcon,
  },
  { value: CANCELLED, name: 'Cancelled', label: 'Huỷ', color: grayIcon, edge: grayIcon },
] as const;

export const [NO_NEED, NEED_VERIFY, VERIFYING, VERIFIED] = [0, 1, 2, 3];

/** How far the certificate of a leave has come. */
export const verifyStatuses = [
  { value: NO_NEED, name: 'No_Need', label: 'Không cần xác thực', color: transparent },
  { value: NEED_VERIFY, name: 'Need_Verify', label: 'Chưa xác thực', color: grayIcon },
  { value: VERIFYING, name: 'Verifying', label: 'Chờ xác thực', color: orange },
  { value: VERIFIED, name: 'Verified', label: 'Đã xác thực', color: primaryKeyColor },
] as const;

type Value = number | null | undefined;

const unknown = { color: grayIcon, edge: grayIcon };

export const lookOfLeave = (status: Value): { color: string; edge: string } =>
  leaveStatuses.find(({ value }) => value === status) ?? unknown;

export const lookOfCertificate = (status: Value) => verifyStatuses.find(({ value }) => value === status);
