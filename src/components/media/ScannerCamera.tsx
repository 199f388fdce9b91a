import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { Touchable } from '@/components/Touchable';
import { useAppSelector } from '@/store/hooks';

import { AimingFrame } from './AimingFrame';
import { AimingMask } from './AimingMask';
import type { BarcodeRead } from './BarcodeRead';
import { CameraRefused } from './CameraRefused';
import { CameraScanView, type CameraScanHandle } from './CameraScanView';

interface Props {
  hint?: string;
  onRead: (read: BarcodeRead) => Promise<void>;
  rearmAfter: number;
  startsByHand: boolean;
  children?: ReactNode;
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** The camera of `ScannerFrame`. Each time it appears it reads afresh. */
export function ScannerCamera({ hint, onRead, rearmAfter, startsByHand, children }: Props) {
  const scanner = useRef<CameraScanHandle>(null);
  const [isArmed, setIsArmed] = useState(!startsByHand);
  const isCovered = useAppSelector(({ app }) => app.showLoading || app.busy.length > 0);
  const isReading = isArmed && !isCovered;

  useEffect(() => scanner.current?.setIsCanScan(isReading), [isReading]);

  async function take(read: BarcodeRead) {
    setIsArmed(false);
    await Promise.all([onRead(read), pause(rearmAfter)]);
    setIsArmed(!startsByHand);
  }

  return (
    <Pressable accessible={false} style={styles.fill} onPress={Keyboard.dismiss}>
      <CameraScanView
        ref={scanner}
        onRead={take}
        showMarker={!hint}
        customMarker={<AimingFrame size={250} />}
        containerStyle={styles.camera}
        cameraStyle={styles.picture}
        pendingAuthorizationView={null}
        refusedView={<CameraRefused />}
      />
      {hint ? (
        <AimingMask hint={hint}>
          {startsByHand && (
            <View style={styles.controls}>
              <Text size={16} color={Colors.white} accessibilityLiveRegion="polite">
                {isArmed ? 'Đang quét mã...' : 'Dừng quét mã'}
              </Text>
              <Touchable
                disabled={isArmed}
                onPress={() => setIsArmed(true)}
                style={[styles.start, isArmed && styles.started]}
              >
                <Text face="demiBold" size={16} color={Colors.white}>
                  Bắt đầu quét mã
                </Text>
              </Touchable>
            </View>
          )}
          {children}
        </AimingMask>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  camera: { backgroundColor: Colors.black },
  picture: { width: '100%', height: '100%' },
  controls: { alignItems: 'center', gap: 8 },
  start: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 24,
    backgroundColor: Colors.primaryKeyColor,
  },
  started: { backgroundColor: Colors.gray_button },
});
