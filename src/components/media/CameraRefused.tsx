import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { Touchable } from '@/components/Touchable';
import { openAppSettings } from '@/platform/appSettings';

import { askForSettings } from './askForSettings';

const message = 'Bạn vui lòng cấp quyền truy camera cho ứng dụng';

/** Stands where the camera's picture would be. The alert goes, this stays. */
export function CameraRefused() {
  useEffect(() => void askForSettings(message), []);

  return (
    <View style={styles.view}>
      <Icon materialIcon="camera-off" size={48} color={Colors.white} />
      <Text size={16} color={Colors.white} style={styles.text}>
        {message}
      </Text>
      <Touchable style={styles.button} onPress={openAppSettings}>
        <Text face="demiBold" size={16} color={Colors.white}>
          Mở cài đặt
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 40,
    backgroundColor: Colors.charcoal_grey,
  },
  text: { textAlign: 'center' },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 24,
    backgroundColor: Colors.primaryKeyColor,
  },
});
