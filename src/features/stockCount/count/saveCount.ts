import { graphql } from 'relay-runtime';

import type { UpdateStoreCheckMutation } from '@/__generated__/UpdateStoreCheckMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import type { CountLine, SavedCountLine } from '@/store/stockCount/CountLine';

import { askForLine } from './askForLine';

const mutation = graphql`
  mutation UpdateStoreCheckMutation(
    $store: Int!
    $item_id: Int!
    $stocks: [StoreCheckInventoryStockInput!]!
    $description: String
  ) {
    updateStoreCheckInventoryItem(
      store: $store
      item_id: $item_id
      stocks: $stocks
      description: $description
    ) {
      db_id
      status
      db_status
      count_stock_quantity
      stock_quantity
      check_time
      user {
        name
        employee_id
      }
    }
  }
`;

interface Count {
  /** The product with the quantities that were entered. */
  line: CountLine;
  store: number;
  /** The period that runs now. */
  check_id: number;
  employee_id?: string;
  /** When the count was made that this one is known to replace. */
  replaces?: string | null;
}

interface Outcome {
  line: SavedCountLine;
  /** Somebody else has counted the product meanwhile: this is their count, and nothing was sent. */
  isOthers: boolean;
}

/** Writes down how much of a product the store holds. It rejects only when that is not done, or nobody can tell. */
export async function saveCount({ line, store, check_id, employee_id, replaces }: Count): Promise<Outcome> {
  const item_id = line.db_id;
  const current = await askForLine({ id: item_id, check_id });
  if (!current) throw new ServiceError('Sản phẩm này không thuộc đợt kiểm kê hiện tại của cửa hàng.');
  const isOthers = current.user?.employee_id !== employee_id;
  if (current.check_time && current.check_time !== replaces && isOthers) return { line: current, isOthers };

  const units = line.storeCheckInventoryUnits ?? [];
  const stocks = units.map(({ db_id, count_stock_quantity }) => ({
    unit_id: db_id,
    count_stock_quantity: count_stock_quantity ?? 0,
  }));
  const isSaved = ({ check_time, user, storeCheckInventoryUnits: saved }: typeof current) =>
    check_time !== current.check_time &&
    user?.employee_id === employee_id &&
    stocks.every(({ unit_id, count_stock_quantity: count }) =>
      saved?.some((unit) => unit.db_id === unit_id && unit.count_stock_quantity === count),
    );

  const saved = await sendOnce<Partial<SavedCountLine>>({
    name: `count of ${item_id}: ${JSON.stringify(stocks)}`,
    send: async () => {
      const answer = await runOperation<UpdateStoreCheckMutation>(mutation, { store, item_id, stocks });
      if (!answer.updateStoreCheckInventoryItem) throw new ServiceError();
      return answer.updateStoreCheckInventoryItem;
    },
    findDone: async () => {
      const now = await askForLine({ id: item_id, check_id });
      return now && isSaved(now) ? now : null;
    },
  });
  return { line: { ...line, ...saved }, isOthers: false };
}
