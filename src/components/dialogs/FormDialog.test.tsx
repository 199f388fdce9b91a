import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';

import { Overlays } from '@/app/overlays/Overlays';
import { createAppStore } from '@/data/createAppStore';
import { ServiceError } from '@/data/ServiceError';
import { RouteContext } from '@/navigation/useRoute';

import { FormDialog } from './FormDialog';

/** A reason to type, and a service that answers when the test says so. */
function open() {
  const store = createAppStore();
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
        <TextInput accessibilityLabel="reason" value={reason} onChangeText={setReason} />
      </FormDialog>
    );
  }
  function Screen() {
    const [isOpen, setIsOpen] = useState(true);
    return isOpen ? <Reason onClose={() => setIsOpen(false)} /> : null;
  }
  const at = (isOnTop: boolean) => (
    <Provider store={store}>
      <RouteContext value={{ route: { key: 'one', routeName: 'Any' }, isOnTop }}>
        <Screen />
      </RouteContext>
      <Overlays />
    </Provider>
  );
  render(at(true));

  const tap = () => fireEvent.press(screen.getByText('Xác nhận'));
  return {
    sent,
    store,
    tap,
    type: (text: string) => fireEvent.changeText(screen.getByLabelText('reason'), text),
    isOpen: () => screen.queryByText('Lý do') !== null,
    cover: (isCovered: boolean) => screen.rerender(at(!isCovered)),
  };
}

test('stays open while it sends, sends once, and closes when that has worked', async () => {
  const { sent, store, tap, type, isOpen } = open();
  tap();
  expect(sent).toEqual([]);
  type('Máy hết pin');
  tap();
  tap();
  expect(sent.map(({ reason }) => reason)).toEqual(['Máy hết pin']);
  expect(isOpen()).toBe(true);
  await sent[0]!.answer();
  expect(isOpen()).toBe(false);
  expect(store.getState().app.toast?.message).toBe('Đã gửi');
});

test('keeps what was typed when the sending fails, and sends it again', async () => {
  const { sent, tap, type, isOpen } = open();
  type('Máy hết pin');
  tap();
  await sent[0]!.refuse();
  screen.getByText('Hết giờ');
  fireEvent.press(screen.getByText('Đóng'));
  tap();
  expect(sent.map(({ reason }) => reason)).toEqual(['Máy hết pin', 'Máy hết pin']);
  await sent[1]!.answer();
  expect(isOpen()).toBe(false);
});

test('a sent form that another screen covers closes when it is back on top, and is not sent twice', async () => {
  const { sent, store, tap, type, isOpen, cover } = open();
  type('Máy hết pin');
  tap();
  cover(true);
  await sent[0]!.answer();
  expect(store.getState().app.toast?.message).toBe('Đã gửi');
  expect(isOpen()).toBe(true);
  tap();
  expect(sent).toHaveLength(1);
  cover(false);
  expect(isOpen()).toBe(false);
});
