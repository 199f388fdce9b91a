import { useState } from 'react';

import { PickerRow } from '@/components/lists/PickerRow';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { usePagedList } from '@/components/lists/usePagedList';
import { useRoute } from '@/navigation/useRoute';

import { ListRequestTypeApi } from '../maintenanceApi';
import type { TicketRequestType } from '../MaintenanceTicket';

export interface RequestTypeListParams {
  /** Gets the chosen type. The picker has gone back by then. */
  onSelected: (type: TicketRequestType) => void;
}

const MAY_BE_CHOSEN = 1;

/** What a ticket can be about. Some types say why they can't be chosen now. */
export function MaintainRequestTypeList() {
  const { onSelected } = useRoute<'MAINTAIN_REQUEST_TYPE_LIST_SCREEN'>().params;
  const [refusedId, setRefusedId] = useState<number | null>(null);
  return (
    <PickerScreen
      title="Chọn loại yêu cầu"
      source={usePagedList({ loadPage: ListRequestTypeApi, limit: Infinity })}
      labelOf={({ name }) => name}
      renderRow={({ id, name, action_type, action_message }, isPicked, pick) => (
        <PickerRow
          label={name}
          note={id === refusedId ? action_message : null}
          isPicked={isPicked}
          onPress={action_type === MAY_BE_CHOSEN ? pick : () => setRefusedId(id)}
        />
      )}
      onPick={onSelected}
    />
  );
}
