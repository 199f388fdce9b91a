import dayjs from 'dayjs';
import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { CreateWarehouseReceiveTransferTrackingMutation } from '@/__generated__/CreateWarehouseReceiveTransferTrackingMutation.graphql';
import type { ListExportWHScreenQuery } from '@/__generated__/ListExportWHScreenQuery.graphql';
import { statusOfSlip } from '@/config/slipStatus';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import { useAppSelector } from '@/store/hooks';

import { holds, type SlipContents } from '../shared/contentsOf';
import { slipNews } from '../shared/slipNews';
import { exportSlipsQuery, type Slip } from '../shared/slipQueries';

const mutation = graphql`
  mutation CreateWarehouseReceiveTransferTrackingMutation(
    $store_id: Int!
    $shipper_id: Int
    $details: [WarehouseReceiveTransferDetailInput!]!
    $description: String
  ) {
    createWarehouseReceiveTransferTracking(
      store_id: $store_id
      shipper_id: $shipper_id
      details: $details
      description: $description
    ) {
      id
      db_id
      quantity
      large_plastic_quantity
      small_plastic_quantity
      description
      store {
        db_id
        name
        code
        address
        province
      }
      childrenWarehouseReceiveTransferTrackings {
        id
        db_id
        quantity
        large_plastic_quantity
        small_plastic_quantity
        description
      }
      created_at
    }
  }
`;

export type CreatedSlip = Pick<Slip, 'db_id' | 'created_at'>;

/** Writes a new slip for a store, once. */
export function useCreateSlip(store_id: number | undefined) {
  const employee = useAppSelector(({ user }) => user.db_id);
  const [openedAt] = useState(() => dayjs());
  return useCreateOnce<SlipContents, CreatedSlip>({
    name: `slip of store ${store_id}`,
    what: 'phiếu',
    idOf: ({ db_id }) => db_id,
    loadPage: async (place) => {
      const { warehouseReceiveTransferTracking: slips } = await runOperation<ListExportWHScreenQuery>(
        exportSlipsQuery,
        {
          store_id,
          // The app may have ended after a slip was sent, and it may have been just before midnight.
          created_at_greater_than_equal: openedAt.subtract(1, 'day').format('YYYY-MM-DD'),
          ...place,
        },
      );
      return slips ?? [];
    },
    isOwn: (created, contents) => {
      const slip = created as Slip;
      const isCancelled = statusOfSlip(slip)?.value === 'Cancelled';
      return !isCancelled && agrees(slip.user?.db_id, employee) && holds(slip, contents);
    },
    send: async (contents) => {
      const answer = await runOperation<CreateWarehouseReceiveTransferTrackingMutation>(mutation, {
        store_id: store_id!,
        ...contents,
      });
      return answer.createWarehouseReceiveTransferTracking;
    },
    news: slipNews,
  });
}
