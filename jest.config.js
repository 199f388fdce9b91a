const { watchPlugins, ...android } = require('jest-expo/android/jest-preset');

// The phones are in Vietnam, and so are the stores: a test at night must mean the same day as they do.
process.env.TZ = 'Asia/Ho_Chi_Minh';

/** Packages that only come as modules, besides those that the preset knows. */
const modules = ['react-redux', 'nitro-core', 'yoga-layout'];

/** Compiled files are kept for all copies of the project on this machine. */
const compiled = (id, options) => ({
  id: `talvenoria-${id}`,
  transform: {
    '\\.ttf$': '<rootDir>/jest/fontFile.js',
    ...android.transform,
    '\\.[jt]sx?$': ['<rootDir>/jest/compile.js', options],
  },
});

/** Screens, the store and the services' callers, as on an Android phone. */
const app = {
  ...android,
  ...compiled('app', android.transform['\\.[jt]sx?$'][1]),
  displayName: 'app',
  // Animations run without their native half.
  resolver: 'react-native-worklets/jest/resolver.js',
  testMatch: ['<rootDir>/{src,backend,scripts}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: android.transformIgnorePatterns.map((pattern) =>
    pattern.replace('react-native|', `react-native|${modules.join('|')}|`),
  ),
  setupFiles: [...android.setupFiles, '<rootDir>/jest/setup.ts'],
};

/** The whole app in a browser against the local back end. */
const browser = {
  ...compiled('browser', {}),
  displayName: 'browser',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/e2e/**/*.test.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  globalSetup: '<rootDir>/e2e/harness/buildOnce.ts',
};

module.exports = {
  watchPlugins,
  projects: [app, browser],
  // A first run compiles everything on the way.
  testTimeout: 60_000,
};
