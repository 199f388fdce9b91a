import { isAlreadyShown } from '@/data/AlreadyShownError';
import { currentSession } from '@/data/authFailure';
import type { UploadFile } from '@/platform/UploadFile';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { askLeaveRequest } from '../leaveQueries';
import { changeLeave, type ChangedRequest } from './changeLeave';
import { leaveActions, type LeaveActionName, type SeenRequest } from './leaveActions';

/** Changes a request, and lets every open leave screen know what has become of it. */
export function useChangeLeave() {
  const dispatch = useAppDispatch();

  return async (name: LeaveActionName, request: SeenRequest, photos?: readonly UploadFile[]) => {
    const session = currentSession();
    const publish = (itemResponse: ChangedRequest | null) => {
      // What comes after a sign-out must not stay on the phone.
      if (itemResponse && session === currentSession()) dispatch(actions.dayOffSetProps({ itemResponse }));
    };
    try {
      publish(await changeLeave(name, request, photos));
    } catch (error) {
      // Somebody may have been faster: the request is shown as it is now.
      if (!isAlreadyShown(error)) {
        void askLeaveRequest(leaveActions[name].side, request.db_id).then(publish, () => {});
      }
      throw error;
    }
  };
}
