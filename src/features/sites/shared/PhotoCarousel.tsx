import { useState } from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';

import { ImageProgress } from '@/components/media/ImageProgress';
import { EmptyView } from '@/components/states/EmptyView';
import { Touchable } from '@/components/Touchable';

interface Props {
  images: readonly string[];
  height: number;
  onPage: (page: number) => void;
  onPress?: () => void;
}

/** Photos as wide as the screen, one beside the other. */
export function PhotoCarousel({ images, height, onPage, onPress }: Props) {
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(0);

  function settle(next: number) {
    if (next === page) return;
    setPage(next);
    onPage(next);
  }

  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      horizontal
      pagingEnabled
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      style={{ width, height, flexGrow: 0 }}
      data={images}
      keyExtractor={(uri, index) => `${index} ${uri}`}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => settle(Math.round(nativeEvent.contentOffset.x / width))}
      renderItem={({ item: uri, index }) => (
        <Touchable label={`Ảnh ${index + 1}`} disabled={!onPress} onPress={onPress}>
          <ImageProgress
            source={{ uri }}
            resizeMode="contain"
            style={{ width, height }}
            fallback={
              <View style={{ width, height }}>
                <EmptyView icon="image-filter-hdr" text="Không tải được hình" />
              </View>
            }
          />
        </Touchable>
      )}
    />
  );
}
