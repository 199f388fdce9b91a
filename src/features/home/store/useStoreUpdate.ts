import { useState } from 'react';

import { useOverlay } from '@/navigation/useOverlay';
import { errorLocation } from '@/data/location/errorLocation';
import { getLocation, type Coordinates } from '@/data/location/getLocation';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

/** Looks for the store that the phone stands in. `useLocationAlert` and `StoreChooser` tell how the search ends. */
export function useStoreUpdate() {
  const [location, setLocation] = useState<Coordinates | null>(null);
  /** Why the last try gave no position. */
  const [error, setError] = useState<string | null>(null);
  const [isLocating, setIsLocating] = useState(false);
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();

  async function locate() {
    setIsLocating(true);
    try {
      const found = await getLocation();
      setLocation(found);
      setError(null);
      dispatch(actions.getStoreRequest(found));
    } catch (failure) {
      const reason = errorLocation(failure);
      setError(reason.message);
      tell(reason);
    }
    setIsLocating(false);
  }

  return { location, error, isLocating, locate, forgetError: () => setError(null) };
}
