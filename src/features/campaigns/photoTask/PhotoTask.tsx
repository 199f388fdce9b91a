import type { ReactNode } from 'react';

import { Button } from '@/components/buttons/Button';
import { areUploaded } from '@/components/media/FormPhoto';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import type { PhotoOptions } from '@/platform/photoPicker';
import { systemAlert } from '@/platform/systemAlert';
import type { UploadFile } from '@/platform/UploadFile';

import type { TaskWork } from './useUnsentWork';

interface Props {
  work: TaskWork;
  /** Where new photos come from. */
  takePhotos: (options: PhotoOptions) => Promise<UploadFile[]>;
  /** The most photos that the task takes. */
  limit?: number;
  /** Said when there is no photo; without it the task can do without. */
  needsPhoto?: string;
  /** Completes the task with the addresses of its photos. */
  complete: (images: readonly string[]) => Promise<unknown>;
  /** Draws what belongs beside the photos. */
  frame?: (photos: ReactNode) => ReactNode;
  /** Stands between the photos and the button. */
  children?: ReactNode;
}

const unframed = (photos: ReactNode) => photos;

/** A task that photos prove. It can be completed once every one of them has reached the service. */
export function PhotoTask({
  work,
  takePhotos,
  limit = Infinity,
  needsPhoto,
  complete,
  frame = unframed,
  children,
}: Props) {
  const { photos, sending, failed } = work;
  const submit = useSubmit();
  const { busy } = useOverlay();

  function send() {
    if (needsPhoto && photos.length === 0) return void systemAlert(needsPhoto);
    return areUploaded(photos) ? complete(photos) : undefined;
  }

  return (
    <>
      {frame(
        <PhotoTiles
          isGrid
          limit={limit}
          emptyText="Thêm hình"
          images={photos.map((photo) => (typeof photo === 'string' ? photo : photo.uri))}
          sending={sending}
          failed={failed}
          onAdd={async () => work.add(await takePhotos({ within: 800, busy }))}
          onRetry={work.retry}
          onRemove={work.remove}
        />,
      )}
      {children}
      <Button
        text="Hoàn thành"
        disabled={sending.length > 0}
        onPress={() => void submit({ send, notice: 'Cập nhật thành công', onSent: work.forget })}
      />
    </>
  );
}
