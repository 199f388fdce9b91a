import { storage } from '@/platform/storage';

import { forSession } from './forSession';

const asked = jest.fn<Promise<string>, [{ of?: string }]>();
const find = forSession(asked);

beforeEach(() => {
  storage.set({ token: `${Math.random()}` });
  asked.mockReset().mockImplementation(async () => `answer ${asked.mock.calls.length}`);
});

test('an answer is known until somebody else signs in, and each question has its own', async () => {
  expect(await Promise.all([find({}), find({}), find({ of: 'HCM001' })])).toEqual([
    'answer 1',
    'answer 1',
    'answer 2',
  ]);
  storage.set({ token: 'of a colleague' });
  expect(await find({})).toBe('answer 3');
});

test('a failure is asked again', async () => {
  asked.mockRejectedValueOnce(new Error('offline'));
  await expect(find({})).rejects.toThrow('offline');
  expect(await find({})).toBe('answer 2');
});

test('an old answer is given at once, and the next time a new one', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  await find({});
  now.mockReturnValue(3_600_000);
  asked.mockRejectedValueOnce(new Error('offline'));
  expect(await find({})).toBe('answer 1');
  now.mockReturnValue(7_200_000);
  expect(await find({})).toBe('answer 1');
  await new Promise(setImmediate);
  expect(await find({})).toBe('answer 3');
  now.mockRestore();
});
