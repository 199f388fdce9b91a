/*
 * Lists the requests of managed employees page by page under a filter that comes from the parent.
 * From here a manager opens a request, acts on it from a sheet behind the three dots, or starts a
 * new one for an employee. Changes reported through useLeaveNews are written into the row with the
 * same db_id, so the list needn't be loaded again for them.
 */
import { useState } from 'react';

import type { ManageStoreDateOffRequestQuery } from '@/__generated__/ManageStoreDateOffRequestQuery.graphql';
import { Fab } from '@/components/buttons/Fab';
import { isFilterSet } from '@/components/filters/isFilterSet';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { EmptyView } from '@/components/states/EmptyView';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { actionsOn, leaveActions } from '../actions/leaveActions';
import { useLeaveActions } from '../actions/useLeaveActions';
import { managedRequestsQuery, type ManagedLeaveRequest } from '../leaveQueries';
import { useLeaveNews } from '../useLeaveNews';
import { ManageDayOffRequestCard } from './ManageDayOffRequestCard';
import type { LeaveFilter } from './LeaveFilter';
import { PhotoCarouselSheet } from './PhotoCarouselSheet';

/** The leave requests of those whom the employee manages. */
export function ManageDayOffTab({ dataFilter }: { dataFilter: LeaveFilter | null }) {
  const dispatch = useAppDispatch();
  const act = useLeaveActions();
  // Spreading a null filter gives an empty object, so the list is then asked for without
  // narrowing.
  const requests = usePagedQuery<ManageStoreDateOffRequestQuery>(managedRequestsQuery, { ...dataFilter });
  // The request whose sheet is open, or null for no sheet. It is kept as it was when the dots were
  // tapped, so act gets the very request that the manager had in view.
  const [chosen, setChosen] = useState<ManagedLeaveRequest | null>(null);
  // A changed row stays even if it no longer fits the filter, as a request does that was just
  // approved in a list of new ones.
  useLeaveNews((request) => requests.changeRow(request.db_id, request), requests.renew);

  return (
    <>
      <PagedList
        source={requests}
        empty={
          <EmptyView
            text={
              isFilterSet(dataFilter ?? {})
                ? 'Không có đơn xin phép nào phù hợp với bộ lọc'
                : 'Cửa hàng chưa có Đơn xin phép'
            }
            onPress={requests.refresh}
          />
        }
        renderItem={(request) => (
          <ManageDayOffRequestCard
            item={request}
            onPress={() =>
              dispatch(actions.navManageDayOffDetail({ db_id: request.db_id, status: request.status }))
            }
            onPressThreeDot={() => setChosen(request)}
          />
        )}
      />
      <Fab
        icon="pencil"
        label="Tạo đơn nghỉ phép cho nhân viên"
        onPress={() => dispatch(actions.navRequestDayOff({ type: 'manage' }))}
      />
      {chosen ? (
        <PhotoCarouselSheet
          title="Tuỳ chọn"
          images={chosen.images ?? []}
          actions={actionsOn(chosen, 'managed').map((name) => ({
            text: leaveActions[name].name,
            // The closure keeps this request, so act still has it after onClose has set chosen to
            // null.
            onPress: () =>
              act(name, chosen, { about: `đơn nghỉ phép của ${chosen.user?.name ?? 'nhân viên'}` }),
          }))}
          onClose={() => setChosen(null)}
        />
      ) : null}
    </>
  );
}
