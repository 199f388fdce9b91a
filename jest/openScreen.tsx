import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import * as ReactNative from 'react-native';
import { Provider } from 'react-redux';

import { RootContainer } from '@/app/RootContainer';
import type * as ScreenOfRoute from '@/app/RouteScreen';
import type { ScreenLayersProps } from '@/app/ScreenLayers';
import { createAppStore, type AppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';
import type { RouteName, RouteParams } from '@/store/nav/RouteParams';
import { screensOf } from '@/store/nav/router';

import { pressBack } from './phone';
import { PhoneAlerts } from './PhoneAlerts';

const mockNative = ReactNative;
let mockIsHomeDrawn = false;
let mockPage: ReactElement | undefined;

/** Only the screen on top can be seen and touched. Home below it is drawn in the tests that open it. */
jest.mock('@/app/ScreenLayers', () => ({
  ScreenLayers: ({ routes, renderScreen }: ScreenLayersProps) =>
    routes.map((route, index) => {
      const isOnTop = index === routes.length - 1;
      if (route.routeName === 'Home' && !mockIsHomeDrawn) return null;
      return (
        <mockNative.View key={route.key} style={mockNative.StyleSheet.absoluteFill} aria-hidden={!isOnTop}>
          {renderScreen(route, isOnTop)}
        </mockNative.View>
      );
    }),
}));

jest.mock('@/app/RouteScreen', () => {
  const { RouteScreen } = jest.requireActual<typeof ScreenOfRoute>('@/app/RouteScreen');
  return {
    RouteScreen: ({ routeName }: { routeName: string }) =>
      mockPage && routeName === 'PlaceholderScreen' ? mockPage : <RouteScreen routeName={routeName} />,
  };
});

/** The drawer is moved by native code, and no screen needs it. */
jest.mock('react-native-drawer-layout', () => ({
  Drawer: ({ children }: { children: ReactNode }) => children,
}));

/** The app catches the fault of a screen; a test fails of it. */
let fault: unknown;
globalThis.reportError = (error) => {
  fault = error;
};

type Words = string | RegExp;

const fields = (words: Words) => [
  ...screen.queryAllByPlaceholderText(words),
  ...screen.queryAllByLabelText(words),
];

const findAll = (words: Words) => [...fields(words), ...screen.queryAllByText(words)];

/** The texts on the screen, for whoever looks for one in vain. */
const allTexts = () =>
  screen
    .queryAllByText(/./)
    .map(({ props }) => [props.children].flat(Infinity).filter((part) => /string|number/.test(typeof part)))
    .map((parts) => parts.join(''))
    .join(' | ');

/** The last of them, as soon as there is one: the topmost. */
async function wait(words: Words, search = findAll) {
  const found = await waitFor(
    () => {
      const last = search(words).at(-1);
      if (!last && !fault) throw new Error(`Nothing on the screen says ${words}`);
      return last;
    },
    {
      onTimeout: (error) => {
        // Jest prints the stack, which names the test's line and holds the message as it was.
        error.stack = error.stack?.replace(error.message, () => `${error.message}. It says: ${allTexts()}`);
        return error;
      },
    },
  );
  if (!found) throw fault;
  return found;
}

let openStore: AppStore | undefined;
/** What it still has to save would else be written over the session of the next test. */
afterEach(() => openStore?.flush());

/** What a test does with the app: the same as a browser test, and by the same names. */
function byHand(store: AppStore) {
  const openRoutes = () => screensOf(store.getState().nav);
  return {
    store,
    /** Waits until a text is on the screen. */
    see: async (words: Words) => void (await wait(words)),
    /** Whether a text is on the screen now. */
    sees: (words: Words) => findAll(words).length > 0,
    /** Waits until a text has left the screen. */
    gone: (words: Words) =>
      waitFor(() => {
        // A matcher would put the whole app into words at each look.
        if (findAll(words).length > 0) throw new Error(`The screen still says ${words}`);
      }),
    /** Touches a button, row or field by its text, label or placeholder, once it is there. */
    tap: async (words: Words) => {
      const found = await wait(words);
      // What the press has started may wait for the next one.
      await act(async () => void fireEvent.press(found));
    },
    /** Fills a field, known by its label or placeholder. As on a phone, it takes no more than its own limit. */
    type: async (field: Words, text: string) => {
      const found = await wait(field, fields);
      await act(async () => fireEvent.changeText(found, text.slice(0, found.props.maxLength)));
    },
    goBack: pressBack,
    /** The names of the open routes, the one on top last. */
    openRoutes: () => openRoutes().map(({ routeName }) => routeName),
    /** The route on top, with the parameters that it was opened with. */
    topRoute: () => openRoutes().at(-1)!,
  };
}

type Given<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name], store?: AppStore]
  : [params: RouteParams[Name], store?: AppStore];

/**
 * Opens a route over home in the whole app: with its store and its overlays, and with the routes that the screen
 * opens in its turn. A store that is given may already know something.
 */
export async function openScreen<Name extends RouteName>(
  routeName: Name,
  ...[params, store = createAppStore()]: Given<Name>
) {
  fault = undefined;
  openStore = store;
  mockIsHomeDrawn = routeName === 'Home';
  store.dispatch(actions.navMain());
  if (!mockIsHomeDrawn) store.dispatch({ type: 'Navigation/NAVIGATE', routeName, params } as never);
  render(
    <Provider store={store}>
      <ReactNative.View style={ReactNative.StyleSheet.absoluteFill}>
        <RootContainer />
        <PhoneAlerts />
      </ReactNative.View>
    </Provider>,
  );
  // The screen's code comes a moment later.
  await act(async () => {});
  return byHand(store);
}

/** The same for a piece of the kit, as the only thing on a screen. */
export function openPage(page: ReactElement, store?: AppStore) {
  mockPage = page;
  return openScreen('PlaceholderScreen', undefined, store);
}
