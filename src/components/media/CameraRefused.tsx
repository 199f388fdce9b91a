import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { openAppSettings } from '@/platform/appSettings';

import { askForSettings } from './askForSettings';

const message = 'Bạn vui lòng cấp quyền truy camera cho ứng dụng';

/** Stands where the camera's picture would be. The alert goes, this stays. */
export function CameraRefused() {
  useEffect(() => {
    askForSettings(message);
  }, []);

  return (
    <View style={styles.view}>
      <Icon materialIcon="camera-off" size={48} color={Colors.white} />
      <Text size={16} color={Colors.white} style={styles.text}>
        {message}
      </Text>
      <Button text="Mở cài đặt" onPress={openAppSettings} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 40,
    backgroundColor: Colors.charcoal_grey,
  },
  text: { textAlign: 'center' },
});
