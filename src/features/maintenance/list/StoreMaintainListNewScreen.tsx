import { useState } from 'react';

import { Fab } from '@/components/buttons/Fab';
import { maintainStatuses, STATUS_MAINTAIN_PERMISSION } from '@/config/maintenanceStatus';
import { findCurrentUser } from '@/data/calls/GetMeRestApi';
import { useAskAgain } from '@/data/calls/useAskAgain';
import { forSession } from '@/data/forSession';
import { useCallQuery } from '@/data/useCallQuery';
import { GUIDE_MAINTENANCE_APP } from '@/features/help/shared/guides/GUIDE_MAINTENANCE_APP';
import { searchOf } from '@/features/tickets/shared/searchOf';
import { TicketFilterDialog } from '@/features/tickets/shared/TicketFilterDialog';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { ListTicketApi, ListUserStoreApi } from '../maintenanceApi';
import { maintenanceNews } from '../maintenanceNews';
import type { MaintenanceTicket } from '../MaintenanceTicket';
import { NO_FILTER, readFilter, saveFilter, type MaintainFilter } from './savedTicketFilter';
import { TicketListPage } from './TicketListPage';

/** The tickets that stores have sent to the maintenance service. */
export function StoreMaintainListNewScreen() {
  const employeeId = useAppSelector(({ user }) => user.employee_id ?? '');
  const [filter, setFilter] = useState(() => readFilter(employeeId));
  const ownStores = useOwnStores(employeeId);
  const knownStores = filter.stores ?? ownStores.known;
  const dispatch = useAppDispatch();

  function apply(chosen: typeof NO_FILTER) {
    // Who chose no stores before their own had arrived still means these.
    const isOpen = !knownStores && chosen.stores.length === 0;
    const applied = { ...chosen, stores: isOpen ? null : chosen.stores };
    saveFilter(employeeId, applied);
    setFilter(applied);
  }

  return (
    <TicketListPage<MaintenanceTicket, MaintainFilter>
      title="Store Maintenaince"
      guide={GUIDE_MAINTENANCE_APP}
      hasNumericCodes
      statuses={maintainStatuses}
      news={maintenanceNews}
      filter={filter}
      loadPage={async ({ filter: chosen, ...question }) =>
        ListTicketApi({
          ...question,
          ...searchOf({ ...chosen, stores: chosen.stores ?? (await ownStores.load()) }),
        })
      }
      authorOf={({ created_by }) => created_by?.name}
      isOverdue={({ is_overdue }) => is_overdue === 1}
      onOpen={(item) =>
        dispatch(actions.navChangeScreen({ screenName: 'STORE_MAINTAIN_DETAIL_NEW_SCREEN', item }))
      }
      renderFilter={(onClose) => (
        <TicketFilterDialog
          categoryHint="Chọn bộ phận"
          chooseCategory={(onSelected) =>
            dispatch(
              actions.navChangeScreen({ screenName: 'STORE_MAINTAIN_LIST_CATEGORY_NEW_SCREEN', onSelected }),
            )
          }
          chooseStores={(storeUserSelect, onSelected) =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'STORE_LIST_MAINTAIN_SCREEN',
                storeUserSelect,
                onSelected,
              }),
            )
          }
          asksForDays
          filter={{ ...filter, stores: knownStores ?? [] }}
          onApply={apply}
          onClear={() => setFilter(NO_FILTER)}
          onClose={onClose}
        />
      )}
    >
      <CreateButton />
    </TicketListPage>
  );
}

const findOwnStores = forSession(async ({ employeeId }: { employeeId: string }) =>
  (await ListUserStoreApi(employeeId)).flatMap(({ store }) => store ?? []),
);

/** The stores that the employee looks after; null until they have arrived. */
function useOwnStores(employeeId: string) {
  const [known, setKnown] = useState<readonly StoreRecord[] | null>(null);
  return {
    known,
    async load() {
      const stores = await findOwnStores({ employeeId });
      setKnown(stores);
      return stores;
    },
  };
}

function CreateButton() {
  const user = useCallQuery(findCurrentUser, {});
  useAskAgain(user);
  const dispatch = useAppDispatch();
  return user.data?.permissions.includes(STATUS_MAINTAIN_PERMISSION.CREATE) ? (
    <Fab
      icon="pencil"
      label="Tạo yêu cầu"
      onPress={() => dispatch(actions.navChangeScreen({ screenName: 'CREATE_MAINTAIN_NEW_SCREEN' }))}
    />
  ) : null;
}
