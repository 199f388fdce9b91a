import { TurboModuleRegistry, type TurboModule } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(onCleared: () => void): void;
}

/** Takes from the phone what services and web pages have left there; on Android private ones do, too. */
export function forgetWebCookies() {
  TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => {});
}
