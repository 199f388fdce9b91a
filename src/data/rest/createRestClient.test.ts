import { storage } from '@/platform/storage';

import { isAlreadyShown } from '../AlreadyShownError';
import { onAuthFailure } from '../authFailure';
import { UploadImageApi } from '../calls/UploadImageApi';
import { NoAnswerError } from '../NoAnswerError';
import { ServiceError } from '../ServiceError';
import { createRestClient } from './createRestClient';
import { errorLogMonitor } from './errorLogMonitor';
import { hasData, quietly, restResult, saysOk, saysSuccess } from './restResult';

jest.mock('@/platform/storage');

const service = jest.fn<Promise<Response>, [string, RequestInit]>();
const client = createRestClient('http://service/api/');
const answers = (body: string, status = 200) => service.mockResolvedValue(new Response(body, { status }));

beforeEach(() => {
  service.mockReset();
  global.fetch = service as unknown as typeof fetch;
  storage.set({ token: 'mine', user: '{"employee_id":"NV0012"}' });
});

test('parameters join the address behind a question of its own, without the empty ones', async () => {
  answers('{}');
  await client.get({ query: '/stores?lang=en', variables: { page: 1, name: 'Lê Lợi', code: null } });
  const [address, request] = service.mock.calls[0]!;
  expect(address).toBe('http://service/api/stores?lang=en&page=1&name=L%C3%AA%20L%E1%BB%A3i');
  expect(request.headers).toMatchObject({ Authorization: 'Bearer mine' });
});

test.each<[string, () => void, unknown, typeof saysOk?]>([
  ['a record on success', () => answers('{"meta":{"message":"Success"},"data":{"record":7}}'), { record: 7 }],
  [
    'a list with nothing in it',
    () => answers('{"meta":{"message":"Success"},"data":{"records":null}}'),
    { records: undefined },
  ],
  [
    'the same, written as {}',
    () => answers('{"meta":{"message":"Success"},"data":{"records":{}}}'),
    { records: undefined },
  ],
  [
    'what was saved, in place of a list',
    () => answers('{"meta":{"message":"Success"},"data":{"records":{"id":7}}}'),
    { records: { id: 7 } },
  ],
  [
    'the service’s own words',
    () => answers('{"meta":{"message":"Hết hàng"}}', 422),
    new ServiceError('Hết hàng'),
  ],
  ['a page of HTML', () => answers('<html>', 500), new ServiceError()],
  [
    'a refusal that holds data',
    () => answers('{"meta":{"message":"Hết hàng"},"data":{}}', 422),
    new ServiceError('Hết hàng'),
    saysOk,
  ],
  ['no record', () => answers('{"meta":{"code":200},"data":null}'), {}, hasData],
  ['no data at all', () => answers('{"meta":{"code":200}}'), {}, saysOk],
  [
    'a gateway whose service keeps silent',
    () => answers('{"message":"Endpoint request timed out"}', 504),
    new NoAnswerError(),
  ],
  [
    'no connection',
    () => service.mockRejectedValue(new TypeError('Network request failed')),
    new NoAnswerError(),
  ],
])('a call ends once: %s', async (_, answer, expected, isSuccess = saysSuccess) => {
  answer();
  const ending = await restResult(client.get({ query: 'stock' }), isSuccess).catch((error: unknown) => error);
  expect(ending).toEqual(expected);
});

test.each([
  ['a whole list is without it', {}, [{ id: 2 }]],
  ['on a page it keeps its place', { page: 1 }, [null, { id: 2 }]],
])('a record that could not be given: %s', async (_, variables, records) => {
  answers('{"meta":{"message":"Success"},"data":{"records":[null,{"id":2}]}}');
  expect(await restResult(client.get({ query: 'stock', variables }))).toEqual({ records });
});

test('an upload that gives no address for a photo has failed', async () => {
  const photo = { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' };
  answers('{"meta":{"code":200},"data":{"records":[{"url":"http://service/a.jpg"},{}]}}');
  await expect(UploadImageApi([photo, photo], 'checklist')).rejects.toThrow('Tải ảnh lên không thành công');
});

test.each([
  ['is no failure to show', undefined, 1],
  ['stays unsaid by what nobody asked for', quietly, 0],
])('an ended session %s', async (_, asker, dialogs) => {
  const showDialog = jest.fn();
  onAuthFailure(showDialog);
  answers('', 401);
  const call = restResult(client.get({ query: 'stock' }), undefined, asker);
  expect(isAlreadyShown(await call.catch((error: unknown) => error))).toBe(true);
  expect(showDialog).toHaveBeenCalledTimes(dialogs);
});

test.each([
  ['a call', 60_000, {}, undefined],
  ['a call that carries files', 300_000, {}, new FormData()],
  ['a call with a limit of its own', 20_000, { timeout: 20_000 }, undefined],
])(
  '%s on a dead network ends after %d ms, even if nobody heeds the signal',
  async (_, limit, settings, form) => {
    jest.useFakeTimers();
    service.mockReturnValue(new Promise(() => {}));
    const client = createRestClient('http://slow', settings);
    const ended = jest.fn();
    const call = restResult(
      form ? client.postFormData({ query: 'photo', variables: form }) : client.get({ query: 'kpi' }),
    );
    call.catch(ended);
    await jest.advanceTimersByTimeAsync(limit - 1);
    expect(ended).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(ended).toHaveBeenCalledWith(new NoAnswerError());
    jest.useRealTimers();
  },
);

test('a call on its way when the phone fell asleep ends soon after it wakes', async () => {
  jest.useFakeTimers();
  service.mockReturnValue(new Promise(() => {}));
  const ended = jest.fn();
  restResult(client.get({ query: 'kpi' })).catch(ended);
  // Its timers have stood still.
  jest.setSystemTime(Date.now() + 3_600_000);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ended).toHaveBeenCalledWith(new NoAnswerError());
  jest.useRealTimers();
});

test('a refused answer is reported to the log, without the employee’s token or whom it was about, and goes on unchanged', async () => {
  answers('{"meta":{"message":"Lỗi"}}', 500);
  const monitored = createRestClient('http://kpi', {
    monitor: errorLogMonitor({ level: 'KPI error', source: 'meta' }),
  });
  const answer = await monitored.get({ query: '/doctors/0903111001', loggedAs: '/doctors' });
  expect(answer).toMatchObject({ status: 500 });

  const [address, report] = service.mock.calls[1]!;
  expect(address).toMatch(/\/collectors$/);
  expect(report.headers).toMatchObject({ Authorization: '' });
  expect(JSON.parse(report.body as string)).toMatchObject({
    level: 'KPI error',
    status_code: 500,
    method: 'GET',
    path: 'http://kpi/doctors',
    message: 'Lỗi',
    trace_id: expect.stringMatching(/^NV0012-\d{4}-/),
  });
});
