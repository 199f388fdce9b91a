import { waitFor } from '@testing-library/react-native';

import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend('warehouse');

test.each([
  ['RequestCategoryScreen', 'storeMaintenanceCategoryQuery'],
  ['ContractorListScreen', 'storeMaintenanceContractorQuery'],
  ['RequestFilterScreen', 'storeMaintenanceCategoryQuery'],
] as const)('%s asks for no page: the service then gives the whole list', async (route, query) => {
  const onSelected = () => {};
  await openScreen(route, { onSelected, callBack: () => {} });
  await waitFor(() => expect(current.backend.calls(query).map(({ variables }) => variables)).toEqual([{}]));
});
