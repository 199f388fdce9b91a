import { fingerprint } from '@/data/once/fingerprint';
import type { UploadFile } from '@/platform/UploadFile';

import type { PlaceChange } from '../scan/useScannedPlace';
import { UploadPosmImageAPI } from './placeApi';
import { addressesOf, type PosmScanRecord } from './PosmScanRecord';

const photosOf = ({ Position }: PosmScanRecord) => addressesOf(Position.images_actual);

/** Adds photos to those that are there: the service gives them addresses of its own. */
export const sendRealPhotos = (
  code: Parameters<typeof UploadPosmImageAPI>[0],
  photos: readonly UploadFile[],
): PlaceChange<PosmScanRecord> => ({
  // Other photos are other work: those that were given up may arrive all the same.
  name: `photos ${fingerprint(photos)} of place ${code.store_id} ${code.qrcode}`,
  content: photos,
  watch: () => null,
  markOf: photosOf,
  isDone: (now, before) =>
    photosOf(now).filter((photo) => !(before as readonly string[]).includes(photo)).length >= photos.length,
  send: async () => {
    await UploadPosmImageAPI(code, photos);
    return true;
  },
});
