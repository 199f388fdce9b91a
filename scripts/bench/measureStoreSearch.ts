import type { AppPage } from '../../e2e/harness/AppPage';
import { slowDown } from './slowDown';

/** How long an employee with a weak phone and a slow net waits for a store by its code, at first and later on. */
export async function measureStoreSearch(app: AppPage) {
  const { page } = app;
  await slowDown(page, { isFar: true });

  async function find(code: string) {
    await app.open('SearchStoreSimpleScreen', '{ onSelectStore() {} }');
    const field = app.find('Nhập mã cửa hàng');
    await field.waitFor();
    const start = Date.now();
    await field.fill(code);
    await app.see(code);
    const time = Date.now() - start;
    await app.goBack();
    return time;
  }

  const first = await find('VTA001');
  // Between two forms.
  await page.waitForTimeout(5000);
  return { store_search_first_ms: first, store_search_next_ms: await find('VTA002') };
}
