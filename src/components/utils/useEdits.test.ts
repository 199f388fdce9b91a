import { act, renderHook } from '@testing-library/react-native';

import { useEdits } from './useEdits';

test.each([
  ['what was never touched follows the record', ['30 held'], '30'],
  ['what was typed stays', ['8 typed', '30 held'], '8'],
  ['what was saved follows the record again', ['8 typed', '8 held', '30 held'], '30'],
  ['what was typed back is untouched', ['8 typed', '10 typed', '30 held'], '30'],
])('%s', (_, steps, shown) => {
  const { result, rerender } = renderHook((quantity: string) => useEdits({ quantity }), {
    initialProps: '10',
  });
  for (const step of steps) {
    const [quantity, how] = step.split(' ') as [string, string];
    if (how === 'held') rerender(quantity);
    else act(() => result.current.edit({ quantity }));
  }
  expect(result.current.form.quantity).toBe(shown);
});
