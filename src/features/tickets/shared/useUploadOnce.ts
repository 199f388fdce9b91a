import { useRef } from 'react';

import { inSession } from '@/data/authFailure';
import type { UploadFile } from '@/platform/UploadFile';

type Upload = (photos: readonly UploadFile[]) => Promise<readonly string[]>;

/** A photo that has arrived is not uploaded again, whatever fails after it and whatever other photos join it. */
export function useUploadOnce(upload: Upload): Upload {
  const urlOf = useRef(new Map<string, string>());
  return async (photos) => {
    const missing = photos.filter(({ uri }) => !urlOf.current.has(uri));
    const urls = missing.length > 0 ? await inSession(upload(missing)) : [];
    missing.forEach(({ uri }, index) => urlOf.current.set(uri, urls[index]!));
    return photos.map(({ uri }) => urlOf.current.get(uri)!);
  };
}
