import { renderHook, waitFor } from '@testing-library/react-native';

import { withBackend } from '../../../jest/withBackend';
import { forgetUser } from '../forgetUser';
import { usePermission } from './usePermission';

const context = withBackend('areaManager');
const QUERY = 'OnlyAppPermissionQuery';
const asked = () => context.backend.calls(QUERY).map(({ variables }) => variables.permissions);

afterEach(forgetUser);

test('a permission is held once the service says so', async () => {
  const { result } = renderHook(() => usePermission('storeQualityControl', 'feature'));
  expect(result.current).toBe(false);
  await waitFor(() => expect(result.current).toBe(true));
  expect(asked()).toEqual([[{ name: 'storeQualityControl', type: 0 }]]);
  expect(renderHook(() => usePermission('storeQualityControl', 'feature')).result.current).toBe(true);
});

test('what the service does not grant is not held', async () => {
  const { result } = renderHook(() => usePermission('fly'));
  await waitFor(() => expect(asked()).toEqual([[{ name: 'fly', type: 1 }]]));
  expect(result.current).toBe(false);
});

test('a moment without connection does not take the permission away for good', async () => {
  context.backend.fail(QUERY, 'offline', 1);
  const { result } = renderHook(() => usePermission('storeQualityControl', 'feature'));
  await waitFor(() => expect(result.current).toBe(true));
  expect(asked()).toHaveLength(2);
});
