import { formatNumber } from '@/components/utils/numbers';

import { readDecimal } from './readDecimal';

/** Reads a length or an area. Nobody measures these to a thousandth: "1.110" is read as 1110. */
export const readSize = (text: string) =>
  readDecimal(
    text.trim().replace(/^[1-9]\d{0,2}([.,]\d{3})+(?![^.,])/, (grouped) => grouped.replace(/\D/g, '')),
  );

/** How a length or an area stands in its field, so that `readSize` reads the same number again. */
export const sizeText = (size?: number | null) =>
  size ? formatNumber(size, { decimals: 6 }).replace(/\.\d{3}$/, '$&0') : '';
