import { graphql } from 'relay-runtime';

import type { CompleteStoreCheckInventoryItemMutation } from '@/__generated__/CompleteStoreCheckInventoryItemMutation.graphql';
import type { DetailCheckSumLostScreenQuery } from '@/__generated__/DetailCheckSumLostScreenQuery.graphql';
import type { ReportStoreCheckInventoryItemMutation } from '@/__generated__/ReportStoreCheckInventoryItemMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import type { RowOf } from '@/store/kit/RowOf';

graphql`
  fragment discrepancies_line on StoreCheckInventoryItem {
    ...CountLineCard @relay(mask: false)
    apiPermissions
    storeCheckInventoryUnits {
      db_id
      stock_quantity
      count_stock_quantity
      productVariant {
        unit
      }
    }
  }
`;

const query = graphql`
  query DetailCheckSumLostScreenQuery($id: Int) {
    storeCheckInventoryItem(id: $id) {
      ...discrepancies_line @relay(mask: false)
    }
  }
`;

const report = graphql`
  mutation ReportStoreCheckInventoryItemMutation($item_id: Int!) {
    reportStoreCheckInventoryItem(item_id: $item_id) {
      ...discrepancies_line @relay(mask: false)
    }
  }
`;

const complete = graphql`
  mutation CompleteStoreCheckInventoryItemMutation($item_id: Int!) {
    completeStoreCheckInventoryItem(item_id: $item_id) {
      ...discrepancies_line @relay(mask: false)
    }
  }
`;

/** A product whose count differs from the ERP. */
export type Discrepancy = RowOf<DetailCheckSumLostScreenQuery, 'storeCheckInventoryItem'>;

/** The names of the rights that go with them. */
export type Step = 'reportStoreCheckInventoryItem' | 'completeStoreCheckInventoryItem';

export const mayTake = (step: Step, { apiPermissions }: Pick<Discrepancy, 'apiPermissions'>) =>
  apiPermissions?.includes(step) ?? false;

export async function askForDiscrepancy(id: number) {
  const answer = await runOperation<DetailCheckSumLostScreenQuery>(query, { id });
  const line = answer.storeCheckInventoryItem?.[0];
  if (!line) throw new ServiceError('Không tìm thấy sản phẩm kiểm kê này');
  return line;
}

const sendStep = {
  reportStoreCheckInventoryItem: async (item_id: number) =>
    (await runOperation<ReportStoreCheckInventoryItemMutation>(report, { item_id }))
      .reportStoreCheckInventoryItem,
  completeStoreCheckInventoryItem: async (item_id: number) =>
    (await runOperation<CompleteStoreCheckInventoryItemMutation>(complete, { item_id }))
      .completeStoreCheckInventoryItem,
};

interface Outcome {
  line: Discrepancy;
  /** A colleague was faster: nothing was sent. */
  wasTaken: boolean;
}

/** Takes the next step with a difference. It rejects only when that is not done, or when nobody can tell. */
export const takeStep = (step: Step, id: number) =>
  sendOnce<Outcome>({
    name: `${step} ${id}`,
    send: async () => {
      const current = await askForDiscrepancy(id);
      if (!mayTake(step, current)) return { line: current, wasTaken: true };
      const line = await sendStep[step](id);
      if (!line) throw new ServiceError();
      return { line, wasTaken: false };
    },
    findDone: async () => {
      const line = await askForDiscrepancy(id);
      return mayTake(step, line) ? null : { line, wasTaken: false };
    },
  });
