import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';

import { formFile } from './formFile';

jest.unmock('./formFile');

/** Files that hold their own address, but for one that is gone. */
jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({
    async bytes() {
      if (uri.includes('cleared')) throw new Error('No such file');
      return new TextEncoder().encode(uri);
    },
  })),
}));

/** The phone's own form; Node's takes other files. */
const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
const PhoneForm = installFormDataPatch(
  jest.requireActual('react-native/Libraries/Network/FormData').default,
) as typeof FormData;

test('the phone sends a photo with its name, its type and its content', async () => {
  const form = new PhoneForm();
  form.append('images[]', await formFile({ uri: 'file:///1.jpg', name: 'kệ 1.jpg', type: 'image/jpeg' }));

  const { body } = await convertFormDataAsync(form, 'edge');
  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--edge',
    'content-disposition: form-data; name="images[]"; filename="k%E1%BB%87%201.jpg"',
    'content-type: image/jpeg',
    '',
    'file:///1.jpg',
    '--edge--',
    '',
  ]);
});

test('a file that is gone is missed before anything is sent', async () => {
  await expect(formFile({ uri: 'file:///cleared.jpg', name: '1.jpg', type: 'image/jpeg' })).rejects.toThrow();
});
