import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Alert } from 'react-native';

import { createAppStore } from '@/data/createAppStore';
import * as screenReader from '@/platform/screenReader';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';

import { inStore } from '../../jest/inStore';
import { RemoveButton } from './buttons/RemoveButton';
import { Coverable } from './layers/Coverable';
import { Text } from './Text';
import { Touchable } from './Touchable';

test.each([
  ['a second tap on its button', 500, 150, 0],
  ['a tap elsewhere', 560, 150, 1],
  ['a tap a while later', 500, 500, 1],
])('what lay below a dialog hears %s as often as it is meant', async (_, pageY, pause, presses) => {
  const onUrgent = jest.fn();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  const draw = (isOpen: boolean) => (
    <>
      <Coverable isCovered={isOpen}>
        <Touchable onPress={onUrgent}>
          <Text>Gấp</Text>
        </Touchable>
      </Coverable>
      <Touchable onPress={() => {}}>
        <Text>OK</Text>
      </Touchable>
    </>
  );
  const tap = (text: string, y: number) =>
    fireEvent.press(screen.getByText(text), { nativeEvent: { pageX: 206, pageY: y } });

  await render(draw(true));
  await tap('OK', 500);
  await screen.rerender(draw(false));
  clock.mockReturnValue(Date.now() + pause);
  await tap('Gấp', pageY);
  expect(onUrgent).toHaveBeenCalledTimes(presses);
  clock.mockRestore();
});

test.each([
  ['a second tap on its button', 150, 0],
  ['a tap a while later', 500, 1],
])("what lay below the phone's own alert hears %s as often as it is meant", async (_, pause, presses) => {
  const onUrgent = jest.fn();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000);
  await render(
    <Touchable onPress={onUrgent}>
      <Text>Gấp</Text>
    </Touchable>,
  );
  void systemAlert('Đã lưu');
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  clock.mockReturnValue(Date.now() + pause);
  await fireEvent.press(screen.getByText('Gấp'), { nativeEvent: { pageX: 206, pageY: 500 } });
  expect(onUrgent).toHaveBeenCalledTimes(presses);
  clock.mockRestore();
  alert.mockRestore();
});

test.each([
  ['the Enter key of a scanner handset', true, {}, false, 0],
  ['a finger on a handset', true, { pageX: 206 }, false, 1],
  ['a screen reader on a handset', true, {}, true, 1],
  ['the Enter key of a keyboard', false, {}, false, 1],
])('a button takes %s for what it is', async (_, isHandset, nativeEvent, isRead, presses) => {
  const onDone = jest.fn();
  jest.spyOn(screenReader, 'isScreenReaderOn').mockReturnValue(isRead);
  const store = createAppStore();
  store.dispatch(actions.checkScanDevice({ data: isHandset }));
  await render(
    <Touchable onPress={onDone}>
      <Text>Hoàn tất</Text>
    </Touchable>,
    inStore(store),
  );
  await fireEvent.press(screen.getByText('Hoàn tất'), { nativeEvent });
  expect(onDone).toHaveBeenCalledTimes(presses);
});

test.each([
  ['a second tap', 150, ['Cam', 'Quýt']],
  ['a tap a while later', 500, ['Quýt']],
])('what moves up where a line was removed hears %s as often as it is meant', async (_, pause, left) => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 180_000 + pause * 100);
  function Lines() {
    const [lines, setLines] = useState(['Táo', 'Cam', 'Quýt']);
    return lines.map((line) => (
      <RemoveButton
        key={line}
        name={line}
        onPress={() => setLines((held) => held.filter((other) => other !== line))}
      />
    ));
  }
  await render(<Lines />);
  const tapFirst = () =>
    fireEvent.press(screen.getAllByRole('button')[0]!, { nativeEvent: { pageX: 380, pageY: 200 } });
  await tapFirst();
  clock.mockReturnValue(Date.now() + pause);
  await tapFirst();
  expect(screen.getAllByRole('button').map((button) => button.props.accessibilityLabel)).toEqual(
    left.map((line) => `Xoá ${line}`),
  );
  clock.mockRestore();
});

test.each([
  ['the second of the two taps that brought it up', 150, 0],
  ['a tap a while later', 500, 1],
])('a new button hears %s as often as it is meant', async (_, pause, presses) => {
  const takeOver = jest.fn();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 300_000 + pause * 100);
  function Orders() {
    const [isTicked, setIsTicked] = useState(false);
    return (
      <>
        <Touchable label="Chọn đơn" onPress={() => setIsTicked(true)} />
        {isTicked ? <Touchable label="Nhận đơn" onPress={takeOver} /> : null}
      </>
    );
  }
  const tap = (label: string) =>
    fireEvent.press(screen.getByLabelText(label), { nativeEvent: { pageX: 40, pageY: 880 } });
  await render(<Orders />);
  await tap('Chọn đơn');
  clock.mockReturnValue(Date.now() + pause);
  await tap('Nhận đơn');
  expect(takeOver).toHaveBeenCalledTimes(presses);
  clock.mockRestore();
});
