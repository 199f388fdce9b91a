import { use, useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { CoverContext } from '@/components/layers/Coverable';
import { SpokenText } from '@/components/SpokenText';
import { TouchArea } from '@/components/TouchArea';
import { Colors } from '@/config/theme/Colors';

import { AimingFrame } from './AimingFrame';
import { AimingMask } from './AimingMask';
import type { BarcodeRead } from './BarcodeRead';
import { CameraScanView, type CameraScanHandle } from './CameraScanView';
import { GONE_AFTER, type TakenCodes } from './takenCodes';

export interface CodeReaderProps {
  /** What to aim at, and what for. Without it the picture is not dimmed. */
  hint?: string;
  /** The shortest time between two reads, in milliseconds. */
  rearmAfter?: number;
  /** Stands above the hint. */
  title?: string;
  /** Every read waits for a press on "Bắt đầu quét mã". */
  startsByHand?: boolean;
  /** Another way to give the code, beside that button. It rests while a code is awaited. */
  otherWay?: { text: string; onPress: () => void };
  /** More controls, below the square. */
  children?: ReactNode;
}

interface Props extends CodeReaderProps {
  /** Reads go on when its promise has ended. */
  onRead: (read: BarcodeRead) => Promise<void>;
  hasCamera: boolean;
  /** Something lies above the reader. */
  isCovered: boolean;
  /** What was read before, also by the readers that stood here earlier. */
  taken: TakenCodes;
}

/** The camera with its aiming square. Each time it appears it reads afresh. */
export function CodeReader({
  title,
  hint,
  onRead,
  hasCamera,
  isCovered,
  taken,
  rearmAfter = 2000,
  startsByHand = false,
  otherWay,
  children,
}: Props) {
  const scanner = useRef<CameraScanHandle>(null);
  const [isArmed, setIsArmed] = useState(!startsByHand);
  const isReading = isArmed && !isCovered;
  const isBelow = use(CoverContext);
  const [isWaiting, setIsWaiting] = useState(false);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => scanner.current?.setIsCanScan(isReading), [isReading, hasCamera]);
  useEffect(() => taken.restart(), [taken]);
  useEffect(() => () => [waiting, resting].forEach(({ current }) => clearTimeout(current)), []);

  function isStillThere({ data = '' }: BarcodeRead) {
    if (!taken.isStillThere(data)) return false;
    if (isReading) {
      clearTimeout(waiting.current);
      waiting.current = setTimeout(() => setIsWaiting(false), GONE_AFTER);
      setIsWaiting(true);
    }
    return true;
  }

  async function take(read: BarcodeRead) {
    taken.add(read.data ?? '');
    setIsArmed(false);
    const rest = new Promise((resolve) => (resting.current = setTimeout(resolve, rearmAfter)));
    await Promise.all([onRead(read), rest]);
    // By now a press may have armed it again.
    if (!startsByHand) setIsArmed(true);
  }

  return (
    <TouchArea style={styles.fill} onPress={Keyboard.dismiss}>
      {hasCamera && (
        <CameraScanView
          ref={scanner}
          onRead={take}
          ignores={(read) => isStillThere(read) || isBelow()}
          containerStyle={styles.camera}
          cameraStyle={styles.picture}
          pendingAuthorizationView={null}
        />
      )}
      {hint ? (
        <AimingMask title={title} hint={hint}>
          {isWaiting && (
            <SpokenText role="status" size={16} color={Colors.white} style={styles.waiting}>
              Đã quét mã này. Đưa mã ra khỏi khung hình để quét lại
            </SpokenText>
          )}
          {startsByHand && (
            <>
              <SpokenText role="status" size={16} color={Colors.white}>
                {isArmed ? 'Đang quét mã...' : 'Dừng quét mã'}
              </SpokenText>
              <View style={styles.buttons}>
                {otherWay ? <Button {...otherWay} outlined disabled={isArmed} /> : null}
                <Button
                  text="Bắt đầu quét mã"
                  color={Colors.primaryKeyColor}
                  disabled={isArmed}
                  onPress={() => {
                    taken.forget();
                    setIsArmed(true);
                  }}
                />
              </View>
            </>
          )}
          {children}
        </AimingMask>
      ) : (
        <View style={styles.marker} pointerEvents="none">
          <AimingFrame size={250} />
        </View>
      )}
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  camera: { backgroundColor: Colors.black },
  picture: { width: '100%', height: '100%' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 10 },
  waiting: { textAlign: 'center', paddingHorizontal: 40 },
  marker: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
