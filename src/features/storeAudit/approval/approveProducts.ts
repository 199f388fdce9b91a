import { graphql } from 'relay-runtime';

import type { ApproveDifferenceQuantityItemMutation } from '@/__generated__/ApproveDifferenceQuantityItemMutation.graphql';
import type { RevertApprovalDifferenceQuantityItemMutation } from '@/__generated__/RevertApprovalDifferenceQuantityItemMutation.graphql';
import { APPROVED, COUNTED } from '@/config/auditStatus';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce, type Change } from '@/data/once/changeOnce';
import { GoneError } from '@/data/once/GoneError';
import { isSame } from '@/data/once/isSame';
import { saysDone } from '@/data/once/saysDone';
import type { AuditedProduct } from '@/store/stockCount/checksumNewSlice';

import { auditStateOf, seenOf, type Audited } from '../shared/auditStateOf';
import { findAuditProducts, type AuditProduct } from '../shared/findAuditProduct';
import { describeProducts } from './describeProducts';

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

/** A product as its supervisor has it before them. */
export type SeenProduct = AuditedProduct & Audited & Partial<Pick<AuditProduct, 'name'>>;

type Products = readonly AuditProduct[];

export interface Decision extends Pick<Change<readonly SeenProduct[], Products>, 'seen' | 'news'> {
  store_id: number;
}

/** Gives the differences of products another status, if all of them still stand as they were shown. */
function decide(
  { store_id, seen, news }: Decision,
  name: string,
  status: number,
  send: (ids: readonly number[]) => Promise<object>,
) {
  const ids = seen.map(({ product_id }) => product_id ?? 0);
  const timesOf = (products: Products) => products.map(({ lastResult }) => lastResult?.audit_time ?? '');

  return changeOnce<readonly SeenProduct[], Products>({
    name: `${name} of products ${ids.join()} in store ${store_id}`,
    content: null,
    look: async () =>
      (await findAuditProducts(store_id, ids)).map((product, index) => {
        if (!product)
          throw new GoneError(`${seen[index]!.name ?? 'Sản phẩm'} không có trong đợt kiểm kê hiện tại`);
        return product;
      }),
    seen,
    watch: (products) => products.map((product) => ({ id: product.product_id, ...seenOf(product) })),
    markOf: timesOf,
    isDone: (now, times) =>
      now.every((product) => auditStateOf(product).status === status) && isSame(timesOf(now), times),
    movedOn: (now) =>
      describeProducts(now.filter((product, index) => !isSame(seenOf(product), seenOf(seen[index]!)))),
    news,
    send: async (now) =>
      saysDone(await send(ids)) &&
      now.map((product) => ({
        ...product,
        status,
        lastResult: product.lastResult && { ...product.lastResult, status },
      })),
  });
}

export const approveProducts = (decision: Decision) =>
  decide(decision, 'approval', APPROVED, (product_ids) =>
    runOperation<ApproveDifferenceQuantityItemMutation>(approval, {
      store_id: decision.store_id,
      product_ids,
    }),
  );

/** Takes the approval of a product back. */
export const revertApproval = (decision: Decision) =>
  decide(decision, 'end of approval', COUNTED, ([product_id = 0]) =>
    runOperation<RevertApprovalDifferenceQuantityItemMutation>(revert, {
      store_id: decision.store_id,
      product_id,
    }),
  );
