import type { ReactNode } from 'react';

import { RecordView } from '@/components/details/RecordView';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { useTellNewer } from '@/components/lists/useTellNewer';
import { useCallQuery } from '@/data/useCallQuery';
import { useRoute } from '@/navigation/useRoute';

import { askLeaveRequest, type LeaveRequest, type LeaveSide } from '../leaveQueries';
import { useLeaveNews, useTellLeave } from '../useLeaveNews';
import { LeaveDetailCard } from './LeaveDetailCard';

/** A notification that leads here brings its own ids along; nothing reads them. */
export interface LeaveDetailParams {
  db_id?: number;
  /** As the list shows it. */
  status?: string | null;
}

interface Props {
  side: LeaveSide;
  /** What this side sees of the certificate, and may do with it. */
  renderCertificate: (request: LeaveRequest) => ReactNode;
  /** The buttons at the foot of the card. */
  renderActions: (request: LeaveRequest) => ReactNode;
}

/** One leave request, as it is at this moment. */
export function LeaveDetail({ side, renderCertificate, renderActions }: Props) {
  const { params } = useRoute<'DayOffDetailScreen'>();
  const { db_id } = params;
  const query = useCallQuery(async ({ id }) => (id ? askLeaveRequest(side, id) : null), { id: db_id });
  useTellNewer(useTellLeave(), params, query.data);
  useLeaveNews((request) => {
    if (query.data && request !== query.data && request.db_id === db_id)
      query.takeOver({ ...query.data, ...request });
  }, query.reload);
  return (
    <ScreenFrame title="Chi tiết đơn nghỉ phép">
      <RecordView
        query={query}
        record={query.data}
        emptyText="Không tìm thấy đơn nghỉ phép"
        // Nothing was looked for.
        empty={db_id ? undefined : null}
      >
        {(request) => (
          <LeaveDetailCard item={request} certificate={renderCertificate(request)}>
            {renderActions(request)}
          </LeaveDetailCard>
        )}
      </RecordView>
    </ScreenFrame>
  );
}
