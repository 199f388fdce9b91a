import type { ImportWHScreenQuery } from '@/__generated__/ImportWHScreenQuery.graphql';
import type { ListExportWHScreenQuery } from '@/__generated__/ListExportWHScreenQuery.graphql';
import { dateText } from '@/components/utils/dateText';
import { runOperation } from '@/data/graphql/runOperation';
import { findListed } from '@/data/once/findListed';
import type { Place } from '@/data/once/newestFirst';

import { exportSlipsQuery, importSlipsQuery, type ImportSlip, type Slip } from './slipQueries';

const idOf = ({ db_id }: Slip) => db_id;

/** The service finds slips by nothing closer than the day on which they were written. */
function searchFor({ created_at }: Slip, store_id: number) {
  const day = dateText(created_at, 'YYYY-MM-DD') || null;
  return { store_id, created_at_greater_than_equal: day, created_at_less_than_equal: day };
}

/** How a slip that a store sends stands at the service. */
export async function exportSlipNow(storeId: number, slip: Slip): Promise<Slip | undefined> {
  const search = searchFor(slip, storeId);
  const loadPage = async (place: Place) =>
    (await runOperation<ListExportWHScreenQuery>(exportSlipsQuery, { ...search, ...place }))
      .warehouseReceiveTransferTracking ?? [];
  return (await findListed(loadPage, idOf, [slip.db_id]))[0];
}

/** How a slip that comes to a store stands at the service. */
export async function importSlipNow(storeId: number, slip: Slip): Promise<ImportSlip | undefined> {
  const search = searchFor(slip, storeId);
  const loadPage = async (place: Place) =>
    (await runOperation<ImportWHScreenQuery>(importSlipsQuery, { ...search, ...place }))
      .warehouseReceiveTransferTracking ?? [];
  return (await findListed(loadPage, idOf, [slip.db_id]))[0];
}
