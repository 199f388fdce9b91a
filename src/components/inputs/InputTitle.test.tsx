import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { InputTitle } from './InputTitle';

function Form() {
  const [text, setText] = useState('');
  return <InputTitle title="Địa chỉ" value={text} onChangeText={setText} />;
}

test('nothing changes the face of a text while somebody types it', () => {
  render(<Form />);
  const field = screen.getByLabelText('Địa chỉ');
  const face = () => StyleSheet.flatten(field.props.style).fontFamily;
  fireEvent(field, 'focus');
  const before = face();
  fireEvent.changeText(field, 'D');
  expect(face()).toBe(before);
  fireEvent(field, 'blur');
  expect(face()).toBe(before);
});
