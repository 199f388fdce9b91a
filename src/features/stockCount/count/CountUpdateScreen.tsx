import { useEffect, useEffectEvent, useState } from 'react';

import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { EmptyView } from '@/components/states/EmptyView';
import { PageSpinner } from '@/components/states/PageSpinner';
import { useStoredFailure } from '@/data/storedFailure';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { CountLine } from '@/store/stockCount/CountLine';

import { NOT_COUNTED } from '../countStatus';
import { CountForm } from './CountForm';
import { useCountPlace, type CountPlace } from './useCountPlace';

export interface CountUpdateParams {
  /** The line's number in the current period. */
  id: number;
  /**
   * Where its screen was opened before, for whoever counts it once more. Else it is counted for the first time, in the
   * employee's store.
   */
  place?: CountPlace;
  /** The count that is to be replaced, as that screen showed it. */
  seen?: CountLine;
}

/** Counts a product for the first time, or once more: from what the ERP holds now. */
export function CountUpdateScreen() {
  const { params } = useRoute<'CheckSumUpdateStoreScreen'>();
  const { data: line, error, isLoading, initComponent } = useAppSelector((state) => state.checksumUpdate);
  const here = useCountPlace();
  const { place = here } = params;
  const { store, period } = place;
  const dispatch = useAppDispatch();
  const whenOnTop = useWhenOnTop();
  const [isEntered, setIsEntered] = useState(false);
  useConfirmLeave(isEntered);

  const load = () =>
    store && dispatch(actions.checksumgetStockRequest({ store: store.db_id, id: params.id }));
  const failure = useStoredFailure(error, load);
  // What was sold meanwhile has left the ERP's stock, from which the count starts.
  useReturn(load);
  const begin = useEffectEvent(load);
  useEffect(() => {
    begin();
    return () => void dispatch(actions.checksumUpdateStockSetProps({ key: 'state' }));
  }, [dispatch]);

  // A colleague was faster: what they have counted is shown, and not what the ERP holds.
  const check_id = params.place ? undefined : period?.db_id;
  const isCountedElsewhere = check_id !== undefined && (line?.db_status ?? NOT_COUNTED) !== NOT_COUNTED;
  const showCount = useEffectEvent(() => {
    if (check_id === undefined) return;
    const count = { id: params.id, check_id, canEdit: true, listed: { db_status: NOT_COUNTED } };
    whenOnTop(() =>
      dispatch(actions.replaceScreen({ routeName: 'CheckSumStockDetailScreen', params: count })),
    );
  });
  useEffect(() => {
    if (isCountedElsewhere) showCount();
  }, [isCountedElsewhere]);

  function body() {
    if (!store) return <EmptyView text="Bạn chưa chọn cửa hàng" />;
    if (isLoading || initComponent || isCountedElsewhere) return <PageSpinner />;
    if (!line) return error?.hasError ? <LoadFailed error={failure} onRetry={load} /> : <EmptyView />;
    return (
      <CountForm
        line={line}
        seen={params.seen}
        place={place}
        onCount={(data) => {
          setIsEntered(true);
          dispatch(actions.checksumUpdateStockSetProps({ data }));
        }}
      />
    );
  }

  return <ScreenFrame title="Kiểm kê sản phẩm">{body()}</ScreenFrame>;
}
