import { useRef } from 'react';

import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import type { SheetHandle } from '@/components/sheets/useSheet';
import type { UploadFile } from '@/platform/UploadFile';

import { PhotoTiles } from './PhotoTiles';
import { RSheetChooseImage } from './RSheetChooseImage';

interface Props {
  photos: readonly UploadFile[];
  /** A state's setter, or anything that takes a change in its manner. */
  onChange: (change: (photos: readonly UploadFile[]) => readonly UploadFile[]) => void;
  /** Says what to photograph, while there is no photo. */
  emptyText: string;
  error?: string;
  /** Marks the field, in a form that marks what it needs. */
  isForce?: boolean;
}

const title = 'Hình ảnh';

/** The photos that a form can't go without, as many as needed, in the order in which they were added. */
export function PhotoGrid({ photos, onChange, emptyText, error, isForce }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const add = (added: readonly UploadFile[]) => onChange((held) => [...held, ...added]);
  return (
    <>
      <FieldCard title={title} error={error}>
        <FieldTitle title={title} isForce={isForce} />
        <PhotoTiles
          isGrid
          limit={Infinity}
          emptyText={emptyText}
          images={photos.map(({ uri }) => uri)}
          onAdd={() => sheet.current?.open()}
          onRemove={(image) => onChange((held) => held.filter(({ uri }) => uri !== image))}
        />
      </FieldCard>
      <RSheetChooseImage
        ref2={sheet}
        takePhotoSucess={(photo) => add([photo])}
        chooseImageGallerySucess={add}
      />
    </>
  );
}
