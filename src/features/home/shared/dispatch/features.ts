import { actions } from '@/store/actions';
import type { ActionRecord } from '@/store/kit/createSliceKit';
import type { StoreRecord } from '@/store/user/Employee';

/** What a feature may hand to the screen that it opens. */
interface Surroundings {
  store: StoreRecord | null;
  checkDate: string | null;
}

export type Chooser = 'trainingRole' | 'posmMethod';
export type Probe = 'stockLocation' | 'checkSum';

export interface Feature {
  /** Whether there has to be a store. What works with the very store that it is asks for a real one itself: `atStore`. */
  needsStore?: true;
  /** The alert about a missing store closes only through its buttons. */
  mustAnswer?: true;
  /** What the code does: it opens a screen, asks first, or starts another app. */
  does: ((surroundings: Surroundings) => ActionRecord) | { choose: Chooser } | { probe: Probe } | 'openHrApp';
}

const open = actions.navChangeScreen;

/** Every feature by its code. A code that isn't here opens nothing. */
export const FEATURES: Readonly<Record<number, Feature>> = {
  1: { does: () => actions.navCheckIn() },
  2: { does: () => open({ screenName: 'STORE_MAINTAIN_LIST_NEW_SCREEN' }) },
  3: { needsStore: true, mustAnswer: true, does: () => actions.navCheckSum() },
  4: { needsStore: true, does: () => actions.navProductScan({ type: 'product' }) },
  5: { needsStore: true, does: () => actions.navListTFTracking() },
  6: { does: ({ checkDate }) => actions.navHistoryQAQC({ checkDate }) },
  7: { does: () => actions.navOrderList() },
  8: { does: () => open({ screenName: 'REPORT_NEW_SCREEN' }) },
  9: { does: () => actions.navSurveysListForm() },
  10: { needsStore: true, does: () => open({ screenName: 'POG_SCREEN' }) },
  11: { does: () => actions.navDayOffContainer() },
  13: { needsStore: true, does: () => actions.navStoreCourse() },
  14: { does: () => actions.navSiteMap() },
  15: { does: () => actions.navChooseSessionAudit() },
  16: { does: () => actions.navRequestListWH() },
  17: { does: () => actions.navListConfirmRegionalPharmacistScreen() },
  18: { does: () => actions.navListCourseTodayScreen() },
  20: { needsStore: true, does: ({ store }) => actions.navChartStoreSale({ store }) },
  21: { needsStore: true, does: () => actions.navASMDetailScreen() },
  22: { needsStore: true, does: () => actions.navExportStoreScreen() },
  23: { needsStore: true, does: () => actions.navExportWHTabScreen() },
  24: { does: () => actions.navListProductSurveyScreen() },
  25: { does: () => actions.navScanCodeAdvertisingScreen() },
  26: { does: () => actions.navTestCopilotScreen() },
  27: { needsStore: true, does: () => actions.navConfirmWrongCheckSum() },
  28: { does: () => actions.navWorkingShiftCalendarManagerScreen() },
  29: { does: ({ checkDate }) => actions.navAuditQAQCHistoryQAQC({ checkDate }) },
  30: { does: () => actions.navGift() },
  31: { does: () => actions.navOrderList({ create_new_order: true }) },
  32: { needsStore: true, does: () => actions.navScanQrCodePosmScreen() },
  33: { does: () => actions.navGiftExchangeTabScreen() },
  34: { does: () => actions.navTabBarcodeWHScreen() },
  35: { does: ({ checkDate }) => actions.navAsmQAQCHistoryQAQC({ checkDate }) },
  36: { does: () => actions.navTabBarCodeExpiredScreen() },
  37: { does: { choose: 'trainingRole' } },
  38: { does: () => open({ screenName: 'AUDIT_NSO_HISTORY_SCREEN' }) },
  39: { does: () => open({ screenName: 'BI_LIST_REQUEST_SCREEN' }) },
  40: { does: () => open({ screenName: 'SITE_NEW_LIST_SCREEN' }) },
  41: { does: () => open({ screenName: 'TAB_POSM_TRACKING_SCREEN' }) },
  42: { does: () => open({ screenName: 'VIOLATE_LIST_SCREEN' }) },
  43: { does: { probe: 'stockLocation' } },
  44: { needsStore: true, does: () => open({ screenName: 'HOTLINE_REQUEST_LIST_NEW_SCREEN' }) },
  45: { does: { probe: 'stockLocation' } },
  46: { does: () => open({ screenName: 'VISITOR_LIST_SCREEN' }) },
  47: { does: () => open({ screenName: 'TAB_BARCODE_TRANSPOSTER_SCREEN' }) },
  48: { needsStore: true, mustAnswer: true, does: { probe: 'checkSum' } },
  49: { needsStore: true, mustAnswer: true, does: () => open({ screenName: 'MARKETING_REFUND_SCREEN' }) },
  50: {
    needsStore: true,
    mustAnswer: true,
    does: () => open({ screenName: 'LIST_PRODUCT_SEARCH_STORE_SCREEN' }),
  },
  51: { does: () => open({ screenName: 'SCAN_VOUCHER_SCREEN' }) },
  52: { does: ({ checkDate }) => open({ screenName: 'ASP_QAQC_HISTORY_SCREEN', checkDate }) },
  53: { does: ({ checkDate }) => open({ screenName: 'NSO_QAQC_HISTORY_SCREEN', checkDate }) },
  54: { needsStore: true, does: () => actions.navRequestListCS() },
  55: { does: () => open({ screenName: 'KPI_REPORT_SCREEN' }) },
  56: { does: () => open({ screenName: 'PROFILE_TRAIN_SCREEN' }) },
  57: { does: () => open({ screenName: 'COMPETITOR_STORE_LIST_SCREEN' }) },
  58: { needsStore: true, does: () => actions.navRequestListReportOOS() },
  59: { needsStore: true, does: { choose: 'posmMethod' } },
  60: { does: () => open({ screenName: 'CASH_COLLECT_LIST_SCREEN' }) },
  61: { needsStore: true, does: () => open({ screenName: 'POSM_REPORT_SCREEN' }) },
  62: { needsStore: true, does: () => open({ screenName: 'SCAN_QR_CODE_POSM_NEW_SCREEN' }) },
  63: { does: 'openHrApp' },
  64: { does: () => open({ screenName: 'DELIVERY_LIST_SCREEN' }) },
  65: { does: () => open({ screenName: 'DETAIL_KPI_PERSONAL_NEW_SCREEN' }) },
  66: { does: () => open({ screenName: 'LIST_DELIVERY_POSM_SCREEN' }) },
  67: { does: () => open({ screenName: 'ORDER_LIST_NEW_SCREEN' }) },
  68: { does: () => open({ screenName: 'CAMPAIN_SCREEN' }) },
  69: { does: () => open({ screenName: 'CHECK_LIST_SCREEN' }) },
  70: { needsStore: true, does: () => actions.navListTFTrackingNew() },
};
