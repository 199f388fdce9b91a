import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { inStore } from '../../../jest/inStore';
import { InputTitle } from './InputTitle';
import { MoneyField } from './MoneyField';
import { QuantityStepper } from './QuantityStepper';

function Form() {
  const [count, setCount] = useState(12);
  const [boxes, setBoxes] = useState('12');
  const [price, setPrice] = useState<number | null>(12);
  return (
    <>
      <QuantityStepper label="Hộp" value={count} onChangeText={setCount} />
      <InputTitle
        isQuantity
        title="Thùng"
        value={boxes}
        onChangeText={setBoxes}
        inputProps={{ maxLength: 6 }}
      />
      <MoneyField title="Giá" value={price} onChangeValue={setPrice} />
    </>
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Types as a keyboard does, digit by digit, and gives what stands in the field then. */
function type(label: string, digits: string, pause: number) {
  for (const digit of digits) {
    const field = screen.getByLabelText(label);
    fireEvent.changeText(field, `${field.props.value}${digit}`);
    jest.advanceTimersByTime(pause);
  }
  jest.advanceTimersByTime(500);
  return screen.getByLabelText(label).props.value;
}

test.each([
  ['Hộp', '12345'],
  ['Thùng', '12345'],
  ['Giá', '12,345'],
])('a code that a handset types into "%s" leaves the number that was there', (label, typed) => {
  const store = createAppStore();
  render(<Form />, inStore(store));
  expect(type(label, '345', 1)).toBe(typed);
  store.dispatch(actions.checkScanDevice({ data: true }));
  expect(type(label, '8936000000028', 5)).toBe(typed);
});

test.each([
  [
    'draws its first digits so long that it hears of all others at once',
    () => jest.setSystemTime(Date.now() + 200),
  ],
  ['stands still after its first digits', () => jest.advanceTimersByTime(120)],
])('a code is kept out also where the phone %s', (_, wait) => {
  const store = createAppStore();
  store.dispatch(actions.checkScanDevice({ data: true }));
  render(<Form />, inStore(store));
  fireEvent.changeText(screen.getByLabelText('Hộp'), '1289');
  wait();
  expect(type('Hộp', '36000000028', 0)).toBe('12');
});

test.each([
  ['a quick finger', '345000', 90, '12,345,000'],
  ['a held key', '000000', 50, '12,000,000'],
])('%s on a handset types what it will', (_, digits, pause, typed) => {
  const store = createAppStore();
  store.dispatch(actions.checkScanDevice({ data: true }));
  render(<Form />, inStore(store));
  expect(type('Giá', digits, pause)).toBe(typed);
});

test.each(['Hộp', 'Thùng', 'Giá'])('a held delete key empties "%s" on a handset', (label) => {
  const store = createAppStore();
  store.dispatch(actions.checkScanDevice({ data: true }));
  render(<Form />, inStore(store));
  type(label, '345678', 90);
  for (let keys = 0; keys < 16; keys++) {
    const field = screen.getByLabelText(label);
    fireEvent.changeText(field, field.props.value.slice(0, -1));
    jest.advanceTimersByTime(30);
  }
  expect(Number(screen.getByLabelText(label).props.value)).toBe(0);
});
