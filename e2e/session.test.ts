import type { AppPage } from './harness/AppPage';
import { appTest } from './harness/appTest';

const home = 'Danh mục Employee App';
const signInPage = 'ĐĂNG NHẬP BẰNG ĐỊA CHỈ EMAIL';

async function signOut(app: AppPage) {
  await app.tap('Trình đơn');
  await app.tap('Thoát');
  await app.tap('Có');
  await app.see(signInPage);
}

appTest('an employee signs in, stays signed in over a restart, and signs out', async (tools) => {
  const { warehouse } = tools.backend.world.people;
  const app = await tools.openApp();
  await app.signIn(warehouse.employee_id);

  await app.page.reload();
  await app.see(home);

  await signOut(app);
  expect(app.page.context().pages()).toHaveLength(1);
  await app.page.reload();
  await app.see(signInPage);
  expect(await app.page.getByLabel('Mã nhân viên').inputValue()).toBe(warehouse.employee_id);
});

appTest('an employee signs in at the company directory, and out of it', async ({ backend, openApp }) => {
  const { warehouse } = backend.world.people;
  const app = await openApp();

  async function goToDirectory() {
    const [directory] = await Promise.all([app.page.waitForEvent('popup'), app.tap(signInPage)]);
    return directory;
  }
  const hasReturned = () => app.page.getByLabel('Đang xử lý').waitFor({ state: 'detached' });

  await (await goToDirectory()).close();
  await hasReturned();
  await (await goToDirectory()).getByRole('button', { name: 'Từ chối' }).click();
  await hasReturned();
  expect(backend.calls('POST /gateway/users/azure-login')).toEqual([]);

  const directory = await goToDirectory();
  await directory.getByLabel('Địa chỉ email').fill(warehouse.email);
  await directory.getByLabel('Mật khẩu').fill('123456');
  await directory.getByRole('button', { name: 'Đăng nhập' }).click();
  await app.see(home);
  const asked = backend.calls('GET /directory/:tenant/authorize');
  expect(asked.map(({ variables }) => variables.prompt)).toEqual(['login', 'login', 'login']);

  const [farewell] = await Promise.all([app.page.waitForEvent('popup'), signOut(app)]);
  if (!farewell.isClosed()) await farewell.waitForEvent('close');
  expect(backend.calls('GET /directory/:tenant/logout')).toHaveLength(1);
});

appTest('the back button closes the drawer, and the question before leaving', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'warehouse' });
  await app.tap('Trình đơn');
  await app.see('Thoát');
  await app.page.goBack();
  await app.page.goBack();
  await app.see('Bạn có muốn thoát ứng dụng?');
  await app.page.goBack();
  await app.page.getByText('Bạn có muốn thoát ứng dụng?').waitFor({ state: 'hidden' });
  await app.tap('Trình đơn');
});

appTest('on a wide window the app keeps to the size of a phone', async ({ backend, openApp }) => {
  const phone = await openApp();
  const wide = await phone.page
    .context()
    .browser()!
    .newPage({ viewport: { width: 1280, height: 950 } });
  await wide.goto(backend.url);
  const app = wide.frameLocator('iframe');
  await app.getByRole('button', { name: 'ĐĂNG NHẬP', exact: true }).click();
  await app.getByText('Bạn đã từ chối cấp quyền sử dụng GPS.').waitFor();
  expect(await wide.locator('iframe').boundingBox()).toMatchObject({ width: 412, height: 915 });
  await wide.close();
});
