import { useState } from 'react';

import type { UploadFile } from '@/platform/UploadFile';
import { useOverlay } from '@/navigation/useOverlay';

import { addPhotos } from './addPhotos';
import type { FormPhoto } from './FormPhoto';
import type { PhotoStripOptions } from './PhotoStrip';
import { PhotoTiles } from './PhotoTiles';

interface Props extends PhotoStripOptions {
  /** Before the form is sent, `areUploaded` tells whether they may go with it. */
  photos: readonly FormPhoto[];
  /** A state's setter, or anything that takes a change in its manner. */
  onChange: (change: (photos: readonly FormPhoto[]) => FormPhoto[]) => void;
  /** Sends one photo and gives its address. */
  upload: (photo: UploadFile) => Promise<string>;
}

const uriOf = (photo: FormPhoto) => (typeof photo === 'string' ? photo : photo.uri);

/** Photos that are uploaded as soon as they are added. One that fails keeps its place, to be tried again. */
export function UploadedPhotoStrip({
  photos,
  onChange,
  upload,
  within = 800,
  add = addPhotos,
  ...tiles
}: Props) {
  const [isSending, setIsSending] = useState(false);
  const { busy, tellFailure } = useOverlay();
  const missing = photos.filter((photo) => typeof photo !== 'string');

  async function send(file: UploadFile) {
    const address = await upload(file);
    onChange((held) => held.map((photo) => (uriOf(photo) === file.uri ? address : photo)));
  }

  async function sendAll(files: readonly UploadFile[]) {
    setIsSending(true);
    const results = await busy(Promise.allSettled(files.map(send)));
    setIsSending(false);
    const failure = results.find(({ status }) => status === 'rejected');
    if (failure?.status === 'rejected') tellFailure(failure.reason);
  }

  return (
    <PhotoTiles
      {...tiles}
      images={photos.map(uriOf)}
      failed={isSending ? [] : missing.map(uriOf)}
      onAdd={async () => {
        const added = await add({ within, busy });
        if (added.length === 0) return;
        onChange((held) => [...held, ...added]);
        await sendAll(added);
      }}
      onRetry={() => sendAll(missing)}
      onRemove={(image) => onChange((held) => held.filter((photo) => uriOf(photo) !== image))}
    />
  );
}
