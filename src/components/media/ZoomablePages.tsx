import { useState } from 'react';
import { FlatList } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { ZoomableImage } from './ZoomableImage';

interface Props {
  /** The pictures' addresses. */
  uris: readonly string[];
  /** The picture to begin with, counted from 0. */
  firstPage: number;
  /** Told which picture is seen now. */
  onPage: (page: number) => void;
  width: number;
  height: number;
  /** How far the pictures are turned clockwise, in degrees. */
  angle: number;
  onSwipeDown: () => void;
}

/** Pictures side by side, each as large as the window, to be swiped and zoomed. */
export function ZoomablePages({ uris, firstPage, onPage, ...page }: Props) {
  const [isZoomed, setIsZoomed] = useState(false);
  const { width } = page;
  return (
    // Around the list, not in it: only so the pictures' gestures come before its own on an Android.
    <GestureHandlerRootView>
      <FlatList
        keyboardShouldPersistTaps="handled"
        horizontal
        pagingEnabled
        scrollEnabled={!isZoomed}
        showsHorizontalScrollIndicator={false}
        data={uris}
        keyExtractor={(uri, index) => `${index} ${uri}`}
        initialScrollIndex={firstPage}
        // A phone holds no more large pictures than those next to the one that is seen.
        initialNumToRender={1}
        windowSize={3}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => onPage(Math.round(nativeEvent.contentOffset.x / width))}
        renderItem={({ item }) => <ZoomableImage uri={item} {...page} onZoom={setIsZoomed} />}
      />
    </GestureHandlerRootView>
  );
}
