import { stockOf, productsOf } from '../../../../backend/world/products';
import { openScreen } from '../../../../jest/openScreen';
import { showCode } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const ADD = 'Nhập mã SKU hoặc tên sản phẩm';

const openBasket = () => openScreen('LIST_PRODUCT_SEARCH_STORE_SCREEN');
type App = Awaited<ReturnType<typeof openBasket>>;

async function scan(app: App, sku: string) {
  await app.tap(ADD);
  await app.see('Scan sản phẩm');
  await showCode(sku);
  await app.see('Danh sách sản phẩm');
}

test('the stores that hold the whole basket are named, in the chosen units and quantities', async () => {
  const app = await openBasket();
  await scan(app, 'P00002');
  await app.tap('Vỉ');
  await app.tap('Thêm một: Số lượng Ibuprofen 400mg');
  // What is in the basket already stays as it was chosen.
  await scan(app, 'P00002');
  await app.tap(ADD);
  await app.tap(ADD);
  await app.type('Nhập sku hoặc tên sản phẩm', 'vitamin c');
  await app.tap('P00012');
  expect(app.topRoute().routeName).toBe('LIST_PRODUCT_SEARCH_STORE_SCREEN');

  await app.tap('Tìm kiếm cửa hàng gần nhất');
  await app.see('Cửa hàng có sản phẩm');
  const { world } = current.backend;
  const [, ibuprofen] = productsOf(world);
  const vitamin = productsOf(world)[11]!;
  const nearest = world.stores.filter(
    (store) =>
      stockOf(store, ibuprofen!, ibuprofen!.units[1]!) >= 2 &&
      stockOf(store, vitamin, vitamin.units[0]!) >= 1,
  );
  expect(nearest.some(({ code }) => app.sees(new RegExp(code)))).toBe(true);
  expect(current.backend.calls('StoreWithStockQuery')[0]!.variables).toMatchObject({
    items: [{ quantity: 2 }, { quantity: 1 }],
  });
});

test('what nobody has is said, and the basket stays', async () => {
  const app = await openBasket();
  await scan(app, 'P00002');
  await app.type('Số lượng Ibuprofen 400mg', '999');
  await app.tap('Tìm kiếm cửa hàng gần nhất');
  await app.see('Không có cửa hàng nào được tìm thấy');
  await app.tap('Đóng');
  await app.see('Ibuprofen 400mg');
});

test('a filled basket is given up only after a yes', async () => {
  const app = await openBasket();
  await scan(app, 'P00002');
  await app.tap('Quay lại');
  await app.see(/^Nội dung chưa lưu sẽ mất/);
  await app.tap('Hủy');
  await app.tap('Xoá Ibuprofen 400mg');
  await app.tap('Quay lại');
  expect(app.openRoutes()).toEqual(['Home']);
});
