import { act, renderHook } from '@testing-library/react-native';

import { useEdits } from './useEdits';

/** A form over 10 pieces, after others were typed into it, or came to be held by the record. */
function editsAfter(steps: readonly string[]) {
  const { result, rerender } = renderHook((quantity: string) => useEdits({ quantity }), {
    initialProps: '10',
  });
  for (const step of steps) {
    const [quantity, how] = step.split(' ') as [string, string];
    if (how === 'held') rerender(quantity);
    else act(() => result.current.edit({ quantity }));
  }
  return result.current;
}

test.each([
  ['what was never touched follows the record', ['30 held'], '30'],
  ['what was typed stays', ['8 typed', '30 held'], '8'],
  ['what was saved follows the record again', ['8 typed', '8 held', '30 held'], '30'],
  ['what was typed back is untouched', ['8 typed', '10 typed', '30 held'], '30'],
])('%s', (_, steps, shown) => {
  expect(editsAfter(steps).form.quantity).toBe(shown);
});

test.each([
  ['somebody else has changed it too', ['8 typed', '30 held'], 'Vừa được cập nhật thành: 30'],
  ['somebody else has emptied it', ['8 typed', ' held'], 'Vừa được xoá'],
  ['it was typed after that', ['30 held', '8 typed'], undefined],
  ['somebody else has made the same of it', ['8 typed', '8 held'], undefined],
  ['nobody has typed in it', ['30 held'], undefined],
  ['it was saved over that', ['8 typed', '30 held', '8 held'], undefined],
])('a field says what it has become where %s', (_, steps, said) => {
  expect(editsAfter(steps).movedOn('quantity')).toBe(said);
});
