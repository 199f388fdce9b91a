import { Button } from '@/components/buttons/Button';
import type { CashCollection, RevenueDetail } from '@/store/cash/CashCollection';

import { dayOf } from '../cashTexts';
import { ComparisonDialog } from './ComparisonDialog';
import { isCompared } from './isCompared';

interface Props {
  order: CashCollection;
  onRequestClose: () => void;
}

const PENDING = 'Đang cập nhật';

function lineOf(line: RevenueDetail) {
  const known = (amount?: number) => (isCompared(line) ? amount : PENDING);
  return {
    heading: dayOf(line.date),
    rows: [
      ['Doanh thu trên đơn thu hộ :', line.offlineRevenue + line.onlineRevenue],
      ['Doanh thu ghi nhận trên AX :', known(line.axRevenue)],
      ['Số tiền chênh lệch AX:', known(line.axDifference), true],
      ['Payoo:', known(line.payoo)],
      ['Doanh thu ghi nhận trên Payoo:', known(line.payooDB)],
      ['Lệch Payoo:', known(line.payooDifference), true],
      ['Tổng lệch:', known(line.totalDifference), true],
    ],
  } as const;
}

/** How an order of the list differs from the ERP. */
export const ModalDiffFromAx = ({ order, onRequestClose }: Props) => (
  <ComparisonDialog
    isWarning
    title="Số tiền tạo đơn chênh lệch ghi nhận trên AX"
    storeCode={order.storeCode}
    lines={order.revenueDetails.map(lineOf)}
    onBack={onRequestClose}
  >
    <Button text="Đóng" onPress={onRequestClose} />
  </ComparisonDialog>
);
