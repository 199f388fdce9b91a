import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOverlay } from '@/app/overlays/useOverlay';
import { useRoute } from '@/app/useRoute';
import { Colors } from '@/components/theme/Colors';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { ServiceError } from '@/data/ServiceError';
import { systemAlert } from '@/platform/systemAlert';
import { useIsForeground } from '@/platform/useIsForeground';
import { useAppSelector } from '@/store/hooks';

import type { BarcodeRead } from './BarcodeRead';
import { normalizeScannedCode } from './normalizeScannedCode';
import { ScannerCamera } from './ScannerCamera';

interface Props {
  /** What to aim at, and what for. Without it the picture is not dimmed. */
  hint?: string;
  /**
   * Gets each code. The scanner takes the next one when the promise has ended and no overlay lies above it;
   * a rejection is shown. After another screen it reads again by itself.
   */
  onCode: (code: string, read: BarcodeRead) => unknown;
  /** Hand over the text as it was read, not cleaned to a product code. */
  isVerbatim?: boolean;
  /** The shortest time between two reads, in milliseconds. */
  rearmAfter?: number;
  /** Every read waits for a press on "Bắt đầu quét mã". */
  startsByHand?: boolean;
  /** More controls, below the square. */
  children?: ReactNode;
}

/** The part of a scanner screen that reads codes. */
export function ScannerFrame({
  hint,
  onCode,
  isVerbatim = false,
  rearmAfter = 2000,
  startsByHand = false,
  children,
}: Props) {
  const { isOnTop } = useRoute();
  const isForeground = useIsForeground();
  const isDetailOpen = useAppSelector((state) => state.productDetail.dataDetail !== null);
  const { tellFailure } = useOverlay();

  async function take(read: BarcodeRead) {
    if (read.data == null) return systemAlert('Thông báo', 'QRCode không đúng');
    const code = isVerbatim ? read.data : normalizeScannedCode(read.data);
    if (!code || isDetailOpen) return;
    try {
      await onCode(code, read);
    } catch (error) {
      if (error instanceof ServiceError || isAlreadyShown(error)) tellFailure(error);
      else await systemAlert('Thông báo', 'QRCode không đúng');
    }
  }

  return (
    <View style={styles.frame}>
      {isOnTop && isForeground && (
        <ScannerCamera hint={hint} onRead={take} rearmAfter={rearmAfter} startsByHand={startsByHand}>
          {children}
        </ScannerCamera>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: Colors.black } });
