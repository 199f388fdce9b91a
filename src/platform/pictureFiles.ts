/** Where the camera, the photo picker, and what scales their photos leave their files. */
const folders = ['Camera', 'ImagePicker', 'ImageManipulator'];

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
