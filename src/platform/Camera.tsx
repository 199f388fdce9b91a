import { CameraView } from 'expo-camera';
import type { ComponentPropsWithRef } from 'react';

import { os } from './os';

/**
 * Newer iPhones see nothing sharply that is closer than 24 cm. Twice as large, a small code is held that far away by
 * itself.
 */
const CODE_ZOOM = os === 'ios' ? 0.14 : 0;

export const Camera = ({ onBarcodeScanned, ...props }: ComponentPropsWithRef<typeof CameraView>) => (
  <CameraView
    {...props}
    zoom={onBarcodeScanned ? CODE_ZOOM : 0}
    onBarcodeScanned={
      onBarcodeScanned &&
      // An Android writes "null" where a code holds no text.
      ((read) => onBarcodeScanned(read.data === 'null' ? { ...read, data: '' } : read))
    }
  />
);
