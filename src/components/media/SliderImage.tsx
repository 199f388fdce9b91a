import { useState, type ComponentProps } from 'react';
import {
  FlatList,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Touchable } from '@/components/Touchable';

import { ImageProgress } from './ImageProgress';
import { PhotoViewer } from './PhotoViewer';

interface Props {
  /** The pictures' addresses. */
  images: readonly string[];
  imageStyle?: StyleProp<ViewStyle>;
  height?: number;
  width?: number;
  /** "contain" shows pictures whole, whatever their shape. */
  resizeMode?: ComponentProps<typeof ImageProgress>['resizeMode'];
}

/** A strip of pictures, swiped sideways. A tap shows them on the whole screen. */
export function SliderImage({ images, imageStyle, height = 210, width: wanted = 370, resizeMode }: Props) {
  const width = Math.min(wanted, useWindowDimensions().width);
  const [page, setPage] = useState(0);
  const [openPage, setOpenPage] = useState<number | null>(null);

  return (
    <View style={[styles.area, { height }]}>
      <FlatList
        keyboardShouldPersistTaps="handled"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={{ width, height, marginBottom: 10 }}
        data={images}
        keyExtractor={(uri, index) => `${index} ${uri}`}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        renderItem={({ item: uri, index }) => (
          <Touchable label={`Xem ảnh ${index + 1}`} style={{ width }} onPress={() => setOpenPage(index)}>
            <ImageProgress source={{ uri }} resizeMode={resizeMode} style={[{ width, height }, imageStyle]} />
          </Touchable>
        )}
      />
      {images.length > 1 && (
        <View style={styles.dots} pointerEvents="none">
          {images.map((uri, index) => (
            <View key={`${index} ${uri}`} style={[styles.dot, index === page && styles.current]} />
          ))}
        </View>
      )}
      <PhotoViewer images={images} page={openPage} onClose={() => setOpenPage(null)} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  dots: {
    position: 'absolute',
    bottom: 30,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 3,
  },
  dot: {
    height: 3,
    maxWidth: 40,
    flex: 1,
    borderRadius: 6,
    backgroundColor: Colors.gray_txt_transparent_4,
  },
  current: { backgroundColor: Colors.white },
});
