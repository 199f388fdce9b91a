import { useState } from 'react';

import { Fab } from '@/components/buttons/Fab';
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { isFilterSet } from '@/components/filters/isFilterSet';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { LoadingView } from '@/components/states/LoadingView';
import { statusRequest, type RequestStatus } from '@/config/requestStatus';
import { usePermission } from '@/data/calls/usePermission';
import { useAppDispatch } from '@/store/hooks';
import { NO_FILTER } from '@/store/user/ticketFilter';

import { TicketCard } from '../shared/TicketCard';
import { FILTERED_OUT, TicketFilterDialog } from '../shared/TicketFilterDialog';
import type { TicketKind } from '../TicketKind';
import { isOverdue, statusColorOf } from './ticketRow';
import { TicketSearch } from './TicketSearch';
import { useMaintainer } from './useMaintainer';
import { useTicketList } from './useTicketList';

/** The requests of one kind that the employee may see. */
export function TicketList({ kind }: { kind: TicketKind }) {
  const list = useTicketList(kind.name);
  const [isFiltering, setIsFiltering] = useState(false);
  const dispatch = useAppDispatch();
  const isFiltered = isFilterSet(list.filter);
  const { title, searchHint, suggestions, statuses, asksToCreate, filterStartsEmpty } = kind.list;
  const { isMaintainer, isLoading: isPreparing } = useMaintainer({
    ...list,
    isAsked: kind.list.hasMaintainers ?? false,
  });

  return (
    <ScreenFrame title={title} guide={kind.guide}>
      <TicketSearch
        suggestions={suggestions}
        placeholder={searchHint}
        value={list.searchText}
        onSearch={list.search}
        isFiltered={isFiltered}
        onFilter={() => setIsFiltering(true)}
      />
      <ChoiceChips<RequestStatus>
        isLine
        options={statuses}
        keyOf={(status) => status}
        labelOf={(status) => statusRequest[status].text}
        value={statuses.find((status) => status === list.status)}
        onChange={(status) => list.chooseStatus(status ?? -1)}
      />
      <PagedList
        source={list.source}
        emptyText={isFiltered ? FILTERED_OUT : undefined}
        renderItem={(ticket) => (
          <TicketCard
            code={ticket.code}
            photo={ticket.images?.[0]}
            storeCode={ticket.store?.code}
            status={ticket.status}
            statusColor={statusColorOf(ticket)}
            author={ticket.user?.name}
            category={ticket.storeMaintenanceCategory?.name}
            createdAt={ticket.created_at}
            description={ticket.description}
            isOverdue={isOverdue(ticket)}
            onPress={() => dispatch(kind.opens.detail({ db_id: ticket.db_id }))}
          />
        )}
      />
      {asksToCreate ? <PermittedCreateButton kind={kind} /> : <CreateButton kind={kind} />}
      {isFiltering ? (
        <TicketFilterDialog
          title={kind.list.filterTitle}
          categoryHint={kind.category.hint}
          chooseCategory={(onSelected) => dispatch(kind.opens.categories({ onSelected }))}
          asksForDays={kind.list.filtersByDay}
          asksForOverdue={isMaintainer}
          filter={filterStartsEmpty ? NO_FILTER : list.filter}
          onClose={() => setIsFiltering(false)}
          onApply={list.applyFilter}
          onClear={list.clearFilter}
        />
      ) : null}
      {isPreparing ? <LoadingView /> : null}
    </ScreenFrame>
  );
}

function CreateButton({ kind }: { kind: TicketKind }) {
  const dispatch = useAppDispatch();
  return <Fab icon="pencil" label="Tạo yêu cầu" onPress={() => dispatch(kind.opens.form())} />;
}

const PermittedCreateButton = ({ kind }: { kind: TicketKind }) =>
  usePermission(`create${kind.subject}`) ? <CreateButton kind={kind} /> : null;
