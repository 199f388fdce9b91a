import { isSame } from '@/data/once/isSame';

import type { PlaceChange } from '../scan/useScannedPlace';
import { photoOf } from '../shared/photoOf';
import { UploadPositionImageApi, type Measured } from './placeApi';
import type { PosmScanRecord } from './PosmScanRecord';

const lookOf = ({ Position }: PosmScanRecord) => ({
  width: Number(Position.width ?? 0),
  height: Number(Position.height ?? 0),
  photo: photoOf(Position),
});

/** Gives a place its size, and a new photo if there is one. */
export const savePosition = (id: number, measured: Measured): PlaceChange<PosmScanRecord> => ({
  name: `size of place ${id}`,
  content: measured,
  watch: lookOf,
  markOf: (before) => lookOf(before).photo,
  isDone: (now, oldPhoto) => {
    const { photo, ...size } = lookOf(now);
    const { photo: newPhoto, ...wanted } = measured;
    return isSame(size, wanted) && (!newPhoto || photo !== oldPhoto);
  },
  send: async () => {
    await UploadPositionImageApi(id, measured);
    return true;
  },
});
