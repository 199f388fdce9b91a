/** The names under which the main service knows the permissions that open features. */
export const AppPermission = {
  STORE_MAINTAINANCE_REQUEST_PERMISSION: 'storeMaintenanceRequest',
  STORE_SUPPORT_HOTLINE_PERMISSION: 'storeSupportHotlineRequest',
  STORE_REPORT_OOS_PERMISSION: 'storeReportOOSRequest',
  WARE_HOURSE_ISSUE_REQUEST_PERMISSION: 'warehouseIssueRequest',
  STORE_QUALITY_CONTROL_RACK_PERMISSION: 'storeQualityControlRack',
  STORE_QUALITY_CONTROL_PERMISSION: 'storeQualityControl',
  APP_PRESCRIPTION_ORDER_PERMISSION: 'appPrescriptionOrder',
  STORE_CHECK_INVENTORY_PERMISSION: 'storeCheckInventory',
  STORE_SALE_PERMISSION: 'storeSale',
  WARE_HOURSE_RECEIVE_TRANSFER_TRACKING_PERMISSION: 'warehouseReceiveTransferTracking',
  AMS: 'areaManagerStore',
  /** Named after the query of the visits that a store confirms. */
  CONFIRM_REGIONAL_PHARMACIST: 'appStoreUserWorkingShiftTracking',
  COMPLETE_FINANCE_CHECK_INVENTORY_AREA: 'completeFinanceCheckInventoryArea',
  GET_STORE_AUDIT: 'getStoreAudit',
} as const;
