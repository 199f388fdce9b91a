import { graphql } from 'relay-runtime';

import type { CompleteWarehouseReceiveTransferTrackingMutation } from '@/__generated__/CompleteWarehouseReceiveTransferTrackingMutation.graphql';
import type { ImportWHScreenQuery } from '@/__generated__/ImportWHScreenQuery.graphql';
import { STATUS_EXPORT_DELIVERY } from '@/config/slipStatus';
import { runOperation } from '@/data/graphql/runOperation';

import { changeSlip } from '../shared/changeSlip';
import { dayOfSlip } from '../shared/exportSlipNow';
import { importSlipsQuery, type ImportSlip } from '../shared/slipQueries';

const mutation = graphql`
  mutation CompleteWarehouseReceiveTransferTrackingMutation($tracking_id: Int!) {
    completeWarehouseReceiveTransferTracking(tracking_id: $tracking_id) {
      ...SlipFields @relay(mask: false)
      quantity
      large_plastic_quantity
      small_plastic_quantity
    }
  }
`;

/** The store has received what the slip says. */
export const completeSlip = (storeId: number, slip: ImportSlip) =>
  changeSlip<ImportSlip>({
    name: 'complete',
    seen: slip,
    slipNow: async () => {
      const answer = await runOperation<ImportWHScreenQuery>(importSlipsQuery, {
        store_id: storeId,
        ...dayOfSlip(slip),
      });
      return answer.warehouseReceiveTransferTracking?.find(({ db_id }) => db_id === slip.db_id);
    },
    isDone: ({ db_status }) => db_status === STATUS_EXPORT_DELIVERY.COMPLETED,
    send: async () =>
      (
        await runOperation<CompleteWarehouseReceiveTransferTrackingMutation>(mutation, {
          tracking_id: slip.db_id,
        })
      ).completeWarehouseReceiveTransferTracking,
  });
