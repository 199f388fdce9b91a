import type { Call } from '../../defineFeature';
import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { checkListsOf, statuses, statusOf } from './checkListsOf';

interface Search {
  page?: number | null;
  limit?: number | null;
  created_at_greater_than_equal?: string | null;
  created_at_less_than_equal?: string | null;
  status?: string | null;
  store_id?: number | null;
  type?: string | null;
}

interface Ticked {
  checklist_id: number;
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
      checkListDetail: ({ check_list_id }: { check_list_id?: number | null }, call) =>
        find(check_list_id, call).lines,
      checkListStatus: () =>
        statuses.map(({ label }, index) => ({ id: `CheckListStatus-${index + 1}`, value: index + 1, label })),
    },
    mutation: {
      receiveCheckListItemMutation(receipt: Ticked & { received_at: string }, call) {
        if (!/^\d{4}\/\d\d\/\d\d$/.test(receipt.received_at)) throw new Refusal('Ngày nhận không hợp lệ');
        const { list, ticked } = openLines(receipt, call);
        for (const line of ticked) Object.assign(line, statusOf('Completed'));
        const isWhole = list.lines.every(({ status_id }) => status_id > 2);
        return Object.assign(list, statusOf(isWhole ? 'Completed' : 'InProgress'));
      },
      haveNotReceivedChecklistMutation: (report: Ticked, call) => openLines(report, call).ticked.length > 0,
    },
  };
});
