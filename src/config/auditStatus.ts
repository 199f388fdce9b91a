import { Colors } from './theme/Colors';

export const [NOT_COUNTED, COUNTED, APPROVED] = [0, 1, 2];

/** How far a product of a store audit has come: its value at the service, and how the screens say and draw it. */
const looks: Record<number, { text: string; color: string }> = {
  [NOT_COUNTED]: { text: 'Chưa kiểm', color: Colors.orange },
  [COUNTED]: { text: 'Đã kiểm', color: Colors.primaryKeyColor },
  [APPROVED]: { text: 'Đã duyệt', color: Colors.green_25_172_0 },
};

export const lookOfAuditStatus = (status: number | null | undefined) =>
  looks[status ?? -1] ?? { text: '', color: Colors.orange };
