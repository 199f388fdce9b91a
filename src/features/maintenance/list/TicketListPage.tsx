import { useState, type ReactNode } from 'react';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { isFilterSet } from '@/components/filters/isFilterSet';
import type { GuideData } from '@/components/frame/GuideData';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedList } from '@/components/lists/usePagedList';
import { useNews, type News } from '@/data/once/newsOf';
import type { TicketSearch } from '@/features/tickets/shared/searchOf';
import { TicketCard } from '@/features/tickets/shared/TicketCard';
import { FILTERED_OUT } from '@/features/tickets/shared/TicketFilterDialog';

interface Status {
  value: number;
  name: string;
  color: string;
}

/** What both services tell of a ticket in the same words. */
interface ListedTicket {
  id: number;
  code?: string | null;
  status: number;
  /** The status in the service's words. */
  status_label?: string | null;
  images?: readonly string[] | null;
  store?: { code?: string | null; name?: string | null } | null;
  created_at?: string | null;
  description?: string | null;
}

type Question = Pick<TicketSearch, 'page' | 'limit' | 'code' | 'status'>;

interface Props<Ticket, Filter> {
  title: string;
  guide: GuideData;
  hasNumericCodes?: boolean;
  statuses: readonly Status[];
  /** Rows a page. */
  limit?: number;
  /** What else the list is asked for. */
  filter: Filter;
  loadPage: (question: Question & { filter: Filter }) => Promise<readonly Ticket[]>;
  authorOf: (ticket: Ticket) => string | null | undefined;
  isOverdue: (ticket: Ticket) => boolean;
  onOpen: (ticket: Ticket) => void;
  /** Tells that a ticket was changed or created. */
  news: Pick<News<unknown>, 'listen'>;
  /** The dialog that chooses the filter. */
  renderFilter: (onClose: () => void) => ReactNode;
  children?: ReactNode;
}

/** The tickets of one service: by status, by code, and by whatever its filter asks for. */
export function TicketListPage<Ticket extends ListedTicket, Filter extends object>({
  title,
  guide,
  hasNumericCodes,
  statuses,
  limit,
  filter,
  loadPage,
  authorOf,
  isOverdue,
  onOpen,
  news,
  renderFilter,
  children,
}: Props<Ticket, Filter>) {
  const [code, setCode] = useState('');
  const [status, setStatus] = useState<Status | null>(null);
  const [isFiltering, setIsFiltering] = useState(false);
  const isFiltered = isFilterSet(filter);
  const tickets = usePagedList<Ticket, Omit<Question, 'page' | 'limit'> & { filter: Filter }>({
    loadPage,
    limit,
    variables: { filter, code: code || undefined, status: status?.value },
  });
  // What has changed may no longer belong to the status or the filter that was chosen.
  useNews(news, tickets.renew);

  return (
    <ScreenFrame title={title} guide={guide}>
      <SearchField
        placeholder="Nhập mã bảo trì cần tìm"
        isNumeric={hasNumericCodes}
        showBtnSearch
        delay={null}
        value={code}
        onSearch={setCode}
        isFiltered={isFiltered}
        onFilter={() => setIsFiltering(true)}
      />
      <ChoiceChips
        isLine
        options={statuses}
        keyOf={({ value }) => value}
        labelOf={({ name }) => name}
        value={status}
        onChange={(chosen) => {
          setStatus(chosen);
          // Who touches the open tab again wants to see how things stand now.
          if (chosen?.value === status?.value) tickets.refresh();
        }}
      />
      <PagedList
        source={tickets}
        emptyText={isFiltered ? FILTERED_OUT : undefined}
        renderItem={(ticket) => (
          <TicketCard
            code={ticket.code}
            photo={ticket.images?.[0]}
            storeCode={ticket.store?.code}
            status={ticket.status_label}
            statusColor={statuses.find(({ value }) => value === ticket.status)?.color}
            author={authorOf(ticket)}
            category={ticket.store?.name}
            createdAt={ticket.created_at}
            description={ticket.description}
            isOverdue={isOverdue(ticket)}
            onPress={() => onOpen(ticket)}
          />
        )}
      />
      {children}
      {isFiltering ? renderFilter(() => setIsFiltering(false)) : null}
    </ScreenFrame>
  );
}
