import { launchImageLibraryAsync } from 'expo-image-picker';

import type * as PhotoPicker from './photoPicker';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('./shrinkPhoto', () => ({ shrinkPhoto: async (uri: string) => ({ uri }) }));

const { pickPhotos } = jest.requireActual<typeof PhotoPicker>('./photoPicker');

test.each([
  ['while the chosen photos are scaled', ['one.jpg', 'two.jpg'], 1],
  ['not when none was chosen', [], 0],
])('the app is busy %s', async (_, uris, times) => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets: uris.map((uri) => ({ uri })) } as never);
  const busy = jest.fn();
  await pickPhotos({ busy: (job) => (busy(), job) });
  expect(busy).toHaveBeenCalledTimes(times);
});
