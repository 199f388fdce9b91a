/** The phone's encrypted storage is native code; tests keep the same values in memory. */
jest.mock('@/platform/storage');

/** Glyph fonts are there from the start, so that no icon changes after a test has looked. */
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
