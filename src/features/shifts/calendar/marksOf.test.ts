import { Colors } from '@/config/theme/Colors';

import { marksOf } from './marksOf';

const today = '2024-02-29';

const shift = (working_date: string, db_status: number, type = 0) => ({
  working_date,
  db_status,
  storeWorkingShift: { type },
});

test('a day has the colour of its last shift, and a dot if any of them is special', () => {
  const shifts = [
    shift('2024-02-01', 3, 1),
    shift('2024-02-01', 4),
    shift('2024-02-02', 3),
    shift('2024-02-29', 1, 1),
    shift('2024-03-01', 0),
  ];
  expect(marksOf(shifts, today)).toMatchObject({
    '2024-02-01': { color: Colors.red, dots: [Colors.pink] },
    '2024-02-02': { color: Colors.primaryKeyColor, textColor: Colors.white, dots: undefined },
    '2024-02-29': { color: Colors.orange, dots: [Colors.grayText] },
    '2024-03-01': { color: Colors.orange, textColor: Colors.white },
  });
});

test('today has its dot without a shift, and an unknown status leaves the number readable', () => {
  expect(marksOf([shift('2024-02-03', 6)], today)).toEqual({
    '2024-02-03': {},
    '2024-02-29': { dots: [Colors.grayText] },
  });
});
