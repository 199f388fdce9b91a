import { graphql } from 'relay-runtime';

import type { CancelWarehouseReceiveTransferTrackingMutation } from '@/__generated__/CancelWarehouseReceiveTransferTrackingMutation.graphql';
import { statusOfSlip } from '@/config/slipStatus';
import { runOperation } from '@/data/graphql/runOperation';

import { changeSlip } from '../shared/changeSlip';
import { exportSlipNow } from '../shared/slipNow';
import type { Slip } from '../shared/slipQueries';

const mutation = graphql`
  mutation CancelWarehouseReceiveTransferTrackingMutation($tracking_id: Int!, $description: String) {
    cancelWarehouseReceiveTransferTracking(tracking_id: $tracking_id, description: $description) {
      ...SlipFields @relay(mask: false)
    }
  }
`;

export const cancelSlip = (storeId: number, slip: Slip) =>
  changeSlip(slip, {
    name: 'cancellation',
    content: null,
    look: () => exportSlipNow(storeId, slip),
    isDone: (now) => statusOfSlip(now)?.value === 'Cancelled',
    send: async () =>
      (
        await runOperation<CancelWarehouseReceiveTransferTrackingMutation>(mutation, {
          tracking_id: slip.db_id,
        })
      ).cancelWarehouseReceiveTransferTracking,
  });
