import { useState, type ReactNode } from 'react';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import type { GuideData } from '@/components/frame/GuideData';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedList } from '@/components/lists/usePagedList';

interface Status {
  value: number;
  name: string;
}

interface Question {
  page: number;
  limit: number;
  code?: string;
  status?: number;
}

interface Props<Ticket, Filter> {
  title: string;
  guide?: GuideData;
  hasNumericCodes?: boolean;
  statuses: readonly Status[];
  /** Rows a page. */
  limit?: number;
  /** What else the list is asked for. */
  filter: Filter;
  loadPage: (question: Question & { filter: Filter }) => Promise<readonly Ticket[]>;
  /** `refresh` shows the list as it is now; hand it to whatever changes a ticket. */
  renderItem: (ticket: Ticket, refresh: () => void) => ReactNode;
  /** The dialog that chooses the filter; `onApplied` closes it and starts the list again. */
  renderFilter: (ends: { onClose: () => void; onApplied: () => void }) => ReactNode;
  children?: (refresh: () => void) => ReactNode;
}

/** The tickets of one service: by status, by code, and by whatever its filter asks for. */
export function TicketListPage<Ticket extends { id: number }, Filter>({
  title,
  guide,
  hasNumericCodes,
  statuses,
  limit,
  filter,
  loadPage,
  renderItem,
  renderFilter,
  children,
}: Props<Ticket, Filter>) {
  const [code, setCode] = useState('');
  const [status, setStatus] = useState<Status | null>(null);
  const [isFiltering, setIsFiltering] = useState(false);
  const tickets = usePagedList<Ticket, Omit<Question, 'page' | 'limit'> & { filter: Filter }>({
    loadPage,
    limit,
    variables: { filter, code: code || undefined, status: status?.value },
  });
  const onClose = () => setIsFiltering(false);

  return (
    <ScreenFrame title={title} guide={guide}>
      <SearchField
        placeholder="Nhập mã bảo trì cần tìm"
        isNumeric={hasNumericCodes}
        showBtnSearch
        delay={null}
        value={code}
        onSearch={setCode}
        onFilter={() => setIsFiltering(true)}
      />
      <ChoiceChips
        isLine
        options={statuses}
        keyOf={({ value }) => value}
        labelOf={({ name }) => name}
        value={status}
        onChange={(chosen: Status | null) => {
          setStatus(chosen);
          // Who touches the open tab again wants to see how things stand now.
          if (chosen?.value === status?.value) tickets.refresh();
        }}
      />
      <PagedList source={tickets} renderItem={(ticket) => renderItem(ticket, tickets.refresh)} />
      {children?.(tickets.refresh)}
      {isFiltering
        ? renderFilter({
            onClose,
            onApplied: () => {
              onClose();
              tickets.refresh();
            },
          })
        : null}
    </ScreenFrame>
  );
}
