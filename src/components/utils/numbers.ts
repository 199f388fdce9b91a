const groupDigits = (text: string, separator: string) => text.replace(/\B(?=(\d{3})+(?!\d))/g, separator);

const wholePart =
  (separator: string) =>
  <Value>(value: Value): Value | string => {
    const whole = parseInt(String(value), 10);
    return whole ? groupDigits(String(whole), separator) : value;
  };

/** 1234567.89 -> 1.234.567. What has no whole part comes back as it is. */
export const formatMoney = wholePart('.');
/** 1234567.89 -> 1,234,567 */
export const formatCurrency = wholePart(',');

/** Groups the digits wherever they stand in the text: 1234567 -> 1,234,567 */
export const formatThousands = (value: number | string) => groupDigits(String(value), ',');

/** To two decimals. */
export const roundPercent = (value: number) => Math.round(value * 100) / 100;
