import { uploadMedia } from './calls/uploadMedia';
import { UploadImageApi } from './calls/UploadImageApi';

jest.mock('@/platform/formFile', () => ({ formFile: () => Promise.reject(new Error('No such file')) }));

const photo = { uri: 'file:///cleared.jpg', name: 'cleared.jpg', type: 'image/jpeg' };

test.each([
  ['the media service', () => uploadMedia([photo])],
  ['another', () => UploadImageApi([photo], 'campain')],
])('a photo that the phone has cleared away is no lost connection to %s', async (_, upload) => {
  await expect(upload()).rejects.toThrow('Có ảnh không còn trong bộ nhớ của máy');
});
