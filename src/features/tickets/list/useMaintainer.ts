import { graphql } from 'relay-runtime';

import type { StoreMaintenanceStoreOfEmployeeQuery } from '@/__generated__/StoreMaintenanceStoreOfEmployeeQuery.graphql';
import { givenRows } from '@/store/lists/givenRows';
import { useOnChange } from '@/components/utils/useOnChange';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';
import type { TicketFilter } from '@/store/user/ticketFilter';

import { MAINTENANCE_DEPARTMENT } from '../kinds/MAINTENANCE_DEPARTMENT';

const query = graphql`
  query StoreMaintenanceStoreOfEmployeeQuery($employee_id: String) {
    storeMaintenanceStoreOfEmployee(employee_id: $employee_id) {
      db_id
      code
      address
    }
  }
`;

interface Options {
  /** Whether maintainers work with these requests at all. */
  isAsked: boolean;
  filter: TicketFilter;
  applyFilter: (filter: TicketFilter) => void;
}

/** Whoever looks after the repairs of some stores begins with what these ask of the maintenance department. */
export function useMaintainer({ isAsked, filter, applyFilter }: Options) {
  const employee_id = useAppSelector((state) => state.user.employee_id);
  const { data, isLoading } = useGraphQuery<StoreMaintenanceStoreOfEmployeeQuery>(
    query,
    { employee_id },
    { skip: !isAsked },
  );
  const stores = givenRows(data?.storeMaintenanceStoreOfEmployee) as readonly StoreRecord[];
  const isMaintainer = stores.length > 0;

  useOnChange(isLoading, () => {
    if (isMaintainer) {
      const category = { db_id: MAINTENANCE_DEPARTMENT, name: 'Bảo Trì' };
      applyFilter({ category, stores, isExpired: false });
    } else if (filter.isExpired) {
      // Only maintainers could take this back.
      applyFilter({ ...filter, isExpired: false });
    }
  });
  return { isMaintainer, isLoading };
}
