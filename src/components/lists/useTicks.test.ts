import { act, renderHook } from '@testing-library/react-native';

import { useTicks } from './useTicks';

test('ticks follow ids, and do not come back with an earlier store', () => {
  const { result, rerender } = renderHook(({ store }: { store: number }) => useTicks(store), {
    initialProps: { store: 1 },
  });
  act(() => {
    result.current.toggle(7);
    result.current.toggle(3);
    result.current.toggle(9);
    result.current.toggle(3);
  });
  expect(result.current.keys).toEqual([7, 9]);
  rerender({ store: 2 });
  expect(result.current.keys).toEqual([]);
  rerender({ store: 1 });
  expect(result.current.has(7)).toBe(false);
});
