import { actions } from '../actions';
import type { AppAction } from '../hooks';
import { declareRoutes } from './knownRoutes';
import { navReducer } from './navSlice';
import { getCurrentRouteName, initialNavigation, screensOf, type NavigationState } from './router';

const open = { type: 'Navigation/NAVIGATE', routeName: 'DrawerOpen' } as const;
const back = { type: 'Navigation/BACK' } as const;

const after = (...steps: AppAction[]): NavigationState =>
  steps.reduce((state, action) => navReducer(state, action), initialNavigation());
const stack = (state: NavigationState) => screensOf(state).map((screen) => screen.routeName);

beforeAll(() =>
  declareRoutes([
    'Home',
    'Login',
    'ProfileScreen',
    'ChangePasswordScreen',
    'STEP_COMPLETE_SCREEN',
    'MyCamera',
    'RequestDetail',
  ]),
);

describe('the ways between screens', () => {
  test.each<[string, AppAction[], string[]]>([
    ['starts at sign-in', [], ['Login']],
    ['leaves nothing to go back to after sign-in', [actions.navLogIn(), actions.navMain()], ['Home']],
    ['opens a screen on top', [actions.navMain(), actions.navProfile()], ['Home', 'ProfileScreen']],
    [
      'opens a screen once for two touches',
      [actions.navMain(), actions.navProfile(), actions.navProfile()],
      ['Home', 'ProfileScreen'],
    ],
    ['goes back', [actions.navMain(), actions.navProfile(), back], ['Home']],
    ['stays on the last screen', [actions.navMain(), back], ['Home']],
    [
      'replaces the current screen',
      [
        actions.navMain(),
        actions.navProfile(),
        actions.replaceScreen({ routeName: 'STEP_COMPLETE_SCREEN', params: { id: '1' } }),
      ],
      ['Home', 'STEP_COMPLETE_SCREEN'],
    ],
    [
      'keeps home, when the screen to replace is closed already',
      [actions.navMain(), actions.replaceScreen({ routeName: 'STEP_COMPLETE_SCREEN', params: { id: '1' } })],
      ['Home', 'STEP_COMPLETE_SCREEN'],
    ],
    [
      'closes two screens at once',
      [actions.navMain(), actions.navProfile(), actions.navChangePass(), actions.navWithoutGoBack()],
      ['Home'],
    ],
    [
      'ignores a route that nobody knows',
      [actions.navMain(), { type: 'Navigation/NAVIGATE', routeName: 'NoSuchScreen' }],
      ['Home'],
    ],
  ])('%s', (_, steps, expected) => {
    expect(stack(after(...steps))).toEqual(expected);
  });

  test('the detail of another record opens above the first one, a second touch opens nothing', () => {
    const openDetail = (db_id: number) => actions.navRequestDetail({ db_id, onRefresh: () => {} } as never);
    const state = after(actions.navMain(), openDetail(1), openDetail(1), openDetail(2));
    expect(screensOf(state).map(({ params }) => params)).toMatchObject([
      undefined,
      { db_id: 1 },
      { db_id: 2 },
    ]);
  });

  test('a screen that closes itself takes those above it along', () => {
    const state = after(actions.navMain(), actions.navProfile(), actions.navChangePass());
    const profile = screensOf(state)[1]!;
    expect(stack(navReducer(state, { ...back, key: profile.key }))).toEqual(['Home']);
    expect(navReducer(state, { ...back, key: 'long gone' })).toBe(state);
  });

  test('the opened screen reads its parameters, functions included', () => {
    const onSelectImage = () => {};
    const state = after(
      actions.navMain(),
      actions.navChangeScreen({ screenName: 'MyCamera', onSelectImage }),
    );
    expect(screensOf(state).at(-1)?.params).toEqual({ onSelectImage });
  });

  test('the drawer opens over the screens, and back closes it first', () => {
    const state = after(actions.navMain(), open);
    expect(getCurrentRouteName(state)).toBe('DrawerOpen');
    expect(navReducer(state, open)).toBe(state);
    expect(getCurrentRouteName(navReducer(state, back))).toBe('Home');
  });
});
