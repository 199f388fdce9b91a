/*
 * Sends the quantities entered for one line to the service and answers with the saved line. The
 * units of the line become one list of stocks, which is both what the request carries and what a
 * line is compared with, so a count is recognised by what was sent. Everything else is handed to
 * changeOnce as callbacks: looking the line up, telling whether it holds this count, wording what
 * happened meanwhile, and sending.
 */
import { graphql } from 'relay-runtime';

import type { UpdateStoreCheckMutation } from '@/__generated__/UpdateStoreCheckMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { changeOnce, type Change } from '@/data/once/changeOnce';
import { GoneError } from '@/data/once/GoneError';
import { isSame } from '@/data/once/isSame';
import type { CountLine, SavedCountLine } from '@/store/stockCount/CountLine';

import { COUNTED, lookOfCount, NOT_COUNTED } from '../countStatus';
import { countedBy } from '../shared/useSubmitCount';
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

interface Count extends Pick<Change<CountLine, SavedCountLine>, 'seen' | 'news'> {
  /** The product with the quantities that were entered. */
  line: CountLine;
  store: number;
  /** The period that runs now. */
  check_id: number;
  employee_id: string | undefined;
}

/**
 * A line that is back at not counted has no counter to name. For a state beyond counted, the
 * current state follows the counter: the status Reported adds "Trạng thái hiện tại: Đã xác nhận."
 */
function movedOn(now: SavedCountLine) {
  if (now.db_status === NOT_COUNTED) return 'Sản phẩm này đã trở lại danh sách chưa kiểm.';
  const counted = countedBy(now.user?.name, now.check_time);
  return now.db_status === COUNTED ? counted : `${counted} Trạng thái hiện tại: ${lookOfCount(now).text}.`;
}

/** Writes down how much of a product the store holds. */
export function saveCount({ line, store, check_id, employee_id, seen, news }: Count) {
  const { db_id: item_id, storeCheckInventoryUnits } = line;
  // A unit without a quantity is sent as 0, and is compared as 0 too.
  const stocks = (storeCheckInventoryUnits ?? []).map(({ db_id, count_stock_quantity }) => ({
    unit_id: db_id,
    count_stock_quantity: count_stock_quantity ?? 0,
  }));
  // Employee and quantities must both agree. With 3 entered for unit 4 and 6 for unit 5, a line
  // holding 3 and 5 is another count. Units that were not entered are not looked at.
  const isThisCount = ({ user, storeCheckInventoryUnits: units }: CountLine) =>
    agrees(user?.employee_id, employee_id) &&
    stocks.every(({ unit_id, count_stock_quantity }) =>
      units?.some((unit) => isSame(unit, { db_id: unit_id, count_stock_quantity })),
    );
  const timeOf = ({ check_time }: CountLine) => check_time ?? '';

  return changeOnce<CountLine, SavedCountLine>({
    // Who has seen a count and enters the same once more means another.
    name: `count of line ${item_id} after ${timeOf(seen)}`,
    content: stocks,
    // An empty answer ends in an error here, so the other callbacks can rely on a line.
    async look() {
      const current = await askForLine({ id: item_id, check_id });
      if (!current) throw new GoneError('Sản phẩm này không thuộc đợt kiểm kê hiện tại của cửa hàng.');
      return current;
    },
    seen,
    // The user is cut down to the employee id, so a different spelling of the name is no change.
    watch: ({ db_status, check_time, user }) => ({ db_status, check_time, user: user?.employee_id }),
    // Who counts the same once more is known by the time alone.
    markOf: (before) => (isThisCount(before) ? timeOf(before) : null),
    // If the line held the same quantities before, only a different check time proves a new count.
    // If it did not, the mark is null, which no time equals, and the quantities decide.
    isDone: (now, before) => isThisCount(now) && timeOf(now) !== before,
    movedOn,
    news,
    // The mutation doesn't ask for units, so the entered ones are put in last; otherwise the
    // result would keep the quantities from before. An empty answer is passed on as it is.
    async send(now) {
      const answer = await runOperation<UpdateStoreCheckMutation>(mutation, { store, item_id, stocks });
      const saved = answer.updateStoreCheckInventoryItem;
      return saved && { ...now, ...saved, storeCheckInventoryUnits };
    },
  });
}
