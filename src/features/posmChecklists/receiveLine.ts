import dayjs from 'dayjs';
import { graphql } from 'relay-runtime';

import type { CheckListLineQuery } from '@/__generated__/CheckListLineQuery.graphql';
import type { ReceiveCheckListDetailMutation } from '@/__generated__/ReceiveCheckListDetailMutation.graphql';
import { isClosedLine, STATUS_POSM_TRACKING } from '@/config/checkListStatus';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { changeOnce } from '@/data/once/changeOnce';
import type { News } from '@/data/once/newsOf';
import { saysDone } from '@/data/once/saysDone';
import type { UploadFile } from '@/platform/UploadFile';
import type { RowOf } from '@/store/kit/RowOf';

import type { CheckListLine } from './checkListLines';

const query = graphql`
  query CheckListLineQuery($item_id: Int!) {
    checkListDetail(item_id: $item_id) {
      db_id
      status
      status_id
      receipt {
        employee_id
        store_node
      }
    }
  }
`;

const mutation = graphql`
  mutation ReceiveCheckListDetailMutation($item_id: Int!, $received_at: String!, $store_node: String) {
    receiveCheckListDetailMutation(item_id: $item_id, received_at: $received_at, store_node: $store_node) {
      db_id
    }
  }
`;

type LineNow = RowOf<CheckListLineQuery, 'checkListDetail'>;

/** A line as its receipt was opened with it. */
export type OpenedLine = Pick<CheckListLine, 'db_id'> &
  Partial<Pick<CheckListLine, 'status' | 'status_id'>> & { item_info?: { name?: string | null } | null };

interface Receipt {
  store_node: string;
  image?: UploadFile;
}

/** Records that one line has come today, with what there is to say and to show of it. */
export const receiveLine = (
  seen: OpenedLine,
  { store_node, image }: Receipt,
  employee_id: string | undefined,
  news: Pick<News<OpenedLine>, 'tell'>,
) =>
  changeOnce<OpenedLine, LineNow, true>({
    name: `receipt of check list line ${seen.db_id}`,
    content: { store_node, image },
    look: async () =>
      (await runOperation<CheckListLineQuery>(query, { item_id: seen.db_id })).checkListDetail?.[0],
    seen,
    watch: isClosedLine,
    movedOn: 'Hạng mục này vừa được cập nhật. Vui lòng xem lại trước khi xác nhận.',
    isDone: ({ status_id, receipt }) =>
      status_id === STATUS_POSM_TRACKING.Completed && agrees(receipt, { employee_id, store_node }),
    news,
    send: async () => {
      const receipt = { item_id: seen.db_id, received_at: dayjs().format('YYYY/MM/DD'), store_node };
      return saysDone(
        await runOperation<ReceiveCheckListDetailMutation>(mutation, receipt, image ? { image } : undefined),
      );
    },
  });
