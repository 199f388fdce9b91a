import { act, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

import { BACK_OFFICE_URL, WEBVIEW_REPORT } from '@/config/settings';
import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';
import { FALLBACK_STORE } from '@/store/user/fallbackStore';

import { openScreen } from '../../../jest/openScreen';
import { askToLoad, postMessage } from '../../../jest/webView';
import { withBackend } from '../../../jest/withBackend';

let mockLastState = 0;
jest.mock('expo-crypto', () => ({ randomUUID: () => `state-${++mockLastState}` }));

const current = withBackend('areaManager');

/** The web view on the screen, once it is there. */
async function webView() {
  const find = () => screen.UNSAFE_getByType(WebView).props as WebViewProps;
  await waitFor(find);
  const request = () => find().source as { uri: string; headers?: Record<string, string> };
  return {
    request,
    post: postMessage,
    redirectTo: askToLoad,
    fail: () => act(async () => find().onError!({ nativeEvent: { description: 'net::ERR' } } as never)),
  };
}

const token = expect.stringMatching(/^\w+\.\w+\.\w+$/);
const { origin } = new URL(BACK_OFFICE_URL);

test('a report is found by its name, and opens with the token', async () => {
  const app = await openScreen('REPORT_NEW_SCREEN');
  await app.see('Doanh thu cửa hàng');
  await app.type('Chạm để tìm kiếm', 'xếp hạng');
  await act(async () => screen.getByPlaceholderText('Chạm để tìm kiếm').props.onSubmitEditing());
  await app.gone('Doanh thu cửa hàng');
  await app.see('Xếp hạng khu vực');
  await app.tap('Chi tiết');
  const { request } = await webView();
  expect(request()).toEqual({
    uri: `${BACK_OFFICE_URL}/bi/viewEmbedBiReports/24?mode=focus`,
    headers: { 'talvenoria-employee-api-token': token },
  });
});

test.each([
  `${origin}.la.vn/back-office`,
  `${origin}@la.vn/back-office`,
  'https://tai-xe.vn/?tu=localhost:4000',
])('%s is shown without the token', async (uri) => {
  await openScreen('WEB_VIEW_SCREEN', { data: { uri, title: 'thông tin tài xế' } });
  const { request } = await webView();
  expect(request()).toEqual({ uri });
});

test.each(['KPI_REPORT_SCREEN', 'BIReportScreen', 'ChartStoreSaleScreen'] as const)(
  'a redirect of %s to elsewhere gets no token',
  async (route) => {
    await openScreen(route, { store: current.backend.world.stores[0] } as never);
    const { request, redirectTo } = await webView();
    expect(request().headers).toBeTruthy();
    expect(redirectTo('https://la.vn/')).toBe(false);
    expect(request()).toEqual({ uri: 'https://la.vn/' });
  },
);

test('a page that can not be loaded says so, and is tried again', async () => {
  const app = await openScreen('KPI_REPORT_SCREEN');
  await (await webView()).fail();
  await app.see(/Lỗi kết nối/);
  await app.tap('Thử lại');
  await webView();
});

describe('the report portal', () => {
  /** Lets the identity service name an address of the test's choice. */
  function lead(addressOf: (state: string) => string) {
    const { fetch } = global;
    global.fetch = (async (address: string, options?: RequestInit) => {
      if (!address.endsWith('/oauth/portal-authorize')) return fetch(address, options);
      const redirect_url = addressOf(`state-${mockLastState}`);
      return new Response(JSON.stringify({ meta: { code: '200' }, data: { record: { redirect_url } } }));
    }) as typeof fetch;
  }

  test('is asked anew for each page, and gets the token', async () => {
    for (const [type, target] of [
      ['REPORT_COMMISSION', 'commission'],
      [undefined, 'salary'],
    ]) {
      await openScreen('WebviewReportScreen', { type });
      const { request } = await webView();
      expect(request().uri).toContain(`${WEBVIEW_REPORT.REDIRECT_URI}?code=`);
      expect(request().uri).toContain(`&state=state-${mockLastState}&redirect_target=report/${target}`);
      expect(request().headers).toEqual({ 'talvenoria-employee-api-token': token });
      screen.unmount();
    }
    const asked = current.backend.calls('POST /identity/oauth/portal-authorize');
    expect(new Set(asked.map(({ variables }) => variables.state)).size).toBe(2);
  });

  test('gives a new address when the page is tried again', async () => {
    const app = await openScreen('WebviewReportScreen');
    const { request, fail } = await webView();
    const { uri } = request();
    await fail();
    await app.tap('Thử lại');
    expect((await webView()).request().uri).not.toBe(uri);
  });

  test('gets no token where the settings do not name it', async () => {
    lead((state) => `https://la.vn/?state=${state}`);
    await openScreen('WebviewReportScreen');
    const { request } = await webView();
    expect(request()).toEqual({ uri: expect.stringMatching(/^https:\/\/la\.vn/) });
  });

  test("is not opened with the answer to somebody else's request", async () => {
    lead(() => `${WEBVIEW_REPORT.REDIRECT_URI}?code=1&state=other`);
    const app = await openScreen('WebviewReportScreen');
    await app.see('Lỗi kết nối');
    expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
  });
});

describe('the sales of a store', () => {
  test('are those of the store that was searched for, and lead back home', async () => {
    const [first, , third] = current.backend.world.stores;
    const app = await openScreen('ChartStoreSaleScreen', { store: first });
    const { request } = await webView();
    expect(request()).toEqual({
      uri: `${BACK_OFFICE_URL}/store/storeSales/${first!.db_id}/chart?mode=focus`,
      headers: { Cookie: expect.stringMatching(/^user_token=\w+\.\w+\.\w+$/) },
    });
    await app.tap('Nhập mã cửa hàng');
    await app.see('Không có kết quả tìm kiếm');
    await app.type('Nhập mã cửa hàng', third!.code.toLowerCase());
    await app.tap(third!.code);
    expect((await webView()).request().uri).toContain(`/storeSales/${third!.db_id}/chart`);
    await app.goBack();
    expect(app.openRoutes()).toEqual(['Home']);
  });

  test('open their PDF files outside the app, and nothing else', async () => {
    const openOther = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    await openScreen('ChartStoreSaleScreen', { store: current.backend.world.stores[0] });
    const { post } = await webView();
    for (const text of ['intent://a.pdf#Intent;end', 'file:///a.pdf', 'https://a.vn/a.PDF', 'https://a.vn'])
      post(text);
    expect(openOther).not.toHaveBeenCalled();
    post('https://a.vn/a.pdf?ban=2');
    expect(openOther).toHaveBeenCalledWith('https://a.vn/a.pdf?ban=2');
  });

  test('are refused only after the service has said so', async () => {
    current.backend.fail('OnlyAppPermissionQuery', 'offline');
    const app = await openScreen('ChartStoreSaleScreen', { store: current.backend.world.stores[0] });
    await app.see('Lỗi kết nối');
    current.backend.fail('OnlyAppPermissionQuery', 'empty');
    await app.tap('Thử lại');
    await app.see('Bạn không có quyền truy cập chức năng này');
    await app.tap('Nhập mã cửa hàng');
    await app.tap('Đồng ý');
    expect(app.topRoute().routeName).toBe('ChartStoreSaleScreen');
  });
});

test('who has no store yet can try again, and choose one', async () => {
  current.backend.fail('OnlyAppPermissionQuery', 'offline', 1);
  const app = await openScreen('ChartStoreSaleScreen', { store: null });
  await app.tap('Thử lại');
  await app.see('Hiện không có store nào, Bạn vui lòng chọn store');
  await app.tap('Nhập mã cửa hàng');
  await app.see('Không có kết quả tìm kiếm');
});

test('the links of the test page open outside the app', async () => {
  const openOther = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  openOther.mockClear();
  await openScreen('WebViewLinkTest');
  const { request, post } = await webView();
  expect(request().headers).toBeUndefined();
  post('');
  expect(openOther).not.toHaveBeenCalled();
  post('https://a.vn/tin');
  expect(openOther).toHaveBeenCalledWith('https://a.vn/tin');
});

test('the sales of the stand-in for a store are never asked for', async () => {
  const store = createAppStore();
  store.dispatch(actions.userSelectStore({ data: FALLBACK_STORE }));
  const app = await openScreen('ChartStoreSaleScreen', { store: FALLBACK_STORE }, store);
  await app.tap('Cập nhật cửa hàng');
  await app.tap('Sử dụng GPS');
  const { request } = await webView();
  expect(request().uri).toContain(`/storeSales/${store.getState().user.store!.db_id}/`);
  expect(store.getState().user.store!.code).toBe('HCM001');
});
