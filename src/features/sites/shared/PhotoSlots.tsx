import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { addFromCamera, addOneFromLibrary } from '@/components/media/addPhotos';
import { AvatarPickerSheet } from '@/components/media/AvatarPickerSheet';
import { ImageProgress } from '@/components/media/ImageProgress';
import { PhotoViewer } from '@/components/media/PhotoViewer';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';
import type { SentFile } from '@/data/multipart';
import { useOverlay } from '@/navigation/useOverlay';
import type { UploadFile } from '@/platform/UploadFile';

export interface PhotoSlot {
  /** What is to be seen on it. */
  caption?: string;
  /** A new photo, or the address of one that the service has. */
  photo: SentFile | null;
}

interface Props {
  slots: readonly PhotoSlot[];
  /** Puts a new photo into a slot. Without it the photos are only looked at. */
  onFill?: (index: number, photo: UploadFile) => void;
  /** Empties a slot. Without it a touch on a photo takes another one. */
  onRemove?: (index: number) => void;
}

const uriOf = (photo: SentFile) => (typeof photo === 'string' ? photo : photo.uri);

/** Photos of premises, each in the place for its view. */
export function PhotoSlots({ slots, onFill, onRemove }: Props) {
  const [asked, setAsked] = useState<number | null>(null);
  const [openPage, setOpenPage] = useState<number | null>(null);
  const { busy } = useOverlay();
  const images = slots.flatMap(({ photo }) => (photo ? [uriOf(photo)] : []));
  const options = { within: { width: 1024, height: 720 }, quality: 1, busy };

  async function fill(index: number, photos: Promise<UploadFile[]>) {
    const [photo] = await photos;
    if (photo) onFill?.(index, photo);
  }

  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {slots.map(({ caption, photo }, index) => {
          const name = caption ?? `Ảnh ${index + 1}`;
          const isTaken = onFill && (!photo || !onRemove);
          return (
            <View key={photo ? `${index} ${uriOf(photo)}` : index} style={styles.slot}>
              <Touchable
                label={photo ? `Xem ảnh: ${name}` : `Thêm hình ảnh: ${name}`}
                disabled={!photo && !onFill}
                onPress={() =>
                  isTaken ? setAsked(index) : photo && setOpenPage(images.indexOf(uriOf(photo)))
                }
                style={[styles.tile, !photo && styles.empty]}
              >
                {photo ? (
                  <ImageProgress source={{ uri: uriOf(photo) }} style={styles.photo} />
                ) : (
                  <>
                    <Icon materialIcon="plus" size={28} color={Colors.warm_grey} />
                    <Text size={12} color={Colors.warm_grey} style={styles.hint}>
                      Thêm hình ảnh
                    </Text>
                  </>
                )}
              </Touchable>
              {photo && onRemove ? (
                <Touchable label={`Xoá ảnh: ${name}`} style={styles.remove} onPress={() => onRemove(index)}>
                  <View style={styles.bin}>
                    <Icon materialIcon="delete" size={18} color={Colors.white} />
                  </View>
                </Touchable>
              ) : null}
              {caption ? <Text color={Colors.charcoal_grey}>{caption}</Text> : null}
            </View>
          );
        })}
      </ScrollView>
      <AvatarPickerSheet
        visible={asked !== null}
        onClose={() => setAsked(null)}
        onPickWithCamera={() => void fill(asked!, addFromCamera(options))}
        onPick={() => void fill(asked!, addOneFromLibrary(options))}
      />
      <PhotoViewer images={images} page={openPage} onClose={() => setOpenPage(null)} />
    </>
  );
}

const SIDE = 104;

const styles = StyleSheet.create({
  strip: { gap: 10 },
  slot: { alignItems: 'center', gap: 4 },
  tile: {
    width: SIDE,
    height: SIDE,
    borderRadius: Corners.control,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  empty: {
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: Colors.gray_187_187_187,
    backgroundColor: Colors.white,
  },
  hint: { textAlign: 'center' },
  photo: { width: SIDE, height: SIDE },
  remove: { position: 'absolute', top: SIDE - 44, right: 0, width: 44, height: 44, padding: 6 },
  bin: {
    marginLeft: 'auto',
    marginTop: 'auto',
    padding: 4,
    borderRadius: 14,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
