import { View } from 'react-native';

import { ImageProgress } from '@/components/media/ImageProgress';
import { ImageUrlUtils } from '@/components/media/ImageUrlUtils';

interface Props {
  images?: readonly (string | null)[] | null;
  size: number;
}

/** A product's first picture, or the room for it. */
export function ProductPicture({ images, size }: Props) {
  const sides = { width: size, height: size };
  const uri = ImageUrlUtils.getUrl(images?.[0], '_m');
  return uri ? <ImageProgress source={{ uri }} resizeMode="contain" style={sides} /> : <View style={sides} />;
}
