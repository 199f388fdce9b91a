import { screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { openPage } from '../../../../jest/openScreen';
import { IncomeCard } from './IncomeCard';

test('the total counts last month’s star bonus, and lines of 0 that may be absent are', async () => {
  const salary = { gross_salary: 11_000_000, seniority_allowance: 0, bonus: 1_000_000 };
  await openPage(
    <IncomeCard month={dayjs('2026-01-01')} salary={salary} starBonus={300_000} lastStarBonus={500_000} />,
  );
  const texts = screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));
  expect(texts).toEqual([
    'Thưởng bán hàng Sao tháng 01/2026',
    '300.000',
    'Tổng thu nhập trước thuế tháng 01/2026',
    '12.500.000',
    'Lương gộp',
    '11.000.000',
    'Phụ cấp thu hút',
    '0',
    'Phụ cấp trách nhiệm',
    '0',
    'Phụ cấp tiền gửi xe',
    '0',
    'Thưởng bán hàng Sao tháng 12/2025',
    '500.000',
    'Thưởng doanh số tháng 12/2025',
    '1.000.000',
    'Kết quả Mystery Shopper',
    '0',
    'Làm ngoài giờ (*)',
    '0',
    '(*) Tạm tính theo 17 giờ/ tháng với tỷ lệ 150%',
  ]);
});
