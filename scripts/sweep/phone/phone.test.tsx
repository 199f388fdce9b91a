import { act, screen } from '@testing-library/react-native';
import { Dimensions, type LayoutChangeEvent, type ViewProps } from 'react-native';

import type { RouteName } from '@/store/nav/RouteParams';

import { openScreen } from '../../../jest/openScreen';
import type * as PhoneParts from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';
import { paramsOf, userOf } from '../../exampleParams';
import { findMisfits } from './findMisfits';
import { layOut, type Box } from './layOut';
import { phones, type Phone } from './phones';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: { insets: jest.requireActual('./phones').systemBars },
}));

/** A map draws its markers by itself, wherever it is. */
jest.mock('@/platform/MapView', () => ({
  MapView: jest.requireActual<typeof PhoneParts>('../../../jest/phone').MapView,
  MyMarker: () => null,
}));

/** A scanner with tabs, floating buttons, long lists, rows to swipe, a form; filters open by themselves. */
const someRoutes: RouteName[] = [
  'TabBarcodeWHScreen',
  'HotlineRequestList',
  'ListConfirmRegionalPharmacistScreen',
  'WorkingShiftTab',
  'VISITOR_NEW_SCREEN',
];
/** `npm run sweep -- --world phone` asks for all. */
const routes = (process.env.SWEPT_ROUTES?.split(',') ?? someRoutes) as RouteName[];
const FILTER = 'Bộ lọc';

const views = () => [screen.toJSON() ?? []].flat();

/** Waits until the screen says the same for a while. */
async function settle() {
  let last = '';
  for (let looks = 0, same = 0; looks < 50 && same < (last.includes('ActivityIndicator') ? 12 : 3); looks++) {
    await act(async () => new Promise((done) => setTimeout(done, 70)));
    const now = JSON.stringify(views(), (key, value: unknown) => (key === 'props' ? undefined : value));
    same = now === last ? same + 1 : 0;
    last = now;
  }
}

const show = ({ width, height, fontScale }: Phone) =>
  act(async () => {
    const size = { width, height, fontScale, scale: 3 };
    Dimensions.set({ window: size, screen: size });
  });

/** Some views ask for their size, and draw more when they know it. */
const tellSizes = (boxes: Box[]) =>
  act(async () => {
    for (const { view, left, top, right, bottom } of boxes) {
      const layout = { x: 0, y: 0, width: right - left, height: bottom - top };
      (view.props as ViewProps).onLayout?.({ nativeEvent: { layout } } as LayoutChangeEvent);
    }
  });

/** What is wrong on any phone, with the first on which it is. */
async function tryPhones() {
  const found = new Map<string, string>();
  await settle();
  for (const phone of phones) {
    await show(phone);
    await tellSizes(await layOut(views(), phone));
    for (const fault of findMisfits(await layOut(views(), phone), phone))
      if (!found.has(fault))
        found.set(fault, `${fault} (${phone.width} × ${phone.height}, texts at ${phone.fontScale * 100} %)`);
  }
  return [...found.values()];
}

for (const role of new Set(routes.map(userOf))) {
  describe(role, () => {
    withBackend(role);
    test.each(routes.filter((name) => userOf(name) === role))('%s', async (name) => {
      await show(phones[0]!);
      const app = await openScreen(name, paramsOf(name) as never);
      const found = await tryPhones();
      if (app.sees(FILTER)) {
        await app.tap(FILTER);
        found.push(...(await tryPhones()));
      }
      if (found.length > 0) throw new Error([...new Set(found)].join('\n'));
    });
  });
}
