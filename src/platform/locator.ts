import * as Location from 'expo-location';

import { LocationFailure } from './LocationFailure';
import { os } from './os';

export interface Position {
  coords: { latitude: number; longitude: number };
}

const TIMEOUT = 15_000;
const MAXIMUM_AGE = 7_000;

/** The location library's errors by the numbers that the app tells apart. All others mean: no position. */
const codes: Record<string, number> = {
  ERR_LOCATION_UNAUTHORIZED: 1,
  ERR_DENIED_FOREGROUND_LOCATION_PERMISSION: 1,
  // Only Google Play services reject a request.
  ERR_LOCATION_REQUEST_REJECTED: 4,
  ERR_LOCATION_SETTINGS_UNSATISFIED: 5,
};

function asFailure(error: unknown): LocationFailure {
  if (error instanceof LocationFailure) return error;
  const { code = '', message = '' } = (error ?? {}) as { code?: string; message?: string };
  return new LocationFailure(codes[code] ?? 2, message);
}

async function askForPermission() {
  const permission = await Location.requestForegroundPermissionsAsync().catch(() => null);
  // An approximate position lies kilometres away from the store.
  const isApproximate = permission?.android?.accuracy === 'coarse' || permission?.ios?.accuracy === 'reduced';
  const isGranted = permission?.granted && !isApproximate;
  if (!isGranted) throw new LocationFailure(os === 'android' ? 'denied' : 1, 'Permission request denied');
}

async function takeFix(): Promise<Position> {
  const recent = await Location.getLastKnownPositionAsync({ maxAge: MAXIMUM_AGE, requiredAccuracy: 50 });
  return recent ?? Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High });
}

/** One fix of high accuracy, within 15 seconds, after asking for the permission where it is missing. */
export async function locate(): Promise<Position> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    // The clock starts after the prompt: reading it may take a while.
    await askForPermission();
    const tooLate = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new LocationFailure(3, 'Timeout')), TIMEOUT);
    });
    return await Promise.race([takeFix(), tooLate]);
  } catch (error) {
    throw asFailure(error);
  } finally {
    clearTimeout(timer);
  }
}
