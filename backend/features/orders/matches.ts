export const includes = (text: string | null | undefined, part: string | null | undefined) =>
  !part || (text ?? '').toLowerCase().includes(part.trim().toLowerCase());

/** Whether a day or a time lies between two days, both included; either end may stay open. */
export const isBetween = (day: string, from?: string | null, to?: string | null) =>
  day.slice(0, 10) >= (from ?? '') && day.slice(0, 10) <= (to ?? '9999');
