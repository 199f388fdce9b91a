import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { FormDialog } from '@/components/dialogs/FormDialog';
import { addFromCamera, addOneFromLibrary } from '@/components/media/addPhotos';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { useOverlay } from '@/navigation/useOverlay';
import type { Submission } from '@/navigation/useSubmit';
import type { UploadFile } from '@/platform/UploadFile';

import type { CodedPlace } from './findCodedPlace';

interface Props {
  onPressCancel: () => void;
  submissionOf: (photos: readonly UploadFile[]) => Submission<CodedPlace | undefined>;
}

/** Asks for the photo that shows material in its place. */
export function PosmPhotoSheet({ onPressCancel, submissionOf }: Props) {
  const [photos, setPhotos] = useState<readonly UploadFile[]>([]);
  const { busy } = useOverlay();
  const add = async (pick: typeof addFromCamera) => setPhotos(await pick({ within: 150, busy }));
  return (
    <FormDialog
      {...submissionOf(photos)}
      title="Đăng ảnh POSM đã dán"
      backText="Hủy"
      sendText="Đăng"
      disabled={photos.length === 0}
      onClose={onPressCancel}
    >
      {photos.length === 0 ? (
        <>
          <Button outlined text="Chụp ảnh" onPress={() => void add(addFromCamera)} />
          <Button outlined text="Chọn ảnh từ điện thoại" onPress={() => void add(addOneFromLibrary)} />
        </>
      ) : null}
      <PhotoTiles images={photos.map(({ uri }) => uri)} onRemove={() => setPhotos([])} />
    </FormDialog>
  );
}
