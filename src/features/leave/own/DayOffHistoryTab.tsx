import type { StoreDateOffRequestQuery } from '@/__generated__/StoreDateOffRequestQuery.graphql';
import { Fab } from '@/components/buttons/Fab';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { EmptyView } from '@/components/states/EmptyView';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { useLeaveActions } from '../actions/useLeaveActions';
import { ownRequestsQuery } from '../leaveQueries';
import { useLeaveNews } from '../useLeaveNews';
import { DayOffRequestCard } from './DayOffRequestCard';

/** The employee's own leave requests. */
export function DayOffHistoryTab() {
  const dispatch = useAppDispatch();
  const act = useLeaveActions();
  const requests = usePagedQuery<StoreDateOffRequestQuery>(ownRequestsQuery, {});
  useLeaveNews((request) => requests.changeRow(request.db_id, request), requests.renew);

  return (
    <>
      <PagedList
        source={requests}
        empty={<EmptyView text="Bạn chưa có Đơn xin phép" onPress={requests.refresh} />}
        renderItem={(request) => (
          <DayOffRequestCard
            item={request}
            onPress={() =>
              dispatch(actions.navDayOffDetail({ db_id: request.db_id, status: request.status }))
            }
            onPressAction={(name) => act(name, request, { about: 'đơn nghỉ phép' })}
          />
        )}
      />
      <Fab
        icon="pencil"
        label="Tạo đơn nghỉ phép"
        onPress={() => dispatch(actions.navRequestDayOff({ type: 'employee' }))}
      />
    </>
  );
}
