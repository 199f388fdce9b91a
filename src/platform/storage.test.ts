import type { PhoneStorage } from './storage.types';

jest.unmock('./storage');

/** One place of the key store. What it does is what the library's native code does on each phone. */
interface Place {
  key: string | null;
  fails?: 'reading' | 'always';
  /** So many calls find it busy. */
  isBusy?: number;
}

let mockPlaces: Record<string, Place>;
let mockFile: { key: string; values: Map<string, string> } | undefined;

const mockPlace = ({ keychainService = 'first' }: { keychainService?: string }) =>
  (mockPlaces[keychainService] ??= { key: null });

function mockAsk(options: { keychainService?: string }, isReading: boolean): Place {
  const place = mockPlace(options);
  jest.advanceTimersByTime(10);
  if (place.isBusy) {
    place.isBusy -= 1;
    throw new Error('Could not decrypt the value');
  }
  if (place.fails === 'always' || (place.fails && isReading)) throw new Error('Could not decrypt the value');
  return place;
}

jest.mock('expo-crypto', () => ({ randomUUID: () => `${Math.random()}` }));
jest.mock('expo-secure-store', () => ({
  getItem: (_: string, options: object) => mockAsk(options, true).key,
  setItem: (_: string, key: string, options: object) =>
    Object.assign(mockAsk(options, false), { key, fails: undefined }),
  // What it kept can be forgotten also where it can't be read.
  deleteItemAsync: async (_: string, options: object) => void (mockPlace(options).key = null),
}));
jest.mock('react-native-mmkv', () => ({
  deleteMMKV: () => (mockFile = undefined),
  createMMKV({ encryptionKey: key }: { encryptionKey: string }) {
    mockFile ??= { key, values: new Map() };
    const { values } = mockFile;
    // Another key reads nothing.
    const isReadable = mockFile.key === key;
    return {
      getString: (name: string) => (isReadable ? values.get(name) : undefined),
      set: (name: string, value: string) => values.set(name, value),
    };
  },
}));

function startApp(os: 'android' | 'ios' = 'android') {
  jest.resetModules();
  jest.doMock('./os', () => ({ os }));
  return jest.requireActual<{ storage: PhoneStorage }>('./storage').storage;
}

beforeEach(() => {
  jest.useFakeTimers();
  mockPlaces = {};
  mockFile = undefined;
  startApp().set({ token: 'mine' });
});

test('what is kept is there after a restart', () => {
  expect(startApp().get('token')).toBe('mine');
});

test('a phone restored from a backup starts afresh', () => {
  mockPlaces = {};
  expect(startApp().get('token')).toBeNull();
});

test('a key store that is busy for a moment loses nothing', () => {
  mockPlaces.first!.isBusy = 30;
  expect(startApp().get('token')).toBe('mine');
});

test.each(['reading', 'always'] as const)(
  'an Android whose key store fails (%s) starts afresh, once',
  (fails) => {
    mockPlaces.first!.fails = fails;
    const storage = startApp();
    expect(storage.get('token')).toBeNull();
    storage.set({ token: 'new' });
    expect(startApp().get('token')).toBe('new');
  },
);

test('an Android without any key store works until the app ends', () => {
  mockPlaces = { first: { key: null, fails: 'always' }, spare: { key: null, fails: 'always' } };
  const storage = startApp();
  storage.set({ token: 'new' });
  expect(storage.get('token')).toBe('new');
  expect(startApp().get('token')).toBeNull();
});

test('a key store that works again after a while gives no key of before', () => {
  mockPlaces = { first: { ...mockPlaces.first!, fails: 'always' }, spare: { key: null, fails: 'always' } };
  startApp().set({ token: 'new' });
  for (const place of Object.values(mockPlaces)) place.fails = undefined;
  startApp().set({ token: 'newer' });
  expect(startApp().get('token')).toBe('newer');
});

test('an iPhone that is still locked loses nothing', () => {
  mockPlaces.first!.fails = 'always';
  const storage = startApp('ios');
  expect(storage.canBeRead()).toBe(false);
  mockPlaces.first!.fails = undefined;
  expect(storage.canBeRead()).toBe(true);
  expect(storage.get('token')).toBe('mine');
});
