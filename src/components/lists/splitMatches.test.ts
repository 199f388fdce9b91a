import { splitMatches } from './splitMatches';

it.each([
  ['TV0101', '01', ['TV', '01', '', '01', '']],
  ['Đường Nguyễn Huệ', 'duong nguyen', ['', 'Đường Nguyễn', ' Huệ']],
  [
    'Đường Nguyễn Huệ'.normalize('NFD'),
    'nguyễn ',
    ['Đường '.normalize('NFD'), 'Nguyễn'.normalize('NFD'), ' Huệ'.normalize('NFD')],
  ],
  ['Kệ (A*)', '(a*', ['Kệ ', '(A*', ')']],
  ['Kệ A', 'b', ['Kệ A']],
  ['Kệ A', ' ', ['Kệ A']],
])('%s, searched for %j', (text, search, parts) => {
  expect(splitMatches(text, search)).toEqual(parts);
});
