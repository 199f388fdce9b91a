import { graphql } from 'relay-runtime';

import type { FinanceCheckInventoryAreaCouchDBQuery } from '@/__generated__/FinanceCheckInventoryAreaCouchDBQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { ServiceError } from '@/data/ServiceError';
import type { RowOf } from '@/store/kit/RowOf';

import type { AuditSession } from './AuditSession';

const query = graphql`
  query FinanceCheckInventoryAreaCouchDBQuery($couchdb_db_name: String!) {
    financeCheckInventoryAreaCouchDB(couchdb_db_name: $couchdb_db_name) {
      id
      db_id
      name
      scanner_name
      created_at
      status
      quantity
      confirmer_id
      product_ids
    }
  }
`;

/** A part of a store whose products were counted together. */
export type Region = RowOf<FinanceCheckInventoryAreaCouchDBQuery, 'financeCheckInventoryAreaCouchDB'>;

export const useRegions = ({ couchdb_db_name }: AuditSession) =>
  useGraphQuery<FinanceCheckInventoryAreaCouchDBQuery>(query, { couchdb_db_name }, { force: true });

/** One region as it is now. Screens that show it hear of it too. */
export async function findRegion(couchdb_db_name: string, id: number) {
  const { financeCheckInventoryAreaCouchDB: regions } =
    await runOperation<FinanceCheckInventoryAreaCouchDBQuery>(query, { couchdb_db_name });
  const region = regions?.find(({ db_id }) => db_id === id);
  if (!region) throw new ServiceError('Không tìm thấy vùng này trong kỳ kiểm toán');
  return region;
}
