import { isPast, isStillToCome } from './shiftMoments';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const day = ['07:00:00', '17:00:00'];
const night = ['22:00:00', '06:00:00'];

test.each([
  { now: '17:00:00', date: '05', status: 0, hours: day, list: 'coming' },
  { now: '17:00:01', date: '05', status: 0, hours: day, list: 'neither' },
  { now: '06:00:01', date: '05', status: 0, hours: night, list: 'coming' },
  { now: '12:00:00', date: '06', status: 0, hours: day, list: 'coming' },
  { now: '12:00:00', date: '05', status: 1, hours: day, list: 'neither' },
  { now: '12:00:00', date: '05', status: 2, hours: day, list: 'history' },
  { now: '06:59:59', date: '05', status: 2, hours: day, list: 'neither' },
  { now: '12:00:00', date: '04', status: 1, hours: day, list: 'history' },
])('at $now, the shift of day $date with status $status: $list', ({ now, date, status, hours, list }) => {
  jest.setSystemTime(new Date(`2024-08-05T${now}`));
  const shift = {
    working_date: `2024-08-${date}`,
    db_status: status,
    storeWorkingShift: { start_time: hours[0], end_time: hours[1] },
  };
  expect({ coming: isStillToCome(shift), history: isPast(shift) }).toEqual({
    coming: list === 'coming',
    history: list === 'history',
  });
});
