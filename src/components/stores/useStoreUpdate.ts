import { useRef, useState } from 'react';

import { isAlreadyShown } from '@/data/AlreadyShownError';
import { errorLocation } from '@/data/location/errorLocation';
import { getLocation, type Coordinates } from '@/data/location/getLocation';
import { useOverlay } from '@/navigation/useOverlay';
import { LocationFailure } from '@/platform/LocationFailure';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { useOnChange } from '../utils/useOnChange';
import { useLocationAlert } from './useLocationAlert';

interface Options {
  /** The screen itself shows `error`; no dialog does. */
  isQuiet?: boolean;
  /** Where several stores stand, the employee isn't asked for one and keeps theirs. */
  isOnlyForOne?: boolean;
  /** What `error` says of a position that is none. */
  nowhereText?: string;
}

/** Makes the store that the phone stands in the employee's, and says when there is none or the search fails. */
export function useStoreUpdate({ isQuiet = false, isOnlyForOne = false, nowhereText }: Options = {}) {
  const { store, isLoading, errorGetStore } = useAppSelector((state) => state.user);
  /** Why the last try gave no position. */
  const [error, setError] = useState<string | null>(null);
  const [isLocating, setIsLocating] = useState(false);
  const searchedAt = useRef<Coordinates | null>(null);
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();
  const showAlert = useLocationAlert();

  async function locate() {
    const choice = isOnlyForOne ? { canChooseStoreInHome: false } : {};
    setIsLocating(true);
    // Other screens have to know, too: a position may take a while, and the employee goes on meanwhile.
    dispatch(actions.userresetStateByKey({ isLoading: true }));
    try {
      const position = await getLocation();
      searchedAt.current = position;
      setError(null);
      dispatch(actions.getStoreRequest({ ...position, ...choice }));
    } catch (failure) {
      // With the session of who has searched, their search is over.
      if (isAlreadyShown(failure)) return;
      dispatch(actions.userresetStateByKey({ isLoading: false }));
      const reason = errorLocation(failure);
      const isNowhere = failure instanceof LocationFailure && failure.code === 'nowhere';
      setError((isNowhere && nowhereText) || reason.message);
      if (!isQuiet) tell(reason);
    }
    setIsLocating(false);
  }

  // It may have been chosen from the list, too.
  useOnChange(store, () => setError(null));
  useOnChange(errorGetStore, (outcome) => {
    const position = searchedAt.current;
    // False while the search runs; without a position, another screen began it and tells.
    if (outcome === false || !position) return;
    searchedAt.current = null;
    if (outcome?.hasError) showAlert({ position, message: outcome.message, retry: () => void locate() });
  });

  return { error, isSearching: isLocating || isLoading, locate };
}
