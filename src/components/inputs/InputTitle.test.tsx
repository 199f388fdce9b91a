import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { InputTitle } from './InputTitle';

jest.mock('@/platform/os', () => ({ os: 'ios' }));

function Form() {
  const [text, setText] = useState('');
  return <InputTitle title="Địa chỉ" value={text} onChangeText={setText} />;
}

test('an iPhone keeps the face of a text while somebody types it', () => {
  render(<Form />);
  const field = screen.getByLabelText('Địa chỉ');
  const face = () => StyleSheet.flatten(field.props.style).fontFamily;
  const before = face();
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'D');
  expect(face()).toBe(before);
  fireEvent(field, 'blur');
  expect(face()).not.toBe(before);
});
