import { useWindowDimensions, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { Line } from '../details/Line';
import { Text } from '../Text';
import { SliderImage } from './SliderImage';

/** Those of the page and of the card. */
const MARGINS = 2 * (pageInset + 12);

/** The photos of a record at the top of its card, with nothing where there are none. */
export function PhotoSlides({ images }: { images: readonly string[] | null | undefined }) {
  const { width } = useWindowDimensions();
  return images?.length ? (
    <View style={{ gap: 6 }}>
      <SliderImage
        images={images}
        height={180}
        width={Math.min(315, width - MARGINS)}
        imageStyle={{ height: 160 }}
      />
      <Text color={Colors.warm_grey} style={{ textAlign: 'center' }}>
        Hình ảnh
      </Text>
      <Line />
    </View>
  ) : null;
}
