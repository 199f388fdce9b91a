import type { AppPage } from '../../e2e/harness/AppPage';
import { median } from './median';
import { slowDown } from './slowDown';

const KEYS = 15;

/** Presses keys in a field, and gives how long one takes until everything is drawn. */
async function keyIn(app: AppPage, name: string) {
  const field = app.page.getByRole('textbox', { name }).last();
  await field.waitFor();
  const times = await field.evaluate(async (field, keys) => {
    const value = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value');
    const times: number[] = [];
    for (let key = 1; key <= keys; key++) {
      await new Promise((resolve) => setTimeout(resolve, 50));
      const start = performance.now();
      value?.set?.call(field, String(key));
      field.dispatchEvent(new Event('input', { bubbles: true }));
      // The app draws at once; the browser lays it out when it is asked for a size.
      await Promise.resolve();
      document.body.getBoundingClientRect();
      times.push(performance.now() - start);
    }
    return times;
  }, KEYS);
  return median(times);
}

const prescription = (products: number) => `{
  products: Array.from({ length: ${products} }, (_, index) => ({
    sku: '', name: 'Thuốc ' + index, quantity: '1', status: 2, reasonStatus: 5, reason: 'Khác', image: '',
  })),
  onSelectedProducts() {},
}`;

const slip = (stores: number) => `{
  warehouseReceiveTransferTracking: {
    db_id: 1,
    childrenWarehouseReceiveTransferTrackings: Array.from({ length: ${stores} }, (_, index) => ({
      quantity: 1, store: { db_id: index + 1, code: 'HCM' + index },
    })),
  },
}`;

/** A key on a weak phone, in a form with many parts and in the same form with one. */
export async function measureTyping(app: AppPage) {
  await slowDown(app.page);

  const keyInPrescription = async (products: number) => {
    await app.open('PRODUCT_IN_PRESCRIPTION_SCREEN', prescription(products));
    return keyIn(app, 'Số lượng');
  };
  const keyInSlip = async (stores: number) => {
    await app.open('CreateExportWHScreen', slip(stores));
    await app.tap('Tiếp tục');
    return keyIn(app, 'Carton, điểm giao 1');
  };

  const shortPrescription = await keyInPrescription(1);
  const longPrescription = await keyInPrescription(15);
  const shortSlip = await keyInSlip(1);
  const longSlip = await keyInSlip(30);
  return {
    prescription_key_ms: longPrescription,
    prescription_key_ratio: longPrescription / shortPrescription,
    slip_key_ms: longSlip,
    slip_key_ratio: longSlip / shortSlip,
  };
}
