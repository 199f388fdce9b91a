import type { UploadFile } from '@/platform/UploadFile';

/** What the camera screens hand back: a scaled-down picture with its `filename`, or a small one as it was taken. */
export interface PickedImage {
  uri: string;
  filename?: string;
  width?: number;
  height?: number;
  /** The picture itself, as Base64 text. */
  base64?: string;
}

/** The picture as a file that can be sent. */
export function uploadFileOf({ uri, filename }: PickedImage): UploadFile {
  const name = filename ?? uri.slice(uri.lastIndexOf('/') + 1);
  return { uri, name, type: /\.png$/i.test(name) ? 'image/png' : 'image/jpeg' };
}
