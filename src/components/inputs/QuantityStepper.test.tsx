import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { inStore } from '../../../jest/inStore';
import { QuantityStepper } from './QuantityStepper';

const Counted = () => {
  const [count, setCount] = useState(0);
  return <QuantityStepper label="Hộp" value={count} onChangeText={setCount} />;
};

test('a handset’s Enter key counts nothing, though a button was touched last', () => {
  const store = createAppStore();
  store.dispatch(actions.checkScanDevice({ data: true }));
  render(<Counted />, inStore(store));
  const press = (nativeEvent: object) =>
    fireEvent.press(screen.getByLabelText('Thêm một: Hộp'), { nativeEvent });
  press({ pageX: 300 });
  press({ pageX: 0 });
  press({});
  expect(screen.getByLabelText('Hộp').props.value).toBe('1');
});

test('holds a whole number from 0 up, whatever is typed', () => {
  render(<Counted />, inStore(createAppStore()));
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
  expect(after(type('-3'))).toBe('0');
  expect(after(type(''))).toBe('0');
});
