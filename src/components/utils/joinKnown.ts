/** "51C-818.02 - Phan Minh Phúc": the parts that are known, with a mark between them. */
export const joinKnown = (parts: readonly (string | number | null | undefined)[], mark = ' - ') =>
  parts.filter((part) => part != null && part !== '').join(mark);
