import { PickerScreen } from '@/components/lists/PickerScreen';
import { usePagedList } from '@/components/lists/usePagedList';
import { useRoute } from '@/navigation/useRoute';

import { ListContractorsApi } from '../maintenanceApi';
import type { TicketContractor } from '../MaintenanceTicket';

export interface ContractorsListParams {
  /** Gets the chosen contractor. The picker has gone back by then. */
  onSelected: (contractor: TicketContractor) => void;
}

export function MaintainContractorsListScreen() {
  const { onSelected } = useRoute<'MAINTAIN_CONTRACTORS_LIST_SCREEN'>().params;
  return (
    <PickerScreen
      title="Chọn nhà thầu"
      source={usePagedList({ loadPage: ListContractorsApi })}
      labelOf={({ name }) => name}
      noteOf={({ description }) => description}
      onPick={onSelected}
    />
  );
}
