import { useState } from 'react';

import { addPhotos } from '@/components/media/addPhotos';
import { areUploaded, type FormPhoto } from '@/components/media/FormPhoto';
import { NoAnswerError } from '@/data/NoAnswerError';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import type { PhotoOptions } from '@/platform/photoPicker';
import type { UploadFile } from '@/platform/UploadFile';

import { DeleteImageVacxin, UploadImageVacxin, type VaccinationImage } from '../vaccinationService';

const MOST_AT_ONCE = 3;

/** A lost answer is as good: whether or not the file is gone, the record won't name it. */
const deleteImage = (key: string) =>
  DeleteImageVacxin(key).catch((error: unknown) => {
    if (!(error instanceof NoAnswerError) || error.isUnsent) throw error;
  });

/** New proofs of a vaccination, which go to the service as soon as they are there. */
export function useProofPhotos(mayAdd: () => boolean) {
  const [photos, setPhotos] = useState<readonly FormPhoto[]>([]);
  const [images, setImages] = useState<readonly VaccinationImage[]>([]);
  const { tell } = useOverlay();
  const submit = useSubmit();

  async function add(options: PhotoOptions) {
    // Before the camera opens: nobody takes a photo in vain.
    if (!mayAdd()) return [];
    const added = await addPhotos(options);
    if (added.length <= MOST_AT_ONCE) return added;
    tell({ message: 'Bạn không được chọn quá 3 hình' });
    return [];
  }
  async function upload(photo: UploadFile) {
    const image = await UploadImageVacxin(photo);
    setImages((held) => [...held, image]);
    return image.url;
  }
  function change(getNext: (held: readonly FormPhoto[]) => FormPhoto[]) {
    const next = getNext(photos);
    const removed = images.find(({ url }) => photos.includes(url) && !next.includes(url));
    if (!removed) setPhotos(getNext);
    else void submit({ send: () => deleteImage(removed.key), onSent: () => setPhotos(getNext) });
  }

  return {
    /** For those that the record has by now. */
    leaveOut(stored: readonly VaccinationImage[]) {
      const saved = images.filter(({ key }) => stored.some((image) => image.key === key));
      setPhotos((held) => held.filter((photo) => !saved.some(({ url }) => url === photo)));
    },
    strip: { photos, onChange: change, add, upload },
    /** What the service knows of them; undefined while one has not arrived, which the user is then told. */
    uploaded: () =>
      areUploaded(photos) ? photos.flatMap((photo) => images.filter(({ url }) => url === photo)) : undefined,
  };
}
