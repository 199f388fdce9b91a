import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import { forgetPicture } from './pictureFiles';
import type { UploadFile } from './UploadFile';

export interface PhotoSize {
  width: number;
  height: number;
  /** The size is that of an upright photo; one that lies on its side takes it turned. */
  mayTurn?: boolean;
}

interface ShrinkOptions {
  format?: 'jpeg' | 'png';
  /** From 0 to 1. */
  quality?: number;
}

const extensions = { jpeg: 'jpg', png: 'png' };

/**
 * Puts in a photo's place one that is scaled down (never up) to fit into the given size, whatever format it had. The
 * phone keeps the photo itself only if that fails.
 */
export async function shrinkPhoto(
  uri: string,
  within: PhotoSize,
  { format = 'jpeg', quality = 0.8 }: ShrinkOptions = {},
): Promise<UploadFile> {
  /** Each of them keeps the whole photo in memory, 50 MB and more, until it is released. */
  const held: { release: () => void }[] = [];
  const hold = <Part extends { release: () => void }>(part: Part) => {
    held.push(part);
    return part;
  };
  try {
    const original = hold(await hold(ImageManipulator.manipulate(uri)).renderAsync());
    const isTurned = within.mayTurn && original.width > original.height;
    const [width, height] = isTurned ? [within.height, within.width] : [within.width, within.height];
    const scale = Math.min(1, width / original.width, height / original.height);
    const resized = hold(ImageManipulator.manipulate(original)).resize({
      width: Math.round(original.width * scale),
      height: Math.round(original.height * scale),
    });
    const saved = await hold(await resized.renderAsync()).saveAsync({
      format: format === 'png' ? SaveFormat.PNG : SaveFormat.JPEG,
      compress: quality,
    });
    await forgetPicture(uri);

    const name = saved.uri.slice(saved.uri.lastIndexOf('/') + 1);
    return {
      uri: saved.uri,
      // A browser's addresses have no extension.
      name: name.includes('.') ? name : `${name}.${extensions[format]}`,
      type: `image/${format}`,
    };
  } finally {
    held.forEach((part) => part.release());
  }
}
