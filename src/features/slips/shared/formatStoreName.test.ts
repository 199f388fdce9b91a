import { formatStoreName, getStoresDifferentFrom } from './formatStoreName';

test.each([
  ['', ''],
  ['AA', 'AA'],
  ['AA BB', 'AA , BB'],
  ['AA BB AA', 'AA , BB'],
  ['AA BB CC DD', 'AA,BB và 2 cửa hàng khác.'],
])('goods for "%s" go to "%s"', (codes, line) => {
  const parts = codes
    .split(' ')
    .map((code) => ({ store: code ? { db_id: code.charCodeAt(0), code } : null }));
  expect(formatStoreName(getStoresDifferentFrom(parts))).toBe(line);
});
