import { act, screen, waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import type { Role } from '../../../backend/world/employees';
import { openScreen } from '../../../jest/openScreen';
import { withBackend } from '../../../jest/withBackend';

const current = withBackend();

const WRITTEN = 'Đèn ở quầy bị cháy';

/** A request is half written when the employee opens something else, which is refused. */
async function openRefused(status: 401 | 403) {
  const app = await openScreen('RequestCreate');
  await app.type(/Nội dung yêu cầu/, WRITTEN);
  current.backend.fail('GET /maintenances/maintenances/:id', status);
  const record = { screenName: 'STORE_MAINTAIN_DETAIL_NEW_SCREEN', item: { id: 44 } } as const;
  act(() => void app.store.dispatch(actions.navChangeScreen(record)));
  return app;
}

test('what is half written outlives a page above it that the employee may not see', async () => {
  const app = await openRefused(403);
  await app.tap('Đồng ý');
  expect(app.openRoutes()).toEqual(['Home', 'RequestCreate']);
  screen.getByDisplayValue(WRITTEN);
});

test.each<[string, Role, string[]]>([
  ['goes on with what they had half written', 'pharmacist', ['Home', 'RequestCreate']],
  ['finds nothing that a colleague had half written', 'storeManager', ['Home']],
])('who signs in after a session has ended %s', async (_, role, expected) => {
  const { employee_id } = current.backend.world.people[role];
  const app = await openRefused(401);
  await app.tap('Đăng nhập');
  current.backend.mend();
  await app.type('Mã nhân viên', employee_id);
  await app.type('Mật khẩu', '123456');
  await app.tap('ĐĂNG NHẬP');
  await waitFor(() => expect(app.openRoutes()).toEqual(expected));
  expect(app.store.getState().user.employee_id).toBe(employee_id);
  expect(screen.queryAllByDisplayValue(WRITTEN)).toHaveLength(expected.length - 1);
});
