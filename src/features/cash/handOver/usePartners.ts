import { useEffect } from 'react';

import { listOfQuery } from '@/components/lists/listOfQuery';
import { useStoredFailure } from '@/data/storedFailure';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The couriers who may take an order. Those that were known last time are there at once. */
export function usePartners() {
  const { partners, isLoadingPartners, errorPartners } = useAppSelector(({ cashReducer }) => cashReducer);
  const dispatch = useAppDispatch();
  const load = () => void dispatch(actions.cashGetPartnersRequest({ page: 1, limit: 20 }));
  useEffect(() => {
    dispatch(actions.cashGetPartnersRequest({ page: 1, limit: 20 }));
  }, [dispatch]);

  const isKnown = partners.length > 0 || errorPartners?.hasError === false;
  return listOfQuery(
    {
      data: isKnown ? partners : undefined,
      isLoading: isLoadingPartners,
      error: useStoredFailure(errorPartners, load),
      reload: load,
    },
    partners,
  );
}
