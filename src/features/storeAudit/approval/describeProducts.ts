import { dateText } from '@/components/utils/dateText';
import { APPROVED } from '@/config/auditStatus';

import type { AuditProduct } from '../shared/findAuditProduct';

const MOST_NAMED = 4;

function standingOf({ name: known, unit, lastResult }: AuditProduct) {
  const name = known ?? 'Sản phẩm';
  if (!lastResult) return `${name}: chưa kiểm trong đợt hiện tại, nên chưa duyệt được`;
  const { audit_user, audit_time, difference_quantity, status } = lastResult;
  const counted = `${audit_user?.name ?? 'Nhân viên'} kiểm lúc ${dateText(audit_time, 'HH:mm, DD-MM-YYYY')}`;
  const difference = `chênh lệch ${difference_quantity ?? 0} ${unit?.web_name ?? ''}`.trim();
  return `${name}: ${counted}, ${difference}, ${status === APPROVED ? 'đã duyệt' : 'chưa duyệt'}`;
}

/** Says how products stand that have changed since the supervisor saw them. */
export function describeProducts(products: readonly AuditProduct[]) {
  const more = products.length - MOST_NAMED;
  return [
    ...products.slice(0, MOST_NAMED).map(standingOf),
    ...(more > 0 ? [`và ${more} sản phẩm khác vừa thay đổi.`] : []),
  ].join('\n');
}
