import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
  type ComponentProps,
  type Ref,
} from 'react';
import { AppState, DeviceEventEmitter, type NativeEventSubscription } from 'react-native';

import type { UploadFile } from '@/platform/UploadFile';
import type { Camera as PhoneCamera } from '@/platform/Camera';
import type { Position } from '@/platform/locator';
import type { MapPosition, MapViewProps, MarkerProps } from '@/platform/MapView.types';
import type { PhotoOptions } from '@/platform/photoPicker';

/*
 * The phone that tests run on. `jest/setup.ts` puts these in the places of the app's own modules: a camera that
 * sees what it is shown, a library with the photos that it was given, and a position.
 */

type CameraProps = Pick<ComponentProps<typeof PhoneCamera>, 'onCameraReady' | 'onBarcodeScanned'> & {
  ref?: Ref<{ takePictureAsync: () => Promise<object> }>;
};

let openCamera: CameraProps | undefined;
let photos: UploadFile[] = [];
let position = { latitude: 10.7769, longitude: 106.7009 };

const photo = (name: string): UploadFile => ({ uri: `file:///photos/${name}`, name, type: 'image/jpeg' });

/** What the open camera takes when its button is pressed. */
export const takePicture = jest.fn(async (): Promise<object> => ({
  uri: photo('shot.jpg').uri,
  width: 400,
  height: 300,
}));

export function Camera(props: CameraProps) {
  const { ref, onCameraReady } = props;
  useImperativeHandle(ref, () => ({ takePictureAsync: takePicture }));
  useEffect(() => onCameraReady?.(), [onCameraReady]);
  useEffect(() => {
    openCamera = props;
    return () => {
      openCamera = undefined;
    };
  });
  return null;
}

export const photoPicker = {
  takePhoto: jest.fn(async (_options?: PhotoOptions) => photos.splice(0, 1)),
  pickPhotos: async ({ several }: { several?: boolean } = {}) => photos.splice(0, several ? Infinity : 1),
};

export const locate = jest.fn(async (): Promise<Position> => ({ coords: position }));

let openMap: { centre: MapPosition; move: (centre: MapPosition) => void } | undefined;
let mapArrival: Promise<void> | undefined;

/** Lets maps come only when the function that this gives is called. */
export function holdMaps() {
  let release = () => {};
  mapArrival = new Promise((resolve) => (release = resolve));
  return () => {
    mapArrival = undefined;
    return act(async () => release());
  };
}

/** A map that nobody sees. Once it is there it says that it rests where it starts, as real ones do. */
export function MapView({ ref, start, onRest, onLoad, children }: MapViewProps) {
  const [centre, setCentre] = useState(start);
  const [isThere, setIsThere] = useState(!mapArrival);
  useEffect(() => void mapArrival?.then(() => setIsThere(true)), []);
  const rest = useEffectEvent(() => isThere && onRest?.(centre));
  useEffect(() => void rest(), [centre, isThere]);
  const load = useEffectEvent(() => isThere && onLoad?.());
  useEffect(() => void load(), [isThere]);
  useImperativeHandle(ref, () => ({
    moveTo: setCentre,
    async getCentre() {
      if (!isThere) throw new Error('Android ends the app that asks a map before it is there');
      return centre;
    },
    takePicture: async () => photo('map.jpg'),
  }));
  useEffect(() => {
    openMap = { centre, move: setCentre };
    return () => {
      openMap = undefined;
    };
  }, [centre]);
  return children;
}

export const MyMarker = ({ children }: MarkerProps) => children;

/** What lies in the middle of the open map. */
export const mapCentre = () => openMap?.centre;

/** Moves the open map, as soon as there is one. */
export async function moveMapTo(centre: MapPosition) {
  await waitFor(() => expect(openMap).toBeDefined());
  await act(async () => openMap?.move(centre));
}

/** A file that holds its own address, as a form takes it. */
export const formFile = async ({ uri, name, type }: UploadFile) => new File([uri], name, { type });

/** Holds a code before the open camera, as soon as there is one. */
export async function showCode(data: string, type = 'qr') {
  await waitFor(() => expect(openCamera).toBeDefined());
  await act(async () => openCamera?.onBarcodeScanned?.({ type, data } as never));
}

/** Types codes as a scanner handset does: each with the Enter key behind it, before the app can draw anything. */
export const typeCodes = (placeholder: string | RegExp, ...codes: string[]) =>
  act(async () => {
    const field = screen.getByPlaceholderText(placeholder);
    for (const text of codes) {
      fireEvent.changeText(field, text);
      fireEvent(field, 'submitEditing', { nativeEvent: { text } });
    }
  });

/** What the user takes or picks when the app next asks for photos. */
export function givePhotos(...names: string[]) {
  photos = names.map(photo);
}

/** Puts the phone down somewhere. */
export function standAt({ latitude, longitude }: typeof position) {
  position = { latitude, longitude };
}

/** Puts the app away, and takes it up again. */
export async function leaveAndReturn(meanwhile?: () => void) {
  for (const state of ['background', 'active'] as const) {
    if (state === 'active') meanwhile?.();
    Object.assign(AppState, { currentState: state });
    const { calls, results } = jest.mocked(AppState.addEventListener).mock;
    // What has left the screen would set its timers again, and keep the test's process alive until midnight.
    const isThere = (_: unknown, index: number) =>
      jest.mocked((results[index]!.value as NativeEventSubscription).remove).mock.calls.length === 0;
    const listeners = calls.filter(isThere);
    await act(async () => listeners.forEach(([, listener]) => listener(state)));
  }
}

/** Presses the phone's own back button. */
export const pressBack = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));

/** The network goes as soon as a call has ended whose address or content holds this. Gives what brings it back. */
export function loseNetworkAfter(call: string) {
  const reach = global.fetch;
  let isGone = false;
  global.fetch = async (address, options) => {
    if (isGone) throw new TypeError('Network request failed');
    const body = options?.body;
    const content = body instanceof FormData ? [...body.values()] : body;
    try {
      return await reach(address, options);
    } finally {
      isGone ||= `${String(address)} ${String(content)}`.includes(call);
    }
  };
  return () => void (global.fetch = reach);
}

/** From now on, no service tells this field of its records. */
export function leaveOut(field: string) {
  const reach = global.fetch;
  global.fetch = async (address, options) => {
    const answer = await reach(address, options);
    const told = JSON.parse(await answer.text(), (key, value: unknown) => (key === field ? null : value));
    return new Response(JSON.stringify(told), answer);
  };
}

/** From now on, null stands in the place of the first record of every list that a service sends. */
export function loseFirstRecords() {
  const reach = global.fetch;
  const lose = (_: string, value: unknown) =>
    Array.isArray(value) && typeof value[0] === 'object' ? [null, ...value.slice(1)] : value;
  global.fetch = async (address, options) => {
    const answer = await reach(address, options);
    return new Response(JSON.stringify(JSON.parse(await answer.text(), lose)), answer);
  };
}
