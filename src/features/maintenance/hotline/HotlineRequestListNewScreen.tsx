import dayjs from 'dayjs';
import { useState } from 'react';

import { hotlineStatuses, hotlineStatusOf, STATUS_HOTLINE_SUPPORT } from '@/config/hotlineStatus';
import { GUIDE_STORE_HOTLINE } from '@/features/help/shared/guides/GUIDE_STORE_HOTLINE';
import { ListTicketApi, type HotlineTicket } from '@/features/tickets/shared/hotline/hotlineApi';
import { TicketCard } from '@/features/tickets/shared/TicketCard';
import { TicketFilterDialog } from '@/features/tickets/shared/TicketFilterDialog';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import { NO_FILTER } from '@/store/user/ticketFilter';

import { TicketListPage } from '../list/TicketListPage';

const awaited: readonly number[] = [
  STATUS_HOTLINE_SUPPORT.STATUS_NEW,
  STATUS_HOTLINE_SUPPORT.STATUS_RECEIVED,
];

/** Whether somebody should have done the work by now. */
const isOverdue = ({ need_completed_at, status }: HotlineTicket) =>
  Boolean(need_completed_at) && awaited.includes(status) && dayjs().isAfter(need_completed_at);

/** What stores have asked the hotline. */
export function HotlineRequestListNewScreen() {
  const [filter, setFilter] = useState(NO_FILTER);
  const dispatch = useAppDispatch();

  return (
    <TicketListPage
      title="Store Support Hotline"
      guide={GUIDE_STORE_HOTLINE}
      statuses={hotlineStatuses}
      limit={5}
      filter={filter}
      loadPage={({ filter: { category, stores, from, to }, ...question }) =>
        ListTicketApi({
          ...question,
          store_codes: stores.map(({ code }) => code).join() || undefined,
          category_id: category?.db_id,
          created_at_gte: from,
          created_at_lte: to,
        })
      }
      renderItem={(ticket, refresh) => (
        <TicketCard
          code={ticket.code}
          photo={ticket.images?.[0]}
          storeCode={ticket.store?.code}
          status={ticket.status_label}
          statusColor={hotlineStatusOf(ticket.status).color}
          author={ticket.employee?.name}
          category={ticket.store?.name}
          createdAt={ticket.created_at}
          description={ticket.description}
          isOverdue={isOverdue(ticket)}
          onPress={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'HOTLINE_REQUEST_DETAIL_NEW_SCREEN',
                item: ticket,
                getRefresh: refresh,
              }),
            )
          }
        />
      )}
      renderFilter={({ onApplied, onClose }) => (
        <TicketFilterDialog
          title="Lọc dữ liệu Hotline"
          categoryHint="Chọn yêu cầu"
          chooseCategory={(onSelected) => dispatch(actions.navCategoryHotline({ onSelected }))}
          asksForDays
          filter={filter}
          onApply={(chosen) => {
            setFilter(chosen);
            onApplied();
          }}
          onClear={() => {
            setFilter(NO_FILTER);
            onApplied();
          }}
          onClose={onClose}
        />
      )}
    />
  );
}
