import type { ComponentProps } from 'react';

import { lookOfAuditStatus } from '@/config/auditStatus';
import type { CountedProduct } from '@/features/stockCount/shared/CountedProduct';
import { ProductCard } from '@/features/stockCount/shared/ProductCard';

import { auditStateOf, type Audited } from './auditStateOf';

interface Props extends Pick<ComponentProps<typeof ProductCard>, 'onPress' | 'side'> {
  product?: CountedProduct | null;
  /** How it stands in its audit. */
  state: Audited;
}

/** A product in a list of an audit. */
export function AuditProductCard({ product, state, ...card }: Props) {
  const { status, audit_time, audit_user, difference_quantity } = auditStateOf(state);
  return (
    <ProductCard
      product={product}
      status={lookOfAuditStatus(status)}
      time={audit_time}
      figures={
        audit_user
          ? [
              ['Chênh lệch:', difference_quantity],
              ['Tên:', audit_user.name],
              ['ID:', audit_user.employee_id],
            ]
          : []
      }
      {...card}
    />
  );
}
