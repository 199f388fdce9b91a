import { formFile } from '@/platform/formFile';

import type * as phone from '../../jest/phone';
import { withBackend } from '../../jest/withBackend';
import { uploadMedia } from './calls/uploadMedia';
import { UploadImageApi } from './calls/UploadImageApi';

jest.mock('@/platform/formFile', () => ({
  formFile: jest.fn(jest.requireActual<typeof phone>('../../jest/phone').formFile),
}));

const current = withBackend();
const photo = { uri: 'file:///1.jpg', name: '1.jpg', type: 'image/jpeg' };

describe.each([
  ['the media service', () => uploadMedia([photo])],
  ['a REST service', () => UploadImageApi([photo], 'campain')],
])('a photo for %s', (_, upload) => {
  it('that the phone has cleared away is no lost connection', async () => {
    jest.mocked(formFile).mockRejectedValueOnce(new Error('No such file'));
    await expect(upload()).rejects.toThrow('Có ảnh không còn trong bộ nhớ của máy');
  });

  it('is named as the reason where it is too large', async () => {
    current.backend.fail('*', 413, 1);
    await expect(upload()).rejects.toThrow('Ảnh quá dung lượng');
  });
});
