import type { Ref } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { Icon, type MaterialIconName } from '@/components/icons/Icon';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { useSheet, type SheetHandle } from '@/components/sheets/useSheet';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Touchable } from '@/components/Touchable';
import { useOverlay } from '@/navigation/useOverlay';
import type { UploadFile } from '@/platform/UploadFile';

import { addFromCamera, addFromLibrary } from './addPhotos';

interface Props {
  ref2?: Ref<SheetHandle>;
  /** Told when the sheet has closed. */
  onClose?: () => void;
  takePhotoSucess: (photo: UploadFile) => void;
  chooseImageGallerySucess: (photos: UploadFile[]) => void;
}

/** Takes a new photo, or picks some of the library, and hands them over. */
export function RSheetChooseImage({ ref2, onClose, takePhotoSucess, chooseImageGallerySucess }: Props) {
  const { isOpen, close } = useSheet(ref2);
  const { width, height } = useWindowDimensions();
  const { busy } = useOverlay();
  const options = { within: { width, height }, quality: 0.5, busy };

  function leave() {
    close();
    onClose?.();
  }

  async function openCamera() {
    const [photo] = await addFromCamera({ ...options, crop: 'square' });
    if (photo) takePhotoSucess(photo);
    leave();
  }

  async function openGallery() {
    const photos = await addFromLibrary(options);
    if (photos.length === 0) return;
    chooseImageGallerySucess(photos);
    leave();
  }

  return (
    <BottomSheet visible={isOpen} title="Chọn ảnh từ" onClose={leave}>
      <Choice icon="camera" text="Chụp ảnh mới" onPress={openCamera} />
      <Choice icon="image-multiple" text="Thư viện ảnh" onPress={openGallery} />
    </BottomSheet>
  );
}

const Choice = ({ icon, text, onPress }: { icon: MaterialIconName; text: string; onPress: () => void }) => (
  <Touchable style={styles.choice} onPress={onPress}>
    <Icon materialIcon={icon} size={35} color={Colors.gray_text_map} />
    <Text face="demiBold" size={FontSizes.h18} color={Colors.dark}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    marginHorizontal: 20,
    paddingVertical: 20,
    borderBottomWidth: 1,
    borderBottomColor: Colors.pinkishGrey30,
  },
});
