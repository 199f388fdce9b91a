import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { BarTitle } from '@/components/frame/BarTitle';
import { HeaderBar } from '@/components/frame/HeaderBar';
import { AimingFrame } from '@/components/media/AimingFrame';
import type { BarcodeRead } from '@/components/media/BarcodeRead';
import { CameraScanView } from '@/components/media/CameraScanView';
import { Colors } from '@/config/theme/Colors';

interface Props {
  onRead: (read: BarcodeRead) => void;
  onClose: () => void;
}

/** A scanner that a screen draws over itself. No screen uses it. */
export const HomeScanView = ({ onRead, onClose }: Props) => (
  <View style={styles.screen}>
    <HeaderBar
      leftButton={<IconButton icon="arrow-left" size={24} color={Colors.white} onPress={onClose} />}
      body={<BarTitle>Quét mã</BarTitle>}
    />
    <CameraScanView
      showMarker
      customMarker={<AimingFrame size={250} />}
      containerStyle={styles.camera}
      cameraStyle={styles.camera}
      onRead={onRead}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black },
  camera: { flex: 1, width: '100%', backgroundColor: Colors.black },
});
