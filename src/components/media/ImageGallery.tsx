import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { loadable } from '@/components/loadable';
import { SpokenText } from '@/components/SpokenText';
import { Colors } from '@/config/theme/Colors';
import { useInsets } from '@/platform/useInsets';

import { LoadingRing } from './LoadingRing';

/** Comes with the libraries for gestures, which nothing else needs: they are loaded with the first picture. */
const ZoomablePages = loadable(
  async () => (await import('./ZoomablePages')).ZoomablePages,
  () => (
    <View style={styles.loading}>
      <LoadingRing size={32} />
    </View>
  ),
);

/** One page of the gallery. */
export interface GalleryImage {
  source: { uri: string };
  name: string;
}

interface Props {
  Data: readonly GalleryImage[];
  /** Counted from 0; past the end it means the last picture. */
  initialPage?: number;
  onClose: () => void;
}

/** Pictures on the whole screen, one beside the other: swiped, zoomed and turned. */
export function ImageGallery({ Data, initialPage = 0, onClose }: Props) {
  const insets = useInsets();
  const firstPage = Math.max(0, Math.min(initialPage, Data.length - 1));
  const [page, setPage] = useState(firstPage);
  const [angle, setAngle] = useState(0);
  const [size, setSize] = useState({ width: 0, height: 0 });

  return (
    <View style={styles.screen} onLayout={(event) => setSize(event.nativeEvent.layout)}>
      {size.width > 0 && (
        <ZoomablePages
          {...size}
          uris={Data.map(({ source }) => source.uri)}
          firstPage={firstPage}
          onPage={setPage}
          angle={angle}
          onSwipeDown={onClose}
        />
      )}
      <View style={[styles.bar, { paddingTop: insets.top }]}>
        <IconButton icon="no" size={20} color={Colors.white} onPress={onClose} style={styles.close} />
        <SpokenText role="status" size={15} face="lightItalic" color={Colors.white}>
          {`${page + 1} / ${Data.length}`}
        </SpokenText>
        <View style={styles.close} />
      </View>
      <View style={[styles.turns, { bottom: insets.bottom + 10 }]}>
        <IconButton
          materialIcon="rotate-left-variant"
          label="Xoay theo chiều kim đồng hồ"
          size={30}
          color={Colors.white}
          style={styles.turn}
          onPress={() => setAngle(angle + 45)}
        />
        <IconButton
          materialIcon="rotate-right-variant"
          label="Xoay ngược chiều kim đồng hồ"
          size={30}
          color={Colors.white}
          style={styles.turn}
          onPress={() => setAngle(angle - 45)}
        />
      </View>
    </View>
  );
}

/** White signs have to be seen over a photographed sheet of paper, too. */
const overPhoto = 'rgba(0,0,0,0.5)';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.charcoal_grey },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: overPhoto,
  },
  close: { width: 60, height: 60 },
  turns: { position: 'absolute', right: 10, flexDirection: 'row', gap: 10 },
  turn: { width: 70, height: 70, borderRadius: 35, backgroundColor: overPhoto },
});
