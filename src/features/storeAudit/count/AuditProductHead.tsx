/*
 * Wraps the shared ProductHead with what auditStateOf derives from a product: its status, time and
 * counter, and next to them the difference. For an admin it hands over the product alone and reads
 * none of that.
 */
import { Text } from '@/components/Text';
import { lookOfAuditStatus } from '@/config/auditStatus';
import { ProductHead } from '@/features/stockCount/shared/ProductHead';

import { auditStateOf } from '../shared/auditStateOf';
import type { AuditProduct } from '../shared/findAuditProduct';

interface Props {
  product: AuditProduct;
  /** Leaves out what its last count came to. */
  admin?: boolean;
}

/** A product of the audit, and what its last count came to. */
export function AuditProductHead({ product, admin = false }: Props) {
  if (admin) return <ProductHead product={product} />;
  const { status, audit_time, audit_user } = auditStateOf(product);
  // A difference of 0 is a result and is shown; the loose null check below leaves the line out for
  // null and undefined alone.
  const difference = product.lastResult?.difference_quantity;
  return (
    <ProductHead product={product} status={lookOfAuditStatus(status)} time={audit_time}>
      {audit_user ? <Text>Người kiểm: {audit_user.name}</Text> : null}
      {difference == null ? null : (
        <Text>
          Chênh lệch:{' '}
          <Text face="demiBold">
            {difference} {product.unit?.web_name}
          </Text>
        </Text>
      )}
    </ProductHead>
  );
}
