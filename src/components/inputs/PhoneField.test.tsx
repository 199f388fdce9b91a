import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { PhoneField } from './PhoneField';

test.each([
  ['0903 000 111', '0903000111'],
  ['+84 903.000-111', '0903000111'],
  ['+84 (0)903 000 111', '0903000111'],
  ['0903 000 111, 0903 000 222', ''],
])('a pasted "%s" is kept whole or refused, never cut', (pasted, held) => {
  const Form = () => {
    const [phone, setPhone] = useState('');
    return <PhoneField title="Điện thoại" value={phone} onChangeText={setPhone} maxLength={11} />;
  };
  render(<Form />);
  const field = screen.getByLabelText('Điện thoại');
  fireEvent.changeText(field, pasted.slice(0, field.props.maxLength));
  expect(field.props.value).toBe(held);
});
