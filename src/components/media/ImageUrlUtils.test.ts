import { ImageUrlUtils } from './ImageUrlUtils';

it.each([
  ['https://anh.vn/panadol.jpg', 'https://anh.vn/panadol_s.jpg'],
  ['https://anh.vn/panadol.jpeg', 'https://anh.vn/panadol._sjpeg'],
  ['.jpg', '.jpg'],
  ['', ''],
  [undefined, undefined],
  [null, null],
])('finds the small variant of %s', (url, small) => {
  expect(ImageUrlUtils.getUrl(url, '_s')).toBe(small);
});
