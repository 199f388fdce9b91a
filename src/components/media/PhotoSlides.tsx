import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Line } from '../details/Line';
import { Text } from '../Text';
import { SliderImage } from './SliderImage';

/** The photos of a record at the top of its card, with nothing where there are none. */
export const PhotoSlides = ({ images }: { images: readonly string[] | null | undefined }) =>
  images?.length ? (
    <View style={{ gap: 6 }}>
      <SliderImage images={images} height={180} width={315} imageStyle={{ height: 160 }} />
      <Text color={Colors.warm_grey} style={{ textAlign: 'center' }}>
        Hình ảnh
      </Text>
      <Line />
    </View>
  ) : null;
