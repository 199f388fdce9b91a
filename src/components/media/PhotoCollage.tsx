import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';

import { ImageProgress } from './ImageProgress';
import { PhotoViewer } from './PhotoViewer';

type Row = readonly [from: number, to: number, shape: Pick<ViewStyle, 'aspectRatio' | 'height'>];

const square = { aspectRatio: 1 };
const wide = { aspectRatio: 2 };
const low = { height: 200 };

/** The rows for none, one, two and up to five photos. */
const layouts: readonly (readonly Row[])[] = [
  [],
  [[0, 1, square]],
  [[0, 2, low]],
  [
    [0, 1, low],
    [1, 3, square],
  ],
  [
    [0, 1, wide],
    [1, 4, square],
  ],
  [
    [0, 2, square],
    [2, 5, square],
  ],
];
const MOST = layouts.length - 1;

const rowsOfThree = (count: number): readonly Row[] =>
  Array.from({ length: Math.ceil(count / 3) }, (_, row) => [row * 3, row * 3 + 3, square]);

interface Props {
  /** The pictures' addresses. */
  images: readonly string[];
  /** Draws more than five photos in rows of three, instead of five and how many there are besides. */
  showsAll?: boolean;
}

/** The photos of a detail page, laid out by their number. A tap shows them large, all of them. */
export function PhotoCollage({ images, showsAll = false }: Props) {
  const [openPage, setOpenPage] = useState<number | null>(null);
  const isGrid = showsAll && images.length > MOST;
  const rows = isGrid ? rowsOfThree(images.length) : layouts[Math.min(images.length, MOST)]!;
  const left = isGrid ? 0 : images.length - MOST;

  return (
    <View>
      {rows.map(([from, to, shape]) => (
        <View key={from} style={styles.row}>
          {images.slice(from, to).map((uri, place) => {
            const index = from + place;
            const isLast = index === MOST - 1;
            return (
              <Touchable
                key={index}
                label={isLast && left > 0 ? `Xem thêm ${left} ảnh` : `Xem ảnh ${index + 1}`}
                style={{ width: `${100 / (to - from)}%`, padding: 1.5 }}
                onPress={() => setOpenPage(index)}
              >
                <ImageProgress source={{ uri }} resizeMode="cover" style={shape} />
                {isLast && left > 0 && (
                  <View style={styles.more}>
                    <Text face="demiBold" size={24} color={Colors.white}>
                      +{left}
                    </Text>
                  </View>
                )}
              </Touchable>
            );
          })}
        </View>
      ))}
      <PhotoViewer images={images} page={openPage} onClose={() => setOpenPage(null)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  more: {
    position: 'absolute',
    inset: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
