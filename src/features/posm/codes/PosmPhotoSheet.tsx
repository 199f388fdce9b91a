import { useState } from 'react';

import { FormDialog } from '@/components/dialogs/FormDialog';
import { PhotoStrip } from '@/components/media/PhotoStrip';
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
  return (
    <FormDialog
      {...submissionOf(photos)}
      title="Đăng ảnh POSM đã dán"
      backText="Hủy"
      sendText="Đăng"
      disabled={photos.length === 0}
      onClose={onPressCancel}
    >
      <PhotoStrip
        photos={photos}
        onChange={setPhotos}
        limit={1}
        within={150}
        emptyText="Chạm vào đây để thêm ảnh"
      />
    </FormDialog>
  );
}
