import { openScreen } from '../../../../../jest/openScreen';
import { withBackend } from '../../../../../jest/withBackend';

const current = withBackend();
const SEARCH = 'ProductSearchQuery';
const FIELD = 'Nhập sku hoặc tên sản phẩm';

test('what was found for a former text is never offered under a new one', async () => {
  const selectedProduct = jest.fn();
  const app = await openScreen('SEARCH_PRODUCT_IN_PRESCRIPTION_SCREEN', { selectedProduct });
  await app.type(FIELD, 'ibu');
  await app.see('Ibuprofen 400mg');
  current.backend.fail(SEARCH, 'offline');
  await app.type(FIELD, 'para');
  await app.gone('Ibuprofen 400mg');
  await app.see('Lỗi kết nối');
  expect(app.sees('Ibuprofen 400mg')).toBe(false);

  current.backend.mend();
  await app.tap('Thử lại');
  await app.tap('Paracetamol 500mg');
  expect(app.openRoutes()).toEqual(['Home']);
  expect(selectedProduct).toHaveBeenCalledWith(expect.objectContaining({ erp_sku: 'P00001' }));
});
