import type { RevenueDetail } from '@/store/cash/CashCollection';

import { dayOf } from '../cashTexts';
import { ComparisonDialog, type ComparedLine } from './ComparisonDialog';
import { ConfirmButtons, type ConfirmProps } from './ConfirmButtons';
import { isCompared } from './isCompared';

const lineOf = (line: RevenueDetail, index: number): ComparedLine => ({
  heading: `Khoản thu hộ ${index + 1}`,
  rows: [
    ['Ngày doanh thu :', dayOf(line.date)],
    ['Doanh thu (Bao gồm ĐHOL) :', line.offlineRevenue],
    ['Doanh thu Online :', line.onlineRevenue],
    ['Khác ( Không bao gồm ĐHOL) :', line.other],
    ...(isCompared(line)
      ? ([
          ['Doanh thu ghi nhận trên AX :', line.axRevenue],
          ['Số tiền chênh lệch AX:', line.axDifference, true],
          ['Payoo :', line.payoo],
          ['Doanh thu ghi nhận trên payoo :', line.payooDB],
          ['Lệch Payoo :', line.payooDifference, true],
        ] as const)
      : []),
  ],
});

/** What the service makes of an order that was just created. The phone's back button lets the order stand. */
export const ModalConfirm = (props: ConfirmProps & { onPressGo: () => void }) => (
  <ComparisonDialog
    title="Kiểm tra lại số tiền"
    storeCode={props.order.storeCode}
    lines={props.order.revenueDetails.map(lineOf)}
    onBack={props.onPressGo}
  >
    <ConfirmButtons {...props} />
  </ComparisonDialog>
);
