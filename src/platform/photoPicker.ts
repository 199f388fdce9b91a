import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';

import type { UploadFile } from './UploadFile';
import { shrinkPhoto, type PhotoSize } from './shrinkPhoto';

export interface PhotoOptions {
  /** Photos are scaled down to fit into a square of this side, or into this size. */
  within?: number | PhotoSize;
  /** From 0 to 1. */
  quality?: number;
  /** Lets the user cut a single photo, to a square where the phone can. */
  crop?: 'square' | 'circle';
  /** Dims the app while the photos are scaled, so that no form is sent before it has them: `useOverlay().busy`. */
  busy?: <Result>(job: Promise<Result>) => Promise<Result>;
}

export class CameraRefusedError extends Error {}

const askedFor = ({ crop }: PhotoOptions): ImagePickerOptions => ({
  mediaTypes: 'images',
  allowsEditing: Boolean(crop),
  aspect: crop && [1, 1],
  shape: crop === 'circle' ? 'oval' : 'rectangle',
});

async function scaled(uris: readonly string[], { within = Infinity, quality }: PhotoOptions) {
  const size = typeof within === 'number' ? { width: within, height: within } : within;
  const files: UploadFile[] = [];
  // One at a time: a decoded photo fills a good part of a small phone's memory.
  for (const uri of uris) files.push(await shrinkPhoto(uri, size, { quality }));
  return files;
}

async function filesOf({ assets }: ImagePickerResult, options: PhotoOptions) {
  if (!assets?.length) return [];
  const files = scaled(
    assets.map(({ uri }) => uri),
    options,
  );
  return options.busy ? options.busy(files) : files;
}

/** A new photo as a JPEG file, or none when the user thinks better of it. */
export async function takePhoto(options: PhotoOptions = {}): Promise<UploadFile[]> {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new CameraRefusedError();
  return filesOf(await launchCameraAsync(askedFor(options)), options);
}

/** Photos of the phone's library as JPEG files. The system's own picker shows them, so no permission is needed. */
export const pickPhotos = async (options: PhotoOptions & { several?: boolean } = {}): Promise<UploadFile[]> =>
  filesOf(
    await launchImageLibraryAsync({
      ...askedFor(options),
      allowsMultipleSelection: options.several ?? false,
    }),
    options,
  );
