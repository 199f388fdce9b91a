import { Image } from 'expo-image';
import { useEffect, useState } from 'react';

import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { IconButton } from '@/components/buttons/IconButton';
import { Colors } from '@/config/theme/Colors';
import { Touchable } from '@/components/Touchable';
import { newestPhotos, showsNewestPhoto } from '@/platform/photoLibrary';

import { addOneFromLibrary } from './addPhotos';
import { CameraScreen } from './CameraScreen';

/** Small enough to be sent, and large enough for the writing on it to be read. */
const LARGEST_SIDE = 700;

/** The camera, with a way to the phone's library. */
export function MyCamera() {
  const { params, goBack } = useRoute<'MyCamera'>();
  const { busy } = useOverlay();
  const [thumbnail, setThumbnail] = useState<string>();

  useEffect(() => {
    if (!showsNewestPhoto) return;
    newestPhotos(1).then(
      (photos) => setThumbnail(photos?.[0]?.node.image.uri),
      () => {},
    );
  }, []);

  async function pick() {
    const [photo] = await addOneFromLibrary({ within: LARGEST_SIDE, busy });
    if (!photo) return;
    goBack();
    params.onSelectImage({ uri: photo.uri, filename: photo.name });
  }

  return (
    <CameraScreen
      onSelectImage={params.onSelectImage}
      within={LARGEST_SIDE}
      leftButton={
        thumbnail ? (
          <Touchable label="Thư viện ảnh" onPress={pick}>
            <Image source={{ uri: thumbnail }} style={{ width: 40, height: 40, borderRadius: 4 }} />
          </Touchable>
        ) : (
          <IconButton
            materialIcon="image"
            label="Thư viện ảnh"
            size={40}
            color={Colors.white}
            onPress={pick}
          />
        )
      }
    />
  );
}
