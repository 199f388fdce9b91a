import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';

import { ExpectedFailure } from './ExpectedFailure';
import { os } from './os';
import type { UploadFile } from './UploadFile';
import { shrinkPhoto, type PhotoSize } from './shrinkPhoto';

export interface PhotoOptions {
  /** Photos are scaled down to fit into a square of this side, or into this size. */
  within?: number | PhotoSize;
  /** From 0 to 1. */
  quality?: number;
  /** Lets the user cut a single photo, to a square where the phone can. */
  crop?: 'square' | 'circle';
  /** Dims the app until the photos are there, so that no form is sent without them: `useOverlay().busy`. */
  busy?: <Result>(job: Promise<Result>) => Promise<Result>;
}

export class AccessRefusedError extends ExpectedFailure {
  constructor(readonly to: 'camera' | 'storage') {
    super();
  }
}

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

async function filesOf(picked: Promise<ImagePickerResult>, options: PhotoOptions) {
  const { busy = (job) => job } = options;
  const read = ({ assets }: ImagePickerResult) => scaled(assets?.map(({ uri }) => uri) ?? [], options);
  // An iPhone closes its picker before the photos are there, and doesn't say so: some come from the cloud only now.
  if (os === 'ios') return busy(picked.then(read));
  const result = await picked;
  return result.canceled ? [] : busy(read(result));
}

/** An Android up to 9 asks for its storage, too, before it opens the camera. */
function explain(error: { code?: string }): never {
  throw error.code === 'ERR_USER_REJECTED_PERMISSIONS' ? new AccessRefusedError('storage') : error;
}

/** A new photo as a JPEG file, or none when the user thinks better of it. */
export async function takePhoto(options: PhotoOptions = {}): Promise<UploadFile[]> {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new AccessRefusedError('camera');
  return filesOf(launchCameraAsync(askedFor(options)).catch(explain), options);
}

/** Photos of the phone's library as JPEG files. The system's own picker shows them, so no permission is needed. */
export const pickPhotos = async (options: PhotoOptions & { several?: boolean } = {}): Promise<UploadFile[]> =>
  filesOf(
    launchImageLibraryAsync({
      ...askedFor(options),
      allowsMultipleSelection: options.several ?? false,
    }),
    options,
  );
