import type { Ref } from 'react';
import { useWindowDimensions } from 'react-native';

import { useSheet, type SheetHandle } from '@/components/sheets/useSheet';
import { useOverlay } from '@/navigation/useOverlay';
import type { UploadFile } from '@/platform/UploadFile';

import { addFromCamera, addFromLibrary } from './addPhotos';
import { PhotoSourceSheet } from './PhotoSourceSheet';

interface Props {
  ref2?: Ref<SheetHandle>;
  /** Told when the sheet has closed. */
  onClose?: () => void;
  takePhotoSucess: (photo: UploadFile) => void;
  chooseImageGallerySucess: (photos: UploadFile[]) => void;
}

/** Takes a new photo, or picks some of the library, and hands them over. */
export function RSheetChooseImage({ ref2, onClose, takePhotoSucess, chooseImageGallerySucess }: Props) {
  const { isOpen, close } = useSheet(ref2);
  const { width, height } = useWindowDimensions();
  const { busy } = useOverlay();
  const options = { within: { width, height }, quality: 0.5, busy };

  function leave() {
    close();
    onClose?.();
  }

  async function openCamera() {
    const [photo] = await addFromCamera({ ...options, crop: 'square' });
    if (photo) takePhotoSucess(photo);
    leave();
  }

  async function openGallery() {
    const photos = await addFromLibrary(options);
    if (photos.length === 0) return;
    chooseImageGallerySucess(photos);
    leave();
  }

  return (
    <PhotoSourceSheet
      modalVisible={isOpen}
      title="Chọn ảnh từ"
      onPressCloseModal={leave}
      onPressCamera={openCamera}
      onPressPickPhoto={openGallery}
    />
  );
}
