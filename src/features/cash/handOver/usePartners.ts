import { useEffect } from 'react';

import { idOf, type ListSource } from '@/components/lists/ListSource';
import { storedFailure } from '@/data/storedFailure';
import { actions } from '@/store/actions';
import type { CashPartner } from '@/store/cash/CashCollection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The couriers who may take an order. Those that were known last time are there at once. */
export function usePartners(): ListSource<CashPartner> {
  const { partners, isLoadingPartners, errorPartners } = useAppSelector(({ cashReducer }) => cashReducer);
  const dispatch = useAppDispatch();
  const load = () => void dispatch(actions.cashGetPartnersRequest({ page: 1, limit: 20 }));
  useEffect(() => {
    dispatch(actions.cashGetPartnersRequest({ page: 1, limit: 20 }));
  }, [dispatch]);

  const kind = partners.length > 0 ? 'refresh' : 'first';
  return {
    rows: partners,
    keyOf: idOf,
    loading: isLoadingPartners ? kind : null,
    failure: errorPartners?.hasError ? { of: kind, error: storedFailure(errorPartners.message) } : null,
    isLoaded: errorPartners?.hasError === false,
    isWhole: true,
    loadNext: () => {},
    refresh: load,
    retry: load,
  };
}
