import { Modal } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { ImageGallery } from './ImageGallery';

interface Props {
  /** The pictures' addresses. */
  images: readonly string[];
  /** The picture to begin with, counted from 0; nothing is shown without it. */
  page: number | null;
  /** The close button, a swipe down and the phone's back button end here. */
  onClose: () => void;
}

/** The gallery above the whole app. */
export const PhotoViewer = ({ images, page, onClose }: Props) => (
  <Modal visible={page !== null} animationType="fade" onRequestClose={onClose} statusBarTranslucent>
    {page !== null && (
      <GestureHandlerRootView style={{ flex: 1 }}>
        <ImageGallery
          Data={images.map((uri) => ({ source: { uri }, name: uri.slice(uri.lastIndexOf('/') + 1) }))}
          initialPage={page}
          onClose={onClose}
        />
      </GestureHandlerRootView>
    )}
  </Modal>
);
