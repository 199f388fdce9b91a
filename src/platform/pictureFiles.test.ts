import { existsSync, mkdirSync, mkdtempSync, readdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

import { forgetPictures, keepMapPicture } from './pictureFiles';

jest.unmock('./pictureFiles');

const mockPhone = mkdtempSync(join(tmpdir(), 'phone-'));
const cache = join(mockPhone, 'Caches');
const documents = join(mockPhone, 'Documents');
const mockFiles = { basename, existsSync, fileURLToPath, join, mkdirSync, pathToFileURL, renameSync, rmSync };
const mockImage = { clearMemoryCache: jest.fn(), clearDiskCache: jest.fn() };

jest.mock('expo-file-system', () => {
  class Directory {
    readonly path: string;
    constructor(...parts: string[]) {
      this.path = parts.join('/');
    }
    get exists() {
      return mockFiles.existsSync(this.path);
    }
    create({ idempotent }: { idempotent: boolean }) {
      mockFiles.mkdirSync(this.path, { recursive: idempotent });
    }
    delete() {
      mockFiles.rmSync(this.path, { recursive: true });
    }
  }
  /** Takes a path or an address, and gives its address: wherever the file has been moved. */
  class File {
    private path: string;
    constructor(address: string) {
      this.path = address.startsWith('/') ? address : mockFiles.fileURLToPath(address);
    }
    get uri() {
      return mockFiles.pathToFileURL(this.path).href;
    }
    async move({ path }: Directory) {
      const target = mockFiles.join(path, mockFiles.basename(this.path));
      mockFiles.renameSync(this.path, target);
      this.path = target;
    }
  }
  return { Paths: { cache: `${mockPhone}/Caches` }, Directory, File };
});
jest.mock('expo-image', () => ({ Image: mockImage }));

test('photos and pictures of maps leave the phone, and nothing else does', async () => {
  for (const folder of ['Camera', 'ImageManipulator', 'http-cache']) {
    mkdirSync(join(cache, folder), { recursive: true });
    writeFileSync(join(cache, folder, 'a'), '');
  }
  // iPhones' maps leave their pictures among the documents and give a path, Androids' in the cache with an address.
  mkdirSync(documents);
  const left = [join(documents, 'mlrn-snapshot-1.png'), pathToFileURL(join(cache, 'BitmapUtils1.png')).href];
  for (const address of left) {
    writeFileSync(address.startsWith('/') ? address : fileURLToPath(address), '');
    expect(existsSync(fileURLToPath(await keepMapPicture(address)))).toBe(true);
  }

  await forgetPictures();
  expect([...readdirSync(cache), ...readdirSync(documents)]).toEqual(['http-cache']);
  expect(mockImage.clearDiskCache).toHaveBeenCalled();
});
