import { useState } from 'react';

import { useOverlay } from '@/navigation/useOverlay';
import type { UploadFile } from '@/platform/UploadFile';

import { addPhotos } from './addPhotos';
import { PhotoTiles, type PhotoTilesProps } from './PhotoTiles';

interface Props extends Pick<PhotoTilesProps, 'limit' | 'emptyText' | 'isGrid'> {
  /** The addresses of the photos that the service holds. */
  photos: readonly string[];
  /** A state's setter, or anything that takes a change in its manner. */
  onChange: (change: (photos: readonly string[]) => string[]) => void;
  /** Sends one photo and gives its address. */
  upload: (photo: UploadFile) => Promise<string>;
  /** Where new photos come from: the camera or the library, unless told otherwise. */
  add?: () => Promise<UploadFile[]>;
}

/** Photos that are uploaded as soon as they are added. One that fails stays, to be tried again. */
export function UploadedPhotoStrip({
  photos,
  onChange,
  upload,
  add = () => addPhotos({ within: 800 }),
  ...tiles
}: Props) {
  const [failed, setFailed] = useState<readonly UploadFile[]>([]);
  const { busy, tellFailure } = useOverlay();

  async function send(files: readonly UploadFile[]) {
    for (const file of files) {
      try {
        const address = await busy(upload(file));
        onChange((held) => [...held, address]);
        setFailed((others) => others.filter((other) => other !== file));
      } catch (error) {
        setFailed((others) => (others.includes(file) ? others : [...others, file]));
        tellFailure(error);
      }
    }
  }

  return (
    <PhotoTiles
      {...tiles}
      images={photos}
      failed={failed.map(({ uri }) => uri)}
      onAdd={async () => send(await add())}
      onRetry={(image) => send(failed.filter(({ uri }) => uri === image))}
      onRemove={(image) => {
        setFailed((others) => others.filter(({ uri }) => uri !== image));
        if (photos.includes(image)) onChange((held) => held.filter((other) => other !== image));
      }}
    />
  );
}
