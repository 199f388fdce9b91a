import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { CodeInput } from '@/components/inputs/CodeInput';
import { takeWithin } from '@/components/inputs/takeWithin';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { normalizeScannedCode } from './normalizeScannedCode';

interface Props extends Omit<ComponentProps<typeof CodeInput>, 'onChangeText' | 'after' | 'onCode'> {
  onChange: (code: string) => void;
  /** Takes a scanned code, where that is more than a typed one. */
  onScan?: (code: string) => void;
  /** Gets a typed one when the key behind it is pressed. */
  onSubmit?: (code: string) => void;
  /** What a typed or pasted code may hold. What a scanner handset types may be a label that holds more. */
  limit?: Pick<Parameters<typeof takeWithin>[0], 'read' | 'maxLength'>;
  /** What the scanner says that it looks for; an order's code unless told otherwise. */
  scans?: 'doctor';
  /** Opens a scanner of the form's own. */
  openScanner?: (onCode: (code: string) => void) => void;
}

/** A code that is typed, or read by the scanner. What a scanner handset types counts as read. */
export function ScannedCodeField({
  onChange,
  onScan = onChange,
  onSubmit,
  limit,
  scans,
  openScanner,
  ...field
}: Props) {
  const dispatch = useAppDispatch();
  const isHandset = useAppSelector(({ app }) => app.isDeviceScaner);

  function scan() {
    Keyboard.dismiss();
    if (openScanner) openScanner(onScan);
    else dispatch(actions.navReceiptScan({ type: scans, onScanReceipt: ({ sku }) => onScan(sku) }));
  }

  return (
    <CodeInput
      {...field}
      onChangeText={
        limit && !isHandset ? takeWithin({ ...limit, value: field.value, onTake: onChange }) : onChange
      }
      onCode={(code) => (isHandset ? onScan(normalizeScannedCode(code)) : onSubmit?.(code))}
      after={
        <Button
          text="Quét mã"
          label={['Quét mã', field.title].filter(Boolean).join(': ')}
          look="compact"
          onPress={scan}
        />
      }
    />
  );
}
