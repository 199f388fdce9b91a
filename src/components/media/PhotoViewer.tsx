import { Layer } from '@/components/layers/Layer';

import { ImageGallery } from './ImageGallery';

interface Props {
  /** The pictures' addresses, as far as the service knows them. */
  images: readonly (string | null | undefined)[];
  /** The picture to begin with, counted from 0; nothing is shown without it. */
  page: number | null;
  /** The close button, a swipe down and the phone's back button end here. */
  onClose: () => void;
}

/** The gallery above its whole screen. */
export const PhotoViewer = ({ images, page, onClose }: Props) => (
  <Layer visible={page !== null} onClose={onClose}>
    <ImageGallery
      Data={images.map((uri) => ({ source: { uri: uri ?? '' }, name: uri?.split('/').at(-1) ?? '' }))}
      initialPage={page ?? 0}
      onClose={onClose}
    />
  </Layer>
);
