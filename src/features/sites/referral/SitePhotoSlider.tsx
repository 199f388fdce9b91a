import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { PhotoCarousel } from '../shared/PhotoCarousel';
import { viewOf } from './photoViews';

/** The photos of premises, with what is to be seen on each. */
export function SitePhotoSlider({ images }: { images: readonly string[] }) {
  const [page, setPage] = useState(0);
  const dispatch = useAppDispatch();
  if (images.length === 0) return null;
  const view = viewOf(images, page);
  return (
    <View style={styles.slider}>
      <PhotoCarousel
        images={images}
        height={222}
        onPage={setPage}
        onPress={() => dispatch(actions.navViewFullPhotoSite({ arrImage: images }))}
      />
      <View style={styles.notes}>
        {view ? (
          <Text color={Colors.white} style={styles.note}>
            {view}
          </Text>
        ) : (
          <View />
        )}
        <Text color={Colors.white} style={styles.note}>
          {page + 1}/{images.length}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: 222, marginHorizontal: -pageInset, backgroundColor: Colors.greyBorder },
  notes: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  note: { paddingVertical: 7, paddingHorizontal: 14, backgroundColor: 'rgba(0,0,0,0.55)' },
});
