import { act, renderHook } from '@testing-library/react-native';

import { createAppStore } from '@/data/createAppStore';
import { NoAnswerError } from '@/data/NoAnswerError';
import { actions } from '@/store/actions';

import { inStore } from '../../../../jest/inStore';
import { useScannedPlace } from './useScannedPlace';

test('a look that began before a change does not bring back what was there', async () => {
  const looks: ((place: string) => void)[] = [];
  const find = jest.fn((): Promise<string> => Promise.resolve('empty'));
  const store = createAppStore();
  store.dispatch(actions.userSelectStore({ data: { db_id: 101 } }));
  const { result } = renderHook(() => useScannedPlace('empty', 'VT01', find), inStore(store));
  const send = jest.fn((): Promise<true> => Promise.reject(new NoAnswerError()));
  const fill = () =>
    result.current.change({
      name: 'filling',
      content: null,
      watch: (place) => place,
      isDone: (place) => place === 'full',
      send,
    });

  find
    .mockResolvedValueOnce('empty')
    .mockRejectedValueOnce(new NoAnswerError())
    .mockReturnValueOnce(new Promise((resolve) => looks.push(resolve)));
  await act(() => fill().catch(() => {}));
  expect(find).toHaveBeenCalledTimes(3);

  send.mockImplementation(() => {
    find.mockResolvedValue('full');
    return Promise.resolve(true);
  });
  await act(() => fill());
  expect(result.current.place).toBe('full');
  await act(async () => looks[0]!('empty'));
  expect(result.current.place).toBe('full');
});
