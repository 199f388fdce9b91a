import { useStore } from 'react-redux';

import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';

/** Raises or lowers the number on home's bell from what it is at that moment. */
export function useUnreadCount() {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  return (change: 1 | -1) => {
    const { count } = store.getState().notification;
    dispatch(actions.notificationReset({ count: Math.max(0, count + change) }));
  };
}
