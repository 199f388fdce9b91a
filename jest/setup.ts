import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

import type * as Phone from './phone';

/** The file before has left a whole app behind. A process that keeps them all fills the memory, and is slow to end. */
setFlagsFromString('--expose-gc');
(runInNewContext('gc') as () => void)();

/** What the phones' engine lacks: code that needs it has to fail here, too. */
const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values())) as object;
const lacking = new Map<object, readonly string[]>([
  [Array.prototype, ['toSorted']],
  [Array, ['fromAsync']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [iterators, 'map filter take drop flatMap reduce toArray forEach some every find'.split(' ')],
]);
for (const [holder, names] of lacking) for (const name of names) Reflect.deleteProperty(holder, name);

/** What is native code on a phone has its stand-in in `phone.tsx`. */
const mockPhone = () => jest.requireActual<typeof Phone>('./phone');
jest.mock('@/platform/Camera', () => ({ Camera: mockPhone().Camera }));
jest.mock('@/platform/MapView', () => ({ MapView: mockPhone().MapView, MyMarker: mockPhone().MyMarker }));
jest.mock('@/platform/useCameraAccess', () => ({ useCameraAccess: () => 'granted' }));
jest.mock('@/platform/photoPicker', () => mockPhone().photoPicker);
jest.mock('@/platform/formFile', () => ({ formFile: mockPhone().formFile }));
jest.mock('@/platform/pictureFiles', () => ({ forgetPictures: async () => {} }));
jest.mock('@/platform/forgetWebCookies', () => ({ forgetWebCookies: jest.fn() }));
jest.mock('@/platform/photoLibrary', () => ({ showsNewestPhoto: false }));
jest.mock('@/platform/locator', () => ({ locate: mockPhone().locate }));
jest.mock('react-native-onesignal', () => ({ OneSignal: {} }));
jest.mock('@/platform/Video', () => ({ Video: () => null }));
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: () => {} },
}));

/** The phone's encrypted storage is native code; tests keep the same values in memory. */
jest.mock('@/platform/storage');

/** Glyph fonts are there from the start, so that no icon changes after a test has looked. */
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));

/** A busy machine is slow, not wrong: what a test waits for may take longer than a second. */
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 20_000 });
  return library;
});
