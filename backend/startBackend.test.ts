import { AlreadyShownError } from '@/data/AlreadyShownError';
import { GetMeApi } from '@/data/calls/GetMeApi';
import { GetMeRestApi } from '@/data/calls/GetMeRestApi';
import { UploadImageApi } from '@/data/calls/UploadImageApi';
import { ServiceError } from '@/data/ServiceError';
import { storage } from '@/platform/storage';

import { withBackend } from '../jest/withBackend';
import type { Failure } from './server/createFailures';

const current = withBackend('storeManager');

test('knows who calls, in GraphQL and in REST', async () => {
  const { storeManager } = current.backend.world.people;
  await expect(GetMeApi()).resolves.toMatchObject({
    name: storeManager.name,
    storeManagerStores: [{ code: 'HCM001' }],
  });
  await expect(GetMeRestApi()).resolves.toMatchObject({ position_code: 'store_manager' });
});

test('refuses a token that it never gave', async () => {
  storage.set({ token: storage.get('token')!.replace('10002', '10003') });
  await expect(GetMeApi()).rejects.toThrow(AlreadyShownError);
  await expect(GetMeRestApi()).rejects.toThrow(AlreadyShownError);
});

test('serves uploaded photos back, in their order', async () => {
  const photos = ['kệ trước.jpg', 'kệ sau.jpg'].map((name) => ({
    uri: `file:///${name}`,
    name,
    type: 'image/jpeg',
  }));
  const kept = await UploadImageApi(photos, 'checklist');
  const contents = await Promise.all(kept.map(async (address) => (await fetch(address)).text()));
  expect(contents).toEqual(photos.map(({ uri }) => uri));
});

const call = 'GET /me/user-svc/api/v1/users/me';

test.each<[Failure, typeof ServiceError | typeof AlreadyShownError]>([
  [401, AlreadyShownError],
  [403, AlreadyShownError],
  [500, ServiceError],
  ['html', ServiceError],
  ['errors', ServiceError],
  ['offline', ServiceError],
  ['lost', ServiceError],
])('fails once with %s when told to', async (failure, error) => {
  current.backend.fail(call, failure, 1);
  await expect(GetMeRestApi()).rejects.toThrow(error);
  await expect(GetMeRestApi()).resolves.toBeDefined();
  expect(current.backend.calls(call)).toHaveLength(2);
});

test.each([
  ['http://localhost:8081', 200],
  ['http://127.0.0.1:8081', 200],
  ['https://la.vn', 403],
  ['http://localhost.la.vn', 403],
  ['null', 403],
])('a page of %s that gives orders is answered with %s', async (origin, status) => {
  current.backend.fail(call, 500);
  await expect(GetMeRestApi()).rejects.toThrow(ServiceError);
  const answer = await fetch(`${current.backend.url}/control`, {
    method: 'POST',
    headers: { Origin: origin },
    body: '{}',
  });
  expect(answer.status).toBe(status);
  expect(answer.headers.get('access-control-allow-origin')).toBe(status === 200 ? origin : null);
  // An order without a call mends everything.
  const isObeyed = await GetMeRestApi().then(
    () => true,
    () => false,
  );
  expect(isObeyed).toBe(status === 200);
});
