import { useAppSelector } from '@/store/hooks';
import { isStandIn } from '@/store/user/fallbackStore';

/** The store or warehouse whose totes the employee handles. No tote goes to the stand-in for a missing one. */
export const useToteStore = () =>
  useAppSelector(({ user: { store } }) => (store && !isStandIn(store) ? store : null));
