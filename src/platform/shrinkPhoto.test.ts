import { forgetPicture } from './pictureFiles';
import { shrinkPhoto } from './shrinkPhoto';

/** What the phone holds in its memory. */
const held = new Set<object>();

class MockPart {
  constructor(
    private width: number,
    private height: number,
  ) {
    held.add(this);
  }
  release() {
    held.delete(this);
  }
  resize(size: object) {
    return Object.assign(this, size);
  }
  async renderAsync() {
    return new MockPart(this.width, this.height);
  }
  async saveAsync() {
    if (this.width === 1) throw new Error('The phone is full');
    return { uri: `file:///cache/${this.width}x${this.height}.jpg` };
  }
}

jest.mock('./pictureFiles', () => ({ forgetPicture: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: {
    manipulate: ({ width = 4000, height = 3000 }: { width?: number; height?: number }) =>
      new MockPart(width, height),
  },
}));

test.each([
  [{ width: 800, height: 800 }, '800x600.jpg'],
  [{ width: 900, height: 1200, mayTurn: true }, '1200x900.jpg'],
  [{ width: Infinity, height: Infinity }, '4000x3000.jpg'],
])('of a photo, the phone keeps nothing but one that fits into %p', async (within, name) => {
  expect(await shrinkPhoto('file:///cache/photo.heic', within)).toMatchObject({ name, type: 'image/jpeg' });
  expect(forgetPicture).toHaveBeenCalledWith('file:///cache/photo.heic');
  expect(held.size).toBe(0);
});

test('a photo that can’t be made smaller stays, but not in the memory', async () => {
  jest.mocked(forgetPicture).mockClear();
  await expect(shrinkPhoto('file:///cache/photo.heic', { width: 1, height: 1 })).rejects.toThrow();
  expect(forgetPicture).not.toHaveBeenCalled();
  expect(held.size).toBe(0);
});
