/** The first letter of a tote's code says what it is: a small or large box, a carton, or one of kind P. */
export const isToteBarcode = (code: string) => /^[SLCP]/.test(code);
