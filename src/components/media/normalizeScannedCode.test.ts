import { normalizeScannedCode } from './normalizeScannedCode';

it.each([
  ['0893458806305', '893458806305'],
  ['8934588063053', '8934588063053'],
  ['089345880630', '089345880630'],
  ['08934588063053', '08934588063053'],
  ['SKU1;0893458806305;2', 'SKU1'],
  ['0893458806305;lô 12', '0893458806305'],
  [';SKU1', ''],
  [' Sku 1 ', ' Sku 1 '],
])('turns the text "%s" into the code "%s"', (text, code) => {
  expect(normalizeScannedCode(text)).toBe(code);
});
