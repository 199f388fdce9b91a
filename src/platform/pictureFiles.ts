const MAPS = 'Maps';

/** Where the camera, the photo picker, and what scales their photos leave their files; and pictures of maps. */
const folders = ['Camera', 'ImagePicker', 'ImageManipulator', MAPS];

/** Takes over a picture that a map has left somewhere on the phone, and gives its new address. */
export async function keepMapPicture(address: string): Promise<string> {
  const { Directory, File, Paths } = await import('expo-file-system');
  const folder = new Directory(Paths.cache, MAPS);
  folder.create({ idempotent: true });
  const picture = new File(address);
  await picture.move(folder);
  return picture.uri;
}

/** Takes one photo off the phone, of which a smaller one is left. A day's photos would else fill it. */
export async function forgetPicture(address: string) {
  const { File } = await import('expo-file-system');
  try {
    new File(address).delete();
  } catch {
    // The phone itself clears these folders at times.
  }
}

/** Takes off the phone what the app has photographed, picked or loaded: it may show somebody's illness. */
export async function forgetPictures() {
  const { Directory, Paths } = await import('expo-file-system');
  for (const name of folders) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
  const { Image } = await import('expo-image');
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
}
