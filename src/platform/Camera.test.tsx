import { render } from '@testing-library/react-native';
import { CameraView } from 'expo-camera';

import { Camera } from './Camera';

jest.unmock('./Camera');
jest.mock('expo-camera', () => ({ CameraView: jest.fn(() => null) }));

test.each([
  ['8934588063053', '8934588063053'],
  ['null', ''],
])('a phone that reads "%s" gives "%s"', (data, text) => {
  const onBarcodeScanned = jest.fn();
  render(<Camera onBarcodeScanned={onBarcodeScanned} />);
  jest.mocked(CameraView).mock.lastCall![0].onBarcodeScanned!({ type: 'qr', data } as never);
  expect(onBarcodeScanned).toHaveBeenCalledWith({ type: 'qr', data: text });
});
