import type { UploadFile } from '@/platform/UploadFile';

import type { PlaceChange } from '../scan/useScannedPlace';
import { UploadPosmImageAPI } from './placeApi';
import type { PosmScanRecord } from './PosmScanRecord';

/** Adds photos to those that are there. */
export const sendRealPhotos = (
  code: Parameters<typeof UploadPosmImageAPI>[0],
  photos: readonly UploadFile[],
): PlaceChange<PosmScanRecord> => ({
  name: `photos of place ${code.store_id} ${code.qrcode}`,
  content: photos,
  watch: () => null,
  // The service doesn't say whose a photo is, and one that is there twice does no harm.
  isDone: () => false,
  send: async () => {
    await UploadPosmImageAPI(code, photos);
    return true;
  },
});
