import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import type { UploadFile } from '@/platform/UploadFile';

import { askLeaveRequest, type LeaveRequest } from '../leaveQueries';
import { useTellLeave } from '../useLeaveNews';
import { leaveActions, photosOf, type LeaveActionName, type SeenRequest } from './leaveActions';

/** The answer to an action says nothing of when the request was filed. */
type ChangedRequest = Omit<LeaveRequest, 'created_at'>;

/** Does something to a request, with the photos of a certificate perhaps, and gives it as it is then. */
export function useChangeLeave() {
  const news = useTellLeave();

  return (name: LeaveActionName, seen: SeenRequest, photos: readonly UploadFile[] = []) => {
    const { side, mutation, isDone } = leaveActions[name];
    return changeOnce<SeenRequest, LeaveRequest>({
      name: `${name} of ${seen.db_id}`,
      content: photos.map((photo) => photo.name),
      look: () => askLeaveRequest(side, seen.db_id),
      seen,
      watch: (request) => ({
        status: request.db_status,
        certificate: request.db_verify_status,
        photos: photosOf(request),
      }),
      markOf: photosOf,
      isDone: (now, before) => {
        const isNew = (address: string) => !(before as readonly string[]).includes(address);
        return isDone(now) && photosOf(now).filter(isNew).length === photos.length;
      },
      send: async (before) => {
        const answer = await runOperation(mutation, { request: seen.db_id }, photos);
        const changed = (answer as Partial<Record<LeaveActionName, ChangedRequest>>)[name];
        return changed && { ...before, ...changed };
      },
      movedOn: 'Đơn nghỉ phép vừa thay đổi. Vui lòng xem lại trước khi thực hiện.',
      news,
    });
  };
}
