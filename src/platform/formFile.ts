import { File } from 'expo-file-system';

import type { UploadFile } from './UploadFile';

/**
 * What a multipart form takes as a file. It is read before the form is sent: one that the phone has cleared away would
 * else pass for a lost connection.
 */
export async function formFile({ uri, name, type }: UploadFile): Promise<Blob> {
  const content = await new File(uri).bytes();
  return { name, type, bytes: async () => content } as unknown as Blob;
}
