import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';

import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { actions } from '@/store/actions';

import { openPage } from '../../../jest/openScreen';
import { Button } from '../buttons/Button';
import { BottomSheet } from '../sheets/BottomSheet';

const save = jest.fn();

/** A form with a sheet, in which it can be changed. */
function Form() {
  const [isOpen, setIsOpen] = useState(false);
  const [isChanged, setIsChanged] = useState(false);
  const { busy } = useOverlay();
  useConfirmLeave(isChanged);
  return (
    <>
      <Button text="Chọn ca" onPress={() => setIsOpen(true)} />
      <Button text="Lưu" onPress={save} />
      <Button text="Gửi" onPress={() => void busy(new Promise(() => {}))} />
      <BottomSheet visible={isOpen} title="Ca làm" onClose={() => setIsOpen(false)}>
        <Button text="Ca sáng" onPress={() => setIsChanged(true)} />
      </BottomSheet>
    </>
  );
}

test("the phone's back button closes a sheet before it asks about the form below", async () => {
  const app = await openPage(<Form />);
  await app.tap('Chọn ca');
  await app.tap('Ca sáng');
  act(() => void app.store.dispatch(actions.navChangePass()));
  await app.goBack();
  await app.see('Ca làm');

  await app.goBack();
  await app.gone('Ca làm');
  expect(app.sees('Xác nhận')).toBe(false);
  await app.goBack();
  await app.see('Xác nhận');
});

test('a key presses no button under a sheet, nor while something is being sent', async () => {
  const app = await openPage(<Form />);
  const pressKeyOn = (button: string) =>
    fireEvent.press(screen.getByText(button, { includeHiddenElements: true }));

  await app.tap('Chọn ca');
  pressKeyOn('Lưu');
  await app.tap('Đóng');
  await app.tap('Gửi');
  pressKeyOn('Lưu');
  expect(save).not.toHaveBeenCalled();
});

test('screen readers go on from the title of a sheet, and from the button that opened it when it has closed', async () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  const app = await openPage(<Form />);
  fireEvent.press(screen.getByText('Chọn ca'), { currentTarget: 'Chọn ca' });
  await waitFor(() => expect(focus.mock.lastCall?.[0]).toMatchObject({ props: { children: 'Ca làm' } }));
  await app.goBack();
  await waitFor(() => expect(focus).toHaveBeenLastCalledWith('Chọn ca', 'focus'));
});
