const MARK = 'ITRF';
export const CODE_LENGTH = 8;

/** The code on a slip's label, whose every one begins with the same letters. */
export const readTransferCode = (label: string) => label.trim().replace(/^ITRF/i, '');

export const isTransferCode = (code: string) => code.length === CODE_LENGTH && /^[a-z\d]+$/i.test(code);

/** A request about a transfer carries the transfer's code before its text. */
export const withTransferCode = (code: string, text: string) => `${MARK}${code}|${text}`;

/** The code, if there is one, and the text without it. */
export function splitTransferCode(description: string) {
  const bar = description.lastIndexOf('|');
  return bar === MARK.length + CODE_LENGTH
    ? { transferCode: description.slice(0, bar), text: description.slice(bar + 1) }
    : { transferCode: null, text: description };
}
