import { deviceName } from '@/platform/device';

/** Whether this phone is one of those named. */
export const checkDevice = async (names: readonly string[] | string) => names.includes(deviceName);
