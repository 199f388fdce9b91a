import { graphql } from 'relay-runtime';

import type { SiteGraphqlListAreaQuery } from '@/__generated__/SiteGraphqlListAreaQuery.graphql';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';

import type { Area } from '../shared/SitePlace';

export const listAreaQuery = graphql`
  query SiteGraphqlListAreaQuery($type: Int, $parent_id: Int) {
    area(type: $type, parent_id: $parent_id) {
      db_id
      type
      name
    }
  }
`;

/** 0 for provinces, 1 for districts, 2 for wards. */
export type AreaType = 0 | 1 | 2;

export interface AreaListParams {
  type: AreaType;
  /** The area one level up. */
  parent_id?: number | null;
  /** Gets the chosen area, once the list has gone back. */
  returnDataFromListArea: (chosen: { area: Area; type: AreaType }) => void;
}

/** Chooses a province, a district or a ward. */
export function SiteAreaListScreen() {
  const { type, parent_id, returnDataFromListArea } = useRoute<'SiteAreaListScreen'>().params;
  const areas = useGraphQuery<SiteGraphqlListAreaQuery>(listAreaQuery, { type, parent_id });
  return (
    <PickerScreen
      title="Danh sách"
      searchHint="Nhập khu vực"
      emptyText="Không có dữ liệu"
      source={listOfQuery(areas, areas.data?.area, ({ db_id }) => db_id)}
      labelOf={({ name }) => name}
      onPick={(area) => returnDataFromListArea({ area, type })}
    />
  );
}
