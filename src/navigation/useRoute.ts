import { createContext, useContext } from 'react';

import { useAppDispatch } from '@/store/hooks';
import type { RouteRecord } from '@/store/nav/router';
import type { RouteName, RouteParams } from '@/store/nav/RouteParams';

interface OpenRoute {
  route: RouteRecord;
  isOnTop: boolean;
}

export const RouteContext = createContext<OpenRoute | null>(null);

/** The route that the current screen was opened by: its parameters, and the way back from it. */
export function useRoute<Name extends RouteName>() {
  const open = useContext(RouteContext);
  const dispatch = useAppDispatch();
  if (!open) throw new Error('useRoute needs a screen around it');
  const { route, isOnTop } = open;
  return {
    /** Routes whose parameters are all optional may be opened without any. */
    params: (route.params ?? {}) as NonNullable<RouteParams[Name]>,
    routeKey: route.key,
    isOnTop,
    goBack: () => dispatch({ type: 'Navigation/BACK', key: route.key }),
  };
}
