import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { shadow } from '@/components/frame/shadow';
import { Colors } from '@/config/theme/Colors';
import { getLocation } from '@/data/location/getLocation';
import { useOverlay } from '@/navigation/useOverlay';

/** Has the phone find its position, and says why where it can't. */
export function PositionButton() {
  const { busy, tellFailure } = useOverlay();
  const locate = () =>
    busy(getLocation()).catch((error: unknown) => tellFailure(error, { title: 'Thông báo', button: 'OK' }));
  return (
    <IconButton
      materialIcon="crosshairs-gps"
      label="Tìm vị trí của bạn"
      color={Colors.white}
      style={styles.button}
      onPress={() => void locate()}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    ...shadow(3),
    position: 'absolute',
    right: 10,
    bottom: 10,
    width: 45,
    height: 45,
    borderRadius: 23,
    backgroundColor: Colors.charcoal_grey,
  },
});
