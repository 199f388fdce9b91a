import { actions } from '@/store/actions';
import { navReducer } from '@/store/nav/navSlice';
import { screensOf } from '@/store/nav/router';

import { MENU_OUTSIDER, MENUS_HOME } from '../../catalogue/menusHome';
import { FEATURES } from './features';

const store = { db_id: 101 };
const checkDate = '31-01-2026';

/** The screen on top after a touch on the feature's tile. */
function openedBy(code: number) {
  const does = FEATURES[code]?.does;
  const home = navReducer(undefined, actions.navMain());
  return screensOf(typeof does === 'function' ? navReducer(home, does({ store, checkDate })) : home).at(-1);
}

test('every tile has a feature behind it, and every feature a screen, a question or another app', () => {
  const tiles = [...MENUS_HOME.flatMap(({ data }) => data), MENU_OUTSIDER].map(({ type }) => type);
  expect(tiles.filter((code) => !FEATURES[code])).toEqual([]);

  const codes = Object.keys(FEATURES).map(Number);
  expect(codes.filter((code) => openedBy(code)?.routeName === 'Home')).toEqual([37, 43, 45, 48, 59, 63]);
});

test.each([
  [4, 'ProductScanScreen', { type: 'product' }],
  [6, 'HistoryQAQCScreen', { checkDate }],
  [20, 'ChartStoreSaleScreen', { store }],
  [31, 'PrescriptionOrderListScreen', { create_new_order: true }],
  [53, 'NSO_QAQC_HISTORY_SCREEN', { checkDate }],
  [66, 'LIST_DELIVERY_POSM_SCREEN', {}],
])('feature %i opens %s with what it needs', (code, routeName, params) => {
  expect(openedBy(code)).toMatchObject({ routeName, params });
});
