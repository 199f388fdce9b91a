import { LocationFailure } from './LocationFailure';
import type { Position } from './locator';
import { os } from './os';

const DENIED = 1;

/** The browser's own position, which answers a refused prompt as the test phone would. */
export const locate = () =>
  new Promise<Position>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      resolve,
      ({ code, message }) =>
        reject(new LocationFailure(code === DENIED && os === 'android' ? 'denied' : code, message)),
      { enableHighAccuracy: true, timeout: 15_000, maximumAge: 7_000 },
    ),
  );
