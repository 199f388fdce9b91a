/**
 * The app's settings, taken from the build's environment; `.env.example` describes each one.
 * A service without an address of its own is looked for at the local back end.
 */
const env = {
  backend: process.env.EXPO_PUBLIC_BACKEND_URL,
  main: process.env.EXPO_PUBLIC_API_URL,
  mainTest: process.env.EXPO_PUBLIC_API_TEST_URL,
  mainLive: process.env.EXPO_PUBLIC_API_LIVE_URL,
  clusters: process.env.EXPO_PUBLIC_API_GET_CLUSTER_URL,
  cash: process.env.EXPO_PUBLIC_API_CASH_COLLECTION,
  pog: process.env.EXPO_PUBLIC_API_POG_URL,
  notification: process.env.EXPO_PUBLIC_API_NOTIFICATION_URL,
  gateway: process.env.EXPO_PUBLIC_API_URL_GATEWAY,
  commissions: process.env.EXPO_PUBLIC_API_COMMISSIONS_URL,
  liquidation: process.env.EXPO_PUBLIC_API_LIQUIDATION_URL,
  salary: process.env.EXPO_PUBLIC_API_SALARY_URL,
  questions: process.env.EXPO_PUBLIC_API_QUESTION_MANAGEMENT_URL,
  hotline: process.env.EXPO_PUBLIC_API_STORE_SUPPORT_HOTLINE_URL,
  me: process.env.EXPO_PUBLIC_API_GET_ME_URL,
  kpi: process.env.EXPO_PUBLIC_API_KPI_STORE_URL,
  log: process.env.EXPO_PUBLIC_API_LOG_URL,
  product: process.env.EXPO_PUBLIC_API_PRODUCT_URL,
  order: process.env.EXPO_PUBLIC_API_ORDER_URL,
  upload: process.env.EXPO_PUBLIC_API_UPLOAD_URL,
  site: process.env.EXPO_PUBLIC_API_SITE_SELECTION_URL,
  transferOrders: process.env.EXPO_PUBLIC_API_TRANSFER_ORDERS_URL,
  merchandise: process.env.EXPO_PUBLIC_API_MERCHANDISE_URL,
  posm: process.env.EXPO_PUBLIC_API_POSM_URL,
  vacxin: process.env.EXPO_PUBLIC_API_VACXIN_URL,
  digital: process.env.EXPO_PUBLIC_API_DIGITAL,
  deliveryMan: process.env.EXPO_PUBLIC_API_DELIVERY_MAN_URL,
  transferOrder: process.env.EXPO_PUBLIC_API_TRANSFER_ORDER_URL,
  campain: process.env.EXPO_PUBLIC_API_CAMPAIN_URL,
  maintenances: process.env.EXPO_PUBLIC_API_MAINTENANCES_URL,
  identity: process.env.EXPO_PUBLIC_API_IDENTITY_URL,
  portal: process.env.EXPO_PUBLIC_API_PORTAL_URL,
  checklist: process.env.EXPO_PUBLIC_API_CHECKLIST_URL,
  media: process.env.EXPO_PUBLIC_MEDIA_URL,
  mediaUpload: process.env.EXPO_PUBLIC_MEDIA_UPLOAD_URL,
  map: process.env.EXPO_PUBLIC_MAP_URL,
  mapStyle: process.env.EXPO_PUBLIC_MAP_STYLE_URL,
  backOffice: process.env.EXPO_PUBLIC_BACK_OFFICE_URL,
  backOfficeTest: process.env.EXPO_PUBLIC_BACK_OFFICE_TEST_URL,
};

/** The browser finds the local back end where the page itself comes from. */
const localBackend =
  env.backend || (typeof location === 'undefined' ? 'http://localhost:4000' : location.origin);

const address = (setting: string | undefined, localPath: string) => setting || `${localBackend}${localPath}`;

export const APIConstants = {
  API_TEST_URL: address(env.mainTest, ''),
  API_LIVE_URL: env.mainLive ?? '',
  /** The whole address of the list of store clusters. */
  API_GET_CLUSTER_URL: address(env.clusters, '/clusters'),
};

/** The main service's address in use; it can change while the app runs. */
export const ROOT_LINK = { API_URL: env.main || APIConstants.API_TEST_URL };

/** Signing in by employee ID is for test back ends only. The app's start decides it, not a later switch. */
export const isTestBackend = ROOT_LINK.API_URL === APIConstants.API_TEST_URL;

export const API_CASH_COLLECTION = address(env.cash, '/cash-collection');
export const API_POG_URL = address(env.pog, '/pog');
export const API_NOTIFICATION_URL = address(env.notification, '/notification');
export const API_URL_GATEWAY = address(env.gateway, '/gateway');
export const API_COMMISSIONS_URL = address(env.commissions, '/commissions');
export const API_LIQUIDATION_URL = address(env.liquidation, '/liquidation');
export const API_SALARY_URL = address(env.salary, '/salary');
export const API_QUESTION_MANAGEMENT_URL = address(env.questions, '/question-management');
export const API_STORE_SUPPORT_HOTLINE_URL = address(env.hotline, '/store-support-hotline');
export const API_GET_ME_URL = address(env.me, '/me');
export const API_KPI_STORE_URL = address(env.kpi, '/kpi-store');
export const API_LOG_URL = address(env.log, '/log');
export const API_PRODUCT_URL = address(env.product, '/product');
export const API_ORDER_URL = address(env.order, '/order');
export const API_UPLOAD_URL = address(env.upload, '/upload-service');
export const API_SITE_SELECTION_URL = address(env.site, '/site-selection');
export const API_TRANSFER_ORDERS_URL = address(env.transferOrders, '/transfer-orders');
export const API_MERCHANDISE_URL = address(env.merchandise, '/merchandise');
export const API_POSM_URL = address(env.posm, '/posm');
export const API_VACXIN_URL = address(env.vacxin, '/vacxin');
export const API_DIGITAL = address(env.digital, '/digital');
export const API_DELIVERY_MAN_URL = address(env.deliveryMan, '/delivery-man');
export const API_TRANSFER_ORDER_URL = address(env.transferOrder, '/transfer-order');
export const API_CAMPAIN_URL = address(env.campain, '/campain');
export const API_MAINTENANCES_URL = address(env.maintenances, '/maintenances');
export const API_IDENTITY_URL = address(env.identity, '/identity');
export const API_PORTAL_URL = address(env.portal, '/portal');
export const API_CHECKLIST_URL = address(env.checklist, '/checklist');
/** Where the pictures of point-of-sale materials lie. It ends with "/". */
export const MEDIA_URL = address(env.media, '/media/');
/** The whole address that takes single pictures. */
export const MEDIA_UPLOAD_URL = address(env.mediaUpload, '/media/api/images/upload/');

/** How many days back the transfer orders under way are listed. */
export const TRANSFER_DAYS = Number(process.env.EXPO_PUBLIC_TRANSFER_DAYS || 30);

/** The store for which a cash order is only made after a question. Without one, nobody is asked. */
export const CASH_ASKED_STORE = process.env.EXPO_PUBLIC_CASH_ASKED_STORE ?? '';

/** Where the training department teaches: the address that a learner reads when they review a class. */
export const TRAINING_VENUE =
  process.env.EXPO_PUBLIC_TRAINING_VENUE ||
  'Trung tâm đào tạo Talvenoria, 15 Lê Lợi, Quận 1, TP. Hồ Chí Minh';

/** Where places are searched by their address, at a provider outside the chain. */
export const VIET_MAP_URL = address(env.map, '/map');
/** The style that all maps are drawn in. */
export const MAP_STYLE_URL = address(env.mapStyle, '/map/style.json');

const [latitude = 0, longitude = 0] = (process.env.EXPO_PUBLIC_MAP_CENTRE || '10.7757,106.7004')
  .split(',')
  .map(Number);

/** Where a map starts as long as no other place is known. */
export const MAP_CENTRE = { latitude, longitude };

/** The chain's web pages with reports, without a "/" at the end: the live ones, and those of the test service. */
export const BACK_OFFICE_URL = address(env.backOffice, '/back-office');
export const BACK_OFFICE_TEST_URL = address(env.backOfficeTest, '/back-office');

/** The report pages that belong to the main service in use. Ask anew for each page: the service can change. */
export const backOfficeInUse = () =>
  ROOT_LINK.API_URL === APIConstants.API_TEST_URL ? BACK_OFFICE_TEST_URL : BACK_OFFICE_URL;

/** As whom the report portal knows the app, and where it leads back to. */
export const WEBVIEW_REPORT = {
  CLIENT_ID: process.env.EXPO_PUBLIC_REPORT_CLIENT_ID || 'talvenoria-employee',
  REDIRECT_URI: process.env.EXPO_PUBLIC_REPORT_REDIRECT_URL || `${localBackend}/back-office`,
};

/** The only hosts whose pages may know who the user is. */
export const REPORT_HOSTS = [BACK_OFFICE_URL, BACK_OFFICE_TEST_URL, WEBVIEW_REPORT.REDIRECT_URI];

/** A page from outside, to try how its links are opened. */
export const LINK_TEST_PAGE_URL = process.env.EXPO_PUBLIC_LINK_TEST_PAGE_URL || `${localBackend}/link-test`;

/** Credentials of the services. They have no default: without one the service refuses the call. */
export const serviceKeys = {
  AUTHORIZATION: process.env.EXPO_PUBLIC_LOG_AUTHORIZATION ?? '',
  EMAIL_API_KEY_MOBILE_EMPLOYEE: process.env.EXPO_PUBLIC_EMAIL_API_KEY ?? '',
  DIGITAL_CHANGE_PASSWORD_TOKEN: process.env.EXPO_PUBLIC_DIGITAL_CHANGE_PASSWORD_TOKEN ?? '',
  VIET_MAP_KEY: process.env.EXPO_PUBLIC_MAP_KEY ?? '',
};

export const VariableConstants = {
  authTokenHeader: process.env.EXPO_PUBLIC_AUTH_TOKEN_HEADER || 'talvenoria-employee-api-token',
  talvenoriaEcomerceApiTokenId: 'talvenoria-ecomerce-api-token-id',
  talvenoriaEcomerceApiToken: 'talvenoria-ecomerce-api-token',
  talvenoriaEcomerceApiRefreshToken: 'talvenoria-ecomerce-api-refresh-token',
};

const tenantId = process.env.EXPO_PUBLIC_DIRECTORY_TENANT_ID || 'local';
const directory = process.env.EXPO_PUBLIC_DIRECTORY_URL || `${localBackend}/directory`;

/** The company directory, where employees sign in. An address to return to that isn't set is the app's own. */
export const OutLookConstants = {
  tenantId,
  clientId: process.env.EXPO_PUBLIC_DIRECTORY_CLIENT_ID || 'talvenoria-employee',
  issuer: `${directory}/${tenantId}/v2.0`,
  scope: process.env.EXPO_PUBLIC_DIRECTORY_SCOPE || 'openid',
  redirectUrl: {
    ios: process.env.EXPO_PUBLIC_DIRECTORY_REDIRECT_URL_IOS,
    android: process.env.EXPO_PUBLIC_DIRECTORY_REDIRECT_URL_ANDROID,
  },
  /** Where the directory leads after a sign-out; on Android as after a sign-in. */
  logoutUrlIos: process.env.EXPO_PUBLIC_DIRECTORY_LOGOUT_URL_IOS,
};

/** How a company e-mail address ends. */
export const COMPANY_EMAIL_DOMAIN = process.env.EXPO_PUBLIC_COMPANY_EMAIL_DOMAIN || '@talvenoria.example';

export const PRIVACY_POLICY_URL = process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL || `${localBackend}/privacy`;
export const GUIDE_PICTURES_URL = process.env.EXPO_PUBLIC_GUIDE_PICTURES_URL || `${localBackend}/guides`;
/** Whom the FAQ offers to call. */
export const PHONE_SUPPORT = { PHONE: process.env.EXPO_PUBLIC_SUPPORT_PHONE ?? '' };
/** Whom those who propose premises for a store may call. */
export const SITE_HOTLINE = process.env.EXPO_PUBLIC_SITE_HOTLINE ?? '';
/** Names the app to the push service. Without it, there are no pushes. */
export const ONESIGNAL_KEY = process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID ?? '';
/** Names the handsets that read codes with a scanner of their own instead of the camera. */
export const SCANNER_DEVICE_LIST_URL =
  process.env.EXPO_PUBLIC_SCANNER_DEVICE_LIST_URL || `${localBackend}/employee_app/appDataCheck.json`;
/** Opens the company's separate HR app. */
export const HR_APP_LINK = process.env.EXPO_PUBLIC_HR_APP_LINK || 'talvenoria-hrm://home';
