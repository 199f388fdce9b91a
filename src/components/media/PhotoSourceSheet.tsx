import { StyleSheet } from 'react-native';

import { Icon, type MaterialIconName } from '@/components/icons/Icon';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { Title } from '@/components/Title';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  modalVisible: boolean;
  title?: string;
  onPressCloseModal: () => void;
  onPressCamera: () => void;
  onPressPickPhoto: () => void;
}

/** Asks where a photo is to come from. Its owner takes the photo, and closes the sheet once there is one. */
export const PhotoSourceSheet = ({
  modalVisible,
  title = 'Upload hình ảnh từ',
  onPressCloseModal,
  onPressCamera,
  onPressPickPhoto,
}: Props) => (
  <BottomSheet visible={modalVisible} title={title} onClose={onPressCloseModal}>
    <Source icon="camera" text="Chụp ảnh mới" onPress={onPressCamera} />
    <Source icon="image-multiple" text="Thư viện ảnh" onPress={onPressPickPhoto} />
  </BottomSheet>
);

const Source = ({ icon, text, onPress }: { icon: MaterialIconName; text: string; onPress: () => void }) => (
  <Touchable style={styles.source} onPress={onPress}>
    <Icon materialIcon={icon} size={35} color={Colors.gray_text_map} />
    <Title size={FontSizes.h18}>{text}</Title>
  </Touchable>
);

const styles = StyleSheet.create({
  source: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    marginHorizontal: 20,
    paddingVertical: 20,
    borderBottomWidth: 1,
    borderBottomColor: Colors.pinkishGrey30,
  },
});
