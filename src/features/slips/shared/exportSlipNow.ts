import type { ListExportWHScreenQuery } from '@/__generated__/ListExportWHScreenQuery.graphql';
import { dateText } from '@/components/utils/dateText';
import { runOperation } from '@/data/graphql/runOperation';

import { exportSlipsQuery, type Slip } from './slipQueries';

/** The one day on which a slip was written: the service finds slips by nothing closer. */
export function dayOfSlip({ created_at }: Pick<Slip, 'created_at'>) {
  const day = dateText(created_at, 'YYYY-MM-DD');
  return { created_at_greater_than_equal: day, created_at_less_than_equal: day, page: 1, limit: 256 };
}

/** How a slip that a store sends stands at the service. */
export async function exportSlipNow(storeId: number, slip: Slip): Promise<Slip | undefined> {
  const answer = await runOperation<ListExportWHScreenQuery>(exportSlipsQuery, {
    store_id: storeId,
    ...dayOfSlip(slip),
  });
  return answer.warehouseReceiveTransferTracking?.find(({ db_id }) => db_id === slip.db_id);
}
