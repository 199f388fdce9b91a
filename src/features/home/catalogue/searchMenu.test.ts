import { MENUS_HOME } from './menusHome';
import { searchMenu } from './searchMenu';

test.each([
  ['POSM', ['POSM']],
  ['qaqc', ['QAQC']],
  ['kiểm kê', ['Kiểm kê mới']],
  ['kiem ke', ['Kiểm kê mới']],
  ['nhận POSM', []],
])('a search for "%s" finds the first match of each section', (text, names) => {
  expect(searchMenu(MENUS_HOME, text).map(({ name }) => name)).toEqual(names);
});
