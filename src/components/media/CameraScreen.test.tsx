import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useImperativeHandle, type Ref } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { RouteContext } from '@/navigation/useRoute';
import { shrinkPhoto } from '@/platform/shrinkPhoto';

import { CameraScreen } from './CameraScreen';

interface CameraProps {
  ref: Ref<{ takePictureAsync: typeof mockTakePicture }>;
  onCameraReady: () => void;
}

let mockPressBack = () => false;
const mockTakePicture = jest.fn();
function MockCamera({ ref, onCameraReady }: CameraProps) {
  useImperativeHandle(ref, () => ({ takePictureAsync: mockTakePicture }));
  useEffect(onCameraReady, [onCameraReady]);
  return null;
}

jest.mock('@/platform/Camera', () => ({ Camera: (props: CameraProps) => <MockCamera {...props} /> }));
jest.mock('@/platform/useCameraAccess', () => ({ useCameraAccess: () => 'granted' }));
jest.mock('@/platform/hardwareBack', () => ({
  onHardwareBack: (listener: () => boolean) => {
    mockPressBack = listener;
    return () => {};
  },
}));
jest.mock('@/platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock('@/platform/shrinkPhoto', () => ({ shrinkPhoto: jest.fn() }));

const shot = { uri: 'file:///shot.jpg', width: 3000, height: 4000, base64: 'AAAA' };
const press = (label: string) => act(async () => fireEvent.press(screen.getByLabelText(label)));

function open() {
  const calls: unknown[] = [];
  const store = { ...createStore(() => ({})), dispatch: (action: object) => calls.push(action) };
  render(
    <Provider store={store as never}>
      <RouteContext value={{ route: { key: 'camera-1', routeName: 'CashCamera' }, isOnTop: true }}>
        <CameraScreen onSelectImage={(image) => calls.push(image)} />
      </RouteContext>
    </Provider>,
  );
  return calls;
}

beforeEach(() => mockTakePicture.mockReset().mockResolvedValue(shot));

it('goes back first, then hands over the picture made smaller', async () => {
  const small = { uri: 'file:///small.png', name: 'small.png', type: 'image/png' };
  jest.mocked(shrinkPhoto).mockResolvedValueOnce(small);
  const calls = open();
  await press('Chụp ảnh');
  await press('Dùng ảnh này');
  expect(calls).toEqual([
    { type: 'Navigation/BACK', key: 'camera-1' },
    { uri: 'file:///small.png', filename: 'small.png' },
  ]);
});

it.each([
  ['is small enough', { ...shot, width: 499, height: 499 }],
  ['cannot be made smaller', shot],
])('hands over the picture as it was taken when it %s', async (_, taken) => {
  jest.mocked(shrinkPhoto).mockRejectedValue(new Error('no memory'));
  mockTakePicture.mockResolvedValue(taken);
  const calls = open();
  await press('Chụp ảnh');
  await press('Dùng ảnh này');
  expect(calls[1]).toEqual(taken);
});

it('can take another picture after one that failed, and after one that was not liked', async () => {
  mockTakePicture.mockRejectedValueOnce(new Error('busy'));
  open();
  await press('Chụp ảnh');
  await press('Chụp ảnh');
  expect(screen.getByLabelText('Ảnh vừa chụp')).toBeTruthy();

  act(() => void mockPressBack());
  expect(screen.queryByLabelText('Ảnh vừa chụp')).toBeNull();
  await press('Chụp ảnh');
  expect(mockTakePicture).toHaveBeenCalledTimes(3);
  expect(screen.getByLabelText('Ảnh vừa chụp')).toBeTruthy();
});
