import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Alert, View } from 'react-native';

import { createAppStore } from '@/data/createAppStore';
import * as screenReader from '@/platform/screenReader';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';

import { inStore } from '../../jest/inStore';
import { withFinger } from '../../jest/withFinger';
import { RemoveButton } from './buttons/RemoveButton';
import { Coverable } from './layers/Coverable';
import { Touchable } from './Touchable';

const finger = withFinger();

/** Taps the first button there is, once after each pause. */
function tapFirst(pauses: readonly number[]) {
  finger.wait(1000);
  for (const pause of pauses) {
    finger.wait(pause);
    finger.tap(screen.getAllByRole('button')[0]!);
  }
}

test.each([
  ['a tap', [0], 1],
  ['a double tap', [0, 150], 1],
  ['more taps than that', [0, 100, 100], 1],
  ['a row of taps', [0, 300, 300, 300, 300, 300], 6],
  ['a row that begins with a double tap', [0, 150, 300, 300], 3],
])('%s on "back" closes as many pages as are meant', (_, pauses, closed) => {
  function Pages() {
    const [open, setOpen] = useState(8);
    return Array.from({ length: open }, (_, page) => (
      <Coverable key={page} isCovered={page < open - 1}>
        <Touchable label="Quay lại" onPress={() => setOpen(open - 1)} />
      </Coverable>
    ));
  }
  render(<Pages />);
  tapFirst(pauses);
  expect(screen.getAllByRole('button', { includeHiddenElements: true })).toHaveLength(8 - closed);
});

test.each([
  ['a double tap', [0, 150], ['Cam', 'Quýt', 'Ổi', 'Xoài']],
  ['a row of taps', [0, 300, 300, 300], ['Xoài']],
])('%s takes out as many lines as are meant, whatever their keys', (_, pauses, left) => {
  function Lines({ hasNames }: { hasNames: boolean }) {
    const [lines, setLines] = useState(['Táo', 'Cam', 'Quýt', 'Ổi', 'Xoài']);
    return lines.map((line, index) => (
      <RemoveButton
        key={hasNames ? line : index}
        name={line}
        onPress={() => setLines(lines.filter((other) => other !== line))}
      />
    ));
  }
  for (const hasNames of [true, false]) {
    const { unmount } = render(<Lines hasNames={hasNames} />);
    tapFirst(pauses);
    expect(screen.getAllByRole('button').map((button) => button.props.accessibilityLabel)).toEqual(
      left.map((line) => `Xoá ${line}`),
    );
    unmount();
  }
});

test('a button that stays where it is hears every tap, however quick', () => {
  const add = jest.fn();
  render(<Touchable label="Thêm một" onPress={add} />);
  tapFirst([0, 80, 80, 80]);
  expect(add).toHaveBeenCalledTimes(4);
});

test('a double tap on a button whose work is done at once begins it once', () => {
  const add = jest.fn();
  const draw = (isBusy: boolean) => (
    <Coverable isCovered={isBusy}>
      <Touchable label="Thêm vào giỏ" onPress={add} />
    </Coverable>
  );
  render(draw(false));
  tapFirst([0]);
  finger.wait(20);
  screen.rerender(draw(true));
  finger.wait(50);
  screen.rerender(draw(false));
  finger.wait(80);
  finger.tap(screen.getByRole('button'));
  expect(add).toHaveBeenCalledTimes(1);
});

test.each<[string, number, [number, number], number]>([
  ['a second tap on its button', 150, [200, 500], 0],
  ['a tap elsewhere', 150, [200, 560], 1],
  ['a tap a while later', 300, [200, 500], 1],
])('what lay below a dialog hears %s as often as it is meant', (_, pause, place, presses) => {
  const onUrgent = jest.fn();
  const draw = (isOpen: boolean) => (
    <>
      <Coverable isCovered={isOpen}>
        <Touchable label="Gấp" onPress={onUrgent} />
      </Coverable>
      <Touchable label="OK" onPress={() => {}} />
    </>
  );
  render(draw(true));
  finger.tap(screen.getByLabelText('OK'));
  screen.rerender(draw(false));
  finger.wait(pause);
  finger.tap(screen.getByLabelText('Gấp'), place);
  expect(onUrgent).toHaveBeenCalledTimes(presses);
});

test.each([
  ['while nobody can have seen it', 50, 0],
  ['a while later', 300, 1],
])('who taps "send" until the page closes presses what lies below %s', (_, pause, presses) => {
  const openRow = jest.fn();
  const draw = (isOpen: boolean) => (
    <View>
      <Coverable isCovered={isOpen}>
        <Touchable label="Dòng cuối" onPress={openRow} />
      </Coverable>
      {isOpen ? <Touchable label="Gửi" onPress={() => {}} /> : null}
    </View>
  );
  render(draw(true));
  finger.tap(screen.getByLabelText('Gửi'));
  finger.wait(800);
  screen.rerender(draw(false));
  finger.wait(pause);
  finger.tap(screen.getByLabelText('Dòng cuối'));
  expect(openRow).toHaveBeenCalledTimes(presses);
});

test.each([
  ['a second tap on its button', 150, 0],
  ['a tap a while later', 300, 1],
])("what lay below the phone's own alert hears %s as often as it is meant", (_, pause, presses) => {
  const onUrgent = jest.fn();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  render(<Touchable label="Gấp" onPress={onUrgent} />);
  void systemAlert('Đã lưu');
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  finger.wait(pause);
  finger.tap(screen.getByLabelText('Gấp'));
  expect(onUrgent).toHaveBeenCalledTimes(presses);
  alert.mockRestore();
});

test.each([
  ['the second of the two taps that brought it up', 150, 0],
  ['a tap a while later', 300, 1],
])('a new button hears %s as often as it is meant', (_, pause, presses) => {
  const takeOver = jest.fn();
  function Orders() {
    const [isTicked, setIsTicked] = useState(false);
    return (
      <>
        <Touchable label="Chọn đơn" onPress={() => setIsTicked(true)} />
        {isTicked ? <Touchable label="Nhận đơn" onPress={takeOver} /> : null}
      </>
    );
  }
  render(<Orders />);
  finger.tap(screen.getByLabelText('Chọn đơn'));
  finger.wait(pause);
  finger.tap(screen.getByLabelText('Nhận đơn'));
  expect(takeOver).toHaveBeenCalledTimes(presses);
});

test('a busy phone, which hears late of the second of two taps, knows when it was', () => {
  const openFirst = jest.fn();
  const draw = (isHome: boolean) => (
    <View>
      {isHome ? (
        <Touchable key="home" label="Mở" onPress={() => {}} />
      ) : (
        <Touchable key="page" label="Dòng đầu" onPress={openFirst} />
      )}
    </View>
  );
  const tapAt = (label: string, timestamp: number) =>
    fireEvent.press(screen.getByLabelText(label), { nativeEvent: { pageX: 200, pageY: 500, timestamp } });
  const start = performance.now();
  render(draw(true));
  tapAt('Mở', start);
  screen.rerender(draw(false));
  finger.wait(600);
  tapAt('Dòng đầu', start + 150);
  expect(openFirst).not.toHaveBeenCalled();
  tapAt('Dòng đầu', start + 600);
  expect(openFirst).toHaveBeenCalled();
});

test('an iPhone, whose touches leave out of their time how long it has slept, hears every tap', () => {
  const SLEPT = 5 * 60 * 60 * 1000;
  const add = jest.fn();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  render(<Touchable label="Thêm một" onPress={add} />);
  void systemAlert('Đã lưu');
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  alert.mockRestore();
  for (const pause of [1000, 80, 80]) {
    finger.wait(pause);
    const nativeEvent = { pageX: 200, pageY: 500, timestamp: performance.now() - SLEPT };
    fireEvent.press(screen.getByLabelText('Thêm một'), { nativeEvent });
  }
  expect(add).toHaveBeenCalledTimes(3);
});

test.each([
  ['the Enter key of a scanner handset', true, {}, false, 0],
  ['a finger on a handset', true, { pageX: 206, pageY: 500 }, false, 1],
  ['a screen reader on a handset', true, {}, true, 1],
  ['the Enter key of a keyboard', false, {}, false, 1],
])('a button takes %s for what it is', (_, isHandset, nativeEvent, isRead, presses) => {
  const onDone = jest.fn();
  jest.spyOn(screenReader, 'isScreenReaderOn').mockReturnValue(isRead);
  const store = createAppStore();
  store.dispatch(actions.checkScanDevice({ data: isHandset }));
  render(<Touchable label="Hoàn tất" onPress={onDone} />, inStore(store));
  fireEvent.press(screen.getByLabelText('Hoàn tất'), { nativeEvent });
  expect(onDone).toHaveBeenCalledTimes(presses);
});
