import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { MyIcon } from '@/components/icons/MyIcon';
import { SpokenText } from '@/components/SpokenText';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';
import { Touchable } from '@/components/Touchable';
import { useEditedField } from '@/components/inputs/useEditedField';

import { ImageProgress } from './ImageProgress';
import { LoadingRing } from './LoadingRing';
import { PhotoViewer } from './PhotoViewer';

export interface PhotoTilesProps {
  /** The pictures' addresses. */
  images: readonly string[];
  /** Without it nothing can be added. */
  onAdd?: () => void;
  /** Without it nothing can be removed. */
  onRemove?: (image: string) => void;
  /** Those of the pictures that did not get through. A tap on one tries all of them again. */
  failed?: readonly string[];
  onRetry?: () => void;
  /** Those of the pictures that are still on their way to the service. */
  sending?: readonly string[];
  /** From this many pictures on, the tile that adds more is gone. */
  limit?: number;
  /** Says on the wide tile what it is for, while there is no picture. */
  emptyText?: string;
  /** In rows below each other, not in one that scrolls. */
  isGrid?: boolean;
}

/** Small pictures with a tile that adds more. A tap shows them large. */
export function PhotoTiles({
  images,
  onAdd,
  onRemove,
  failed = [],
  onRetry,
  sending = [],
  limit = 5,
  emptyText = 'Bấm vào đây để đăng hình yêu cầu',
  isGrid = false,
}: PhotoTilesProps) {
  useEditedField(images.join());
  const [openPage, setOpenPage] = useState<number | null>(null);

  if (images.length === 0) {
    if (!onAdd) return null;
    return (
      <Touchable style={styles.empty} onPress={onAdd}>
        <MyIcon name="camera" size={64} color={Colors.gray_187_187_187} />
        <Text size={16} color={Colors.gray_text_rgba}>
          {emptyText}
        </Text>
      </Touchable>
    );
  }

  const tiles = (
    <>
      {onAdd && images.length < limit && (
        <Touchable label="Thêm ảnh" style={[styles.tile, styles.add]} onPress={onAdd}>
          <MyIcon name="camera" size={40} color={Colors.gray_187_187_187} />
        </Touchable>
      )}
      {images.map((image, index) => {
        const hasFailed = failed.includes(image);
        return (
          <View key={image} style={styles.tile}>
            <Touchable
              label={hasFailed ? 'Tải lại ảnh' : `Xem ảnh ${index + 1}`}
              onPress={hasFailed ? onRetry : () => setOpenPage(index)}
            >
              <ImageProgress source={{ uri: image }} style={styles.picture} />
              {hasFailed && (
                <View style={styles.veil}>
                  <Icon materialIcon="refresh" size={30} color={Colors.white} />
                  <SpokenText about="Chưa tải được ảnh lên" size={12} color={Colors.white}>
                    Thử lại
                  </SpokenText>
                </View>
              )}
            </Touchable>
            {sending.includes(image) && (
              <View style={styles.veil} pointerEvents="none" role="status" aria-label="Đang tải ảnh lên">
                <LoadingRing />
              </View>
            )}
            {onRemove && (
              <Touchable label="Xoá ảnh" style={styles.remove} onPress={() => onRemove(image)}>
                <View style={styles.cross}>
                  <Icon materialIcon="close" size={18} color={Colors.white} />
                </View>
              </Touchable>
            )}
          </View>
        );
      })}
    </>
  );

  return (
    <>
      {isGrid ? (
        <View style={[styles.tiles, styles.grid]}>{tiles}</View>
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.row}
          contentContainerStyle={styles.tiles}
        >
          {tiles}
        </ScrollView>
      )}
      <PhotoViewer images={images} page={openPage} onClose={() => setOpenPage(null)} />
    </>
  );
}

const styles = StyleSheet.create({
  empty: {
    minHeight: 120,
    padding: 12,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: Corners.control,
    borderStyle: 'dashed',
    borderColor: Colors.gray_187_187_187,
    backgroundColor: Colors.white,
  },
  // Left to itself it would take all the room that a short page has.
  row: { flexGrow: 0 },
  tiles: { flexDirection: 'row', gap: 10 },
  grid: { flexWrap: 'wrap' },
  tile: { width: 90, height: 120, borderRadius: Corners.control, overflow: 'hidden' },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: Colors.gray_187_187_187,
    backgroundColor: Colors.white,
  },
  picture: { width: 90, height: 120 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    padding: 4,
    alignItems: 'flex-end',
  },
  cross: { padding: 3, borderRadius: 12, backgroundColor: 'rgba(0,0,0,0.6)' },
});
