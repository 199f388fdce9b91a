import dayjs from 'dayjs';
import { graphql } from 'relay-runtime';

import type { UpdateDifferenceQuantityItemMutation } from '@/__generated__/UpdateDifferenceQuantityItemMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import type { StoreRecord } from '@/store/user/Employee';

import { findAuditProduct, type AuditProduct } from '../shared/findAuditProduct';
import type { UnitLine } from '../shared/StoreAuditItemUtils';
import { findCurrentAudit, noAuditText } from '../shared/useCurrentAudit';

const mutation = graphql`
  mutation UpdateDifferenceQuantityItemMutation(
    $store_audit_id: Int!
    $product_id: Int!
    $stocks: [StoreAuditStockInput!]!
  ) {
    updateDifferenceQuantityItem(store_audit_id: $store_audit_id, product_id: $product_id, stocks: $stocks) {
      ...findAuditProduct_product @relay(mask: false)
    }
  }
`;

interface Count {
  /** Where the product was counted. */
  store: StoreRecord;
  product_id: number;
  units: readonly UnitLine[];
  employee_id?: string;
  /** When the product was last counted, as far as the employee knows. */
  seen?: string | null;
}

interface Outcome {
  product: AuditProduct;
  /** Somebody has counted the product since it was shown: this is their count, and nothing was sent. */
  isOthers: boolean;
}

const isNewer = ({ lastResult }: AuditProduct, seen: string | null | undefined) =>
  Boolean(lastResult?.audit_time) && (!seen || dayjs(lastResult?.audit_time).isAfter(seen));

/**
 * Saves a count in the audit that runs in its store now, whatever audit ran when the product was opened. It rejects
 * only when that is not done, or nobody can tell.
 */
export async function saveCount({ store, product_id, units, employee_id, seen }: Count): Promise<Outcome> {
  const stocks = units.map((unit) => ({
    product_variant_id: unit.product_variant_id ?? 0,
    count_stock_quantity: unit.count_stock_quantity ?? 0,
  }));
  const isThisCount = (product: AuditProduct) =>
    product.lastResult?.audit_user?.employee_id === employee_id &&
    stocks.every(({ product_variant_id, count_stock_quantity }) =>
      product.lastResult?.storeAuditItemUnits?.some(
        (unit) =>
          unit.product_variant_id === product_variant_id &&
          unit.count_stock_quantity === count_stock_quantity,
      ),
    );

  const asked = { store_id: store.db_id, product_id };
  const [audit, now] = await Promise.all([findCurrentAudit(store.db_id), findAuditProduct(asked)]);
  if (!audit) throw new ServiceError(noAuditText(store));
  if (!now) throw new ServiceError('Sản phẩm không có trong đợt kiểm kê hiện tại');
  // Unless an earlier try has worked, though its answer got lost.
  if (isNewer(now, seen)) return { product: now, isOthers: !isThisCount(now) };
  const known = now.lastResult?.audit_time;

  const product = await sendOnce<AuditProduct>({
    name: `audit count ${audit.db_id} ${product_id} ${JSON.stringify(stocks)}`,
    async send() {
      const answer = await runOperation<UpdateDifferenceQuantityItemMutation>(mutation, {
        store_audit_id: audit.db_id,
        product_id,
        stocks,
      });
      const saved = answer.updateDifferenceQuantityItem ?? (await findAuditProduct(asked));
      if (!saved) throw new ServiceError();
      return saved;
    },
    async findDone() {
      const counted = await findAuditProduct(asked);
      return counted && isNewer(counted, known) && isThisCount(counted) ? counted : null;
    },
  });
  return { product, isOthers: false };
}
