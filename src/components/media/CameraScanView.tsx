import type { BarcodeType } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { FadeIn } from '@/components/FadeIn';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { Camera } from '@/platform/Camera';
import { useCameraAccess } from '@/platform/useCameraAccess';
import { vibrate } from '@/platform/vibrate';

import type { BarcodeRead } from './BarcodeRead';

export interface CameraScanHandle {
  reactivate: () => void;
  setIsCanScan: (mayScan: boolean) => void;
  clearTimer: () => void;
}

interface Props {
  ref?: Ref<CameraScanHandle>;
  /** Called once for each code. Reads are refused from then on, until something arms the view again. */
  onRead: (read: BarcodeRead) => void;
  /** Asked about everything the camera reads, also while reads are refused. What it ignores was never read. */
  ignores?: (read: BarcodeRead) => boolean;
  /** Arm again by itself, `reactivateTimeout` milliseconds after each read. */
  reactivate?: boolean;
  reactivateTimeout?: number;
  /** Told true when reads are refused, and false when they are taken again. */
  onChangeStateScan?: (isBlocked: boolean) => void;
  showMarker?: boolean;
  customMarker?: ReactNode;
  cameraType?: 'back' | 'front';
  containerStyle?: StyleProp<ViewStyle>;
  cameraStyle?: StyleProp<ViewStyle>;
  /** Stands in the picture's place until there is one. */
  pendingAuthorizationView?: ReactNode;
}

const barcodeTypes: BarcodeType[] = [
  'qr',
  'ean13',
  'ean8',
  'upc_a',
  'upc_e',
  'code128',
  'code39',
  'code93',
  'itf14',
  'codabar',
  'datamatrix',
  'aztec',
  'pdf417',
];

/** The picture is shown as soon as there is one, and after this time, in milliseconds, whatever the camera says. */
const LATEST_PICTURE = 1000;

const noPictureYet = <Text size={16}>...</Text>;

/** The live camera picture that reads barcodes and QR codes. Scanner screens use it through `ScannerFrame`. */
export function CameraScanView({
  ref,
  onRead,
  ignores,
  reactivate = false,
  reactivateTimeout = 0,
  onChangeStateScan,
  showMarker = false,
  customMarker,
  cameraType = 'back',
  containerStyle,
  cameraStyle,
  pendingAuthorizationView = noPictureYet,
}: Props) {
  const { width } = useWindowDimensions();
  const access = useCameraAccess();
  const [isReady, setIsReady] = useState(false);
  // Reads arrive many times a second, so blocking them must not draw anything.
  const isBlocked = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const block = (blocked: boolean) => {
    isBlocked.current = blocked;
    onChangeStateScan?.(blocked);
  };

  function take(read: BarcodeRead) {
    if (ignores?.(read) || isBlocked.current) return;
    // Blocked and due to be armed before the owner is called, so that an owner that throws stops nothing.
    isBlocked.current = true;
    clearTimeout(timer.current);
    if (reactivate) timer.current = setTimeout(() => latest.current.block(false), reactivateTimeout);
    vibrate();
    onRead(read);
    block(true);
  }

  // The browser's camera keeps the very first handler it was given.
  const latest = useRef({ take, block });
  useEffect(() => {
    latest.current = { take, block };
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  useImperativeHandle(ref, () => ({
    reactivate: () => latest.current.block(false),
    setIsCanScan: (mayScan) => latest.current.block(!mayScan),
    clearTimer: () => clearTimeout(timer.current),
  }));

  return (
    <View style={[styles.container, containerStyle]}>
      <View style={[styles.picture, { width, height: width }, cameraStyle]}>
        {access === 'granted' && (
          <FadeIn delay={isReady ? 0 : LATEST_PICTURE} style={[StyleSheet.absoluteFill, styles.centered]}>
            <Camera
              facing={cameraType}
              mute
              barcodeScannerSettings={{ barcodeTypes }}
              onBarcodeScanned={(read) => latest.current.take(read)}
              onCameraReady={() => setIsReady(true)}
              style={StyleSheet.absoluteFill}
            />
            {isReady && showMarker && <View pointerEvents="none">{customMarker}</View>}
          </FadeIn>
        )}
        {!(access === 'granted' && isReady) && pendingAuthorizationView}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.white },
  picture: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.transparent },
  centered: { alignItems: 'center', justifyContent: 'center' },
});
