import { launchImageLibraryAsync } from 'expo-image-picker';

import type * as PhotoPicker from './photoPicker';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('./shrinkPhoto', () => ({ shrinkPhoto: async (uri: string) => ({ uri }) }));

const { pickPhotos } = jest.requireActual<typeof PhotoPicker>('./photoPicker');

test.each([
  ['while the chosen photos are scaled', ['one.jpg', 'two.jpg'], 1],
  ['not when none was chosen', [], 0],
])('the app is busy %s', async (_, uris, times) => {
  const assets = uris.length > 0 ? uris.map((uri) => ({ uri })) : null;
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: !assets, assets } as never);
  const busy = jest.fn();
  await pickPhotos({ busy: (job) => (busy(), job) });
  expect(busy).toHaveBeenCalledTimes(times);
});
