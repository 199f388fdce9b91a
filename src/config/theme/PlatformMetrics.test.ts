import type { PhoneOS } from '@/platform/os';

import type * as Module from './PlatformMetrics';

interface Phone {
  os: PhoneOS;
  window: [width: number, height: number];
  statusBar?: number;
  isPad?: boolean;
}

function metricsOn({ os, window: [width, height], statusBar, isPad = false }: Phone) {
  jest.resetModules();
  jest.doMock('@/platform/os', () => ({ os }));
  jest.doMock('react-native', () => ({
    Dimensions: { get: () => ({ width, height }) },
    Platform: { isPad, isTV: false },
  }));
  jest.doMock('react-native-safe-area-context', () => ({
    initialWindowMetrics: statusBar === undefined ? null : { insets: { top: statusBar } },
  }));
  return jest.requireActual<typeof Module>('./PlatformMetrics').PlatformMetrics;
}

it.each<[string, Phone, boolean, object]>([
  ['an Android phone', { os: 'android', window: [412, 896] }, false, { paddingTop: 0, height: 56 }],
  [
    'an Android phone that draws under its status bar',
    { os: 'android', window: [412, 915], statusBar: 24 },
    false,
    { paddingTop: 24, height: 80 },
  ],
  ['an iPhone with a home button', { os: 'ios', window: [375, 667] }, false, { paddingTop: 20, height: 84 }],
  ['an iPhone with a notch', { os: 'ios', window: [428, 926] }, true, { paddingTop: 44, height: 104 }],
  [
    'an iPhone with a taller notch than was known',
    { os: 'ios', window: [393, 852], statusBar: 59 },
    true,
    { paddingTop: 59, height: 119 },
  ],
  ['an iPad', { os: 'ios', window: [896, 1194], isPad: true }, false, { paddingTop: 20, height: 84 }],
])('fits the bar to %s', (_, phone, isX, bar) => {
  const metrics = metricsOn(phone);
  expect(metrics.isX()).toBe(isX);
  expect(metrics.defaultNavBarStyle()).toEqual(bar);
});
