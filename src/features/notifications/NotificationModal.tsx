import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ButtonText } from '@/components/buttons/ButtonText';
import { DashedLine } from '@/components/details/DashedLine';
import { Layer } from '@/components/layers/Layer';
import { LayerTitle } from '@/components/layers/LayerTitle';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

import type { AppNotification } from './AppNotification';
import { NotificationPicture } from './NotificationPicture';

const PICTURE_SIZE = 65;
const BUTTON_HEIGHT = 40;

interface Props {
  notification: AppNotification;
  button: 'Đã đọc' | 'Đóng';
  onPress: () => void;
  /** The phone's back button; the same as the other one unless told otherwise. */
  onBack?: () => void;
}

/** One whole notification over the current screen. */
export function NotificationModal({ notification, button, onPress, onBack = onPress }: Props) {
  const { height } = useWindowDimensions();
  const { title, date, content, image, icon } = notification;
  return (
    <Layer onClose={onBack} style={styles.layer}>
      <View style={styles.centre}>
        <View
          role="dialog"
          aria-label={title || 'Thông báo'}
          style={[styles.card, { maxHeight: height * 0.9 - 60 }]}
        >
          <View style={styles.picture}>
            <NotificationPicture uri={image || icon} size={PICTURE_SIZE} />
          </View>
          <LayerTitle style={styles.centred}>{title}</LayerTitle>
          <Text face="lightItalic" style={styles.centred}>
            {date}
          </Text>
          <DashedLine dashColor={Colors.gray_txt_search} />
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
            <Text selectable face="medium" size={13}>
              {content}
            </Text>
          </ScrollView>
          <DashedLine dashColor={Colors.gray_txt_search} />
          <ButtonText text={button} onPress={onPress} containerStyle={styles.button} />
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: '#00000099' },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    minHeight: 300,
    padding: 20,
    paddingTop: PICTURE_SIZE / 2 + 16,
    paddingBottom: BUTTON_HEIGHT / 2 + 12,
    gap: 12,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  picture: {
    position: 'absolute',
    top: -PICTURE_SIZE / 2 - 4,
    alignSelf: 'center',
    padding: 3,
    borderWidth: 1,
    borderColor: Colors.gray_button,
    borderRadius: PICTURE_SIZE,
    backgroundColor: Colors.white,
  },
  centred: { textAlign: 'center' },
  content: { flexGrow: 1, flexShrink: 1 },
  button: {
    position: 'absolute',
    bottom: -BUTTON_HEIGHT / 2,
    alignSelf: 'center',
    minWidth: 200,
    minHeight: BUTTON_HEIGHT,
    borderRadius: BUTTON_HEIGHT,
  },
});
