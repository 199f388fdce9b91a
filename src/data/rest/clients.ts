import * as settings from '@/config/settings';
import { appVersion } from '@/platform/device';

import { createRestClient } from './createRestClient';
import { errorLogMonitor } from './errorLogMonitor';

const { serviceKeys } = settings;
const kpiMonitor = errorLogMonitor({ level: 'KPI error', source: 'meta' });
const cashMonitor = errorLogMonitor({ level: 'Cash error', source: 'errors' });

export const notificationClient = createRestClient(settings.API_NOTIFICATION_URL);
export const gatewayClient = createRestClient(settings.API_URL_GATEWAY);
export const commissionsClient = createRestClient(settings.API_COMMISSIONS_URL);
export const liquidationClient = createRestClient(settings.API_LIQUIDATION_URL);
export const salaryClient = createRestClient(settings.API_SALARY_URL);
export const questionManagementClient = createRestClient(settings.API_QUESTION_MANAGEMENT_URL);
export const storeSupportHotlineClient = createRestClient(settings.API_STORE_SUPPORT_HOTLINE_URL);
export const getMeClient = createRestClient(settings.API_GET_ME_URL, {
  headers: { 'Cache-Control': 'no-cache' },
});
export const kpiStoreClient = createRestClient(settings.API_KPI_STORE_URL, {
  timeout: 20_000,
  monitor: kpiMonitor,
});
export const productClient = createRestClient(settings.API_PRODUCT_URL, { monitor: kpiMonitor });
export const rootRestClient = createRestClient(settings.ROOT_LINK.API_URL);
export const orderClient = createRestClient(settings.API_ORDER_URL, {
  timeout: 20_000,
  monitor: kpiMonitor,
});
export const uploadClient = createRestClient(settings.API_UPLOAD_URL);
export const siteSelectionClient = createRestClient(settings.API_SITE_SELECTION_URL);
export const transferOrdersClient = createRestClient(settings.API_TRANSFER_ORDERS_URL);
export const merchandiseClient = createRestClient(settings.API_MERCHANDISE_URL);
export const posmClient = createRestClient(settings.API_POSM_URL);
export const apiCash = createRestClient(settings.API_CASH_COLLECTION, { monitor: cashMonitor });
export const vacxinClient = createRestClient(settings.API_VACXIN_URL);
export const digitalClient = createRestClient(settings.API_DIGITAL, {
  postCredential: { 'tlq-token-change-password-employee': serviceKeys.DIGITAL_CHANGE_PASSWORD_TOKEN },
});
export const deliveryManClient = createRestClient(settings.API_DELIVERY_MAN_URL, {
  headers: { 'tlq-app-version': appVersion },
});
export const transferOrderClient = createRestClient(settings.API_TRANSFER_ORDER_URL);
export const campainClient = createRestClient(settings.API_CAMPAIN_URL);
export const maintenancesClient = createRestClient(settings.API_MAINTENANCES_URL);
export const identityClient = createRestClient(settings.API_IDENTITY_URL);
export const portalClient = createRestClient(settings.API_PORTAL_URL, {
  headers: { 'email-api-key-mobile-employee': serviceKeys.EMAIL_API_KEY_MOBILE_EMPLOYEE },
});
export const checklistClient = createRestClient(settings.API_CHECKLIST_URL);
