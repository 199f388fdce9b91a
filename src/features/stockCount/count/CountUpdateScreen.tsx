import { useEffect, useEffectEvent, useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { EmptyView } from '@/components/states/EmptyView';
import { PageSpinner } from '@/components/states/PageSpinner';
import { storedFailure } from '@/data/storedFailure';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { CountLineCard } from './CountLineCard';
import { useSaveCount } from './useSaveCount';
import { withCount } from './withCount';

export interface CountUpdateParams {
  /** The line's number in the current period. */
  id: number;
}

/** Counts a product for the first time, or once more: from what the ERP holds now. */
export function CountUpdateScreen() {
  const { params, goBack } = useRoute<'CheckSumUpdateStoreScreen'>();
  const { data: line, error, isLoading, initComponent } = useAppSelector((state) => state.checksumUpdate);
  const store = useAppSelector((state) => state.user.store);
  const dispatch = useAppDispatch();
  const save = useSaveCount(goBack);
  const [isEntered, setIsEntered] = useState(false);
  useConfirmLeave(isEntered);

  const load = () =>
    store && dispatch(actions.checksumgetStockRequest({ store: store.db_id, id: params.id }));
  const begin = useEffectEvent(load);
  useEffect(() => {
    begin();
    return () => void dispatch(actions.checksumUpdateStockSetProps({ key: 'state' }));
  }, [dispatch]);

  function body() {
    if (!store) return <EmptyView text="Bạn chưa chọn cửa hàng" />;
    if (isLoading || initComponent) return <PageSpinner />;
    if (error?.hasError) return <LoadFailed error={storedFailure(error)} onRetry={load} />;
    if (!line) return <EmptyView />;
    return (
      <>
        <ScrollBody>
          <CountLineCard
            line={line}
            onCount={(unit, count) => {
              setIsEntered(true);
              dispatch(actions.checksumUpdateStockSetProps({ data: withCount(line, unit, count) }));
            }}
          />
        </ScrollBody>
        <FootBar>
          <Button text="Cập nhật" onPress={() => save(line)} />
        </FootBar>
      </>
    );
  }

  return <ScreenFrame title="Kiểm kê sản phẩm">{body()}</ScreenFrame>;
}
