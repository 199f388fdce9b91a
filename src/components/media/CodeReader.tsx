import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

import { AimingFrame } from './AimingFrame';
import { AimingMask } from './AimingMask';
import type { BarcodeRead } from './BarcodeRead';
import { CameraScanView, type CameraScanHandle } from './CameraScanView';

export interface CodeReaderProps {
  /** What to aim at, and what for. Without it the picture is not dimmed. */
  hint?: string;
  /** The shortest time between two reads, in milliseconds. */
  rearmAfter?: number;
  /** Every read waits for a press on "Bắt đầu quét mã". */
  startsByHand?: boolean;
  /** More controls, below the square. */
  children?: ReactNode;
}

interface Props extends CodeReaderProps {
  /** Reads go on when its promise has ended. */
  onRead: (read: BarcodeRead) => Promise<void>;
  hasCamera: boolean;
  /** Something lies above the reader. */
  isCovered: boolean;
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** The camera with its aiming square. Each time it appears it reads afresh. */
export function CodeReader({
  hint,
  onRead,
  hasCamera,
  isCovered,
  rearmAfter = 2000,
  startsByHand = false,
  children,
}: Props) {
  const scanner = useRef<CameraScanHandle>(null);
  const [isArmed, setIsArmed] = useState(!startsByHand);
  const isReading = isArmed && !isCovered;

  useEffect(() => scanner.current?.setIsCanScan(isReading), [isReading, hasCamera]);

  async function take(read: BarcodeRead) {
    setIsArmed(false);
    await Promise.all([onRead(read), pause(rearmAfter)]);
    setIsArmed(!startsByHand);
  }

  return (
    <Pressable accessible={false} style={styles.fill} onPress={Keyboard.dismiss}>
      {hasCamera && (
        <CameraScanView
          ref={scanner}
          onRead={take}
          containerStyle={styles.camera}
          cameraStyle={styles.picture}
          pendingAuthorizationView={null}
        />
      )}
      {hint ? (
        <AimingMask hint={hint}>
          {startsByHand && (
            <>
              <Text size={16} color={Colors.white} accessibilityLiveRegion="polite">
                {isArmed ? 'Đang quét mã...' : 'Dừng quét mã'}
              </Text>
              <Button
                text="Bắt đầu quét mã"
                color={Colors.primaryKeyColor}
                disabled={isArmed}
                onPress={() => setIsArmed(true)}
              />
            </>
          )}
          {children}
        </AimingMask>
      ) : (
        <View style={styles.marker} pointerEvents="none">
          <AimingFrame size={250} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  camera: { backgroundColor: Colors.black },
  picture: { width: '100%', height: '100%' },
  marker: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
