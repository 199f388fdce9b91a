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
  const day = dateText(created_at, 'YYYY-MM-DD');
  return { store_id, created_at_greater_than_equal: day, created_at_less_than_equal: day };
}

/** How a slip that a store sends stands at the service. */
export const exportSlipNow = (storeId: number, slip: Slip) =>
  findListed<Slip>(
    async (place: Place) =>
      (
        await runOperation<ListExportWHScreenQuery>(exportSlipsQuery, {
          ...searchFor(slip, storeId),
          ...place,
        })
      ).warehouseReceiveTransferTracking ?? [],
    idOf,
    slip.db_id,
  );

/** How a slip that comes to a store stands at the service. */
export const importSlipNow = (storeId: number, slip: Slip) =>
  findListed<ImportSlip>(
    async (place: Place) =>
      (await runOperation<ImportWHScreenQuery>(importSlipsQuery, { ...searchFor(slip, storeId), ...place }))
        .warehouseReceiveTransferTracking ?? [],
    idOf,
    slip.db_id,
  );
