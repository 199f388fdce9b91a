import { PickerScreen } from '@/components/lists/PickerScreen';
import { usePagedList } from '@/components/lists/usePagedList';
import { useRoute } from '@/navigation/useRoute';

import { ListCategoryApi } from '../maintenanceApi';
import type { TicketDepartment, TicketRequestType } from '../MaintenanceTicket';

export interface CategoryListParams {
  /** Gets the chosen department. The picker has gone back by then. */
  onSelected: (department: TicketDepartment) => void;
  /** Only departments that answer for such requests are listed. */
  requestTypeSelected?: TicketRequestType | null;
}

export function MaintainCategoryListScreen() {
  const { onSelected, requestTypeSelected } = useRoute<'STORE_MAINTAIN_LIST_CATEGORY_NEW_SCREEN'>().params;
  const source = usePagedList({
    loadPage: () => ListCategoryApi({ published_status: requestTypeSelected?.published_status }),
    limit: Infinity,
  });
  return (
    <PickerScreen
      title="Chọn bộ phận tiếp nhận"
      source={source}
      labelOf={({ name }) => name}
      noteOf={({ description }) => description}
      onPick={onSelected}
    />
  );
}
