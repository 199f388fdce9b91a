import { graphql } from 'relay-runtime';

import type { EditWarehouseReceiveTransferTrackingMutation } from '@/__generated__/EditWarehouseReceiveTransferTrackingMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';

import { changeSlip } from '../shared/changeSlip';
import { holds, type SlipContents } from '../shared/contentsOf';
import { exportSlipNow } from '../shared/slipNow';
import type { Slip } from '../shared/slipQueries';

const mutation = graphql`
  mutation EditWarehouseReceiveTransferTrackingMutation(
    $tracking_id: Int!
    $shipper_id: Int
    $details: [WarehouseReceiveTransferDetailInput!]!
  ) {
    editWarehouseReceiveTransferTracking(
      tracking_id: $tracking_id
      shipper_id: $shipper_id
      details: $details
    ) {
      ...SlipFields @relay(mask: false)
    }
  }
`;

export const editSlip = (storeId: number, slip: Slip, contents: SlipContents) =>
  changeSlip(slip, {
    name: 'edit',
    content: contents,
    look: () => exportSlipNow(storeId, slip),
    isDone: (now) => holds(now, contents),
    send: async () =>
      (
        await runOperation<EditWarehouseReceiveTransferTrackingMutation>(mutation, {
          tracking_id: slip.db_id,
          ...contents,
        })
      ).editWarehouseReceiveTransferTracking,
  });
