/** The number of a seal, which closes a plastic tote. */
export const isSealBarcode = (code: string) => /^[0-9]+$/.test(code) || code.toUpperCase().includes('TLQ');
