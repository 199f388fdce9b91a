import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { LayerHost } from '../layers/LayerHost';
import { BottomSheet } from '../sheets/BottomSheet';
import { InputTitle } from './InputTitle';

/** React Native's own field, over a native one that only notes what it is told. */
jest.unmock('react-native/Libraries/Components/TextInput/TextInput');
const mockTold = jest.fn();
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual<object>('react-native/Libraries/ReactNative/RendererImplementation'),
  dispatchCommand: (_field: unknown, _command: string, [, text]: [number, string]) => mockTold(text),
}));

const sheet = (title: string, content: React.ReactNode) => (
  <BottomSheet visible title={title} onClose={() => {}}>
    {content}
  </BottomSheet>
);

/** Types as a Vietnamese keyboard does, which changes the letter before, into a text that the screen holds. */
function typeMay(inSheets: (field: React.ReactNode) => React.ReactNode, take = (text: string) => text) {
  function Screen() {
    const [text, setText] = useState('');
    return inSheets(<InputTitle title="Lý do" value={text} onChangeText={(typed) => setText(take(typed))} />);
  }
  render(
    <LayerHost>
      <Screen />
    </LayerHost>,
  );
  mockTold.mockReset();
  ['M', 'Ma', 'Máy'].forEach((text, index) =>
    act(() =>
      screen.getByLabelText('Lý do').props.onChange({ nativeEvent: { text, eventCount: index + 1 } }),
    ),
  );
  return mockTold.mock.calls.flat();
}

test.each([
  ['a sheet', (field: React.ReactNode) => sheet('Huỷ', field)],
  ['a sheet over another', (field: React.ReactNode) => sheet('Phiếu', sheet('Huỷ', field))],
])('a phone is told nothing while somebody types into %s', (_, inSheets) => {
  expect(typeMay(inSheets)).toEqual([]);
});

test('a phone is told what the screen makes of a text, and nothing else', () => {
  expect(
    typeMay(
      (field) => sheet('Huỷ', field),
      (text) => text.toUpperCase(),
    ),
  ).toEqual(['MA', 'MÁY']);
});
