const plain = (text?: string | null) =>
  (text ?? '').normalize('NFC').trim().replace(/\s+/g, ' ').toLowerCase();

/** Whether a service has kept what was typed: it may have tidied blanks and capitals. */
export const isSameWriting = (one?: string | null, other?: string | null) => plain(one) === plain(other);
