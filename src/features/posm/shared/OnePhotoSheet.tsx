import { addFromCamera, addOneFromLibrary } from '@/components/media/addPhotos';
import { PhotoSourceSheet } from '@/components/media/PhotoSourceSheet';
import { useOverlay } from '@/navigation/useOverlay';
import type { PhotoOptions } from '@/platform/photoPicker';
import type { UploadFile } from '@/platform/UploadFile';

interface Props extends Pick<PhotoOptions, 'within' | 'quality'> {
  visible: boolean;
  onPick: (photo: UploadFile) => void;
  onClose: () => void;
}

/** Takes or picks one photo, and closes once there is one. */
export function OnePhotoSheet({ visible, onPick, onClose, ...options }: Props) {
  const { busy } = useOverlay();
  const take = (add: typeof addFromCamera) => async () => {
    const [photo] = await add({ ...options, busy });
    if (!photo) return;
    onPick(photo);
    onClose();
  };
  return (
    <PhotoSourceSheet
      modalVisible={visible}
      onPressCloseModal={onClose}
      onPressCamera={take(addFromCamera)}
      onPressPickPhoto={take(addOneFromLibrary)}
    />
  );
}
