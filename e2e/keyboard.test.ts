import { appTest } from './harness/appTest';

appTest(
  'a keyboard stays in what lies on top, and is back afterwards where it was',
  async ({ backend, openApp }) => {
    const app = await openApp({ signedInAs: 'pharmacist' });
    const { keyboard } = app.page;
    const press = async (...keys: string[]) => {
      for (const key of keys) await keyboard.press(key);
    };
    /** Waits until the keys go to what carries this text, or to nothing at all. */
    const isOn = (text: string | null) =>
      app.page.waitForFunction((wanted) => {
        const focused = document.activeElement;
        return wanted === null ? focused === document.body : focused?.textContent?.startsWith(wanted);
      }, text);

    await app.open('WorkingShiftTab');
    await app.page.getByRole('button', { name: 'BẮT ĐẦU' }).focus();
    await press('Enter');
    await isOn('Xác nhận');
    await press('Tab');
    await isOn('Huỷ');
    await press('Enter');
    await isOn('BẮT ĐẦU');

    backend.fail('CheckInMutation', { delay: 2000 });
    await press('Enter');
    await isOn('Xác nhận');
    await press('Tab', 'Tab');
    await isOn('Đồng ý');
    await press('Enter');
    // While it is being sent, there is nothing to press.
    await isOn(null);
    await press('Tab', 'Tab', 'Enter');
    await isOn('KẾT THÚC');
    await app.see('Đang trong ca');
  },
);
