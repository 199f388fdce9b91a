import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { EmptyView } from '@/components/states/EmptyView';
import { Colors } from '@/config/theme/Colors';
import { ServiceError } from '@/data/ServiceError';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { systemAlert } from '@/platform/systemAlert';
import { useIsForeground } from '@/platform/useIsForeground';
import { useAppSelector } from '@/store/hooks';

import type { BarcodeRead } from './BarcodeRead';
import { CodeField } from './CodeField';
import type { CodeReaderProps } from './CodeReader';
import { normalizeScannedCode } from './normalizeScannedCode';
import { ScannerCamera } from './ScannerCamera';
import { SearchButton } from './SearchButton';
import { useScanStop } from './useScanStop';

interface Props extends CodeReaderProps {
  /**
   * Gets each code. The scanner takes the next one when the promise has ended and no overlay or alert lies above
   * it; a rejection is shown. After another screen it reads again by itself, but the same code only once that has
   * left the picture.
   */
  onCode: (code: string, read: BarcodeRead) => unknown;
  /** Called in place of the usual alert when a code holds no text, and when the empty field is submitted. */
  onBlankCode?: () => unknown;
  /** Hand over texts as they are, not cleaned to a product code: all of them, or those that are typed. */
  isVerbatim?: boolean | 'typed';
  /** The hint of a field above the camera, for codes that are typed. */
  placeholder?: string;
  /** The field is a button that opens a search screen; a scanner handset has the button below its field. */
  onSearch?: () => void;
  /** Scanner handsets have the camera too, below the field that takes what they read. */
  alwaysCamera?: boolean;
}

const WRONG_CODE = 'QRCode không đúng';
const sayWrongCode = () => systemAlert('Thông báo', WRONG_CODE);

/** The part of a scanner screen that reads codes: by the camera, or on a scanner handset by a focused field. */
export function ScannerFrame({
  onCode,
  onBlankCode,
  isVerbatim = false,
  placeholder,
  onSearch,
  alwaysCamera = false,
  ...reader
}: Props) {
  const { isOnTop } = useRoute();
  const isForeground = useIsForeground();
  const isHandset = useAppSelector((state) => state.app.isDeviceScaner);
  const hasCamera = alwaysCamera || !isHandset;
  const isCovered = useScanStop();
  /** The code that is dealt with now. */
  const [handled, setHandled] = useState<'typed' | 'read' | null>(null);
  const { tellFailure } = useOverlay();
  const isSeen = isOnTop && isForeground;

  async function handle(code: string, read: BarcodeRead) {
    try {
      await onCode(code, read);
    } catch (error) {
      tellFailure(error, error instanceof ServiceError ? {} : { fallback: WRONG_CODE });
    }
  }

  async function take(read: BarcodeRead) {
    const text = read.data ?? '';
    const code = isVerbatim === true ? text : normalizeScannedCode(text);
    setHandled('read');
    if (code.trim()) await handle(code, read);
    else await (onBlankCode ?? sayWrongCode)();
    setHandled(null);
  }

  async function takeTyped(text: string) {
    const code = isVerbatim ? text : normalizeScannedCode(text);
    if (!code.trim()) return onBlankCode?.();
    setHandled('typed');
    await handle(code, { type: 'text', data: text });
    setHandled(null);
  }

  return (
    <View style={styles.frame}>
      {placeholder && onSearch && hasCamera ? <SearchButton text={placeholder} onPress={onSearch} /> : null}
      {isHandset || (placeholder && !onSearch) ? (
        <CodeField
          placeholder={placeholder ?? 'Quét hoặc nhập mã'}
          isAboveCamera={isHandset && hasCamera}
          onSubmit={takeTyped}
          isAwaited={isHandset && isSeen && !isCovered && !handled}
        />
      ) : null}
      {hasCamera ? (
        <View style={styles.camera}>
          <ScannerCamera
            {...reader}
            onRead={take}
            isSeen={isSeen}
            isCovered={isCovered || handled === 'typed'}
          />
        </View>
      ) : (
        <EmptyView
          icon="barcode-scan"
          text="Bấm nút quét trên máy, hoặc nhập mã vào ô trên"
          action={onSearch ? <Button outlined text="Mở trang tìm kiếm" onPress={onSearch} /> : null}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  camera: { flex: 1, backgroundColor: Colors.black },
});
