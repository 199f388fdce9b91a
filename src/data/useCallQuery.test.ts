import { act, renderHook } from '@testing-library/react-native';

import { useCallQuery } from './useCallQuery';

test('an answer that was on its way when something newer was shown does not take its place', async () => {
  const answers: ((status: string) => void)[] = [];
  const ask = () => new Promise<string>((resolve) => answers.push(resolve));
  const { result } = renderHook(() => useCallQuery(ask, {}));
  await act(async () => answers[0]!('open'));
  act(() => result.current.reload());
  act(() => result.current.show('done'));
  await act(async () => answers[1]!('open'));
  expect(result.current).toMatchObject({ data: 'done', isLoading: false });

  act(() => result.current.reload());
  await act(async () => answers[2]!('rated'));
  expect(result.current.data).toBe('rated');
});

test('an older answer that comes in the very moment of a reload does not take the place of the new one', async () => {
  const answers: ((status: string) => void)[] = [];
  const ask = () => new Promise<string>((resolve) => answers.push(resolve));
  const { result } = renderHook(() => useCallQuery(ask, {}));
  await act(async () => {
    result.current.reload();
    answers[0]!('open');
    await new Promise((resolve) => setTimeout(resolve));
  });
  await act(async () => answers[1]!('done'));
  expect(result.current).toMatchObject({ data: 'done', isLoading: false });
});
