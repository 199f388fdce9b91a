import type { RouteName } from '@/store/nav/RouteParams';

import type { Probe } from './features';

interface RoleOption {
  label: string;
  screenName: Extract<
    RouteName,
    | 'LIST_PRODUCT_SL_SCREEN'
    | 'LIST_BARCODE_STOCK_AUDIT_SCREEN'
    | 'CHECK_SUM_NEW_SCREEN'
    | 'LIST_CHECK_SUM_NORMAL_ADMIN_SCREEN'
  >;
}

export interface RoleQuestion {
  /** Only who holds it is asked; everybody else goes the way of the first option. */
  permission: string;
  title: string;
  options: readonly [RoleOption, RoleOption];
}

/** Features with a way in for staff and one for those who supervise them. */
export const ROLE_QUESTIONS: Record<Probe, RoleQuestion> = {
  stockLocation: {
    permission: 'confirmSolveStockLocationIssueRequest',
    title: ' Bạn là nhân viên nào?',
    options: [
      { label: 'Nhân viên kho', screenName: 'LIST_PRODUCT_SL_SCREEN' },
      { label: 'Nhân viên audit', screenName: 'LIST_BARCODE_STOCK_AUDIT_SCREEN' },
    ],
  },
  checkSum: {
    permission: 'approveDifferenceQuantityItem',
    title: ' Bạn là ?',
    options: [
      { label: 'Nhân viên', screenName: 'CHECK_SUM_NEW_SCREEN' },
      { label: 'Cửa hàng trưởng', screenName: 'LIST_CHECK_SUM_NORMAL_ADMIN_SCREEN' },
    ],
  },
};
