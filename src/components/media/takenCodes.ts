/** A camera loses sight of a code now and then. Only after this time, in milliseconds, the code has left the picture. */
export const GONE_AFTER = 1200;
/** A camera that is turned on again has its first picture after about this long. */
const CAMERA_START = 1500;

export type TakenCodes = ReturnType<typeof createTakenCodes>;

/** The codes that were read and may still lie before the camera, so that none is read again by itself. */
export function createTakenCodes() {
  const seenAt = new Map<string, number>();
  let last: string | undefined;

  return {
    add(code: string) {
      last = code;
      seenAt.set(code, Date.now());
    },

    /** To be asked about everything the camera reads: what is seen again hasn't left. */
    isStillThere(code: string) {
      const isThere = Date.now() - (seenAt.get(code) ?? -Infinity) < GONE_AFTER;
      if (isThere) seenAt.set(code, Date.now());
      else seenAt.delete(code);
      return isThere;
    },

    /** The camera is turned on again, perhaps before the code that it read last. */
    restart() {
      seenAt.clear();
      if (last !== undefined) seenAt.set(last, Date.now() + CAMERA_START);
    },

    forget() {
      seenAt.clear();
      last = undefined;
    },
  };
}
