import { sendOnce } from '@/data/sendOnce';
import type { UploadFile } from '@/platform/UploadFile';

import { UploadPosmImageAPI } from './placeApi';

/** Adds photos to those that were there before, once: the service gives them addresses of its own. */
export const sendRealPhotos = (
  code: Parameters<typeof UploadPosmImageAPI>[0],
  photos: readonly UploadFile[],
  before: readonly string[],
  photosNow: () => Promise<readonly string[]>,
) =>
  sendOnce({
    name: `POSM photos of ${code.store_id} ${code.qrcode} after ${before.length}: ${photos.map(({ uri }) => uri).join()}`,
    send: async () => {
      await UploadPosmImageAPI(code, photos);
      return true;
    },
    findDone: async () => {
      const added = (await photosNow()).filter((photo) => !before.includes(photo));
      return added.length >= photos.length || null;
    },
  });
