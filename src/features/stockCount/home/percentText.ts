/** A share in per cent, with two decimals unless it is a whole number: 33.33, 50. */
export function percentText(part: number, whole: number) {
  const percent = whole > 0 ? (part / whole) * 100 : 0;
  return Number.isInteger(percent) ? String(percent) : percent.toFixed(2);
}
