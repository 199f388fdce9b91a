import { groupList } from './groupList';

/** "a1 08" is a coming of a at eight. */
const eventsOf = (...texts: string[]) =>
  texts.map((text) => ({
    user: { db_id: text.charCodeAt(0) },
    db_status: Number(text[1]),
    created_at: text.slice(3),
  })) as unknown as Parameters<typeof groupList>[0];

test.each([
  ['their own leaving right after it', ['a1 08', 'a2 17'], ['08-17']],
  ['nobody else’s', ['a1 08', 'b2 09', 'a2 17'], ['08-']],
  ['one of several comings: the last', ['a1 08', 'a1 09', 'a2 17'], ['09-17', '08-']],
  ['nothing from before it', ['a2 07', 'a1 08'], ['08-']],
])('a coming is shown with %s', (_, events, rows) => {
  expect(groupList(eventsOf(...events)).map((row) => `${row.created_at}-${row.time_checkout ?? ''}`)).toEqual(
    rows,
  );
});
