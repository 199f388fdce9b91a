import { existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { forgetPictures } from './pictureFiles';

jest.unmock('./pictureFiles');

const mockCache = mkdtempSync(join(tmpdir(), 'phone-'));
const mockRemove = (path: string) => rmSync(path, { recursive: true });
const mockExists = existsSync;
const mockImage = { clearMemoryCache: jest.fn(), clearDiskCache: jest.fn() };

jest.mock('expo-file-system', () => ({
  Paths: { cache: mockCache },
  Directory: class {
    private readonly path: string;
    constructor(...parts: string[]) {
      this.path = parts.join('/');
    }
    get exists() {
      return mockExists(this.path);
    }
    delete() {
      mockRemove(this.path);
    }
  },
}));
jest.mock('expo-image', () => ({ Image: mockImage }));

test('photos leave the phone, and nothing else does', async () => {
  for (const folder of ['Camera', 'ImageManipulator', 'http-cache']) {
    mkdirSync(join(mockCache, folder));
    writeFileSync(join(mockCache, folder, 'a'), '');
  }
  await forgetPictures();
  expect(readdirSync(mockCache)).toEqual(['http-cache']);
  expect(mockImage.clearDiskCache).toHaveBeenCalled();
});
