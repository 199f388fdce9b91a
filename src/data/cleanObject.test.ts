import { cleanObject } from './cleanObject';

test('takes out what says nothing, in place and at every depth', () => {
  const day = new Date();
  const query = {
    page: 0,
    all: false,
    blank: ' ',
    text: '',
    none: null,
    list: [],
    deep: { a: { b: undefined } },
    day,
  };
  expect(cleanObject(query)).toBe(query);
  expect(query).toStrictEqual({ page: 0, all: false, blank: ' ', day });
  expect(cleanObject(['', '', 'a', {}, 'b', null])).toStrictEqual(['a', 'b']);
});
