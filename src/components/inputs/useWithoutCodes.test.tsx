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

/** Types as a keyboard does, digit by digit, and gives what stands in the field then. */
function type(label: string, digits: string, pause: number) {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  for (const [index, digit] of [...digits].entries()) {
    clock.mockReturnValue(1000 + index * pause);
    const field = screen.getByLabelText(label);
    fireEvent.changeText(field, `${field.props.value}${digit}`);
  }
  clock.mockRestore();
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

test('a quick finger on a handset types what it will', () => {
  const store = createAppStore();
  store.dispatch(actions.checkScanDevice({ data: true }));
  render(<Form />, inStore(store));
  expect(type('Giá', '345000', 90)).toBe('12,345,000');
});

test.each(['Hộp', 'Thùng', 'Giá'])('a held delete key empties "%s" on a handset', (label) => {
  const store = createAppStore();
  store.dispatch(actions.checkScanDevice({ data: true }));
  render(<Form />, inStore(store));
  type(label, '345678', 90);
  const clock = jest.spyOn(Date, 'now');
  for (let time = 5000; time < 5500; time += 30) {
    clock.mockReturnValue(time);
    const field = screen.getByLabelText(label);
    fireEvent.changeText(field, field.props.value.slice(0, -1));
  }
  clock.mockRestore();
  expect(Number(screen.getByLabelText(label).props.value)).toBe(0);
});
