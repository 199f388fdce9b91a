import { dayOf } from '../cashTexts';
import { ComparisonDialog } from './ComparisonDialog';
import { ConfirmButtons, type ConfirmProps } from './ConfirmButtons';

/** The same question as `ModalConfirm`, with the ERP's own lines alone. No screen asks it. */
export const ModalCashDifference = ({
  onPressContinue,
  ...props
}: ConfirmProps & { onPressContinue: () => void }) => (
  <ComparisonDialog
    isWarning
    title="Số tiền tạo đơn chênh lệch ghi nhận trên AX"
    storeCode={props.order.store}
    lines={(props.order.cashDifference ?? []).map((line) => ({
      heading: dayOf(line.date),
      rows: [
        ['Doanh thu trên đơn thu hộ :', line.revenue],
        ['Doanh thu ghi nhận trên AX :', line.axRevenue + line.axCashDelivery + line.axCashPas],
        ['Số tiền chênh lệch :', line.revenueDifference, true],
      ],
    }))}
    onBack={onPressContinue}
  >
    <ConfirmButtons {...props} onPressGo={onPressContinue} />
  </ComparisonDialog>
);
