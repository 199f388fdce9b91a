import { act, screen } from '@testing-library/react-native';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';
import type { RouteName, RouteParams } from '@/store/nav/RouteParams';

import { issuesOf, placesOf } from '../../../backend/features/stockLocations/placesOf';
import { openScreen } from '../../../jest/openScreen';
import { showCode, typeCodes } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';

const RECORD = 'CreateStockLocationIssueRequestMutation';
const FIND = 'GetProductStockLocationQuery';
const SOLVE = 'ConfirmSolveStockLocationIssueRequestMutation';

describe('at the warehouse', () => {
  const current = withBackend('warehouse');
  const issues = () => issuesOf(current.backend.world);
  const sent = (name: string) => current.backend.calls().filter((call) => call.name === name);
  /** The third product lies in three places. */
  const shelved = () => {
    const [product, places] = [...placesOf(current.backend.world)][2]!;
    return { product, places };
  };

  function open<Name extends RouteName>(route: Name, params: RouteParams[Name], isHandset = false) {
    const store = createAppStore();
    store.dispatch(
      actions.userSelectStore({ data: current.backend.world.depot, error: { hasError: false } }),
    );
    store.dispatch(actions.checkScanDevice({ data: isHandset }));
    return openScreen(...([route, params, store] as unknown as Parameters<typeof openScreen<Name>>));
  }

  test('a package and its shelf are read, and what is wrong there marks the row as it was read', async () => {
    const { product, places } = shelved();
    const count = issues().length;
    const app = await open('TAB_STOCK_LOCATION_WH_SCREEN', undefined);
    await app.see('BƯỚC 1');
    await showCode(product.barcode);
    expect(app.sees('BƯỚC 2')).toBe(false);
    await app.tap('Bắt đầu quét mã');
    await showCode(`${product.barcode};lô 7`);
    await app.tap(places[2]!.location_code);
    await app.tap('Ghi nhận sai số lượng');
    await app.type('Nhập note', 'Thiếu 2 hộp');

    current.backend.fail(RECORD, 'lost');
    await app.tap('Gửi');
    await app.see('Ghi nhận thành công');
    expect(issues()).toHaveLength(count + 1);
    expect(issues()[0]).toMatchObject({ product_code: product.erp_sku, issue_type: 2, note: 'Thiếu 2 hộp' });

    await app.tap('Đóng');
    await app.goBack();
    await app.see('BƯỚC 1');
    await app.tap('Danh sách đã quét');
    await app.see('SAI SỐ LƯỢNG');
    await app.see(`${product.barcode} - ${places[2]!.location_code}`);
    expect(screen.getAllByText(/ - /)).toHaveLength(1);
  });

  test('what is wrong on a shelf is recorded where it was found, though the phone is elsewhere by then', async () => {
    const { product, places } = shelved();
    const app = await open('DETAIL_PRODUCT_SCREEN', {
      product_code: product.erp_sku,
      location_code: places[0]!.location_code,
    });
    await app.tap('Ghi nhận sai vị trí');
    const { depot, stores } = current.backend.world;
    await act(async () => void app.store.dispatch(actions.userSelectStore({ data: stores[1] })));
    await app.tap('Gửi');
    await app.see('Ghi nhận thành công');
    expect(issues()[0]!.warehouse).toBe(depot.code);
  });

  test("a colleague's issue on the same shelf isn't the one that never arrived", async () => {
    const { product, places } = shelved();
    const shelf = { product_code: product.erp_sku, location_code: places[1]!.location_code };
    const app = await open('DETAIL_PRODUCT_SCREEN', shelf);
    await app.tap('Ghi nhận sai số lượng');
    await app.type('Nhập note', 'Thiếu 9 hộp');
    current.backend.fail(RECORD, 'offline', 1);
    await app.tap('Gửi');
    await app.see('Lỗi kết nối');
    const { world } = current.backend;
    const theirs = { ...issues()[0]!, ...shelf, issue_type: 2, status: 0, note: 'Dư 3 hộp' };
    issues().unshift({ ...theirs, ...world.newId('StockIssue'), warehouse: world.depot.code });
    await app.tap('Đóng');
    await app.tap('Gửi');
    await app.see('Ghi nhận thành công');
    expect(issues()[0]).toMatchObject({ ...shelf, note: 'Thiếu 9 hộp' });
  });

  test('an issue counts as recorded though the product can not be loaded again', async () => {
    const { product, places } = shelved();
    const told: unknown[] = [];
    const app = await open('DETAIL_PRODUCT_SCREEN', {
      product_code: product.erp_sku,
      location_code: places[0]!.location_code,
      onAddOrEditProduct: (...record) => told.push(record),
    });
    await app.tap('Ghi nhận sai vị trí');
    current.backend.fail(FIND, 500, 1);
    await app.tap('Gửi');
    expect(sent(RECORD)).toHaveLength(0);
    await app.tap('Đóng');
    current.backend.mend();
    await app.tap('Gửi');
    await app.see('Ghi nhận thành công');
    expect(told).toEqual([[product.erp_sku, places[0]!.location_code, 1]]);
    expect(issues()[0]!.note).toBe('');
  });

  test('a chosen product begins with its locations; an unknown shelf is said, and the check begins anew', async () => {
    const { product, places } = shelved();
    const app = await open('LIST_PRODUCT_SL_SCREEN', undefined);
    await app.tap(product.name);
    await app.tap('Vị trí còn tồn');
    await app.see(places[0]!.location_code);
    expect(app.sees(places[1]!.location_code)).toBe(false);
    await app.tap('Đóng');
    await app.see('BƯỚC 2');

    await app.tap('Bắt đầu quét mã');
    current.backend.fail(FIND, 'offline', 1);
    await showCode('Z0-00');
    await app.see('Lỗi kết nối');
    await app.tap('Đóng');
    await app.see('BƯỚC 2');
    await app.tap('Bắt đầu quét mã');
    await showCode('Z0-00');
    await app.see('Không tìm thấy sản phẩm');
    await app.tap('Đóng');
    await app.see('BƯỚC 1');
  });

  test('a handset types both codes, as they are', async () => {
    const { product, places } = shelved();
    const app = await open('TAB_STOCK_LOCATION_WH_SCREEN', undefined, true);
    await typeCodes('Nhập vị trí', '');
    await app.see('Bạn phải nhập đầy đủ thông tin');
    await app.tap('Đóng');

    await typeCodes('Nhập thông tin gói hàng', product.barcode);
    await typeCodes('Nhập vị trí', 'Z0-00');
    await app.see('Không tìm thấy sản phẩm');
    await app.tap('Đóng');
    expect(screen.getByPlaceholderText('Nhập vị trí').props.value).toBe('');

    await typeCodes('Nhập thông tin gói hàng', product.barcode);
    await typeCodes('Nhập vị trí', places[0]!.location_code);
    await app.see('Ghi nhận sai vị trí');
    expect(sent(FIND).at(-1)!.variables).toMatchObject({ product_code: product.barcode });
  });
});

describe('for those who put the stock right', () => {
  const current = withBackend('areaManager');
  const open = () => issuesOf(current.backend.world).filter(({ status }) => status === 0);

  test('all that is listed is confirmed at once, and one by one', async () => {
    const count = open().length;
    const app = await openScreen('LIST_BARCODE_STOCK_AUDIT_SCREEN');
    await app.tap('Chưa cập nhật');
    const [first] = open();
    await app.tap(`${first!.product_code} - ${first!.location_code}`);
    current.backend.fail(SOLVE, 'lost');
    await app.tap('Xác nhận đã cập nhật');
    await app.see('Cập nhật thành công');
    await app.tap('OK');
    expect(open()).toHaveLength(count - 1);
    await app.gone(`${first!.product_code} - ${first!.location_code}`);

    await app.see('Xác nhận đã cập nhật tất cả');
    // A service may list them in another order each time.
    issuesOf(current.backend.world).reverse();
    await app.tap('Xác nhận đã cập nhật tất cả');
    await app.tap('OK');
    await app.see('Cập nhật thành công');
    expect(open()).toHaveLength(Math.max(count - 51, 0));
  });

  test('nobody reads that all is put right while the list holds back what is not', async () => {
    const app = await openScreen('LIST_BARCODE_STOCK_AUDIT_SCREEN');
    const confirmAll = async () => {
      await app.tap('Xác nhận đã cập nhật tất cả');
      await app.tap('OK');
    };
    await app.tap('Đã cập nhật');
    await confirmAll();
    await app.see(/^Những dòng đang hiện đều đã cập nhật/);
    await app.tap('Đóng');

    issuesOf(current.backend.world).splice(3);
    for (const issue of open()) issue.status = 1;
    await app.tap('Tất cả');
    await confirmAll();
    await app.see('Bạn đã cập nhật hết');
  });

  test('an issue with another note by now is shown with it, and still open', async () => {
    const app = await openScreen('LIST_BARCODE_STOCK_AUDIT_SCREEN');
    await app.tap('Chưa cập nhật');
    const [first] = open();
    await app.tap(`${first!.product_code} - ${first!.location_code}`);
    await app.see('Xác nhận đã cập nhật');
    first!.note = 'Thiếu thêm 2 hộp';
    await app.tap('Xác nhận đã cập nhật');
    await app.see(/^Danh sách vừa được cập nhật\./);
    await app.tap('Đóng');
    await app.see('Thiếu thêm 2 hộp');
    await app.tap('Xác nhận đã cập nhật');
    await app.see('Cập nhật thành công');
    expect(first!.status).toBe(1);
  });

  test('an issue that a colleague has solved is shown so, and not solved again', async () => {
    const app = await openScreen('LIST_BARCODE_STOCK_AUDIT_SCREEN');
    await app.tap('Chưa cập nhật');
    const [first] = open();
    await app.tap(`${first!.product_code} - ${first!.location_code}`);
    await app.see('Xác nhận đã cập nhật');
    first!.status = 1;
    await app.tap('Xác nhận đã cập nhật');
    await app.see('Đã được cập nhật trước đó.');
    expect(current.backend.calls(SOLVE)).toHaveLength(0);
    await app.tap('Đóng');
    await app.gone('Xác nhận đã cập nhật');
    await app.goBack();
    await app.gone(`${first!.product_code} - ${first!.location_code}`);
  });
});
