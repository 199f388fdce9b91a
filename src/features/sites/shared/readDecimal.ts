/** "7,5" and "7.5" are the same on a Vietnamese phone. Anything but a plain positive number gives nothing. */
export function readDecimal(text: string) {
  const plain = text.trim().replace(',', '.');
  const value = Number(plain);
  return /^\d+(\.\d+)?$/.test(plain) && value > 0 ? value : undefined;
}
