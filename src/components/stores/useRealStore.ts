import { useAppSelector } from '@/store/hooks';
import { isStandIn } from '@/store/user/fallbackStore';

/** The store that the employee works in. The stand-in that home sets after a sign-in is none. */
export const useRealStore = () =>
  useAppSelector(({ user: { store } }) => (store && !isStandIn(store) ? store : null));
