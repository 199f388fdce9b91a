import { BarFrame } from '@/components/frame/BarFrame';
import { ListHead } from '@/components/lists/ListHead';
import { PagedList } from '@/components/lists/PagedList';
import { useSliceList } from '@/components/lists/useSliceList';
import { useOnChange } from '@/components/utils/useOnChange';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { UnsentChecks } from './UnsentChecks';
import { storeCheck } from '../kinds/storeCheck';
import { CheckCard } from './CheckCard';
import { StartButton } from './StartButton';
import { useStoreFilter } from './useStoreFilter';

/** The quality checks of stores, only to be read. Administrators may start one here without the permission. */
export function QaqcTabScreen() {
  const history = useAppSelector((state) => state.qaqcHistory);
  const outcome = useAppSelector((state) => state.qaqc.error);
  const { apiRoles, mutationPermissions } = useAppSelector((state) => state.user);
  const dispatch = useAppDispatch();

  const filter = useStoreFilter(true);
  const checks = useSliceList(history, {
    question: { store_id: filter.store_id },
    open: () => dispatch(actions.qaqcGetHistoryResetStateByKey({ key: 'initList', value: true })),
    close: () => dispatch(actions.qaqcGetHistoryResetStateByKey({ key: 'state' })),
    request: (asked) =>
      dispatch(actions.qaqcGetHistoryRequest({ ...asked, limit: history.limit, end_time_not_null: 1 })),
    restart: () => dispatch(actions.qaqcGetHistoryRefreshing()),
  });
  useOnChange(outcome, (ended) => {
    if (ended?.hasError === false) checks.refresh();
  });
  const mayStart =
    apiRoles[0] === 'Administrator' || mutationPermissions?.includes('startStoreQualityControl');

  return (
    <BarFrame title="QAQC">
      <ListHead title="Lịch sử QAQC" isFiltered={filter.store_id.length > 0} onFilter={filter.open} />
      <PagedList
        source={checks}
        header={<UnsentChecks kind={storeCheck} />}
        renderItem={(check) => <CheckCard check={check} />}
      />
      {mayStart ? <StartButton kind={storeCheck} /> : null}
      {filter.dialog}
    </BarFrame>
  );
}
