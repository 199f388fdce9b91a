import * as Location from 'expo-location';

import { LocationFailure } from './LocationFailure';
import { os } from './os';
import { isSeen, onAppState } from './useIsForeground';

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

/** An approximate position lies kilometres away from the store. */
const isPrecise = ({ granted, android, ios }: Location.LocationPermissionResponse) =>
  granted && android?.accuracy !== 'coarse' && ios?.accuracy !== 'reduced';

/** How long after its question the phone has given the answer, in milliseconds. */
const ANSWERED = 1000;

/** An iPhone that is locked puts its question away, and gives no answer, ever. The app is in front again all the same. */
async function ask() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stopWatching = () => {};
  const isOver = new Promise<void>((resolve) => {
    stopWatching = onAppState(() => {
      clearTimeout(timer);
      if (isSeen()) timer = setTimeout(resolve, ANSWERED);
    });
  });
  try {
    return await Promise.race([
      Location.requestForegroundPermissionsAsync(),
      isOver.then(Location.getForegroundPermissionsAsync),
    ]);
  } finally {
    clearTimeout(timer);
    stopWatching();
  }
}

async function askForPermission() {
  // Android leaves the app for a moment even where nothing has to be asked any more.
  const isGranted = isPrecise(await Location.getForegroundPermissionsAsync()) || isPrecise(await ask());
  if (!isGranted) throw new LocationFailure(os === 'android' ? 'denied' : 1, 'Permission request denied');
}

/** Android offers to turn on what finds a position indoors, too. Who declines that still has the satellites. */
async function turnOn() {
  try {
    await Location.enableNetworkProviderAsync();
  } catch (error) {
    if (!(await Location.hasServicesEnabledAsync())) throw error;
  }
}

let readiness: Promise<void> | undefined;

/** Several searches at once ask one question: an iPhone answers but the last. */
const getReady = () =>
  (readiness ??= askForPermission()
    .then(turnOn)
    .finally(() => (readiness = undefined)));

async function takeFix(): Promise<Position> {
  const recent = await Location.getLastKnownPositionAsync({ maxAge: MAXIMUM_AGE, requiredAccuracy: 50 });
  return (
    recent ??
    Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High, mayShowUserSettingsDialog: false })
  );
}

/** One fix of high accuracy, within 15 seconds, after asking for what is missing. */
export async function locate(): Promise<Position> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    // The clock starts after all questions: reading them may take a while.
    await getReady();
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
