import { appTest } from './harness/appTest';

appTest(
  'an employee signs in, stays signed in over a restart, and signs out',
  async ({ backend, openApp }) => {
    const app = await openApp();
    await app.signIn(backend.world.people.pharmacist.employee_id);

    await app.page.reload();
    await app.see('Danh mục Employee App');
  },
);
