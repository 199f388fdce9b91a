import type { Call } from '../../defineFeature';
import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { checkListsOf, statuses, statusOf, type CheckList } from './checkListsOf';

interface Search {
  page?: number | null;
  limit?: number | null;
  created_at_greater_than_equal?: string | null;
  created_at_less_than_equal?: string | null;
  status?: string | null;
  store_id?: number | null;
  type?: string | null;
}

interface Receipt {
  item_id: number;
  received_at: string;
  store_node?: string | null;
}

interface Ticked {
  checklist_id?: number;
  items?: { id: number }[] | null;
}

/** The material, goods and gifts that stores are to receive and put up. */
export default defineFeature((world) => {
  const ownOf = ({ employee }: Call) =>
    checkListsOf(world).filter(({ store }) => employee.stores.includes(store));

  function find(id: number | null | undefined, call: Call) {
    const found = ownOf(call).find(({ db_id }) => db_id === id);
    if (!found) throw new Refusal('Không tìm thấy danh mục');
    return found;
  }

  /** The list, with those of its lines that are still open and were ticked. */
  function openLines({ checklist_id, items }: Ticked, call: Call) {
    const list = find(checklist_id, call);
    const ticked = list.lines.filter(({ db_id }) => items?.some(({ id }) => id === db_id));
    if (ticked.length === 0) throw new Refusal('Bạn chưa chọn hạng mục nào');
    if (ticked.some(({ status_id }) => status_id > 2)) throw new Refusal('Có hạng mục đã được xử lý');
    return { list, ticked };
  }

  /** Notes that lines of a list have come. */
  function close(list: CheckList, lines: CheckList['lines'], received_at: string) {
    if (!/^\d{4}\/\d\d\/\d\d$/.test(received_at)) throw new Refusal('Ngày nhận không hợp lệ');
    for (const line of lines) Object.assign(line, statusOf('Completed'));
    const isWhole = list.lines.every(({ status_id }) => status_id > 2);
    return Object.assign(list, statusOf(isWhole ? 'Completed' : 'InProgress'));
  }

  return {
    query: {
      checkList: (search: Search, call) =>
        pageFrom1(
          ownOf(call).filter(
            ({ store, type, status_id, created_at }) =>
              store.db_id === search.store_id &&
              (!search.type || type === search.type) &&
              (!search.status || statuses[status_id - 1]?.label === search.status) &&
              created_at.slice(0, 10) >= (search.created_at_greater_than_equal ?? '') &&
              created_at.slice(0, 10) <= (search.created_at_less_than_equal ?? '9999'),
          ),
          search.page,
          search.limit,
        ),
      checkListDetail: (asked: { check_list_id?: number | null; item_id?: number | null }, call) =>
        asked.item_id == null
          ? find(asked.check_list_id, call).lines
          : ownOf(call).flatMap(({ lines }) => lines.filter(({ db_id }) => db_id === asked.item_id)),
      checkListStatus: () =>
        statuses.map(({ label }, index) => ({ id: `CheckListStatus-${index + 1}`, value: index + 1, label })),
    },
    mutation: {
      receiveCheckListItemMutation(receipt: Ticked & { received_at: string }, call) {
        const { list, ticked } = openLines(receipt, call);
        return close(list, ticked, receipt.received_at);
      },
      receiveCheckListDetailMutation({ item_id, received_at, store_node }: Receipt, call) {
        const holder = ownOf(call).find(({ lines }) => lines.some(({ db_id }) => db_id === item_id));
        const { list, ticked } = openLines({ checklist_id: holder?.db_id, items: [{ id: item_id }] }, call);
        close(list, ticked, received_at);
        const { employee, files } = call;
        return Object.assign(ticked[0]!, {
          receipt: {
            received_at,
            employee_id: employee.employee_id,
            store_node: store_node ?? null,
            image: files[0]?.url ?? null,
          },
        });
      },
      haveNotReceivedChecklistMutation: (report: Ticked, call) => openLines(report, call).ticked.length > 0,
    },
  };
});
