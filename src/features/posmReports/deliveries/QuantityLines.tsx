import { CardLine } from '../CardLine';
import type { Quantities } from './deliveryApi';

/** How much of a material a store is to get, has got, and still waits for. */
export const QuantityLines = ({
  allocation_quantity: allocated,
  received_quantity: received,
}: Quantities) => (
  <>
    <CardLine isWide label="Số lượng phân bổ" value={allocated} />
    <CardLine isWide label="Số lượng nhận" value={received} />
    <CardLine
      isWide
      label="Số lượng chưa nhận"
      value={allocated == null || received == null ? 0 : allocated - received}
    />
  </>
);
