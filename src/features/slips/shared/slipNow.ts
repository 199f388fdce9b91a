import dayjs from 'dayjs';

import type { ImportWHScreenQuery } from '@/__generated__/ImportWHScreenQuery.graphql';
import type { ListExportWHScreenQuery } from '@/__generated__/ListExportWHScreenQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { findListed } from '@/data/once/findListed';
import { GoneError } from '@/data/once/GoneError';
import type { Place } from '@/data/once/newestFirst';

import { exportSlipsQuery, importSlipsQuery, type ImportSlip, type Slip } from './slipQueries';

const idOf = ({ db_id }: Slip) => db_id;

const DAY = 'YYYY-MM-DD';

/**
 * The service finds slips by nothing closer than the day on which they were written. Whether a last day counts whole is
 * its own affair, so the next one is asked for, too.
 */
const searchFor = ({ created_at }: Slip, store_id: number) => ({
  store_id,
  created_at_greater_than_equal: created_at ? dayjs(created_at).format(DAY) : null,
  created_at_less_than_equal: created_at ? dayjs(created_at).add(1, 'day').format(DAY) : null,
});

/** Whoever edits a run may thereby write its slips anew: the old one is gone, and another says what comes. */
function known<Row extends Slip>([slip]: readonly Row[]) {
  if (slip) return slip;
  throw new GoneError('Phiếu vừa được sửa hoặc xoá. Vui lòng xem lại danh sách trước khi thực hiện.');
}

/** How a slip that a store sends stands at the service. */
export async function exportSlipNow(storeId: number, slip: Slip): Promise<Slip> {
  const search = searchFor(slip, storeId);
  const loadPage = async (place: Place) =>
    (await runOperation<ListExportWHScreenQuery>(exportSlipsQuery, { ...search, ...place }))
      .warehouseReceiveTransferTracking ?? [];
  return known(await findListed(loadPage, idOf, [slip.db_id]));
}

/** How a slip that comes to a store stands at the service. */
export async function importSlipNow(storeId: number, slip: Slip): Promise<ImportSlip> {
  const search = searchFor(slip, storeId);
  const loadPage = async (place: Place) =>
    (await runOperation<ImportWHScreenQuery>(importSlipsQuery, { ...search, ...place }))
      .warehouseReceiveTransferTracking ?? [];
  return known(await findListed(loadPage, idOf, [slip.db_id]));
}
