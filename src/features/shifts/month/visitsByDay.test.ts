import { visitsByDay } from './visitsByDay';

/** "05 08:00 in" */
const event = (text: string) => {
  const [day, time, kind] = text.split(' ');
  return {
    created_at: `2024-08-${day} ${time}:00`,
    db_status: kind === 'out' ? 2 : kind === 'again' ? 7 : 1,
  };
};

/** "05: 08:00-12:00, 13:00-" */
const written = (events: string[]) =>
  visitsByDay(events.map(event)).map(({ title, data }) => {
    const visits = data.map((visit) =>
      [visit.checkIn, visit.checkOut].map((time) => time?.slice(11, 16)).join('-'),
    );
    return `${title.slice(8)}: ${visits.join(', ')}`;
  });

test.each([
  [
    'a day with a visit still open',
    ['05 08:00 in', '05 12:00 out', '05 13:00 in'],
    ['05: 08:00-12:00, 13:00-'],
  ],
  [
    'the newest event first',
    ['06 12:00 out', '06 08:00 again', '05 17:00 out', '05 13:00 in'],
    ['05: 13:00-17:00', '06: 08:00-12:00'],
  ],
  ['a forgotten end', ['05 08:00 in', '05 13:00 in', '05 17:00 out'], ['05: 08:00-, 13:00-17:00']],
  ['a forgotten start', ['05 12:00 out', '05 13:00 in', '05 17:00 out'], ['05: -12:00, 13:00-17:00']],
  ['a night', ['05 22:00 in', '06 06:00 out', '06 14:00 in'], ['05: 22:00-06:00', '06: 14:00-']],
  ['an end and the next start forgotten', ['05 08:00 in', '06 17:00 out'], ['05: 08:00-', '06: -17:00']],
])('%s', (_, events, days) => expect(written(events)).toEqual(days));
