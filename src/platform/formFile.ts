import { File } from 'expo-file-system';

import type { UploadFile } from './UploadFile';

/** What a multipart form takes as a file: the phone's `fetch` wants to read it itself when it sends the form. */
export async function formFile({ uri, name, type }: UploadFile): Promise<Blob> {
  const file = new File(uri);
  return { name, type, bytes: () => file.bytes() } as unknown as Blob;
}
