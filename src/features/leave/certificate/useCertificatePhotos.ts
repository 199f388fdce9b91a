import { addPhotos } from '@/components/media/addPhotos';
import type { PhotoOptions } from '@/platform/photoPicker';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { SeenRequest } from '../actions/leaveActions';
import type { LeaveSide } from '../leaveQueries';

/** Large enough to read every line of a certificate. */
export const pickCertificate = ({ busy }: PhotoOptions = {}) =>
  addPhotos({ within: { width: 900, height: 1200, mayTurn: true }, busy });

/** Takes the photos of a certificate, and goes on to the screen that sends them. */
export function useCertificatePhotos() {
  const dispatch = useAppDispatch();
  return async (side: LeaveSide, item: SeenRequest) => {
    const images = await pickCertificate();
    if (images.length === 0) return;
    const type = side === 'managed' ? 'manage' : 'user';
    dispatch(actions.navDayOffVerfyMultiplePhotos({ type, item, images }));
  };
}
