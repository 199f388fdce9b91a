import { act, renderHook } from '@testing-library/react-native';
import { graphql } from 'relay-runtime';

import { API_POG_URL } from '@/config/settings';
import { storage } from '@/platform/storage';

import { isAlreadyShown } from '../AlreadyShownError';
import { onAuthFailure } from '../authFailure';
import { forgetUser } from '../forgetUser';
import { isRefusal, NoAnswerError } from '../NoAnswerError';
import { ServiceError } from '../ServiceError';
import { atService } from './askGraphql';
import { environmentOf } from './graphEnvironment';
import { postOperation } from './postOperation';
import { runOperation } from './runOperation';
import { useGraphQuery } from './useGraphQuery';

jest.mock('@/platform/storage');

const query = graphql`
  query graphEnvironmentTestQuery {
    erpUserEmailVerify {
      email
    }
  }
`;
const racksQuery = atService(
  'planogram',
  graphql`
    query graphEnvironmentTestRacksQuery {
      erpUserEmailVerify {
        email
      }
    }
  `,
);
const choicesQuery = graphql`
  query graphEnvironmentTestChoicesQuery {
    breachTypeQuery {
      label
    }
    breachPatrolQuery {
      label
    }
  }
`;
const mutation = graphql`
  mutation graphEnvironmentTestMutation($device_token: String!) {
    updateUserNotificationToken(device_token: $device_token)
  }
`;

const service = jest.fn<Promise<Response>, [string, RequestInit]>();
const answers = (body: unknown, status = 200) =>
  service.mockResolvedValue(new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }));
const email = (address: string) => ({ data: { erpUserEmailVerify: { email: address } } });

/** What a screen does that may be answered from the cache. */
const look = async () => {
  const { createOperationDescriptor, getRequest } = jest.requireActual('relay-runtime');
  const operation = createOperationDescriptor(getRequest(query), {});
  const answer = await environmentOf(query).execute({ operation }).toPromise();
  return (answer as unknown as ReturnType<typeof email>).data.erpUserEmailVerify.email;
};

beforeEach(() => {
  global.fetch = service as unknown as typeof fetch;
  service.mockReset();
  forgetUser();
  storage.set({ token: 'mine' });
});

test('a screen that asks again a moment later is answered from the cache', async () => {
  answers(email('mai@talvenoria.vn'));
  expect(await look()).toBe('mai@talvenoria.vn');
  expect(await look()).toBe('mai@talvenoria.vn');
  expect(service).toHaveBeenCalledTimes(1);
});

test('the same change made twice is sent twice, and what was cached before it is forgotten', async () => {
  answers(email('old@talvenoria.vn'));
  await look();
  const change = () => {
    answers({ data: { updateUserNotificationToken: true } });
    return runOperation(mutation, { device_token: 'phone' });
  };
  await change();
  await change();
  expect(service).toHaveBeenCalledTimes(3);

  answers(email('new@talvenoria.vn'));
  expect(await look()).toBe('new@talvenoria.vn');
});

test('a worker’s change forgets what was cached, and what was asked before it is not kept', async () => {
  answers(email('old@talvenoria.vn'));
  await look();
  let answerLate = (_: Response) => {};
  service.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const late = runOperation(query, {});
  answers({ data: { updateUserNotificationToken: true } });
  await postOperation(mutation)({ device_token: 'phone' });
  answerLate(new Response(JSON.stringify(email('old@talvenoria.vn'))));
  await late;

  answers(email('new@talvenoria.vn'));
  expect(await look()).toBe('new@talvenoria.vn');
});

test('the next employee on this phone never sees the last one’s answers, not even a late one', async () => {
  let answerLate = (_: Response) => {};
  service.mockReturnValue(new Promise((resolve) => (answerLate = resolve)));
  const late = look();
  forgetUser();
  answerLate(new Response(JSON.stringify(email('last@talvenoria.vn'))));
  await expect(late).rejects.toThrow('Phiên làm việc hết hạn');

  answers(email('next@talvenoria.vn'));
  expect(await look()).toBe('next@talvenoria.vn');
});

test.each([
  [
    'errors beside a null field',
    { data: { erpUserEmailVerify: null }, errors: [{ message: 'Hết giờ' }] },
    200,
    'Hết giờ',
  ],
  ['an answer without data', { errors: [{ message: 'Sai mã' }] }, 500, 'Sai mã'],
  [
    'a refused field',
    { errors: [{ message: 'validation', validation: { phone: [], code: ['Thiếu mã', 'Sai mã'] } }] },
    200,
    'Thiếu mã',
  ],
  ['a page of somebody else', '<html>', 200, 'Xảy ra lỗi không xác định'],
])('%s is a failure, and is not cached', async (_, body, status, message) => {
  answers(body, status);
  await expect(look()).rejects.toThrow(new ServiceError(message));
  answers(email('mai@talvenoria.vn'));
  expect(await look()).toBe('mai@talvenoria.vn');
});

test('records that could not be given leave no gaps, except in a page, whose length tells whether it is the last', async () => {
  const mai = { photos: [null, 'front.jpg'], stores: [null, { code: 'HCM001' }] };
  const whole = { ...mai, stores: [{ code: 'HCM001' }] };
  service.mockImplementation(async () => new Response(JSON.stringify({ data: { people: [mai, null] } })));
  expect(await postOperation(query)({})).toEqual({ people: [whole] });
  expect(await postOperation(query)({ page: 1 })).toEqual({ people: [whole, null] });
});

test('an error costs a question only what it could not answer, but fails a change', async () => {
  const errors = [{ message: 'Hết giờ' }];
  answers({ ...email('mai@talvenoria.vn'), errors });
  await expect(runOperation(query, {})).resolves.toEqual(email('mai@talvenoria.vn').data);
  answers({ data: { updateUserNotificationToken: true }, errors });
  await expect(runOperation(mutation, { device_token: 'phone' })).rejects.toThrow('Hết giờ');
});

test.each([
  ['in place of it surely leaves it undone', null, ['updateUserNotificationToken'], true],
  ['beside it may leave it done', true, undefined, false],
  ['further down in it may leave it done', null, ['updateUserNotificationToken', 'store', 'address'], false],
])('of a change, an error %s', async (_, updateUserNotificationToken, path, isRefused) => {
  answers({ data: { updateUserNotificationToken }, errors: [{ message: 'Hết giờ', path }] });
  const failure: unknown = await runOperation(mutation, { device_token: 'phone' }).catch((error) => error);
  expect(failure).toMatchObject({ message: 'Hết giờ' });
  expect(isRefusal(failure)).toBe(isRefused);
});

test('no answer is a failure of its own', async () => {
  service.mockRejectedValue(new TypeError('Network request failed'));
  await expect(look()).rejects.toThrow(new NoAnswerError());
  await expect(postOperation(mutation)({ device_token: 'phone' })).rejects.toBeInstanceOf(NoAnswerError);
});

test('an operation of another service goes there, however it is run, and ends the session like any other', async () => {
  const showDialog = jest.fn();
  onAuthFailure(showDialog);
  answers(email('mai@talvenoria.vn'));
  await runOperation(racksQuery, {});
  answers('', 401);
  await expect(postOperation(racksQuery)({})).rejects.toThrow('Phiên làm việc hết hạn');
  expect(showDialog).toHaveBeenCalledWith(401);
  expect(service.mock.calls.map(([address]) => address)).toEqual([
    `${API_POG_URL}/graphql`,
    `${API_POG_URL}/graphql`,
  ]);
});

test('an ended session shows its dialog and reaches the caller as already shown', async () => {
  const showDialog = jest.fn();
  onAuthFailure(showDialog);
  answers('<html>', 401);
  const failure = await runOperation(mutation, { device_token: 'phone' }).catch((error: unknown) => error);
  expect(isAlreadyShown(failure)).toBe(true);
  expect(showDialog).toHaveBeenCalledWith(401);
});

test('the end of a session is no news to the next employee', async () => {
  const showDialog = jest.fn();
  onAuthFailure(showDialog);
  answers('', 401);
  const late = runOperation(mutation, { device_token: 'phone' }).catch((error: unknown) => error);
  forgetUser();
  expect(isAlreadyShown(await late)).toBe(true);
  expect(showDialog).not.toHaveBeenCalled();
});

test('photos travel in their order, after the question', async () => {
  const append = jest.spyOn(FormData.prototype, 'append');
  answers({ data: { updateUserNotificationToken: true } });
  const photo = (name: string) => ({ uri: `file:///${name}`, name, type: 'image/jpeg' });
  await runOperation(mutation, { device_token: 'phone' }, [photo('a.jpg'), photo('b.jpg')]);
  expect(append.mock.calls).toEqual([
    ['query', expect.stringContaining('mutation')],
    ['variables', '{"device_token":"phone"}'],
    ['images[]', expect.objectContaining({ name: 'a.jpg' })],
    ['images[]', expect.objectContaining({ name: 'b.jpg' })],
  ]);
});

test('an older answer that comes in the very moment of a reload does not pass for the new one', async () => {
  const sent: ((answer: Response) => void)[] = [];
  service.mockImplementation(() => new Promise((resolve) => sent.push(resolve)));
  const { result } = renderHook(() => useGraphQuery(query, {}));
  const answer = async (call: number, address: string) => {
    sent[call]!(new Response(JSON.stringify(email(address))));
    await new Promise((resolve) => setTimeout(resolve));
  };
  await act(async () => {
    result.current.reload();
    await answer(0, 'old');
  });
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  await act(() => answer(1, 'new'));
  expect(result.current).toMatchObject({ data: email('new').data, isLoading: false });
});

test('what is shown after a failed reload still follows what others answer', async () => {
  const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve)));
  answers(email('old@talvenoria.vn'));
  const { result } = renderHook(() => useGraphQuery(query, {}));
  await settle();
  service.mockRejectedValueOnce(new TypeError('Network request failed'));
  act(() => result.current.reload());
  await settle();
  expect(result.current).toMatchObject({
    data: email('old@talvenoria.vn').data,
    error: new NoAnswerError(),
  });
  answers(email('new@talvenoria.vn'));
  await act(async () => void (await runOperation(query, {})));
  expect(result.current.data).toEqual(email('new@talvenoria.vn').data);
});

test.each([
  ['are numbered from 1 in each list', ['1', '2']],
  ['have empty ids', ['', '']],
])('records that %s are not taken for one another', async (_, ids) => {
  const choices = (labels: string[]) => labels.map((label, index) => ({ id: ids[index], label }));
  const data = {
    breachTypeQuery: choices(['Tác phong', 'Giờ giấc']),
    breachPatrolQuery: choices(['Ca sáng', 'Ca tối']),
  };
  answers({ data });
  const { result } = renderHook(() => useGraphQuery(choicesQuery, {}));
  await act(() => new Promise<void>((resolve) => setTimeout(resolve)));
  expect(result.current.data).toMatchObject({
    breachTypeQuery: [{ label: 'Tác phong' }, { label: 'Giờ giấc' }],
    breachPatrolQuery: [{ label: 'Ca sáng' }, { label: 'Ca tối' }],
  });
});

test('a list that was asked for before a change does not undo it on another screen', async () => {
  answers(email('old@talvenoria.vn'));
  const { result } = renderHook(() => useGraphQuery(query, {}));
  await act(async () => void (await new Promise((resolve) => setTimeout(resolve))));

  let answerLate = (_: Response) => {};
  service.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const late = runOperation(query, {});
  answers({ data: { updateUserNotificationToken: true } });
  await runOperation(mutation, { device_token: 'phone' });
  answers(email('new@talvenoria.vn'));
  await act(async () => void (await runOperation(query, {})));
  expect(result.current.data).toEqual(email('new@talvenoria.vn').data);

  await act(async () => {
    answerLate(new Response(JSON.stringify(email('old@talvenoria.vn'))));
    await late;
  });
  expect(result.current.data).toEqual(email('new@talvenoria.vn').data);
});
