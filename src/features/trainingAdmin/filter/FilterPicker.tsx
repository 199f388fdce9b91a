/*
 * Shows a searchable list of records from the query it is handed and lets several of them be
 * chosen. The ids chosen so far, the criterion and the callback come with the route; the typed
 * text goes into the query as name_like. A tap changes the local ids and reports them at once, so
 * the opener is up to date whenever this screen is left.
 */
import { useState } from 'react';
import type { GraphQLTaggedNode } from 'relay-runtime';

import { BarButton } from '@/components/frame/BarButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { RowList } from '@/components/lists/RowList';
import { PickerRow } from '@/components/lists/PickerRow';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { useRoute } from '@/navigation/useRoute';

import type { TrainingFilterSection } from './TrainingFilterSection';

export interface FilterPickerParams {
  /** What is chosen for. */
  item: TrainingFilterSection;
  /** Gets the whole choice after every tap. */
  onSelectItem: (ids: readonly number[], item: TrainingFilterSection) => void;
  id_selected: readonly number[];
}

/** The queries of all pickers name their list and its texts alike. */
interface ChoicesQuery {
  variables: { page?: number | null; limit?: number | null; name_like?: string | null };
  response: { choices: readonly ({ db_id: number; label: string | null } | null)[] | null };
}

interface Props {
  title: string;
  searchHint: string;
  query: GraphQLTaggedNode;
}

/** Chooses any number of records for one criterion of the filter below. */
export function FilterPicker({ title, searchHint, query }: Props) {
  // One picker route stands for all of them here, since they share FilterPickerParams.
  const { item, onSelectItem, id_selected } = useRoute<'SubjectFilterScreen'>().params;
  // The route's ids only seed this state; from then on the marks follow the state.
  const [picked, setPicked] = useState(id_selected);
  const [name_like, setNameLike] = useState<string>();
  const choices = usePagedQuery<ChoicesQuery>(query, { name_like }, { limit: 50 });

  function pick(ids: readonly number[]) {
    setPicked(ids);
    onSelectItem(ids, item);
  }
  // Always builds a new array, so the opener's ids stay untouched. With [3, 7] picked, a tap on 7
  // gives [3], and a tap on 9 gives [3, 7, 9].
  const toggle = (id: number) =>
    pick(picked.includes(id) ? picked.filter((other) => other !== id) : [...picked, id]);

  return (
    <BarFrame title={title} rightView={<BarButton text="Xóa hết" onPress={() => pick([])} />}>
      <SearchField
        value={name_like ?? ''}
        onSearch={(text) => (text === name_like ? choices.refresh() : setNameLike(text))}
        delay={null}
        maxLength={30}
        placeholder={searchHint}
      />
      <RowList
        source={choices}
        emptyText="Không tìm thấy kết quả"
        renderItem={({ db_id, label }) => (
          <PickerRow
            isSeveral
            label={label}
            isPicked={picked.includes(db_id)}
            onPress={() => toggle(db_id)}
          />
        )}
      />
    </BarFrame>
  );
}
