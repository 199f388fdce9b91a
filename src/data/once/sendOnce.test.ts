import { storage } from '@/platform/storage';
import type { NewCashCollection } from '@/store/cash/CashCollection';

import { cashCollectionsOf } from '../../../backend/features/cash/cashCollectionsOf';
import { withBackend } from '../../../jest/withBackend';
import { endSession } from '../authFailure';
import { cashCollectionApi } from '../calls/cashCollectionApi';
import { NoAnswerError } from '../NoAnswerError';
import { hasData, restResult } from '../rest/restResult';
import { lostTries } from './lostTries';
import type * as SendOnce from './sendOnce';
import { mayBeDone, resultOf, sendOnce } from './sendOnce';

const context = withBackend('storeManager');
const CREATE = 'POST /cash-collection/cash-collections';
const LIST = 'GET /cash-collection/cash-collections';

let note = 0;
let order: NewCashCollection;
const orders = () => cashCollectionsOf(context.backend.world).orders.filter((one) => one.note === order.note);

beforeEach(() => {
  note += 1;
  order = {
    storeCode: 'HCM001',
    storeAddress: '',
    asmId: null,
    asmName: '',
    note: `Lần ${note}`,
    revenueDetails: [{ date: '2026-01-05', offlineRevenue: 500_000, onlineRevenue: 0, payoo: 0, other: 0 }],
    revenuedenomination: { numOf500kNotes: 1 },
  };
});

interface Orders {
  cashCollections?: { note?: string }[];
}

const create = () =>
  sendOnce<object>({
    name: `order ${order.note}`,
    content: order,
    send: () => restResult(cashCollectionApi.createCashCollectOrder({ input: order }), hasData),
    findDone: async () => {
      const page = cashCollectionApi.getCashCollectionOrders({ page: 1, limit: 20 });
      const { cashCollections = [] } = (await restResult(page, hasData)) as Orders;
      return cashCollections.find((one) => one.note === order.note);
    },
    unclear: 'Chưa rõ đơn đã được tạo hay chưa',
  }).then(resultOf);

test('what was done counts as done, though its answer got lost', async () => {
  context.backend.fail(CREATE, 'lost');
  await expect(create()).resolves.toMatchObject({ note: order.note });
  expect(orders()).toHaveLength(1);
});

test('what was done counts as done, though the service broke after it', async () => {
  const reach = global.fetch;
  global.fetch = async (address, options) => {
    const answer = await reach(address, options);
    return options?.method === 'POST'
      ? new Response(JSON.stringify({ meta: { message: 'Server Error' } }), { status: 500 })
      : answer;
  };
  await expect(create()).resolves.toMatchObject({ note: order.note });
  global.fetch = reach;
  expect(orders()).toHaveLength(1);
});

test('what never reached the service has failed, and can be sent again', async () => {
  context.backend.fail(CREATE, 'offline', 1);
  await expect(create()).rejects.toThrow('Lỗi kết nối');
  expect(orders()).toEqual([]);
  await create();
  expect(orders()).toHaveLength(1);
});

test('while nobody can tell, it says so, and the next try asks before it sends', async () => {
  context.backend.fail(CREATE, 'lost', 1);
  context.backend.fail(LIST, 'offline');
  await expect(create()).rejects.toThrow('Chưa rõ đơn đã được tạo hay chưa');
  await expect(create()).rejects.toThrow('Chưa rõ đơn đã được tạo hay chưa');
  context.backend.mend();
  await create();
  expect(orders()).toHaveLength(1);
});

test('however often no answer came, the service is asked but once before the next try, and once after it', async () => {
  context.backend.fail(CREATE, 'offline', 4);
  for (let time = 0; time < 4; time += 1) await expect(create()).rejects.toThrow('Lỗi kết nối');
  expect(context.backend.calls(LIST)).toHaveLength(7);
  await create();
  expect(context.backend.calls(LIST)).toHaveLength(8);
  expect(orders()).toHaveLength(1);
});

test('without a network it says no more than that, however often it is tried', async () => {
  const offline = new Error('fetch failed: java.net.UnknownHostException: Unable to resolve host');
  const online = global.fetch;
  global.fetch = () => Promise.reject(offline);
  await expect(create()).rejects.toThrow('Lỗi kết nối');
  await expect(create()).rejects.toThrow('Lỗi kết nối');
  global.fetch = online;
  await create();
  expect(orders()).toHaveLength(1);
});

test('what was under way when the app ended is known to its next run', async () => {
  const online = global.fetch;
  let lose = () => {};
  global.fetch = () => new Promise((_, reject) => (lose = () => reject(new Error('Connection reset'))));
  const creation = create();
  global.fetch = online;
  jest.isolateModules(() => {
    jest.doMock('@/platform/storage', () => ({ storage }));
    const nextRun = jest.requireActual<typeof SendOnce>('./sendOnce');
    expect(nextRun.mayBeDone(`order ${order.note}`)).toBe(true);
  });
  lose();
  await expect(creation).rejects.toThrow('Lỗi kết nối');
});

test.each([
  ['', false],
  [' after the app ended', true],
])(
  'a form that is filled in anew%s, with other photos and a step beside, is not sent twice unasked',
  async (_, hasEnded) => {
    const sent: string[] = [];
    let isOnline = false;
    const report = (once: typeof SendOnce, uri: string, text = 'Vỡ kính') =>
      once.sendOnce({
        name: 'report',
        form: uri,
        content: { text, lat: Number.parseInt(uri) / 1e5, photos: [{ uri, name: uri, type: 'image/jpeg' }] },
        send: async () => {
          sent.push(uri);
          throw new NoAnswerError();
        },
        findDone: async () => (isOnline ? sent[0] : Promise.reject(new NoAnswerError())),
      });
    let run = { sendOnce } as typeof SendOnce;
    await expect(report(run, '1.jpg')).rejects.toThrow('chưa rõ');

    isOnline = true;
    if (hasEnded)
      jest.isolateModules(() => {
        jest.doMock('@/platform/storage', () => ({ storage }));
        run = jest.requireActual<typeof SendOnce>('./sendOnce');
      });
    await expect(report(run, '2.jpg')).resolves.toEqual({ result: '1.jpg', isEarlier: true });
    expect(sent).toEqual(['1.jpg']);
  },
);

/** Each step is a form, what it sends, and what becomes of that. Gives what the service holds then, and the last outcome. */
async function play(steps: readonly string[]) {
  const made: string[] = [];
  let outcome = '';
  for (const step of steps) {
    if (step === 'night') {
      jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 16 * 3_600_000);
      continue;
    }
    const [form, content, fate] = step.split(' ') as [string, string, string];
    const arrive = () => made.push(content);
    if (fate === 'arrives') arrive();
    else
      outcome = await sendOnce<string>({
        name: 'creation',
        form,
        content,
        begin: async () => made.length,
        findDone: async (mark) => made.slice(Number(mark)).find((one) => one === content),
        send: async () => {
          if (fate === 'late') throw new NoAnswerError();
          arrive();
          return content;
        },
      }).then(
        ({ result, isEarlier }) => `${isEarlier ? 'earlier' : 'made'} ${result}`,
        (error: Error) => error.message,
      );
  }
  jest.restoreAllMocks();
  return `${made.join(' ')}: ${outcome}`;
}

test.each([
  ['the same from another form was not made by it', ['1 A late', '1 A arrives', '2 A made'], 'A: earlier A'],
  [
    'who is told so and sends it once more makes another',
    ['1 A late', '1 A arrives', '2 A made', '2 A made'],
    'A A: made A',
  ],
  ['another form corrects nothing', ['1 A late', '1 A arrives', '2 B made'], 'A B: made B'],
  ['what is made is no longer looked for', ['1 A late', '2 A made', '3 A made'], 'A A: made A'],
  [
    'what was sent after that which arrived may arrive, too',
    ['1 A late', '1 B late', '1 A arrives', '1 B made', '1 B arrives', '1 B made'],
    'A B: made B',
  ],
  [
    'a form that stays open over night knows what it has sent',
    ['1 A late', '1 A arrives', 'night', '1 A made'],
    'A: made A',
  ],
  [
    'the same from another form is new work the next day',
    ['1 A late', '1 A arrives', 'night', '2 A made'],
    'A A: made A',
  ],
])('%s', async (_, steps, outcome) => {
  expect(await play(steps)).toBe(outcome);
  lostTries.forgetAll();
});

test.each([-1, 1])('the same on another day is new work, also by a clock that was wrong (%s)', (days) => {
  const at = Date.now() + days * 24 * 3_600_000;
  lostTries.add('report', { content: '', words: '', mark: null, at });
  expect(mayBeDone('report')).toBe(false);
});

test('a page of somebody else on the way is no refusal', async () => {
  context.backend.fail(CREATE, 'html');
  await expect(create()).rejects.toThrow('Xảy ra lỗi không xác định');
  expect(context.backend.calls(LIST)).toHaveLength(1);
});

test.each([
  ['errors', 'Hệ thống đang bận, vui lòng thử lại sau'],
  [401, 'Phiên làm việc hết hạn'],
] as const)('a refusal (%s) needs no question', async (failure, message) => {
  context.backend.fail(CREATE, failure);
  await expect(create()).rejects.toThrow(message);
  expect(context.backend.calls(LIST)).toEqual([]);
});

test('two taps send it once', async () => {
  await Promise.all([create(), create()]);
  expect(orders()).toHaveLength(1);
});

test('what was typed while the first is under way is sent after it, unless its session has ended', async () => {
  const sent: string[] = [];
  const send = (content: string) =>
    sendOnce({
      name: 'comment',
      content,
      send: async () => {
        await new Promise(setImmediate);
        return sent.push(content);
      },
      findDone: async () => null,
    });
  await Promise.all(['one', 'two', 'two'].map(send));
  expect(sent).toEqual(['one', 'two']);

  const late = [send('three'), send('four')];
  endSession();
  await expect(late[1]).rejects.toThrow('Phiên làm việc hết hạn');
  expect(sent).toEqual(['one', 'two', 'three']);
});
