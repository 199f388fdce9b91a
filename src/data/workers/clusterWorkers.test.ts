import { waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { createAppStore } from '../createAppStore';
import { withBackend } from '../../../jest/withBackend';

const context = withBackend();

test('clusters that do not come leave the last ones to choose from, and say why', async () => {
  const { dispatch, getState } = createAppStore();
  dispatch(actions.clusterGetListRequest());
  await waitFor(() => expect(getState().cluster.clusterList).toHaveLength(9));
  context.backend.fail('GET /clusters', 'errors');
  dispatch(actions.clusterGetListRequest());
  await waitFor(() =>
    expect(getState().cluster).toMatchObject({ isLoading: false, error: { hasError: true } }),
  );
  expect(getState().cluster.clusterList).toHaveLength(9);
});
