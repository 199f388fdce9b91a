import { useRef } from 'react';

import { inSession } from '@/data/authFailure';
import type { UploadFile } from '@/platform/UploadFile';

type Upload = (photos: readonly UploadFile[]) => Promise<readonly string[]>;

/** Photos that have arrived are not uploaded again when only what came after them has failed. */
export function useUploadOnce(upload: Upload): Upload {
  const last = useRef<{ names: string; urls: readonly string[] }>(null);
  return async (photos) => {
    const names = photos.map(({ uri }) => uri).join();
    if (last.current?.names !== names) last.current = { names, urls: await inSession(upload(photos)) };
    return last.current.urls;
  };
}
