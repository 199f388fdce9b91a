import { requireOptionalNativeModule } from 'expo';

const bridge = requireOptionalNativeModule<{ ask: () => Promise<boolean> }>('OverlayPermission');

/** Asks Android whether the app may draw over other apps, and gives the answer. */
export async function askForDispalayOverOtherAppsPermission(): Promise<boolean> {
  try {
    return (await bridge?.ask()) ?? false;
  } catch {
    return false;
  }
}
