import { runOperation } from '@/data/graphql/runOperation';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import type { UploadFile } from '@/platform/UploadFile';

import { askLeaveRequest, type LeaveRequest, type LeaveSide } from '../leaveQueries';
import { leaveActions, photosOf, type LeaveActionName, type SeenRequest } from './leaveActions';

/** The answer to an action says nothing of when the request was filed. */
export type ChangedRequest = Omit<LeaveRequest, 'created_at'>;

const MOVED_ON = 'Đơn nghỉ phép vừa thay đổi. Vui lòng xem lại trước khi thực hiện.';

/** Only managers judge photos that somebody else may have changed. */
const stateOf = (request: SeenRequest, side: LeaveSide) =>
  [request.db_status, request.db_verify_status, side === 'managed' && photosOf(request)].join();

/** Does something to a request, once, and only while it still is as it was seen. Gives it as it is then. */
export function changeLeave(name: LeaveActionName, seen: SeenRequest, photos: readonly UploadFile[] = []) {
  const { side, mutation, isDone } = leaveActions[name];
  const lookUp = () => askLeaveRequest(side, seen.db_id);

  return sendOnce<ChangedRequest>({
    // Other photos are another certificate, which has not arrived with the first.
    name: [`leave request ${seen.db_id}: ${name}`, ...photos.map((photo) => photo.name)].join(' '),
    send: async () => {
      const now = await lookUp();
      if (now && stateOf(now, side) !== stateOf(seen, side)) throw new ServiceError(MOVED_ON);
      const answer = await runOperation(mutation, { request: seen.db_id }, photos);
      const changed = (answer as Partial<Record<LeaveActionName, ChangedRequest>>)[name];
      if (!changed) throw new ServiceError();
      return changed;
    },
    findDone: async () => {
      const now = await lookUp();
      return now && isDone(now, seen) ? now : null;
    },
  });
}
