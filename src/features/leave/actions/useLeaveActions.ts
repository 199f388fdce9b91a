import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';

import { useCertificatePhotos } from '../certificate/useCertificatePhotos';
import { leaveActions, type LeaveActionName, type SeenRequest } from './leaveActions';
import { useChangeLeave } from './useChangeLeave';

interface Wording {
  /** What it is done to: "đơn nghỉ phép của Lan". */
  about: string;
  /** What is done, where the action's own word doesn't fit. */
  verb?: string;
}

/** Asks whether an action is meant, does it, and says that it has worked. */
export function useLeaveActions() {
  const { ask } = useOverlay();
  const submit = useSubmit();
  const change = useChangeLeave();
  const addCertificate = useCertificatePhotos();

  return (name: LeaveActionName, request: SeenRequest, { about, verb }: Wording) => {
    const needsPhotos =
      name === 'uploadAttachmentStoreDateOffRequest' ||
      (name === 'verifyStoreDateOffRequest' && !request.images?.length);

    ask({
      message: `Bạn có chắc chắn muốn "${verb ?? leaveActions[name].buttonName}" ${about} ?`,
      onYes: () =>
        void (needsPhotos
          ? addCertificate(leaveActions[name].side, request)
          : submit({ send: () => change(name, request), notice: 'Thao tác thành công' })),
    });
  };
}
