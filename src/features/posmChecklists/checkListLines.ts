import { graphql } from 'relay-runtime';

import type { CheckListDetailQuery } from '@/__generated__/CheckListDetailQuery.graphql';
import type { HaveNotReceivedChecklistMutation } from '@/__generated__/HaveNotReceivedChecklistMutation.graphql';
import type { ReceiveCheckListItemMutation } from '@/__generated__/ReceiveCheckListItemMutation.graphql';
import { isClosedLine, STATUS_POSM_TRACKING } from '@/config/checkListStatus';
import { operation } from '@/data/graphql/operation';
import { ifLost } from '@/data/NoAnswerError';
import { changeOnce } from '@/data/once/changeOnce';
import { MovedOnError } from '@/data/once/MovedOnError';
import type { News } from '@/data/once/newsOf';
import { saysDone } from '@/data/once/saysDone';
import type { RowOf } from '@/store/kit/RowOf';

const ask = operation<CheckListDetailQuery>(graphql`
  query CheckListDetailQuery($check_list_id: Int) {
    checkListDetail(check_list_id: $check_list_id) {
      db_id
      status
      status_id
      min
      on_hand
      delivery_at
      quantity
      run_from
      run_to
      item_info {
        db_id
        name
        unit
        images
        productVariants {
          retailDiscounts {
            name
            start_time
            end_time
          }
        }
      }
    }
  }
`);

const receive = operation<ReceiveCheckListItemMutation>(graphql`
  mutation ReceiveCheckListItemMutation(
    $checklist_id: Int!
    $received_at: String!
    $items: [CheckListItemInput]
  ) {
    receiveCheckListItemMutation(checklist_id: $checklist_id, items: $items, received_at: $received_at) {
      db_id
    }
  }
`);

const report = operation<HaveNotReceivedChecklistMutation>(graphql`
  mutation HaveNotReceivedChecklistMutation(
    $store_name: String!
    $checklist_name: String!
    $items: [CheckListItemInput]
    $type: CheckListTypeEnum!
    $checklist_id: Int!
  ) {
    haveNotReceivedChecklistMutation(
      checklist_id: $checklist_id
      checklist_name: $checklist_name
      items: $items
      store_name: $store_name
      type: $type
    )
  }
`);

export type CheckListLine = RowOf<CheckListDetailQuery, 'checkListDetail'>;

export const findLines = async (list: { check_list_id: number }) => (await ask(list)).checkListDetail ?? [];

const inputOf = ({ db_id, item_info, quantity, run_from, run_to, delivery_at }: CheckListLine) => ({
  id: db_id,
  name: item_info?.name ?? '',
  quantity,
  run_from,
  run_to,
  delivery_at,
});

const MOVED_ON = 'Có hạng mục vừa được cập nhật. Vui lòng xem lại trước khi xác nhận.';

/** Records that lines of a list have come on this day ("YYYY/MM/DD"). */
export function receiveLines(
  checklist_id: number,
  lines: readonly CheckListLine[],
  received_at: string,
  news: Pick<News<readonly CheckListLine[]>, 'tell'>,
) {
  const ids = lines.map(({ db_id }) => db_id);
  const among = (now: readonly CheckListLine[]) => now.filter(({ db_id }) => ids.includes(db_id));
  return changeOnce<readonly CheckListLine[], readonly CheckListLine[], true>({
    name: `receipt of ${ids.join()} in check list ${checklist_id}`,
    content: null,
    look: () => findLines({ check_list_id: checklist_id }),
    seen: lines,
    watch: (now) => ({
      lines: among(now).map((line) => ({ isClosed: isClosedLine(line), ...inputOf(line) })),
    }),
    movedOn: MOVED_ON,
    isDone: (now) =>
      among(now).length === ids.length &&
      among(now).every(({ status_id }) => status_id === STATUS_POSM_TRACKING.Completed),
    news,
    send: async () => saysDone(await receive({ checklist_id, received_at, items: lines.map(inputOf) })),
  });
}

type Report = Omit<HaveNotReceivedChecklistMutation['variables'], 'items'>;

/**
 * Has the service write to those who sent the lines, unless a colleague has received one of them since. Nobody can ask
 * it afterwards whether it did.
 */
export async function reportMissing(list: Report, lines: readonly CheckListLine[]) {
  const now = await findLines({ check_list_id: list.checklist_id });
  const isMissing = ({ db_id }: CheckListLine) =>
    now.some((line) => line.db_id === db_id && !isClosedLine(line));
  if (!lines.every(isMissing)) throw new MovedOnError(now, MOVED_ON);
  return report({ ...list, items: lines.map(inputOf) }).catch(
    ifLost('Mất kết nối nên chưa rõ mail đã được gửi hay chưa. Gửi lại có thể tạo thêm một mail.'),
  );
}
