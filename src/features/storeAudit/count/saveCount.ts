/*
 * Gives changeOnce what it needs to save a count: look finds the running audit and the product as
 * it is now, markOf and isDone tell whether this very count is there, movedOn words what has
 * changed, and send runs the mutation. look has to run before send, because it sets the audit id
 * that send uses. A count is recognised by its counter, its numbers and its time together.
 */
import { graphql } from 'relay-runtime';

import type { UpdateDifferenceQuantityItemMutation } from '@/__generated__/UpdateDifferenceQuantityItemMutation.graphql';
import { APPROVED } from '@/config/auditStatus';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { changeOnce, type Change } from '@/data/once/changeOnce';
import { GoneError } from '@/data/once/GoneError';
import { isSame } from '@/data/once/isSame';
import { countedBy } from '@/features/stockCount/shared/useSubmitCount';
import type { StoreRecord } from '@/store/user/Employee';

import { seenOf } from '../shared/auditStateOf';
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

interface Count extends Pick<Change<AuditProduct, AuditProduct>, 'seen' | 'news'> {
  /** Where the product was counted. */
  store: StoreRecord;
  product_id: number;
  units: readonly UnitLine[];
  employee_id: string | undefined;
}

/**
 * A product without a result gets a sentence of its own, as there is no counter to name. An
 * approved result adds the approval to who counted and when.
 */
function movedOn({ lastResult }: AuditProduct) {
  if (!lastResult) return 'Sản phẩm này chưa được kiểm trong đợt kiểm kê hiện tại.';
  const counted = countedBy(lastResult.audit_user?.name, lastResult.audit_time);
  return lastResult.status === APPROVED ? `${counted} Kết quả đó đã được duyệt.` : counted;
}

/** Saves a count in the audit that runs in its store now, whatever audit ran when the product was opened. */
export function saveCount({ store, product_id, units, employee_id, seen, news }: Count) {
  // Units left empty are sent as 0, so 1, 12 and null go out as 1, 12 and 0.
  const stocks = units.map((unit) => ({
    product_variant_id: unit.product_variant_id ?? 0,
    count_stock_quantity: unit.count_stock_quantity ?? 0,
  }));
  // Each number sent must be in the last result, in whatever order; further units there don't
  // matter.
  const isThisCount = ({ lastResult }: AuditProduct) =>
    agrees(lastResult?.audit_user?.employee_id, employee_id) &&
    stocks.every((stock) => lastResult?.storeAuditItemUnits?.some((unit) => isSame(unit, stock)));
  const timeOf = ({ lastResult }: AuditProduct) => lastResult?.audit_time ?? '';
  // Shared by look and send, so the mutation goes to the audit that the latest look found.
  let store_audit_id: number;

  return changeOnce<AuditProduct, AuditProduct>({
    // Who has seen a count and enters the same once more means another.
    name: `audit count of product ${product_id} in store ${store.db_id} after ${timeOf(seen)}`,
    content: stocks,
    // Asks for both at once. A missing audit is reported first, since it also explains a missing
    // product.
    async look() {
      const [audit, product] = await Promise.all([
        findCurrentAudit(store.db_id),
        findAuditProduct({ store_id: store.db_id, product_id }),
      ]);
      if (!audit) throw new GoneError(noAuditText(store));
      if (!product) throw new GoneError('Sản phẩm không có trong đợt kiểm kê hiện tại');
      store_audit_id = audit.db_id;
      return product;
    },
    seen,
    watch: seenOf,
    // Who counts the same once more is known by the time alone.
    markOf: (before) => (isThisCount(before) ? timeOf(before) : null),
    // If the same numbers were there from 08:00, before is 08:00, and only a result with another
    // time, such as 08:05, is this save. If another result was there, before is null and the match
    // alone decides.
    isDone: (now, before) => isThisCount(now) && timeOf(now) !== before,
    movedOn,
    news,
    send: async () =>
      (
        await runOperation<UpdateDifferenceQuantityItemMutation>(mutation, {
          store_audit_id,
          product_id,
          stocks,
        })
      ).updateDifferenceQuantityItem,
  });
}
