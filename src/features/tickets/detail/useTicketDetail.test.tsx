import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { createAppStore } from '@/data/createAppStore';
import { RouteContext } from '@/navigation/useRoute';

import { ticketsOf } from '../../../../backend/features/tickets/createTickets';
import { inStore } from '../../../../jest/inStore';
import { withBackend } from '../../../../jest/withBackend';
import { useTicketDetail } from './useTicketDetail';

const current = withBackend();

test('of two open tickets, each screen shows its own, loaded anew when it comes on top', async () => {
  const store = createAppStore();
  const [first, second] = ticketsOf(current.backend.world)
    .tickets.filter(({ kind }) => kind === 'warehouse')
    .map(({ db_id }) => db_id) as [number, number];

  function open(db_id: number) {
    let isOnTop = true;
    const { wrapper: InStore } = inStore(store);
    const wrapper = ({ children }: { children: ReactNode }) => (
      <InStore>
        <RouteContext value={{ route: { key: `${db_id}`, routeName: 'WHRequestDetail' }, isOnTop }}>
          {children}
        </RouteContext>
      </InStore>
    );
    const { result, rerender } = renderHook(() => useTicketDetail('warehouse', db_id), { wrapper });
    return {
      shown: () => result.current.data?.db_id,
      setOnTop: (value: boolean) => {
        isOnTop = value;
        rerender({});
      },
    };
  }
  const below = open(first);
  await waitFor(() => expect(below.shown()).toBe(first));
  below.setOnTop(false);
  const above = open(second);
  expect(above.shown()).toBeUndefined();
  await waitFor(() => expect(above.shown()).toBe(second));
  expect(below.shown()).toBe(first);

  below.setOnTop(true);
  await waitFor(() => expect(below.shown()).toBe(first));
});
