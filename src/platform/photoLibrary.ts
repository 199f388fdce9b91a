import { AssetField, MediaType, Query, requestPermissionsAsync } from 'expo-media-library';

import { os } from './os';

/** One photo of the phone's library. */
export interface LibraryPhoto {
  node: { image: { uri: string } };
}

/** Androids show photos only in the system's own picker. */
export const showsNewestPhoto = os === 'ios';

/** The newest photos first, or null when the user refuses to show them. */
export async function newestPhotos(count: number): Promise<LibraryPhoto[] | null> {
  const { granted } = await requestPermissionsAsync(false, ['photo']);
  if (!granted) return null;
  const photos = await new Query()
    .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
    .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
    .limit(count)
    .exe();
  // An id is an address that can be shown at once; the file's own may first have to be fetched from the cloud.
  return photos.map(({ id }) => ({ node: { image: { uri: id } } }));
}
