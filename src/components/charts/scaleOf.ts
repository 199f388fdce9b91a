/** The marks of a value axis from 0 on: two to five, at round whole numbers, the last one at or above every value. */
export function scaleOf(values: readonly number[]): number[] {
  const highest = Math.max(1, ...values);
  const rough = highest / 4;
  const power = 10 ** Math.floor(Math.log10(rough));
  const step = Math.max(1, ([1, 2, 5].find((digit) => digit * power >= rough) ?? 10) * power);
  return Array.from({ length: Math.ceil(highest / step) + 1 }, (_, index) => index * step);
}
