import { roundedValue } from '@/components/utils/numbers';

import type { TransferLine } from '../TransferOrder';

const isShipped = ({ qty_shipped, conversion_qty_shipped }: TransferLine) =>
  Number(conversion_qty_shipped) > 0 || Number(qty_shipped) > 0;

const hasNone = ({ qty_shipped, conversion_qty_shipped }: TransferLine) =>
  qty_shipped === 0 || conversion_qty_shipped === 0;

/** What was shipped, then what was ordered but not shipped. A line without any quantity says nothing. */
export const linesInOrder = (lines: readonly TransferLine[]) => [
  ...lines.filter(isShipped),
  ...lines.filter((line) => !isShipped(line) && hasNone(line)),
];

/** How much of it was shipped: in the larger unit, if there is one. */
export const quantityOf = (line: TransferLine) =>
  Number(line.conversion_qty_shipped) > 0
    ? `${roundedValue(line.conversion_qty_shipped)} ${line.conversion_unit_shipped ?? ''}`
    : `${roundedValue(line.qty_shipped) ?? ''} ${line.unit_id ?? ''}`;
