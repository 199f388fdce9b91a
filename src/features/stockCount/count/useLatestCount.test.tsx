/*
 * Checks that useLatestCount keeps a count that arrives while an older look is pending. The look
 * is a promise that the test resolves by hand, which fixes the order: unclear failure, count, late
 * answer.
 */
import { act, renderHook } from '@testing-library/react-native';

import { UNKNOWN_ERROR } from '@/config/UNKNOWN_ERROR';
import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { inStore } from '../../../../jest/inStore';
import { withBackend } from '../../../../jest/withBackend';
import { askForLine } from './askForLine';
import { useLatestCount } from './useLatestCount';

jest.mock('./askForLine');
withBackend();

type Line = NonNullable<Awaited<ReturnType<typeof askForLine>>>;

// Neither line has a check time, so the announced one wins the tie. By then it is no longer the
// value the look started from, so the late status 0 is dropped.
test('a look that began before a count does not bring back what was there', async () => {
  const line = { db_id: 7, db_status: 0 } as Line;
  const looks: ((answer: Line) => void)[] = [];
  jest.mocked(askForLine).mockReturnValue(new Promise((resolve) => looks.push(resolve)));
  const store = createAppStore();
  const { result } = renderHook(() => useLatestCount(line, 1), inStore(store));

  const unclear = { hasError: true, message: UNKNOWN_ERROR };
  act(() => void store.dispatch(actions.checkSumResetStateByKeyOld({ error: unclear })));
  act(() => void store.dispatch(actions.checksumUpdateStockSuccess({ ...line, db_status: 1 })));
  await act(async () => looks[0]!(line));
  expect(result.current.db_status).toBe(1);
});
