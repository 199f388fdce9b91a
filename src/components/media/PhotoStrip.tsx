import { useOverlay } from '@/navigation/useOverlay';
import type { UploadFile } from '@/platform/UploadFile';

import { addPhotos, type SourceOptions } from './addPhotos';
import { PhotoTiles, type PhotoTilesProps } from './PhotoTiles';

export interface PhotoStripOptions extends Pick<PhotoTilesProps, 'limit' | 'emptyText' | 'isGrid'> {
  /** New photos are scaled down to fit into a square of this side; `Infinity` leaves them as they are. */
  within?: number;
  /** Where new photos come from: the camera or the library, unless told otherwise. */
  add?: (options: SourceOptions) => Promise<UploadFile[]>;
}

interface Props extends PhotoStripOptions {
  /** `within` for photos of the library, where that differs. */
  libraryWithin?: number;
  photos: readonly UploadFile[];
  /** A state's setter, or anything that takes a change in its manner. */
  onChange: (change: (photos: readonly UploadFile[]) => UploadFile[]) => void;
}

/** The photos of a form, which go with it when it is sent. New ones come first. */
export function PhotoStrip({
  photos,
  onChange,
  within = 800,
  libraryWithin = within,
  add = addPhotos,
  limit,
  ...tiles
}: Props) {
  const { busy } = useOverlay();
  return (
    <PhotoTiles
      {...tiles}
      limit={limit}
      images={photos.map(({ uri }) => uri)}
      onAdd={async () => {
        const added = await add({ within, libraryWithin, busy, oneByOne: limit === 1 });
        if (added.length > 0) onChange((held) => [...added, ...held]);
      }}
      onRemove={(image) => onChange((held) => held.filter(({ uri }) => uri !== image))}
    />
  );
}
