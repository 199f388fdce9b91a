import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { FieldTitle } from '@/components/inputs/FieldTitle';
import { useFault } from '@/components/inputs/useFault';
import type { SheetHandle } from '@/components/sheets/useSheet';
import { SpokenText } from '@/components/SpokenText';
import { Colors } from '@/config/theme/Colors';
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
}

/** The photos that a form can't go without, as many as needed, in the order in which they were added. */
export function PhotoGrid({ photos, onChange, emptyText, error }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const add = (added: readonly UploadFile[]) => onChange((held) => [...held, ...added]);
  return (
    <View ref={useFault(error)} style={styles.field}>
      <FieldTitle title="Hình ảnh" />
      <PhotoTiles
        isGrid
        limit={Infinity}
        emptyText={emptyText}
        images={photos.map(({ uri }) => uri)}
        onAdd={() => sheet.current?.open()}
        onRemove={(image) => onChange((held) => held.filter(({ uri }) => uri !== image))}
      />
      {error ? <SpokenText color={Colors.red2}>{error}</SpokenText> : null}
      <RSheetChooseImage
        ref2={sheet}
        takePhotoSucess={(photo) => add([photo])}
        chooseImageGallerySucess={add}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { marginBottom: 10, gap: 6 } });
