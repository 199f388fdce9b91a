import { changeOnce } from '../shared/changeOnce';
import { photoOf } from '../shared/photoOf';
import { UploadPositionImageApi, type Measured } from './placeApi';
import type { PosmPosition, PosmScanRecord } from './PosmScanRecord';

const sideOf = (side?: number | null) => Number(side ?? 0);

const isSame = (now: PosmPosition, seen: PosmPosition) =>
  sideOf(now.width) === sideOf(seen.width) &&
  sideOf(now.height) === sideOf(seen.height) &&
  photoOf(now) === photoOf(seen);

/** Gives a place its size, and a new photo if there is one. */
export const savePosition = (
  seen: PosmPosition,
  measured: Measured,
  lookUp: () => Promise<PosmScanRecord>,
) => {
  const { width, height, photo } = measured;
  return changeOnce({
    name: `place ${seen.id}: ${width} x ${height} ${photo?.uri ?? ''}`,
    lookUp,
    isAsSeen: ({ Position }) => isSame(Position, seen),
    isDone: ({ Position }) =>
      sideOf(Position.width) === width &&
      sideOf(Position.height) === height &&
      (!photo || photoOf(Position) !== photoOf(seen)),
    send: () => UploadPositionImageApi(seen.id, measured),
  });
};
