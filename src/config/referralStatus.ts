import { Colors } from './theme/Colors';

/** How far proposed premises are, as the service says it. */
export const objStatusReferalSite = {
  new: 'FALSE',
  asigned: 'ASIGNED',
  reject: 'REJECT',
  pending: 'PENDING',
  approved: 'DONE',
  signed: 'SIGNED',
  under_con: 'UNDER_CON',
  opened: 'OPENED',
} as const;

const { primaryKeyColor, blueStatus, orangeStatus, red } = Colors;

export const statusReferalSite = [
  { value: 'FALSE', vi: 'Mới', en: 'New', color: blueStatus, pin: Colors.green },
  { value: 'ASIGNED', vi: 'Đã phân công', en: 'Asigned', color: primaryKeyColor, pin: Colors.blue },
  { value: 'REJECT', vi: 'Từ chối', en: 'Reject', color: red, pin: red },
  { value: 'PENDING', vi: 'Chưa giải quyết', en: 'Pending', color: orangeStatus, pin: Colors.orange },
  { value: 'DONE', vi: 'Đã duyệt', en: 'Approved', color: primaryKeyColor, pin: Colors.blue },
  { value: 'SIGNED', vi: 'Đã ký hợp đồng', en: 'Signed', color: primaryKeyColor, pin: Colors.blue },
  { value: 'UNDER_CON', vi: 'Đang xây dựng', en: 'Under con', color: primaryKeyColor, pin: Colors.blue },
  { value: 'OPENED', vi: 'Đã mở bán', en: 'Opened', color: primaryKeyColor, pin: Colors.blue },
] as const;

const unknown = { vi: 'Đang xử lý', color: orangeStatus, pin: Colors.orange };

/** A status that this app doesn't know yet is on its way somewhere. */
export const referralStatusOf = (code?: string | null) =>
  statusReferalSite.find(({ value }) => value === code) ?? unknown;

/** Who proposes premises, and who follows what is proposed. */
export const siteRoles = { STAFF: 'STAFF', MANAGER: 'MANAGER' } as const;
