/** A size as the cards write it. */
export const metres = (value?: number | null) => (value == null ? '-' : `${value}m`);
