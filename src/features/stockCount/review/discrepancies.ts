import { graphql } from 'relay-runtime';

import type { CompleteStoreCheckInventoryItemMutation } from '@/__generated__/CompleteStoreCheckInventoryItemMutation.graphql';
import type { DetailCheckSumLostScreenQuery } from '@/__generated__/DetailCheckSumLostScreenQuery.graphql';
import type { ReportStoreCheckInventoryItemMutation } from '@/__generated__/ReportStoreCheckInventoryItemMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { GoneError } from '@/data/once/GoneError';
import { isSame } from '@/data/once/isSame';
import { newsOf } from '@/data/once/newsOf';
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
type Discrepancy = RowOf<DetailCheckSumLostScreenQuery, 'storeCheckInventoryItem'>;

/** The names of the rights that go with them. */
export type Step = 'reportStoreCheckInventoryItem' | 'completeStoreCheckInventoryItem';

export const mayTake = (step: Step, { apiPermissions }: Pick<Discrepancy, 'apiPermissions'>) =>
  apiPermissions?.includes(step) ?? false;

export async function askForDiscrepancy(id: number) {
  const answer = await runOperation<DetailCheckSumLostScreenQuery>(query, { id });
  const line = answer.storeCheckInventoryItem?.[0];
  if (!line) throw new GoneError('Không tìm thấy sản phẩm kiểm kê này');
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

/** A difference as the employee has it before them: in the list, or with its units. */
export type SeenDiscrepancy = Omit<Discrepancy, 'storeCheckInventoryUnits'> & Partial<Discrepancy>;

export const discrepancyNews = newsOf<Discrepancy>();

/** Takes the next step with a difference, if the quantities are still those that were seen. */
export function takeStep(step: Step, seen: SeenDiscrepancy) {
  const figuresOf = (line: SeenDiscrepancy) => ({
    counted: line.count_stock_quantity,
    stock: line.stock_quantity,
    time: line.check_time,
    units:
      seen.storeCheckInventoryUnits &&
      line.storeCheckInventoryUnits?.map(({ db_id, count_stock_quantity, stock_quantity }) => ({
        db_id,
        count_stock_quantity,
        stock_quantity,
      })),
  });
  return changeOnce<SeenDiscrepancy, Discrepancy>({
    name: `${step} ${seen.db_id}`,
    content: null,
    look: () => askForDiscrepancy(seen.db_id),
    seen,
    watch: (line) => ({ mayTake: mayTake(step, line), ...figuresOf(line) }),
    isDone: (now) => !mayTake(step, now) && isSame(figuresOf(now), figuresOf(seen)),
    movedOn: (now) =>
      isSame(figuresOf(now), figuresOf(seen))
        ? 'Sản phẩm này đã được xử lý trước đó.'
        : 'Số lượng của sản phẩm này vừa thay đổi. Vui lòng xem lại trước khi thực hiện.',
    news: discrepancyNews,
    send: () => sendStep[step](seen.db_id),
  });
}
