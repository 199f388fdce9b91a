import dayjs from 'dayjs';

import { Button } from '@/components/buttons/Button';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { formatMoney } from '@/components/utils/numbers';

export interface RevenueDay {
  transDate: string;
  totalRevenueByDate: number;
}

interface Props {
  days: readonly RevenueDay[];
  onClose: () => void;
}

export const RevenueDialog = ({ days, onClose }: Props) => (
  <DialogContainer visible onBack={onClose}>
    <DialogCard title="Doanh thu từng ngày" footer={<Button text="Đóng" onPress={onClose} />}>
      {days.map(({ transDate, totalRevenueByDate }) => (
        <TextValueSpaceBetween
          key={transDate}
          text={dayjs(transDate).format('DD-MM-YYYY')}
          value={`+ ${formatMoney(totalRevenueByDate)}đ`}
        />
      ))}
    </DialogCard>
  </DialogContainer>
);
