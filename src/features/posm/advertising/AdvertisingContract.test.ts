import { linesOf, readContracts } from './AdvertisingContract';

test.each([
  [null, 0],
  ['null', 0],
  ['{"AdsId":"QC1"}', 1],
  ['[{"AdsId":"QC1"},null,{"AdsId":"QC2"}]', 2],
])('%s holds %i contracts', (text, count) => expect(readContracts(text)).toHaveLength(count));

test('fees stand as they came, and nothing is made up for what is missing', () => {
  const lines = linesOf({ StandardFee: 0, Total_Fee: 12000000, IsStopped: 1, FromDate: '' });
  const valueOf = (wanted: string) => lines.find(({ label }) => label === wanted)?.value;
  expect(['Phí Tiêu Chuẩn:', 'Tổng Phí:', 'Đã Kết Thúc:', 'Từ ngày:', 'Đến ngày:'].map(valueOf)).toEqual([
    '0 vnđ',
    '12000000 vnđ',
    'Đã kết thúc',
    '',
    '',
  ]);
});
