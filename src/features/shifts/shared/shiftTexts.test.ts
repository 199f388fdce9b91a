import { workedTimeText } from './shiftTexts';

test.each([
  [null, '0 phút'],
  [0, '0 phút'],
  [59, '0 giờ 0 phút'],
  [3599, '0 giờ 59 phút'],
  [30_600, '8 giờ 30 phút'],
])('%s seconds of work read "%s"', (seconds, text) => expect(workedTimeText(seconds)).toBe(text));
