import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';

/**
 * For a piece or a hook that is tested without the app around it: `render(<Form />, inStore(store))`. What can be
 * touched and read like a screen is opened with `openScreen` or `openPage`.
 */
export const inStore = (store: Pick<Store, 'getState' | 'dispatch' | 'subscribe'>) => ({
  wrapper: ({ children }: { children: ReactNode }) => <Provider store={store as Store}>{children}</Provider>,
});
