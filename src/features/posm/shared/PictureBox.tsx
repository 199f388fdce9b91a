import { StyleSheet, View } from 'react-native';

import { SliderImage } from '@/components/media/SliderImage';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

interface Props {
  images: readonly string[] | null | undefined;
  /** Stands in the box while there are none. */
  emptyText: string;
}

/** Whole pictures beside each other, to be enlarged by a tap. */
export const PictureBox = ({ images, emptyText }: Props) =>
  images?.length ? (
    <SliderImage images={images} height={PICTURE_HEIGHT} resizeMode="contain" />
  ) : (
    <View style={styles.empty}>
      <Text face="medium" color={Colors.white} style={styles.text}>
        {emptyText}
      </Text>
    </View>
  );

export const PICTURE_HEIGHT = 260;

const styles = StyleSheet.create({
  empty: {
    minHeight: 160,
    padding: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.card,
    backgroundColor: Colors.primaryKeyColor,
  },
  text: { textAlign: 'center' },
});
