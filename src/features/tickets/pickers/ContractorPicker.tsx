import { graphql } from 'relay-runtime';

import type { storeMaintenanceContractorQuery } from '@/__generated__/storeMaintenanceContractorQuery.graphql';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';

const contractorsQuery = graphql`
  query storeMaintenanceContractorQuery($limit: Int, $page: Int) {
    storeMaintenanceContractor(limit: $limit, page: $page) {
      db_id
      name
    }
  }
`;

export interface Contractor {
  db_id: number;
  name?: string | null;
}

export interface ContractorPickerParams {
  onSelected: (contractor: Contractor) => void;
}

/** Who can be sent to do what a request asks for. */
export function ContractorPicker() {
  const { params } = useRoute<'ContractorListScreen'>();
  // Where no page is asked for, the service gives the whole list.
  const query = useGraphQuery<storeMaintenanceContractorQuery>(contractorsQuery, {});
  return (
    <PickerScreen
      title="Chọn nhà thầu"
      source={listOfQuery(query, query.data?.storeMaintenanceContractor)}
      labelOf={({ name }) => name}
      onPick={params.onSelected}
    />
  );
}
