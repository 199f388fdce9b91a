import type { Dayjs } from 'dayjs';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { Text } from '@/components/Text';
import { formatMoney } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { Fonts } from '@/config/theme/Fonts';
import type { StaffSalary } from '@/data/calls/earnings';

interface Props {
  month: Dayjs;
  salary: StaffSalary;
  starBonus: number;
  /** That of the month before, which is paid with this month's salary. */
  lastStarBonus: number;
}

const sumOf = (amounts: readonly (number | null | undefined)[]) =>
  amounts.reduce<number>((sum, amount) => sum + Number(amount ?? 0), 0);

export function IncomeCard({ month, salary, starBonus, lastStarBonus }: Props) {
  const thisMonth = month.format('MM/YYYY');
  const lastMonth = month.subtract(1, 'month').format('MM/YYYY');
  const total = sumOf([
    lastStarBonus,
    salary.gross_salary,
    salary.seniority_allowance,
    salary.attractive_allowance,
    salary.responsibility_allowance,
    salary.parking_fee,
    salary.bonus,
    salary.mystery_shopper,
    salary.over_time,
  ]);

  const line = (text: string, amount: number | null | undefined) => (
    <TextValueSpaceBetween text={text} value={formatMoney(Number(amount ?? 0))} />
  );
  const lineUnlessZero = (text: string, amount: number | null | undefined) =>
    amount === 0 ? null : line(text, amount);

  return (
    <Card>
      {line(`Thưởng bán hàng Sao tháng ${thisMonth}`, starBonus)}
      <TextValueSpaceBetween
        text={`Tổng thu nhập trước thuế tháng ${thisMonth}`}
        value={formatMoney(total)}
        textStyle={styles.total}
        valueStyle={styles.total}
      />
      {line('Lương gộp', salary.gross_salary)}
      {lineUnlessZero('Phụ cấp chuyên môn', salary.seniority_allowance)}
      {lineUnlessZero('Phụ cấp thu hút', salary.attractive_allowance)}
      {lineUnlessZero('Phụ cấp trách nhiệm', salary.responsibility_allowance)}
      {line('Phụ cấp tiền gửi xe', salary.parking_fee)}
      {line(`Thưởng bán hàng Sao tháng ${lastMonth}`, lastStarBonus)}
      {lineUnlessZero(`Thưởng doanh số tháng ${lastMonth}`, salary.bonus)}
      {line('Kết quả Mystery Shopper', salary.mystery_shopper)}
      {line('Làm ngoài giờ (*)', salary.over_time)}
      <Text color={Colors.red2}>(*) Tạm tính theo 17 giờ/ tháng với tỷ lệ 150%</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  total: { fontFamily: Fonts.bold, color: Colors.dark },
});
