import { storage } from '@/platform/storage';

import { withBackend } from '../../jest/withBackend';

interface Request {
  db_id: number;
  description: string | null;
  total_price: number | null;
  store: { db_id: number; name: string | null } | null;
}

const current = withBackend('storeManager', { awkward: 1 });

const fields = '{ db_id description total_price store { db_id name } }';
const LIST = `query List($page: Int) { requests: storeSupportHotlineRequest(page: $page, limit: 10) ${fields} }`;
const CREATE = `mutation Create($store: Int!, $description: String!) {
  requests: createStoreSupportHotlineRequest(priority: 1, store: $store, category: 1, description: $description) ${fields}
}`;

async function ask<Answer = Request[]>(query: string, variables: object = {}) {
  const answer = await fetch(`${current.backend.url}/graphql`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${storage.get('token')}` },
    body: JSON.stringify({ query, variables }),
  });
  return ((await answer.json()) as { data: { requests: Answer } }).data.requests;
}

/** Every request of the list, from its first page on. */
async function askAll() {
  const all: Request[] = [];
  for (let page = 1; ; page++) {
    const rows = await ask(LIST, { page });
    if (rows.length === 0) return all;
    all.push(...rows);
  }
}

test('leaves out what may be missing, has long names and many records, and says the same again', async () => {
  const all = await askAll();
  expect(all.length).toBeGreaterThan(20);
  expect(new Set(all.map(({ db_id }) => db_id)).size).toBe(all.length);
  expect(all.some(({ store }) => store === null)).toBe(true);
  expect(all.some(({ store }) => Number(store?.name?.length) >= 69)).toBe(true);
  expect(await askAll()).toEqual(all);
});

test('keeps what is written, in capitals, and lists it last', async () => {
  const before = await askAll();
  const [store] = current.backend.world.people.storeManager.stores;
  const made = await ask<Request>(CREATE, { store: store!.db_id, description: ' Khách chờ lâu ' });
  expect(made).toMatchObject({ description: 'KHÁCH CHỜ LÂU', store: { db_id: store!.db_id } });
  expect(await askAll()).toEqual([...before, made]);
});

test('answers every third change with nothing: it was done, the next time it was not', async () => {
  const before = await askAll();
  const store = current.backend.world.people.storeManager.stores[0]!.db_id;
  const answers: (Request | null)[] = [];
  for (let count = 1; count <= 6; count++) {
    answers.push(await ask<Request | null>(CREATE, { store, description: `Khách thứ ${count}` }));
  }
  expect(answers.map(Boolean)).toEqual([true, true, false, true, true, false]);
  expect(await askAll()).toHaveLength(before.length + 5);
});

test('takes nobody what they may do', async () => {
  const names = [
    'updateDifferenceQuantityItem',
    'approveDifferenceQuantityItem',
    'reportStoreCheckInventoryItem',
  ];
  const permissions = names.map((name) => ({ name, type: 1 }));
  const PERMISSIONS = `query Permissions($permissions: [ApiPermissionInput!]!) {
    requests: apiPermission(permissions: $permissions) { name }
  }`;
  expect(await ask<object[]>(PERMISSIONS, { permissions })).toEqual(names.map((name) => ({ name })));
});
