/*
 * Gives sample route parameters for the maintenance screens, built mostly from two shared objects.
 */
import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { MaintenanceRoutes } from './routes';

/**
 * Enough for screens that hand back a choice: the callback takes it and does nothing.
 */
const picker = { onSelected: () => {} };
/**
 * One ticket serves four screens, so a change here reaches all of them. The required fields are
 * marked const because they would otherwise widen to plain strings in this unannotated object.
 */
const step = {
  item: {
    id: 45,
    status: 0,
    category_id: 1,
    category_name: 'Hành Chính',
    priority_id: 1,
    request_type: { id: 5, name: 'Yêu cầu khác', required_fields: ['content' as const, 'priority' as const] },
    description: 'Bảng hiệu bị bong chữ',
    store: { code: 'HCM001' },
  },
};

/**
 * The detail screen gets by with an id, as its status is optional.
 */
export const maintenanceExamples: RouteExamples<MaintenanceRoutes> = {
  STORE_MAINTAIN_DETAIL_NEW_SCREEN: { item: { id: 45 } },
  EDIT_MAINTAIN_NEW_SCREEN: step,
  MAINTAIN_INFORMED_CONTRACTOR_SCREEN: step,
  MAINTAIN_COMPLETE_SCREEN: step,
  MAINTAIN_CONFIRM_SCREEN: step,
  MAINTAIN_REQUEST_TYPE_LIST_SCREEN: picker,
  MAINTAIN_CONTRACTORS_LIST_SCREEN: picker,
  STORE_MAINTAIN_LIST_CATEGORY_NEW_SCREEN: picker,
  STORE_LIST_MAINTAIN_SCREEN: picker,
  HOTLINE_REQUEST_DETAIL_NEW_SCREEN: { item: { id: 135 } },
};
