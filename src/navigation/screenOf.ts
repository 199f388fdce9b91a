import { createElement, type ComponentType } from 'react';

import type { ScreenLoader } from './ScreenLoader';

/**
 * For features whose screens take a kind: makes a route's own screen of it.
 *
 *     const list = screenOf(async () => (await import('./list/TicketList')).TicketList);
 *     const warehouse = async () => (await import('./kinds/warehouse')).warehouse;
 *
 *     WHRequestList: list(warehouse),
 */
export const screenOf =
  <Kind>(loadScreen: () => Promise<ComponentType<{ kind: Kind }>>) =>
  (loadKind: () => Promise<Kind>): ScreenLoader =>
  async () => {
    const [Screen, kind] = await Promise.all([loadScreen(), loadKind()]);
    return function ScreenOfKind() {
      return createElement(Screen, { kind });
    };
  };
