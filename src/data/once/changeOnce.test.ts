import { storage } from '@/platform/storage';

import { endSession, inSession } from '../authFailure';
import { NoAnswerError } from '../NoAnswerError';
import { ServiceError } from '../ServiceError';
import { changeOnce } from './changeOnce';
import { isSame } from './isSame';
import { lostTries } from './lostTries';
import { newsOf } from './newsOf';

interface Ticket {
  id: number;
  status: string;
  by?: string;
  cost?: number;
  note?: string | null;
}

/** A service with one ticket, which loses and refuses what it is told to. */
function service() {
  let ticket: Ticket = { id: 1, status: 'open', note: null };
  let isGone = false;
  const sent: number[] = [];
  const heard: (Ticket | undefined)[] = [];
  const news = newsOf<Ticket>();
  news.listen((now) => heard.push(now));
  /** What happens to the calls to come: a change may arrive late, after its answer was given up, or overtake the next. */
  const plan = {
    look: [] as Error[],
    send: [] as ('lost' | 'late' | 'never' | 'empty' | 'refused' | 'overtaken')[],
  };
  let late = () => {};

  const complete = (seen: Ticket, cost: number, by = 'Lan') =>
    changeOnce<Ticket, Ticket>({
      name: 'completion of ticket 1',
      content: { cost },
      look: async () => {
        const failure = plan.look.shift();
        if (failure) throw failure;
        return isGone ? null : ticket;
      },
      seen,
      watch: ({ status, note }) => ({ status, note }),
      isDone: (now) => now.status === 'done' && now.by === by && now.cost === cost,
      movedOn: ({ status }) => `Phiếu vừa được cập nhật: ${status}`,
      news,
      send: async (now) => {
        const fate = plan.send.shift();
        const change = () => (ticket = { ...now, status: 'done', cost, by });
        sent.push(cost);
        if (fate === 'overtaken') late();
        if (fate === 'refused' || fate === 'overtaken') throw new ServiceError('Không được phép');
        if (fate === 'late') late = change;
        if (fate === 'lost' || !fate) change();
        if (fate === 'empty') return null;
        if (fate) throw new NoAnswerError();
        return ticket;
      },
    });
  return {
    plan,
    sent,
    heard,
    complete,
    arriveLate: () => void late(),
    takeAway: () => void (isGone = true),
    now: () => ticket,
    colleague: (changes: Partial<Ticket>) => (ticket = { ...ticket, ...changes }),
  };
}

const noAnswer = () => new NoAnswerError();
afterEach(() => lostTries.forgetAll());

test('a change is made, and every screen hears of it', async () => {
  const { now, complete, heard } = service();
  await expect(complete(now(), 150)).resolves.toMatchObject({ status: 'done', cost: 150 });
  expect(heard).toEqual([now()]);
});

test.each([
  ['a status', { status: 'cancelled' }, 'Phiếu vừa được cập nhật: cancelled'],
  ['a note that a colleague added', { note: 'Gọi trước khi tới' }, 'Phiếu vừa được cập nhật: open'],
  ["a colleague's similar work", { status: 'done', by: 'Minh', cost: 150 }, 'Phiếu vừa được cập nhật: done'],
])('%s that nobody has seen stops it, and is shown', async (_, changes, message) => {
  const { now, complete, colleague, sent, heard } = service();
  const seen = now();
  colleague(changes);
  await expect(complete(seen, 150)).rejects.toThrow(message);
  expect(sent).toEqual([]);
  expect(heard).toEqual([now()]);
});

test('two facts that have changed places are a change', async () => {
  const look = { id: 1, status: 'open', note: 'done' };
  const change = changeOnce<Ticket, Ticket>({
    name: 'swap',
    content: null,
    look: async () => look,
    seen: { id: 1, status: 'done', note: 'open' },
    watch: ({ status, note }) => [status, note],
    isDone: () => false,
    send: async (now) => now,
  });
  await expect(change).rejects.toThrow('vừa được cập nhật ở nơi khác');
});

test('a lost answer is no failure where the work is done, and none is believed where it is not', async () => {
  const { now, complete, plan } = service();
  plan.send = ['never', 'lost'];
  await expect(complete(now(), 150)).rejects.toThrow('Lỗi kết nối');
  await expect(complete(now(), 150)).resolves.toMatchObject({ cost: 150 });
});

test('an empty answer without an error proves nothing', async () => {
  const { now, complete, plan } = service();
  plan.send = ['empty'];
  await expect(complete(now(), 150)).rejects.toThrow('Xảy ra lỗi không xác định');
  expect(now().status).toBe('open');
});

test('what arrives late is not sent again', async () => {
  const { now, complete, plan, arriveLate, sent } = service();
  const seen = now();
  plan.send = ['late'];
  await expect(complete(seen, 150)).rejects.toThrow('Lỗi kết nối');
  arriveLate();
  await expect(complete(seen, 150)).resolves.toMatchObject({ cost: 150 });
  expect(sent).toEqual([150]);
});

test('what arrived meanwhile is no colleague’s work, though the service refuses the same again', async () => {
  const { now, complete, plan } = service();
  const seen = now();
  plan.send = ['late', 'overtaken'];
  await expect(complete(seen, 150)).rejects.toThrow('Lỗi kết nối');
  await expect(complete(seen, 150)).resolves.toMatchObject({ cost: 150 });
});

test('what was corrected after a first try that did arrive is not said to be saved', async () => {
  const { now, complete, plan, heard } = service();
  const seen = now();
  plan.send = ['lost'];
  plan.look = [];
  const first = complete(seen, 150);
  // The look before the sending works, the one after it doesn't.
  await Promise.resolve();
  plan.look = [noAnswer()];
  await expect(first).rejects.toThrow('chưa rõ đã gửi được hay chưa');
  expect(heard).toEqual([undefined]);

  await expect(complete(seen, 1500)).rejects.toThrow('Nội dung của lần gửi trước đã được ghi nhận');
  expect(now().cost).toBe(150);
  expect(heard.at(-1)).toEqual(now());
});

test('what the employee has seen since is no news, and stops no other change', async () => {
  const { now, complete, plan } = service();
  plan.send = ['lost'];
  const first = complete(now(), 150);
  await Promise.resolve();
  plan.look = [noAnswer()];
  await expect(first).rejects.toThrow('chưa rõ đã gửi được hay chưa');
  await expect(complete(now(), 1500)).resolves.toMatchObject({ cost: 1500 });
});

test.each([
  ['a name in capitals', { name: 'minh an' }, { name: 'Minh An' }],
  ['a pin that is moved by half a metre', { lat: 10.76647 }, { lat: 10.766474 }],
])(
  '%s is saved only where it has arrived, though the record passed for it before',
  async (_, held, wanted) => {
    let record: object = held;
    const change = (arrives: boolean) =>
      changeOnce<object, object, true>({
        name: 'correction',
        content: wanted,
        look: async () => record,
        seen: held,
        watch: (now) => now,
        isDone: (now) => isSame(now, wanted),
        send: async () => {
          if (arrives) record = wanted;
          throw new NoAnswerError();
        },
      });
    await expect(change(false)).rejects.toThrow('Lỗi kết nối');
    await expect(change(true)).resolves.toEqual(wanted);
  },
);

test('a failed look before the sending leaves nothing behind', async () => {
  const { now, complete, plan, colleague, sent } = service();
  const seen = now();
  plan.look = [noAnswer()];
  await expect(complete(seen, 150)).rejects.toThrow('Lỗi kết nối');
  expect(storage.get('lostTries')).toBeNull();
  colleague({ status: 'done', by: 'Lan', cost: 150 });
  await expect(complete(seen, 150)).rejects.toThrow('Phiếu vừa được cập nhật');
  expect(sent).toEqual([]);
});

test('a record that has left the employee’s sight is no lost connection, and the lists load again', async () => {
  const { now, complete, plan, takeAway, heard, sent } = service();
  const seen = now();
  plan.send = ['lost'];
  const first = complete(seen, 150);
  await Promise.resolve();
  takeAway();
  await expect(first).rejects.toThrow('Không còn tìm thấy');
  await expect(complete(seen, 150)).rejects.toThrow('Không còn tìm thấy');
  expect(sent).toEqual([150]);
  expect(heard).toEqual([undefined, undefined]);
});

test('the lists hear of a record that was gone when the change came', async () => {
  const { now, complete, plan, takeAway, heard } = service();
  plan.send = ['refused'];
  const change = complete(now(), 150);
  await Promise.resolve();
  takeAway();
  await expect(change).rejects.toThrow('Không còn tìm thấy');
  expect(heard).toEqual([undefined]);
});

test('a refusal keeps its reason, unless a colleague was faster', async () => {
  const { now, complete, plan, colleague } = service();
  const seen = now();
  plan.send = ['refused', 'refused'];
  await expect(complete(seen, 150)).rejects.toThrow('Không được phép');
  const second = complete(seen, 150);
  await Promise.resolve();
  colleague({ status: 'cancelled' });
  await expect(second).rejects.toThrow('Phiếu vừa được cập nhật: cancelled');
});

test('what is remembered names no content, and ends with the session', async () => {
  const { now, complete, plan } = service();
  plan.send = ['never'];
  await expect(complete(now(), 150)).rejects.toThrow();
  expect(storage.get('lostTries')).toContain('completion of ticket 1');
  expect(storage.get('lostTries')).not.toContain('cost');
  lostTries.forgetAll();
  expect(storage.get('lostTries')).toBeNull();
});

test('work of several steps stops when its session ends', async () => {
  const { now, complete, sent } = service();
  let stand = () => {};
  const position = inSession(new Promise<void>((resolve) => (stand = resolve)));
  const work = position.then(() => complete(now(), 150));
  endSession();
  stand();
  await expect(work).rejects.toThrow('Phiên làm việc hết hạn');
  expect(sent).toEqual([]);
});

test('what is done when the session ends is told to nobody in the next one', async () => {
  const tell = jest.fn();
  let looks = 0;
  const change = changeOnce<object, object, true>({
    name: 'exit of visitor 1',
    content: null,
    look: async () => {
      looks += 1;
      await Promise.resolve();
      if (looks === 2) endSession();
      return {};
    },
    seen: {},
    watch: () => null,
    isDone: () => true,
    send: async () => true,
    news: { tell },
  });
  await expect(change).rejects.toThrow('Phiên làm việc hết hạn');
  expect(tell).not.toHaveBeenCalled();
});
