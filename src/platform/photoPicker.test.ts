import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';

import type * as PhotoPicker from './photoPicker';

const mockPhone = { os: 'android' };
jest.mock('./os', () => mockPhone);
jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
  requestCameraPermissionsAsync: jest.fn(),
}));
jest.mock('./shrinkPhoto', () => ({ shrinkPhoto: async (uri: string) => ({ uri }) }));

const { pickPhotos, takePhoto } = jest.requireActual<typeof PhotoPicker>('./photoPicker');

const photo = { uri: 'one.jpg' };

test.each([
  // Some of an iPhone's photos are still in the cloud when its picker closes, and nothing says that it has.
  ['ios', 'from the start', 1],
  ['android', 'once they are given', 0],
] as const)('an %s phone is busy with photos %s', async (phone, _, jobs) => {
  mockPhone.os = phone;
  let give = (_result: object) => {};
  jest
    .mocked(launchImageLibraryAsync)
    .mockReturnValue(new Promise((resolve) => (give = resolve as typeof give)) as never);
  const busy = jest.fn();
  const picked = pickPhotos({ busy: (job) => (busy(), job) });
  expect(busy).toHaveBeenCalledTimes(jobs);
  give({ canceled: false, assets: [photo] });
  expect(await picked).toEqual([photo]);
  expect(busy).toHaveBeenCalledTimes(1);
});

test('nothing is done where no photo was chosen', async () => {
  mockPhone.os = 'android';
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: true, assets: null });
  const busy = jest.fn();
  expect(await pickPhotos({ busy })).toEqual([]);
  expect(busy).not.toHaveBeenCalled();
});

test.each([
  ['camera', { granted: false }, {}],
  ['storage', { granted: true }, { code: 'ERR_USER_REJECTED_PERMISSIONS' }],
])('who refuses the %s hears of it', async (to, access, failure) => {
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValue(access as never);
  jest.mocked(launchCameraAsync).mockRejectedValue(Object.assign(new Error(), failure));
  await expect(takePhoto()).rejects.toMatchObject({ to });
});
