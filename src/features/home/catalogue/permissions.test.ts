import { actions } from '@/store/actions';
import { menuHomeReducer } from '@/store/home/menuHomeSlice';

import { MENUS_HOME } from './menusHome';
import { ASKED_PERMISSIONS, catalogueRow, offeredSections, type Granted } from './permissions';

const { data: favourites } = menuHomeReducer(undefined, actions.menuClearRequest());
const codes = (granted: Granted, without = favourites) =>
  catalogueRow(granted, without).map(({ type }) => type);

const everything = ASKED_PERMISSIONS.map(({ name }) => name);

test.each<[string, Granted, number[]]>([
  ['nothing granted', [], [32, 59, 33, 51, 1, 28, 11, 42]],
  ['everything granted', everything, [10, 32, 62, 59, 61, 66, 33, 49]],
  ['one granted twice', ['refundAmount', 'refundAmount'], [32, 59, 33, 49, 51, 1, 28, 11]],
])('with %s, home offers only what may be used', (_, granted, expected) => {
  expect(codes(granted)).toEqual(expected);
});

test('a favourite is not offered a second time', () => {
  const posm = MENUS_HOME[0]!.data[1]!;
  expect(codes([], [posm])).not.toContain(posm.type);
});

test('every permission that a feature needs is asked for, so that its holders see it', () => {
  const offered = offeredSections(everything).flatMap(({ data }) => data);
  expect(offered).toEqual(MENUS_HOME.flatMap(({ data }) => data));
});
