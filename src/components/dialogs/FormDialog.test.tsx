import { act } from '@testing-library/react-native';
import { useState } from 'react';

import { ServiceError } from '@/data/ServiceError';
import { actions } from '@/store/actions';

import { openPage } from '../../../jest/openScreen';
import { InputTitle } from '../inputs/InputTitle';
import { FormDialog } from './FormDialog';

/** A reason to type, and a service that answers when the test says so. */
async function open() {
  const sent: { reason: string; answer: () => Promise<void>; refuse: () => Promise<void> }[] = [];

  function Reason({ onClose }: { onClose: () => void }) {
    const [reason, setReason] = useState('');
    const send = () =>
      new Promise<void>((resolve, reject) =>
        sent.push({
          reason,
          answer: () => act(async () => resolve()),
          refuse: () => act(async () => reject(new ServiceError('Hết giờ'))),
        }),
      );
    return (
      <FormDialog title="Lý do" notice="Đã gửi" onClose={onClose} send={reason ? send : () => undefined}>
        <InputTitle title="reason" value={reason} onChangeText={setReason} />
      </FormDialog>
    );
  }
  function Screen() {
    const [isOpen, setIsOpen] = useState(true);
    return isOpen ? <Reason onClose={() => setIsOpen(false)} /> : null;
  }
  return { sent, ...(await openPage(<Screen />)) };
}

test('stays open while it sends, sends once, and closes when that has worked', async () => {
  const { sent, see, sees, tap, type, goBack } = await open();
  await tap('Xác nhận');
  expect(sent).toEqual([]);
  await type('reason', 'Máy hết pin');
  await tap('Xác nhận');
  await goBack();
  expect(sent.map(({ reason }) => reason)).toEqual(['Máy hết pin']);
  await sent[0]!.answer();
  await see('Đã gửi');
  await tap('OK');
  expect(sees('Lý do')).toBe(false);
});

test('keeps what was typed when the sending fails, and sends it again', async () => {
  const { sent, see, sees, tap, type } = await open();
  await type('reason', 'Máy hết pin');
  await tap('Xác nhận');
  await sent[0]!.refuse();
  await see('Hết giờ');
  await tap('Đóng');
  await tap('Xác nhận');
  expect(sent.map(({ reason }) => reason)).toEqual(['Máy hết pin', 'Máy hết pin']);
  await sent[1]!.answer();
  expect(sees('Lý do')).toBe(false);
});

test('a sent form that another screen covers closes when it is back on top', async () => {
  const { sent, store, see, sees, tap, type, goBack } = await open();
  await type('reason', 'Máy hết pin');
  await tap('Xác nhận');
  act(() => void store.dispatch(actions.navChangePass()));
  await sent[0]!.answer();
  await see('Đã gửi');
  await tap('OK');
  await goBack();
  expect(sees('Lý do')).toBe(false);
  expect(sent).toHaveLength(1);
});

test('asks on every way back before it loses what was typed, and closes at once with nothing in it', async () => {
  const { see, sees, tap, type, goBack } = await open();
  await type('reason', 'Máy hết pin');
  for (const leave of [goBack, () => tap('Đóng')]) {
    await leave();
    await see('Nội dung chưa gửi sẽ mất. Bạn có chắc chắn muốn đóng?');
    await tap('Hủy');
    await see('Lý do');
  }
  await type('reason', '');
  await goBack();
  expect(sees('Lý do')).toBe(false);
});
