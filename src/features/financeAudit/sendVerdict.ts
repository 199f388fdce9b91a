import { graphql } from 'relay-runtime';

import type { UpdateStatusFinanceCheckInventoryCouchDBMutation } from '@/__generated__/UpdateStatusFinanceCheckInventoryCouchDBMutation.graphql';
import { lookOfRegion, TYPE_STATUS_REGION } from '@/config/financeAuditStatus';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { changeOnce } from '@/data/once/changeOnce';
import { saysDone } from '@/data/once/saysDone';

import { findProducts, type AuditedProduct } from './AuditedProduct';
import type { AuditSession } from './AuditSession';
import { findRegion, type Region } from './regions';

const mutation = graphql`
  mutation UpdateStatusFinanceCheckInventoryCouchDBMutation(
    $couchdb_db_name: String!
    $status: Int!
    $id: String!
  ) {
    updateStatusFinanceCheckInventoryCouchDB(couchdb_db_name: $couchdb_db_name, status: $status, id: $id)
  }
`;

/** A region as its supervisor has it before them. */
interface SeenRegion {
  region: Region;
  products: readonly AuditedProduct[];
}

function movedOn({ region: { status } }: SeenRegion) {
  if (status === TYPE_STATUS_REGION.SUBMITTED)
    return 'Sản phẩm hoặc số lượng trong vùng vừa thay đổi. Bạn hãy xem lại trước khi xác nhận.';
  const now = lookOfRegion(status)?.label;
  return `Vùng này không còn chờ xác nhận.${now ? ` Trạng thái hiện tại: ${now}.` : ''}`;
}

/** Accepts or rejects a region, as long as it holds what was seen. */
export const sendVerdict = (
  { couchdb_db_name }: AuditSession,
  seen: SeenRegion,
  status: number,
  employee: number | undefined,
) =>
  changeOnce<SeenRegion, SeenRegion>({
    name: `verdict on region ${seen.region.db_id} of ${couchdb_db_name}`,
    content: status,
    async look() {
      const region = await findRegion(couchdb_db_name, seen.region.db_id);
      const products = await findProducts({ couchdb_db_name, product_ids: region.product_ids ?? [] });
      return { region, products };
    },
    seen,
    watch: ({ region, products }) => ({
      status: region.status,
      product_ids: region.product_ids,
      products: products.map(({ id, status: check, note_check, count_quantity }) => ({
        id,
        check,
        note_check,
        counts: count_quantity?.map(({ quantity }, place) => ({ place, quantity })),
      })),
    }),
    isDone: ({ region }) => region.status === status && agrees(region.confirmer_id, employee),
    movedOn,
    send: async (now) =>
      saysDone(
        await runOperation<UpdateStatusFinanceCheckInventoryCouchDBMutation>(mutation, {
          couchdb_db_name,
          status,
          id: String(seen.region.db_id),
        }),
      ) && { ...now, region: { ...now.region, status } },
  });
