import { ImageProgress } from '@/components/media/ImageProgress';
import { ImageUrlUtils } from '@/components/media/ImageUrlUtils';
import { PillIcon } from '@/components/media/PillIcon';

interface Props {
  images?: readonly string[] | null;
  size: number;
}

/** A product's first picture, small. */
export const ProductPicture = ({ images, size }: Props) => (
  <ImageProgress
    source={{ uri: ImageUrlUtils.getUrl(images?.[0], '_s') }}
    fallback={<PillIcon width={size} height={size} size={size * 0.6} />}
    style={{ width: size, height: size }}
    resizeMode="contain"
  />
);
