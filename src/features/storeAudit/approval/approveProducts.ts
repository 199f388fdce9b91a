import { graphql } from 'relay-runtime';

import type { ApproveDifferenceQuantityItemMutation } from '@/__generated__/ApproveDifferenceQuantityItemMutation.graphql';
import type { RevertApprovalDifferenceQuantityItemMutation } from '@/__generated__/RevertApprovalDifferenceQuantityItemMutation.graphql';
import { APPROVED, COUNTED } from '@/config/auditStatus';
import { runOperation } from '@/data/graphql/runOperation';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { auditStateOf } from '../shared/auditStateOf';
import { findAuditProduct, type AuditProduct } from '../shared/findAuditProduct';

const approval = graphql`
  mutation ApproveDifferenceQuantityItemMutation($store_id: Int!, $product_ids: [Int]) {
    approveDifferenceQuantityItem(store_id: $store_id, product_ids: $product_ids)
  }
`;
const revert = graphql`
  mutation RevertApprovalDifferenceQuantityItemMutation($store_id: Int!, $product_id: Int!) {
    revertApprovalDifferenceQuantityItem(store_id: $store_id, product_id: $product_id)
  }
`;

/** A product whose difference is to be approved, as its supervisor saw it. */
export interface SeenProduct {
  product_id: number;
  audit_time: string | null | undefined;
}

async function productsNow(store_id: number, ids: readonly number[]) {
  const products = await Promise.all(ids.map((product_id) => findAuditProduct({ store_id, product_id })));
  return products.map((product) => {
    if (!product) throw new ServiceError('Sản phẩm không có trong đợt kiểm kê hiện tại');
    return product;
  });
}

const hasStatus = (status: number) => (product: AuditProduct) => auditStateOf(product).status === status;

const withStatus = (product: AuditProduct, status: number): AuditProduct => ({
  ...product,
  status,
  lastResult: product.lastResult && { ...product.lastResult, status },
});

interface Outcome {
  /** As they stand now. */
  products: readonly AuditProduct[];
  /** Those that aren't what was shown any more. Unless there are none, nothing was approved. */
  changed: readonly AuditProduct[];
}

/** Approves the differences of products, if all of them still stand as they were shown. */
export async function approveProducts(store_id: number, seen: readonly SeenProduct[]): Promise<Outcome> {
  const product_ids = seen.map(({ product_id }) => product_id);
  const now = await productsNow(store_id, product_ids);
  // What a colleague has approved meanwhile needs no second approval.
  const open = now.filter((product) => !hasStatus(APPROVED)(product));
  const changed = open.filter(
    (product) =>
      !hasStatus(COUNTED)(product) ||
      seen.find(({ product_id }) => product_id === product.product_id)?.audit_time !==
        product.lastResult?.audit_time,
  );
  if (changed.length > 0) return { products: now, changed };

  const ids = open.flatMap(({ product_id }) => product_id ?? []);
  if (ids.length > 0)
    await sendOnce<unknown>({
      name: `approval ${store_id} ${ids.join()}`,
      send: () =>
        runOperation<ApproveDifferenceQuantityItemMutation>(approval, { store_id, product_ids: ids }),
      findDone: async () => (await productsNow(store_id, ids)).every(hasStatus(APPROVED)) || null,
    });
  return {
    products: now.map((product) => (open.includes(product) ? withStatus(product, APPROVED) : product)),
    changed,
  };
}

/** Takes an approval back, and gives the product as it stands then. */
export async function revertApproval(store_id: number, product_id: number) {
  const [now] = await productsNow(store_id, [product_id]);
  // A colleague was faster.
  if (!now || !hasStatus(APPROVED)(now)) return now;
  await sendOnce<unknown>({
    name: `end of approval ${store_id} ${product_id}`,
    send: () => runOperation<RevertApprovalDifferenceQuantityItemMutation>(revert, { store_id, product_id }),
    findDone: async () => (await productsNow(store_id, [product_id])).every(hasStatus(COUNTED)) || null,
  });
  return withStatus(now, COUNTED);
}
