const isPosition = /^(lat|lng|latitude|longitude)$/;

const withoutAims = (field: string, value: unknown) =>
  isPosition.test(field) || (typeof value === 'object' && value !== null && 'uri' in value) ? null : value;

/** Tells two contents apart by 53 bits, without holding a word of them. */
export const fingerprint = (content: unknown) => hash(JSON.stringify(content) ?? '');

/**
 * The same, whatever the camera was aimed at and the finger on a map: a photo that is taken again is another file, and a
 * place that is found again lies a step beside.
 */
export const fingerprintOfWords = (content: unknown) => hash(JSON.stringify(content, withoutAims) ?? '');

function hash(text: string): string {
  let [high, low] = [0xdeadbeef, 0x41c6ce57];
  for (let index = 0; index < text.length; index += 1) {
    const code = text.charCodeAt(index);
    high = Math.imul(high ^ code, 2654435761);
    low = Math.imul(low ^ code, 1597334677);
  }
  high = Math.imul(high ^ (high >>> 16), 2246822507) ^ Math.imul(low ^ (low >>> 13), 3266489909);
  low = Math.imul(low ^ (low >>> 16), 2246822507) ^ Math.imul(high ^ (high >>> 13), 3266489909);
  return (4294967296 * (2097151 & low) + (high >>> 0)).toString(36);
}
