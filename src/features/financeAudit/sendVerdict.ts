import { graphql } from 'relay-runtime';

import type { UpdateStatusFinanceCheckInventoryCouchDBMutation } from '@/__generated__/UpdateStatusFinanceCheckInventoryCouchDBMutation.graphql';
import { lookOfRegion, TYPE_STATUS_REGION } from '@/config/financeAuditStatus';
import { runOperation } from '@/data/graphql/runOperation';
import { beforeSending } from '@/data/NoAnswerError';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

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

/** A verdict is about what was seen: once the region has moved on, there is none. */
function checkUnchanged(seen: Region, { status, product_ids }: Region) {
  if (status !== TYPE_STATUS_REGION.SUBMITTED) {
    const now = lookOfRegion(status)?.label;
    throw new ServiceError(`Vùng này không còn chờ xác nhận.${now ? ` Trạng thái hiện tại: ${now}.` : ''}`);
  }
  if (product_ids?.join() !== seen.product_ids?.join())
    throw new ServiceError('Sản phẩm trong vùng vừa thay đổi. Bạn hãy xem lại trước khi xác nhận.');
}

/** Accepts or rejects a region, unless a colleague was faster. */
export const sendVerdict = (session: AuditSession, seen: Region, status: number) =>
  sendOnce<unknown>({
    name: `verdict ${session.couchdb_db_name} ${seen.db_id} ${status}`,
    async send() {
      checkUnchanged(seen, await findRegion(session, seen.db_id).catch(beforeSending));
      return runOperation<UpdateStatusFinanceCheckInventoryCouchDBMutation>(mutation, {
        couchdb_db_name: session.couchdb_db_name,
        status,
        id: String(seen.db_id),
      });
    },
    findDone: async () => (await findRegion(session, seen.db_id)).status === status || null,
  });
