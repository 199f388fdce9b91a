/*
 * Plays the voucher screen on a test phone against a test backend: codes are shown to the scanner,
 * the form is filled in, and the messages are read back. One test activates two vouchers in a row
 * and looks up the result in the backend's world; the other takes a single voucher through a
 * refusal and then a lost answer.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { vouchersOf } from '../../../../backend/features/products/vouchersOf';
import { openScreen } from '../../../../jest/openScreen';
import { showCode } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const PHONE = 'Số điện thoại khách hàng';

const voucher = (code: string) => vouchersOf(current.backend.world).find((one) => one.code === code)!;

test('each voucher is activated with its own customer’s number', async () => {
  const app = await openScreen('SCAN_VOUCHER_SCREEN');
  await showCode('TVN100001');
  await app.type(PHONE, '0903 123 456');
  await app.tap('ACTIVE');
  await app.see('Đã kích hoạt thành công');
  // The spaces typed into the number are gone by now: "0903 123 456" is stored as "0903123456".
  expect(voucher('TVN100001').activated).toEqual({ store_id: 101, phone: '0903123456' });
  await app.tap('OK');

  // The scanner pauses between two codes.
  await waitFor(
    async () => {
      // Shown anew at every attempt, since a code shown during the pause goes unread.
      await showCode('TVN100002');
      expect(app.sees('TVN100002')).toBe(true);
    },
    { timeout: 5000, interval: 500 },
  );
  expect(screen.getByPlaceholderText(PHONE).props.value).toBe('');
});

test('a refusal keeps the form, and a lost answer is no failure', async () => {
  const app = await openScreen('SCAN_VOUCHER_SCREEN');
  await showCode('TVN100003');
  await app.type(PHONE, '0999999999');
  await app.tap('ACTIVE');
  await app.see('Voucher này thuộc về một số điện thoại khác');
  await app.tap('Đóng');

  await app.type(PHONE, '');
  // One answer gets lost after the backend has done the work, so the next try is refused as
  // activated before.
  current.backend.fail('CreateStoreActiveVoucherMutation', 'lost', 1);
  await app.tap('ACTIVE');
  await app.see(/chưa rõ voucher đã được kích hoạt hay chưa/);
  await app.tap('Đóng');
  await app.see('TVN100003');
  await app.tap('ACTIVE');
  await app.see(/^Voucher đã được kích hoạt trước đó\. .* ở chính lần đó\.$/);
});
