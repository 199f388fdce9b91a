/*
 * Answers the general requests of the app: who is signed in, which stores there are, and the
 * pictures and uploaded files. Most handlers only pick from the world or from the call, which
 * carries the employee, token, permissions and files. The handlers under publicRest use none of
 * that and work from the address alone.
 */
import { defineFeature } from '../../defineFeature';
import { pageOf, record, records, Refusal, Reply } from '../../replies';
import { drawPicture } from '../../world/drawPicture';
import type { Employee } from '../../world/employees';
import { keptFile } from '../../world/files';
import type { Position, Store } from '../../world/stores';

type StoreSearch = Partial<Position> & { page?: number; limit?: number; code?: string; code_like?: string };

/** What every screen needs: the employee, the stores, photos and the error log. */
export default defineFeature((world) => ({
  query: {
    user: (_, { employee }) => employee,
    // The first criterion given wins: the position, then the exact code, then a part of the code.
    // Only the last is paged, and without any criterion it lists all stores.
    store: ({ latitude, longitude, page = 1, limit, code: wanted, code_like }: StoreSearch) => {
      // Compares with null because 0 is a valid coordinate.
      if (latitude != null && longitude != null) return world.storesAt({ latitude, longitude });
      if (wanted) return world.stores.filter((store) => store.code === wanted);
      const code = (code_like ?? '').toUpperCase();
      const found = world.stores.filter((store) => store.code.includes(code));
      // The caller counts pages from 1, pageOf from 0.
      return pageOf(found, { page: page - 1, limit });
    },
    appVersion: () => '2.7.04',
  },
  mutation: {
    updateUserNotificationToken: () => true,
  },
  types: {
    User: {
      // The token belongs to the call and not to the employee, so it is read from there.
      api_token: (_employee, _, { token }) => token,
      queryPermissions: () => [],
      mutationPermissions: (_employee, _, { permissions }) => permissions,
      // An employee has one list of stores, and the role decides under which of the two fields it
      // appears; the other stays empty.
      storeManagerStores: ({ role, stores }: Employee) => (role === 'storeManager' ? stores : []),
      areaSaleManagerStores: ({ role, stores }: Employee) => (role === 'areaManager' ? stores : []),
    },
    // The app keeps records by their ids, and this one is another view of the same person.
    AppErpUser: { id: ({ db_id }: Employee) => `AppErpUser-${db_id}` },
    Store: {
      areaManagers: (store: Store) => world.staffOf(store, 'areaManager'),
      storeManagers: (store: Store) => world.staffOf(store, 'storeManager'),
    },
  },
  rest: {
    'GET /me/user-svc/api/v1/users/me': (_, { employee, permissions }) => {
      // Picks out single fields so that the rest of the employee record, such as the stores, is
      // not sent along.
      const { employee_id, name, email, position_code } = employee;
      return record({ employee_id, name, email, position_code, permissions });
    },
    'DELETE /notification/user/devices': () => record(),
    'POST /upload-service/upload/images': (_, { files }) => records(files),
  },
  publicRest: {
    'POST /log/collectors': () => record(),
    // Each picture has its sizes, named after it: "Ibuprofen_s.svg".
    'GET /pictures/:text.svg': ({ text }: { text: string }) =>
      new Reply(drawPicture(text.replace(/_[sml]$/, '')), { 'Content-Type': 'image/svg+xml' }),
    'GET /uploads/:id/:name': ({ id, name }: { id: string; name: string }) => {
      // The file is looked up by id and name together, and the request ends in a 404 if nothing is
      // found.
      const file = keptFile(world, id, name);
      if (!file) throw new Refusal('Không tìm thấy tệp', 404);
      return file;
    },
  },
}));
