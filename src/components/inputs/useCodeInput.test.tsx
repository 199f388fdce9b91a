import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { inStore } from '../../../jest/inStore';
import { TextField } from './TextField';
import { useCodeInput } from './useCodeInput';

const onCode = jest.fn();
beforeEach(() => onCode.mockReset());

function CodeField() {
  const [text, setText] = useState('');
  const { input, props } = useCodeInput({ value: text, onChangeText: setText, onCode });
  return <TextField ref={input} accessibilityLabel="Mã" {...props} />;
}

/** An Android phone's own field: it changes before the app hears of it, and tells everything in this order. */
function openField({ isHandset = true } = {}) {
  const store = createAppStore();
  store.dispatch(actions.checkScanDevice({ data: isHandset }));
  render(<CodeField />, inStore(store));
  const field = () => screen.getByLabelText('Mã');
  let text = '';
  let selection = { start: 0, end: 0 };

  function select(start: number, end = start) {
    if (start === selection.start && end === selection.end) return;
    selection = { start, end };
    fireEvent(field(), 'selectionChange', { nativeEvent: { selection } });
  }
  return {
    type(typed: string) {
      const caret = selection.start + typed.length;
      text = text.slice(0, selection.start) + typed + text.slice(selection.end);
      fireEvent.changeText(field(), text);
      select(caret);
    },
    /** Gives what shows later what the app has drawn until now. */
    drawLater() {
      const { value } = field().props;
      return () => {
        text = value;
        select(text.length);
      };
    },
    pressEnter: () => fireEvent(field(), 'submitEditing', { nativeEvent: { text } }),
    /** Shows what the app has drawn; a phone that is too busy comes to that much later. */
    draw() {
      const { value, selection: wanted } = field().props;
      if (value !== text) {
        text = value;
        select(text.length);
      }
      if (wanted) select(wanted.start, wanted.end);
      return text;
    },
  };
}

const codes = ['S100', 'S1001', 'S1001', 'S10012', 'L7'];

describe.each([
  ['letter by letter', (code: string) => [...code]],
  ['whole', (code: string) => [code]],
])('codes that a handset types %s', (_, parts) => {
  test.each([true, undefined])('are each taken as they were scanned (emptied: %s)', (isTaken) => {
    onCode.mockReturnValue(isTaken);
    const phone = openField();
    for (const code of codes) {
      for (const part of parts(code)) {
        phone.type(part);
        phone.draw();
      }
      phone.pressEnter();
      expect(phone.draw()).toBe(isTaken ? '' : code);
    }
    expect(onCode.mock.calls.flat()).toEqual(codes);
  });

  test.each([true, undefined])('come through a phone that is too busy to draw (emptied: %s)', (isTaken) => {
    onCode.mockReturnValue(isTaken);
    const phone = openField();
    act(() => {
      for (const code of codes) {
        parts(code).forEach(phone.type);
        phone.pressEnter();
      }
    });
    expect(onCode.mock.calls.flat()).toEqual(codes);
  });
});

test('a busy phone may have left a code alone in its field before the key behind it is pressed', () => {
  onCode.mockReturnValue(true);
  const phone = openField();
  phone.type('S100');
  phone.pressEnter();
  phone.type('S1001');
  phone.draw();
  phone.pressEnter();
  phone.pressEnter();
  expect(onCode.mock.calls.flat()).toEqual(['S100', 'S1001']);
});

test('a busy phone may still hold a code, without the one before it, when the next one comes', () => {
  onCode.mockReturnValue(true);
  const phone = openField();
  phone.type('S100');
  phone.pressEnter();
  phone.type('S1001');
  const draw = phone.drawLater();
  phone.pressEnter();
  draw();
  phone.type('S10012');
  phone.pressEnter();
  expect(onCode.mock.calls.flat()).toEqual(['S100', 'S1001', 'S10012']);
});

test('whoever types on a phone goes on with the text that was searched for', () => {
  const phone = openField({ isHandset: false });
  for (const part of ['para', 'cetamol']) {
    phone.type(part);
    phone.pressEnter();
    phone.draw();
  }
  expect(onCode.mock.calls.flat()).toEqual(['para', 'paracetamol']);
});

test('a code that led nowhere can be completed at once, also on an iPhone', () => {
  onCode.mockReturnValue(false);
  const phone = openField({ isHandset: false });
  phone.type('S100');
  phone.pressEnter();
  const nativeEvent = { selection: { start: 4, end: 4 }, text: 'S100' };
  fireEvent(screen.getByLabelText('Mã'), 'selectionChange', { nativeEvent });
  phone.type('1');
  expect(phone.draw()).toBe('S1001');
});
