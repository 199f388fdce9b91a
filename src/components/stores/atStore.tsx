import type { ScreenLoader } from '@/navigation/ScreenLoader';

/**
 * For a route that asks or writes for the store that the employee works in: without one, it says so before anything is
 * typed, and offers to look for it.
 *
 *    GiftScreen: atStore(async () => (await import('./GiftScreen')).GiftScreen),
 */
export const atStore =
  (load: ScreenLoader): ScreenLoader =>
  async () => {
    const [Screen, { StoreGate }] = await Promise.all([load(), import('./StoreGate')]);
    return function ScreenAtStore() {
      return (
        <StoreGate>
          <Screen />
        </StoreGate>
      );
    };
  };
