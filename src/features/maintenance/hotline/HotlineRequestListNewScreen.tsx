/*
 * Lists hotline requests five to a page, with a filter, a mark for overdue ones and a way into the
 * detail. The filter lives here because both the list and the dialog need it: the dialog replaces
 * it, and the list passes it back to `loadPage`, which turns it into search fields.
 */
import dayjs from 'dayjs';
import { useState } from 'react';

import { hotlineStatuses, STATUS_HOTLINE_SUPPORT } from '@/config/hotlineStatus';
import { ticketNews } from '@/data/calls/tickets/ticketNews';
import { GUIDE_STORE_HOTLINE } from '@/features/help/shared/guides/GUIDE_STORE_HOTLINE';
import { ListTicketApi, type HotlineTicket } from '@/features/tickets/shared/hotline/hotlineApi';
import { searchOf } from '@/features/tickets/shared/searchOf';
import { TicketFilterDialog } from '@/features/tickets/shared/TicketFilterDialog';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import { NO_FILTER } from '@/store/user/ticketFilter';

import { TicketListPage } from '../list/TicketListPage';

/**
 * Statuses in which a request can be overdue. A new request that was due at 09:00 is overdue at
 * 10:00 but not at 09:00 sharp; in a status outside this list, or without a due time, it never is.
 */
const awaited: readonly number[] = [
  STATUS_HOTLINE_SUPPORT.STATUS_NEW,
  STATUS_HOTLINE_SUPPORT.STATUS_RECEIVED,
];

/** Whether somebody should have done the work by now. */
const isOverdue = ({ need_completed_at, status }: HotlineTicket) =>
  Boolean(need_completed_at) && awaited.includes(status) && dayjs().isAfter(need_completed_at);

/** What stores have asked the hotline. */
export function HotlineRequestListNewScreen() {
  // Clearing puts back the same NO_FILTER object that the screen starts with.
  const [filter, setFilter] = useState(NO_FILTER);
  const dispatch = useAppDispatch();

  // In `loadPage` the filter is taken out of the question, so it isn't sent as it stands. The
  // fields from `searchOf` are spread last and win over any of the same name.
  return (
    <TicketListPage
      title="Store Support Hotline"
      guide={GUIDE_STORE_HOTLINE}
      statuses={hotlineStatuses}
      limit={5}
      news={ticketNews.hotline}
      filter={filter}
      loadPage={({ filter: chosen, ...question }) => ListTicketApi({ ...question, ...searchOf(chosen) })}
      authorOf={({ employee }) => employee?.name}
      isOverdue={isOverdue}
      onOpen={(item) =>
        dispatch(actions.navChangeScreen({ screenName: 'HOTLINE_REQUEST_DETAIL_NEW_SCREEN', item }))
      }
      renderFilter={(onClose) => (
        <TicketFilterDialog
          title="Lọc dữ liệu Hotline"
          categoryHint="Chọn yêu cầu"
          chooseCategory={(onSelected) => dispatch(actions.navCategoryHotline({ onSelected }))}
          asksForDays
          filter={filter}
          onApply={setFilter}
          onClear={() => setFilter(NO_FILTER)}
          onClose={onClose}
        />
      )}
    />
  );
}
