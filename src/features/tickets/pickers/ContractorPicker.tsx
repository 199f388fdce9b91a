import { graphql } from 'relay-runtime';

import type { storeMaintenanceContractorQuery } from '@/__generated__/storeMaintenanceContractorQuery.graphql';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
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
  return (
    <PickerScreen
      title="Chọn nhà thầu"
      source={useWholeQuery<storeMaintenanceContractorQuery>(contractorsQuery, {})}
      labelOf={({ name }) => name}
      onPick={params.onSelected}
    />
  );
}
