/** The whole centimetres of a typed size; nothing where it is no size. */
export function sizeOf(text: string) {
  const size = /^\d+(\.\d*)?$/.test(text.trim()) ? Math.trunc(Number(text)) : 0;
  return size > 0 && Number.isSafeInteger(size) ? size : null;
}
