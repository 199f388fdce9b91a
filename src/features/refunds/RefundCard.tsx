import type { Dayjs } from 'dayjs';

import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { formatMoney } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { RefundAmountData } from './useRefund';

const WEEKS = ['week_1', 'week_2', 'week_3', 'week_4'] as const;

/** Without what is less than a đồng; nothing where the service names no amount. */
const amountText = (part: RefundAmountData['month']) =>
  part?.amount == null ? '' : `${formatMoney(Math.trunc(part.amount))} vnđ`;

interface Props {
  month: Dayjs;
  refund: RefundAmountData;
}

export const RefundCard = ({ month, refund }: Props) => (
  <Card>
    <Text color={Colors.gray_text_rgba} size={FontSizes.medium}>
      Tiền tháng {month.format('MM/YYYY')}
    </Text>
    <Text face="bold" size={FontSizes.larg} color={Colors.primaryKeyColor}>
      {amountText(refund.month)}
    </Text>
    <Title role="heading">Tiền theo tuần</Title>
    {WEEKS.map((week, index) => (
      <TextValueSpaceBetween key={week} text={`Tuần ${index + 1}`} value={amountText(refund[week])} />
    ))}
  </Card>
);
