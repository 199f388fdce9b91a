import { ImageUrlUtils } from '@/components/media/ImageUrlUtils';

/** The service sends the address of a product's picture, which has smaller variants, or the picture itself. */
export function pictureOf(image: string | null | undefined, size = '') {
  if (!image) return undefined;
  const isAddress = /^https?:/.test(image);
  return { uri: isAddress ? ImageUrlUtils.getUrl(image, size) : `data:image;base64,${image}` };
}
