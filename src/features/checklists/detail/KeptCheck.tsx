import { useEffect, useEffectEvent } from 'react';

import { useStoredFailure } from '@/data/storedFailure';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { CheckDetailParams, CheckKind } from '../CheckKind';
import { CheckRecord } from './CheckRecord';

interface Props extends CheckDetailParams {
  kind: CheckKind;
}

/** A finished check that the store holds while its screen is open. */
export function KeptCheck({ kind, id }: Props) {
  const { data, isLoading, error } = useAppSelector((state) => state.qaqcHistoryDetail);
  const dispatch = useAppDispatch();
  const load = () => void dispatch(actions.qaqcGetHistoryDetailRequest({ id }));
  const failure = useStoredFailure(error, load);

  const begin = useEffectEvent(load);
  useEffect(() => {
    begin();
    return () => void dispatch(actions.qaqcHistoryDetailResetStateByKey({ key: 'state' }));
  }, [dispatch]);

  const isFirst = data === undefined && !failure;
  const query = { data, isLoading: isLoading || isFirst, error: failure, reload: load };
  return <CheckRecord kind={kind} query={query} check={data} />;
}
