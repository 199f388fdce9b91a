import { useEffect, useRef, useState } from 'react';

import { askForCameraAccess, hasCameraAccess } from './cameraAccess';
import { useIsForeground } from './useIsForeground';

export type CameraAccess = 'unknown' | 'granted' | 'refused';

/** Asks for the camera once, and notices when the user comes back from the settings having granted it. */
export function useCameraAccess(): CameraAccess {
  const isForeground = useIsForeground();
  const [access, setAccess] = useState<CameraAccess>('unknown');
  const wasAsked = useRef(false);

  useEffect(() => {
    if (!isForeground) return;
    let isCurrent = true;

    async function findOut() {
      if (await hasCameraAccess()) return true;
      if (wasAsked.current) return false;
      wasAsked.current = true;
      return askForCameraAccess();
    }
    findOut()
      .catch(() => false)
      .then((isGranted) => isCurrent && setAccess(isGranted ? 'granted' : 'refused'));

    return () => {
      isCurrent = false;
    };
  }, [isForeground]);

  return access;
}
