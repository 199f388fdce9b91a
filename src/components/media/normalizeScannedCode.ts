/** The code that a feature looks up, from the text that the camera read. */
export function normalizeScannedCode(text: string): string {
  const end = text.indexOf(';');
  if (end >= 0) return text.slice(0, end);
  // Some cameras report a 12-digit product code as a 13-digit one with a zero in front.
  return text.length === 13 && text.startsWith('0') ? text.slice(1) : text;
}
