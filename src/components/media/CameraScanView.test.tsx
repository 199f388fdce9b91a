import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';

import { Camera } from '@/platform/Camera';
import { vibrate } from '@/platform/vibrate';

import { CameraScanView, type CameraScanHandle } from './CameraScanView';

jest.mock('@/platform/Camera', () => ({ Camera: jest.fn(() => null) }));
jest.mock('@/platform/useCameraAccess', () => ({ useCameraAccess: () => 'granted' }));
jest.mock('@/platform/vibrate', () => ({ vibrate: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.clearAllMocks();
  jest.useRealTimers();
});

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

function open(options: { reactivate?: boolean; reactivateTimeout?: number }) {
  const onRead = jest.fn();
  const onChangeStateScan = jest.fn();
  const view = createRef<CameraScanHandle>();
  const { unmount } = render(
    <CameraScanView ref={view} onRead={onRead} onChangeStateScan={onChangeStateScan} {...options} />,
  );
  // Like the browser's camera, which never looks at a later handler.
  const { onBarcodeScanned } = jest.mocked(Camera).mock.calls[0]![0];
  const show = (data: string) => act(() => onBarcodeScanned!({ type: 'qr', data } as never));
  return { show, onRead, onChangeStateScan, view, unmount };
}

it('hands over a code once while it stays in front of the camera, then reads on', () => {
  const { show, onRead } = open({ reactivate: true, reactivateTimeout: 2000 });
  show('A');
  show('A');
  wait(1999);
  show('B');
  expect(onRead).toHaveBeenCalledTimes(1);
  expect(vibrate).toHaveBeenCalledTimes(1);
  wait(1);
  show('B');
  expect(onRead.mock.lastCall).toEqual([{ type: 'qr', data: 'B' }]);
});

it('counts the pause from the last code, also when its owner armed it early', () => {
  const { show, onRead, view } = open({ reactivate: true, reactivateTimeout: 2000 });
  show('A');
  wait(1000);
  view.current!.reactivate();
  show('B');
  wait(1000);
  show('C');
  expect(onRead).toHaveBeenCalledTimes(2);
  wait(1000);
  show('C');
  expect(onRead).toHaveBeenCalledTimes(3);
});

it('reads one code each time its owner allows it', () => {
  const { show, onRead, onChangeStateScan, view } = open({});
  view.current!.setIsCanScan(false);
  show('A');
  expect(onRead).not.toHaveBeenCalled();
  view.current!.setIsCanScan(true);
  show('A');
  wait(10_000);
  show('B');
  expect(onRead).toHaveBeenCalledTimes(1);
  expect(onChangeStateScan.mock.calls).toEqual([[true], [false], [true]]);
});

it('does nothing once it is gone', () => {
  const { show, onChangeStateScan, unmount } = open({ reactivate: true, reactivateTimeout: 2000 });
  show('A');
  unmount();
  wait(5000);
  expect(onChangeStateScan.mock.calls).toEqual([[true]]);
});
