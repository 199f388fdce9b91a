import { compareDate, compareTime, compareTimeAndDate } from './compareDates';
import { groupByForSectionList } from './groupByForSectionList';
import { myFromNow } from './myFromNow';

it('compares dates and times by the parts asked for', () => {
  expect(compareDate('2026-03-02 23:00', '2026-03-02 01:00')).toBe(0);
  expect(compareDate('2026-03-02', '2025-12-31')).toBe(1);
  expect(compareTime('2026-03-02 09:30:59', '2020-01-01 09:30:00')).toBe(0);
  expect(compareTimeAndDate('2026-03-02 09:30', '2026-03-02 10:00')).toBe(-1);
});

it('groups rows by day, in the order of their first rows', () => {
  const rows = ['2026-03-02 09:00', '2026-03-01 10:00', '2026-03-02 17:00'];
  expect(groupByForSectionList(rows, (row) => row, 'YYYY-MM-DD')).toEqual([
    { title: '2026-03-02', data: ['2026-03-02 09:00', '2026-03-02 17:00'] },
    { title: '2026-03-01', data: ['2026-03-01 10:00'] },
  ]);
  expect(groupByForSectionList([5, '5'], (row) => row)).toHaveLength(2);
});

describe('how long ago', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-12T08:00:00') }));
  afterEach(() => jest.useRealTimers());

  it.each([
    ['2026-03-12T08:00:20', 'vài giây trước'],
    ['2026-03-12T05:00:00', '3 giờ trước'],
    ['2026-03-11T22:15:00', 'Hôm qua lúc 22:15'],
    ['2026-03-11T02:00:00', 'Hôm qua lúc 02:00'],
    ['2026-03-10T18:45:00', 'thứ ba lúc 18:45'],
    ['2026-03-09T07:05:00', 'thứ hai lúc 07:05'],
    ['2026-03-05T12:45:00', '05 tháng 03 lúc 12:45'],
    ['2026-03-02T07:05:00', '02 tháng 03 lúc 07:05'],
    [null, ''],
  ])('%s is "%s"', (time, said) => expect(myFromNow(time)).toBe(said));
});
