import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { QuantityStepper } from './QuantityStepper';

function Counted({ start = 0 }) {
  const [count, setCount] = useState(start);
  return <QuantityStepper label="Hộp" value={count} onChangeText={setCount} />;
}

test('holds a whole number from 0 up, whatever is typed', () => {
  render(<Counted />);
  const after = (act: () => void) => {
    act();
    return screen.getByLabelText('Hộp').props.value;
  };
  const press = (label: string) => () => fireEvent.press(screen.getByLabelText(label));
  const type = (text: string) => () => fireEvent.changeText(screen.getByLabelText('Hộp'), text);

  expect(after(press('Bớt một: Hộp'))).toBe('0');
  expect(after(press('Thêm một: Hộp'))).toBe('1');
  expect(after(type('007'))).toBe('7');
  expect(after(press('Thêm một: Hộp'))).toBe('8');
  expect(after(type('1.5'))).toBe('1');
  expect(after(type('1.000'))).toBe('1000');
  expect(after(type('-3'))).toBe('0');
  expect(after(type(''))).toBe('0');
});

test.each([0, 1])('the first digit replaces a 0, with the caret at %s', (at) => {
  const onCount = jest.fn();
  render(<QuantityStepper label="Hộp" value={0} onChangeText={onCount} />);
  const field = screen.getByLabelText('Hộp');
  fireEvent(field, 'selectionChange', { nativeEvent: { selection: { start: at, end: at } } });
  fireEvent.changeText(field, at === 0 ? '50' : '05');
  expect(onCount).toHaveBeenLastCalledWith(5);
});

test('a count that is marked stays so when a button gives it another digit', () => {
  render(<Counted start={9} />);
  const field = screen.getByLabelText('Hộp');
  fireEvent(field, 'selectionChange', { nativeEvent: { selection: { start: 0, end: 1 } } });
  fireEvent.press(screen.getByLabelText('Thêm một: Hộp'));
  expect(field.props).toMatchObject({ value: '10', selection: { start: 0, end: 2 } });
});
