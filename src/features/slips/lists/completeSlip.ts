import { graphql } from 'relay-runtime';

import type { CompleteWarehouseReceiveTransferTrackingMutation } from '@/__generated__/CompleteWarehouseReceiveTransferTrackingMutation.graphql';
import { statusOfSlip } from '@/config/slipStatus';
import { runOperation } from '@/data/graphql/runOperation';
import { isSame } from '@/data/once/isSame';

import { changeSlip } from '../shared/changeSlip';
import { countsOf } from '../shared/contentsOf';
import { importSlipNow } from '../shared/slipNow';
import type { ImportSlip } from '../shared/slipQueries';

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
  changeSlip(slip, {
    name: 'completion',
    content: null,
    look: () => importSlipNow(storeId, slip),
    isDone: (now) => statusOfSlip(now)?.value === 'Completed' && isSame(now, countsOf(slip)),
    send: async () =>
      (
        await runOperation<CompleteWarehouseReceiveTransferTrackingMutation>(mutation, {
          tracking_id: slip.db_id,
        })
      ).completeWarehouseReceiveTransferTracking,
  });
