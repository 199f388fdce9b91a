/*
 * Checks that any moment of a month gives its first and last day, including a leap February and
 * both edges of a year.
 */
import dayjs from 'dayjs';

import { daysOfMonth } from './daysOfMonth';

test.each([
  ['2023-02-14', '2023-02-01', '2023-02-28'],
  ['2024-02-29T23:59:59', '2024-02-01', '2024-02-29'],
  ['2024-04-30', '2024-04-01', '2024-04-30'],
  ['2024-12-31T23:59:59', '2024-12-01', '2024-12-31'],
  ['2025-01-01T00:00:00', '2025-01-01', '2025-01-31'],
])('the month of %s goes from %s to %s', (day, first, last) =>
  expect(daysOfMonth(dayjs(day))).toEqual([first, last]),
);
