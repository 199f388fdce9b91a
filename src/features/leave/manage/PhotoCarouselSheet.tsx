import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { SliderImage } from '@/components/media/SliderImage';
import type { SheetAction } from '@/components/sheets/ActionSheet';
import { ClosableTitle } from '@/components/sheets/ClosableTitle';
import { SheetLayer } from '@/components/sheets/SheetLayer';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  images: readonly string[];
  title: string;
  actions: readonly SheetAction[];
  onClose: () => void;
}

/** What can be done here, below the photos that it depends on. Draw it only while it is open. */
export function PhotoCarouselSheet({ images, title, actions, onClose }: Props) {
  const { width, height } = useWindowDimensions();
  return (
    <SheetLayer visible onClose={onClose}>
      {images.length > 0 ? (
        <SliderImage
          resizeMode="contain"
          images={images}
          height={Math.min(300, height * 0.4)}
          width={width}
        />
      ) : null}
      <View style={styles.panel}>
        <ClosableTitle title={title} onClose={onClose} style={styles.head} />
        <ScrollView keyboardShouldPersistTaps="handled" bounces={false}>
          {actions.map(({ text, onPress }) => (
            <Touchable
              key={text}
              style={styles.row}
              onPress={() => {
                onClose();
                onPress();
              }}
            >
              <Text size={FontSizes.h18}>{text}</Text>
            </Touchable>
          ))}
        </ScrollView>
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  panel: { flexShrink: 1, backgroundColor: Colors.white },
  head: { minHeight: 50, paddingLeft: 20, paddingRight: 6, backgroundColor: Colors.grayText },
  row: { minHeight: 52, paddingHorizontal: 25, justifyContent: 'center' },
});
